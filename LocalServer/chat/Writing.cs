using com.stonecrow.vyr.messages.chat;
using LocalServer.Accounts;
using LocalServer.Platform;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerAccount
    {
        /// <summary>Until then he may only read.</summary>
        public DateTime ChatBan { get; set; }
    }
}

namespace LocalServer.Chats
{
    /// <summary>What may be written, and how fast.</summary>
    internal sealed class Writing(World world)
    {
        public const int Longest = 200, LongestToSupport = 1000;
        private const int PostsAtOnce = 5;

        // Between the fields of a call to join a room.
        private const string FieldMark = "¤";

        private static readonly TimeSpan AtOnce = TimeSpan.FromSeconds(10), Ban = TimeSpan.FromMinutes(1);

        private readonly Dictionary<int, Queue<DateTime>> lately = [];

        /// <summary>The number of the custom room in which an account sits.</summary>
        public Func<int, int?> RoomOf { get; set; } = _ => null;

        /// <summary>Those who may only read, by profile.</summary>
        public List<int> Banned => [.. world.Accounts.All.Where(IsBanned).Select(account => account.Profile.Id)];

        /// <summary>The text as others shall read it, or null when there is nothing to be read.</summary>
        public static string? Clean(string? text, int longest = Longest)
        {
            string clean = TextChecks.Mask((text ?? "").Replace(FieldMark, "").Trim());
            return TextChecks.IsBlank(clean) || clean.Length > longest || clean.Any(char.IsControl) ? null : clean;
        }

        /// <summary>The same for a post to everybody, which may call others into the room where the writer sits: "room¤kind¤text".</summary>
        public string? CleanCall(Player player, string? text)
        {
            string[] fields = (text ?? "").Split(FieldMark);
            bool isCall = fields is [var room, "CustomRoom" or "BotRoom", _] && room == RoomOf(player.AccountId)?.ToString();
            return !isCall ? Clean(text) : Clean(fields[2]) is { } call ? string.Join(FieldMark, fields[0], fields[1], call) : null;
        }

        /// <summary>Notes another post. Whoever writes too many gets a ban, and hears of it.</summary>
        public bool IsAllowed(Player player)
        {
            if (IsBanned(player.Account))
            {
                player.Send(ChatBanNotification.yourBanWillLong((int)Math.Ceiling((player.Account.ChatBan - World.Now).TotalSeconds)));
                return false;
            }
            var posts = lately.TryGetValue(player.AccountId, out var known) ? known : lately[player.AccountId] = new();
            while (posts.TryPeek(out var oldest) && !World.IsRecent(oldest, AtOnce))
                posts.Dequeue();
            posts.Enqueue(World.Now);
            if (posts.Count <= PostsAtOnce)
                return true;
            posts.Clear();
            player.Account.ChatBan = World.Now + Ban;
            int seconds = (int)Ban.TotalSeconds;
            player.Send(ChatBanNotification.youHaveGotABan(seconds));
            world.Send(world.Players.Where(other => other != player), new RoommateChatBanNotification(seconds, "", world.Describe(player.Profile)));
            return false;
        }

        /// <summary>A longer ban than there are is one of a clock that was wrong.</summary>
        private static bool IsBanned(PlayerAccount account) => account.ChatBan > World.Now && account.ChatBan <= World.Now + Ban;
    }
}
