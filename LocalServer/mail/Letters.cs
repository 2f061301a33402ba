/*
 * Delivers the operator's letters to players and remembers what each account did with them. The
 * letters come from a file that is checked as it is read, while the marks claimed, deleted and
 * shown are kept with the account, so the letters themselves stay the same for everybody. Clients
 * list and delete letters over HTTP pages, where Answer first decrypts and verifies the request
 * with the keys of the player's session. Goods are claimed by a command over the game connection.
 * A letter can also appear as a window on arrival and, while it has an end ahead, as an event in
 * the player's configuration.
 */
using System.IO;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.events;
using LocalServer.Platform;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerAccount
    {
        /// <summary>What he has done with each letter of the operator, by its number.</summary>
        public Dictionary<int, LetterMarks> Letters { get; init; } = [];
    }

    internal sealed partial class Player
    {
        /// <summary>Signs and encrypts the client's requests about the operator's letters, for as long as the session lasts.</summary>
        public string MailKey { get; } = RandomNumberGenerator.GetHexString(16);

        /// <summary>
        /// Decrypts, whereas MailKey signs. Its 16 hexadecimal digits are used as text, not as 8
        /// bytes, which makes the 16 bytes of an XXTEA key.
        /// </summary>
        public string MailSecret { get; } = RandomNumberGenerator.GetHexString(16);
    }

    /// <summary>
    /// Marks combine as bits: a letter that was shown and then claimed has 4 + 1 = 5. New marks
    /// need the next free power of two.
    /// </summary>
    [Flags]
    internal enum LetterMarks { Claimed = 1, Deleted = 2, Shown = 4 }
}

namespace LocalServer
{
    /// <summary>What the operator writes to many players, in one file of the data folder. Clients fetch the letters from pages of their own.</summary>
    internal sealed class Letters(World world, string dataFolder)
    {
        /// <summary>
        /// PopupKind links the windows added in ShowWindows to the description registered for them;
        /// both must use the same text.
        /// </summary>
        private const string FileName = "letters.json", PopupKind = "letter";

        private readonly OperatorFile<List<Letter>> file = new(Path.Combine(dataFolder, FileName), [], text => Read(world, text));

        /// <summary>
        /// Asks the file at each use and keeps no list here, so callers work with whatever content
        /// the file holds at that moment.
        /// </summary>
        private List<Letter> All => file.Content;

        public void Register(Requests requests)
        {
            requests.Page("/mail/get", request => Answer(request, (player, _) => List(player.Account)));
            requests.Page("/mail/remove", request => Answer(request, (player, parameters) =>
            {
                // The number isn't checked against the letters. A letter that stays is marked too
                // but remains listed; if it stayed only for its event, it disappears when the
                // event is over.
                Mark(player.Account, parameters.Number("mailId"), LetterMarks.Deleted);
                return [];
            }));
            requests.Page("/mail/removeAll", request => Answer(request, (player, _) =>
            {
                LettersOf(player.Account).ForEach(letter => Mark(player.Account, letter.Id, LetterMarks.Deleted));
                return [];
            }));
            requests.Command("RECEIVEMAIL", Claim);
            world.DescribingLogin += (account, login) =>
            {
                // The player must already have entered the world when his login is described.
                // These keys overwrite the ones in the login message, since Answer verifies with
                // the player's own; with others each mail request would be refused.
                var player = world.PlayerOf(account.Id)!;
                (login["mailKey"], login["mailSecret"]) = (player.MailKey, player.MailSecret);
            };
            // The window keeps only the letter's number, so its text is looked up when it is
            // described. A letter that has left the file gives null.
            world.Popups.Describe<int>(PopupKind, (_, id) => All.Find(letter => letter.Id == id) is { } letter
                ? TextWindows.Create(letter.Title, letter.Text, TextWindows.Ok, TextWindows.ToMails)
                : null);
            world.Arrived += ShowWindows;
            // Info is null if no event fits. False sorts before true, so an event that has begun
            // goes ahead of an announced one: one that runs ten more days wins over one that is
            // yet to begin and ends in five. Without Begins it counts as begun.
            world.Configuring += (account, configuration) => configuration.EventUserConfiguration = new() { Info = DescribeEvent(account) };
        }

        private static List<Letter> Read(World world, string text)
        {
            // Strict reading fails on unknown or repeated members and on a letter that lacks its
            // number, title, text or start, so a misspelt member isn't silently ignored.
            var letters = JsonSerializer.Deserialize<List<Letter>>(text, JsonSerializerOptions.Strict)!;
            letters.ForEach(letter => world.Products.Check(letter.Goods, FileName, $"letter {letter.Id}"));
            return letters;
        }

        /// <summary>
        /// The letters a player can see now, and the basis for listing, claiming, removing all and
        /// showing windows. A deletion mark hides a letter only when it doesn't stay.
        /// </summary>
        private List<Letter> LettersOf(PlayerAccount account) =>
            All.FindAll(letter => letter.IsFor(account) && (letter.Stays || !MarksOf(account, letter.Id).HasFlag(LetterMarks.Deleted)));

        /// <summary>
        /// A letter without an entry gives the default 0, that is, no marks.
        /// </summary>
        private static LetterMarks MarksOf(PlayerAccount account, int id) => account.Letters.GetValueOrDefault(id);

        /// <summary>
        /// Adds to the marks already there: Shown (4) and then Deleted (2) give 6. Marking twice
        /// changes nothing.
        /// </summary>
        private static void Mark(PlayerAccount account, int id, LetterMarks mark) => account.Letters[id] = MarksOf(account, id) | mark;

        private JsonArray List(PlayerAccount account) => [.. LettersOf(account).Select(letter =>
        {
            var described = Mails.Describe(letter.Id, letter.Title, letter.Text, letter.Goods, letter.From.UtcDateTime, MarksOf(account, letter.Id).HasFlag(LetterMarks.Claimed));
            // Events are told to the client as pinned too, since they can't be deleted either.
            described["params"] = letter.Stays ? "pinned" : "";
            return described;
        })];

        private JsonNode Claim(Player player, JsonNode parameters)
        {
            int id = parameters.Number("mailId");
            // Searches only what the player can see, so a letter that is over, meant for others or
            // deleted counts as gone.
            var letter = LettersOf(player.Account).Find(letter => letter.Id == id) ?? throw new Refusal($"{Mails.GoneText}");
            // A letter without goods is refused in the same way as one already claimed.
            if (letter.Goods == "" || MarksOf(player.Account, id).HasFlag(LetterMarks.Claimed))
                throw new Refusal($"{Mails.ClaimedText}");
            // From here on a second claim ends at the check above, so the goods are given one
            // time.
            Mark(player.Account, id, LetterMarks.Claimed);
            world.Products.Give(player.Account, letter.Goods);
            return new JsonObject { ["ids"] = new JsonArray(id), ["goods"] = Products.ToAwards(letter.Goods) };
        }

        /// <summary>A new player learns the game first.</summary>
        private void ShowWindows(Player player)
        {
            // Nothing is marked as shown here, so the windows wait for an arrival after the guide
            // is done.
            if (player.Account.GuideStep < world.Content.Profile.NewPlayer.LastGuideStep)
                return;
            foreach (var letter in LettersOf(player.Account).Where(letter => letter.Window && !MarksOf(player.Account, letter.Id).HasFlag(LetterMarks.Shown)))
            {
                // The mark belongs to the account but the window is added to the current profile,
                // so other profiles of the account don't get it again.
                Mark(player.Account, letter.Id, LetterMarks.Shown);
                world.Popups.Add(player.Profile, PopupKind, letter.Id);
            }
        }

        /// <summary>The one that ends first, or else is to begin; players find it as a badge on their home page.</summary>
        private ActionEventInfo? DescribeEvent(PlayerAccount account) =>
            All.Where(letter => letter.IsEvent && letter.IsFor(account)).MinBy(letter => (letter.Begins > World.Now, letter.Until)) is not { } letter ? null : new ActionEventInfo
            {
                Id = letter.Id,
                DtStart = (letter.Begins ?? letter.From).UtcDateTime,
                DtFinish = letter.Until!.Value.UtcDateTime,
                Icons = letter.Picture == null ? [] : [letter.Picture],
                Location = [],
            };

        /// <summary>Whoever is named has to have signed, with the keys of his own session.</summary>
        private HttpReply Answer(HttpRequest request, Func<Player, JsonNode, JsonArray> answer)
        {
            // The steps build on each other: roleId names the player, his secret opens the
            // parameters, and the roleId inside must equal the one outside, so that parameters
            // made for one player can't be sent under another's number. The player has to be in
            // the world, as the keys exist only there.
            if (!int.TryParse(request.Text("roleId"), out int profileId) || world.PlayerAs(profileId) is not { } player
                || Decrypt(request.Text("params"), player.MailSecret) is not JsonObject parameters
                || parameters["roleId"]?.ToString() != request.Text("roleId") || !IsSigned(parameters, player.MailKey))
                throw new Refusal("The request isn't signed by its player.");
            return HttpReply.Json(new JsonObject { ["status"] = 0, ["data"] = answer(player, parameters) });
        }

        /// <summary>
        /// Text that isn't hexadecimal or doesn't hold JSON gives null, which Answer turns into its
        /// refusal. Other exceptions pass through.
        /// </summary>
        private static JsonNode? Decrypt(string? hex, string secret)
        {
            try
            {
                return XXTea.Decrypt(Convert.FromHexString(hex ?? ""), Encoding.UTF8.GetBytes(secret)) is { } text ? JsonNode.Parse(text) : null;
            }
            catch (Exception e) when (e is FormatException or JsonException)
            {
                return null;
            }
        }

        /// <summary>
        /// Rebuilds the signed text from the members in the order they were sent:
        /// {"roleId":"7","mailId":3} gives "roleId=7&amp;mailId=3&amp;key=" and the key. The
        /// signature can't be part of that text, so it is removed first, and the handlers get the
        /// parameters without it.
        /// </summary>
        private static bool IsSigned(JsonObject parameters, string key)
        {
            string signature = parameters["wssign"]?.ToString() ?? "";
            parameters.Remove("wssign");
            string text = string.Concat(parameters.Select(member => $"{member.Key}={member.Value}&")) + "key=" + key;
            // The digest is written as 32 lower-case digits, so a signature in upper case doesn't
            // match.
            string expected = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
            // Texts of different length are unequal, so a missing signature, read as empty, fails
            // here.
            return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(expected));
        }
    }

    /// <param name="Players">Names; null for all.</param>
    /// <param name="Pinned">An announcement: it stands above the others and can't be deleted.</param>
    /// <param name="Window">Also shown as a window, once.</param>
    /// <param name="Until">Makes it an event as well, with the address of a picture.</param>
    /// <param name="Begins">When the event does, if it is announced ahead.</param>
    internal sealed record Letter(
        int Id, string Title, string Text, DateTimeOffset From, string Goods = "", string[]? Players = null, bool Pinned = false, bool Window = false,
        DateTimeOffset? Until = null, string? Picture = null, DateTimeOffset? Begins = null)
    {
        /// <summary>That isn't over yet.</summary>
        public bool IsEvent => Until > World.Now;

        /// <summary>Can't be deleted: an event's page shows the words of its letter.</summary>
        public bool Stays => Pinned || IsEvent;

        /// <summary>
        /// The start belongs to the span and the end doesn't. Mails.Life limits pinned letters and
        /// events as well, even if Until lies later. It is enough that one of the account's
        /// profiles bears a listed name, in any case; an empty list, unlike null, fits nobody.
        /// </summary>
        public bool IsFor(PlayerAccount account) =>
            From <= World.Now && World.Now < From + Mails.Life
            && (Players == null || account.Profiles.Exists(profile => Players.Contains(profile.Name, StringComparer.OrdinalIgnoreCase)));
    }
}
