/*
 * Keeps the mails that the game writes to single players and answers the client commands that
 * list, read, claim and delete them. Send appends to the profile's list, which is therefore in
 * order of sending, and the handlers set up in Register work on that same list. Nothing clears old
 * mails on a timer: they go when the player next asks for his list, so Claim checks the age for
 * itself. Describe turns a mail into the JSON that clients get.
 */
using com.stonecrow.vyr.content;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerProfile
    {
        /// <summary>Oldest first.</summary>
        public List<StoredMail> Mails { get; init; } = [];
    }

    /// <summary>What the game has written to a player. Its texts may name others, as "{#43001}"; each reads them in his language.</summary>
    internal sealed class StoredMail : StoredPart
    {
        public int Id { get; init; }

        public string Title { get; init; } = "";

        public string Text { get; init; } = "";

        /// <summary>
        /// Empty when nothing is attached. Claim refuses such a mail with the same text as one
        /// already claimed.
        /// </summary>
        public string Goods { get; init; } = "";

        public Reason Reason { get; init; }

        public DateTime Sent { get; init; }

        public bool IsRead { get; set; }

        public bool IsClaimed { get; set; }
    }
}

namespace LocalServer
{
    /// <summary>The mails of the game to single players. Each lasts a month; what isn't claimed by then is lost.</summary>
    internal sealed class Mails(World world)
    {
        /// <summary>
        /// Numbers of texts. Claim sends them as the message of its refusals.
        /// </summary>
        public const int GoneText = 43001, ClaimedText = 43002;

        public static readonly TimeSpan Life = TimeSpan.FromDays(30);

        /// <summary>
        /// The values of "status" in Describe. A mail without goods stays at 1, since it can't be
        /// claimed.
        /// </summary>
        private const int Unclaimed = 1, Claimed = 2;

        public void Register(Requests requests)
        {
            requests.Command("GETMAILLIST", (player, _) => new JsonObject { ["mails"] = List(player.Profile) });
            requests.Command("READ_MAIL", Read);
            requests.Command("FETCH_ONE_MAIL", Claim);
            requests.Command("DELETE_ONE_MAIL", Delete);
            requests.Command("DELETE_ALL_MAIL", DeleteAll);
            requests.Command("PROFILE_STATUS_REQ", DescribeStates);
        }

        /// <summary>
        /// The mail is stored in any case; the notice goes only to a player who is at the main
        /// screen. Others find the mail when they next ask for the list.
        /// </summary>
        public void Send(PlayerProfile profile, Reason reason, string title, string text, string goods = "")
        {
            profile.Mails.Add(new StoredMail { Id = world.Store.NextId("mail"), Reason = reason, Title = title, Text = text, Goods = goods, Sent = World.Now });
            if (world.PlayerAs(profile.Id) is { IsAtMainScreen: true } player)
                player.Push("MAIL_NOTICE_EVENT", new JsonObject());
        }

        /// <summary>As clients read both this kind and the operator's.</summary>
        public static JsonObject Describe(int id, string title, string text, string goods, DateTime sent, bool isClaimed) => new()
        {
            ["id"] = id,
            ["title"] = title,
            ["content"] = text,
            ["startTime"] = new DateTimeOffset(sent).ToUnixTimeSeconds(),
            ["endTime"] = new DateTimeOffset(sent + Life).ToUnixTimeSeconds(),
            ["status"] = isClaimed ? Claimed : Unclaimed,
            ["attachment"] = Products.ToAwards(goods),
        };

        /// <summary>What those are doing who have invited the player.</summary>
        private JsonNode DescribeStates(Player player, JsonNode parameters) => new JsonObject
        {
            ["content"] = new JsonArray([.. parameters.Form<int[]>("ids").Select(id => new JsonObject
            {
                ["profile"] = id,
                ["state"] = (int)world.Presence.KnownStateOf(id),
            })]),
        };

        private static JsonArray List(PlayerProfile profile)
        {
            // A mail of exactly thirty days is still kept, as in Claim: one sent on 1 March at
            // 12:00 goes with the first listing after 31 March, 12:00. Change both comparisons
            // together, or the list shows mails that can't be claimed.
            profile.Mails.RemoveAll(mail => mail.Sent + Life < World.Now);
            return [.. profile.Mails.Select(mail =>
            {
                // Describe gives the fields that both kinds of mail share; the flag and the reason
                // are added for this kind alone.
                var described = Describe(mail.Id, mail.Title, mail.Text, mail.Goods, mail.Sent, mail.IsClaimed);
                (described["readFlag"], described["reason"]) = (mail.IsRead, (int)mail.Reason);
                return described;
            })];
        }

        private static JsonNode? Read(Player player, JsonNode parameters)
        {
            // An unknown number changes nothing and gets no refusal.
            player.Profile.Mails.Find(mail => mail.Id == parameters.Number("mailId"))?.IsRead = true;
            return null;
        }

        private JsonNode Claim(Player player, JsonNode parameters)
        {
            int id = parameters.Number("mailId");
            // The age is tested here too, because an old mail stays in the profile until the next
            // listing.
            var mail = player.Profile.Mails.Find(mail => mail.Id == id && mail.Sent + Life >= World.Now) ?? throw new Refusal($"{GoneText}");
            if (mail.IsClaimed || mail.Goods == "")
                throw new Refusal($"{ClaimedText}");
            // Marked before the goods are given, so a second claim of the same mail ends in the
            // refusal above.
            mail.IsClaimed = true;
            world.Products.Give(player.Account, mail.Goods);
            return new JsonObject { ["mailId"] = id, ["goods"] = Products.ToAwards(mail.Goods), ["friendGift"] = 0 };
        }

        private static JsonNode Delete(Player player, JsonNode parameters)
        {
            // Here "mailId" holds a list of numbers, while Read and Claim take a single one under
            // the same name. The answer repeats the numbers as asked, including those that matched
            // no mail.
            int[] ids = parameters.Form<int[]>("mailId");
            player.Profile.Mails.RemoveAll(mail => ids.Contains(mail.Id));
            return new JsonObject { ["mailId"] = new JsonArray([.. ids]) };
        }

        private static JsonNode DeleteAll(Player player, JsonNode parameters)
        {
            // Mails with unclaimed goods go as well, and the goods with them.
            player.Profile.Mails.Clear();
            return new JsonObject();
        }
    }
}
