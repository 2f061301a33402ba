/*
 * Handles a player's wish to open a crate, from the payment to the window with the prize. Register
 * ties the class to requests, popups and the client's configuration. Open lets Pay take the permit
 * or start the wait for the next free crate, then draws, gives, adds a popup and notes the win.
 * Popup and news hold the item's id, not the item, so the Describe methods look it up in
 * CrateContent when they build a message. Pay checks and sets the account's NextFreeCrate, which
 * Configure and Answer tell the client.
 */
namespace LocalServer.Accounts
{
    internal sealed partial class PlayerAccount
    {
        /// <summary>When the next crate is free.</summary>
        public DateTime NextFreeCrate { get; set; }
    }
}

namespace LocalServer.Crates
{
    /// <summary>
    /// Opens crates: draws the prize, takes the permit and gives the prize in one turn. The client's wheel then comes to rest on it; its
    /// window is kept until the player has seen it.
    /// </summary>
    internal sealed class Crates(World world)
    {
        /// <summary>
        /// Open adds popups under this key and Register sets the describer for the same key, which
        /// turns the stored item id into the message.
        /// </summary>
        private const string Window = "crate";
        private const int KeptWins = 20;

        private static readonly TimeSpan FreeEvery = TimeSpan.FromHours(20);

        /// <summary>The product that opens each crate; the first is free.</summary>
        private static readonly Dictionary<int, int?> permits = new()
        {
            [LotteryItem.TYPE_CRATE_GREEN] = null, [LotteryItem.TYPE_CRATE_BLUE] = 202303,
            [LotteryItem.TYPE_CRATE_RED] = 202304, [LotteryItem.TYPE_CRATE_GOLD] = 202305,
        };

        private static readonly OrderedDictionary<int, int> cratesOfGoods = new()
        {
            [Goods.ID_CRATE_GREEN] = LotteryItem.TYPE_CRATE_GREEN, [Goods.ID_CRATE_BLUE] = LotteryItem.TYPE_CRATE_BLUE,
            [Goods.ID_CRATE_RED] = LotteryItem.TYPE_CRATE_RED, [Goods.ID_CRATE_GOLD] = LotteryItem.TYPE_CRATE_GOLD,
        };

        private readonly Table<CrateNews> news = world.Store.Open<CrateNews>("crate_news", isVital: false);

        private CrateContent Content => world.Content.Crates;

        /// <summary>The only record of its table.</summary>
        private CrateNews News => news.Find(1) ?? news.Add(new() { Id = 1 });

        public void Register(Requests requests)
        {
            requests.Take<CrateRequest>(Open, (player, request) => Refuse(player.Account, request.CrateType, CrateNotificationMessage.STATUS_UNEXPECTED));
            // Describe gives null for a win whose profile or prize can't be found, and OfType
            // drops those, so the answer may hold fewer wins than are stored.
            requests.Handle<CrateWinsRequest, CrateWinsAnswer>((_, _) => new() { CrateWins = [.. News.Wins.Select(Describe).OfType<CrateWin>()] });
            world.Popups.Describe<int>(Window, (profile, item) => world.FindByProfile(profile.Id) is { } account ? Describe(account, item) : null);
            world.Configuring += (account, configuration) => Configure(account, configuration.LotteryConfiguration);
        }

        /// <summary>The wheel, as it was tried with twelve prizes and answers that come up to twelve seconds late.</summary>
        private static void Configure(PlayerAccount account, LotteryConfiguration wheel)
        {
            // The result goes back into the account, so that the date shown on the wheel is the
            // one that Pay checks.
            account.NextFreeCrate = World.Within(FreeEvery, account.NextFreeCrate);
            (wheel.LotteryDate, wheel.GoodsToCrates, wheel.CrateItemWidth) = (account.NextFreeCrate, cratesOfGoods, 180);
            (wheel.CrateVelocityMin, wheel.CrateVelocityMax, wheel.CrateVelocityChange) = (1800, 2800, 1.2f);
            (wheel.CrateTimeMin, wheel.CrateTimeMax) = (6, 8);
            (wheel.CrateAccMax, wheel.CrateAccMin, wheel.CrateAccFinal) = (-1000, -200, -100);
            (wheel.CrateVelBeforePull, wheel.CrateVelPull, wheel.CrateVelPullEnd) = (300, 100, 50);
            (wheel.CrateTimePullMin, wheel.CrateTimePullMax) = (500, 1000);
        }

        private static CrateNotificationMessage Answer(PlayerAccount account, int crate) =>
            new() { CrateType = crate, Tokens = account.Profile.Tokens, LotteryDate = account.NextFreeCrate };

        /// <summary>
        /// A refusal starts from Answer, so it still brings the client the current tokens and the
        /// date of the next free crate.
        /// </summary>
        private static CrateNotificationMessage Refuse(PlayerAccount account, int crate, sbyte status)
        {
            var refusal = Answer(account, crate);
            refusal.Status = status;
            return refusal;
        }

        /// <summary>
        /// Payment comes first, so a refused player gets neither draw nor prize. After a success
        /// nothing is sent from here: the popup carries the result.
        /// </summary>
        private void Open(Player player, CrateRequest request)
        {
            var account = player.Account;
            sbyte status = Pay(account, request.CrateType);
            if (status != CrateNotificationMessage.STATUS_CONFIRMED)
            {
                player.Send(Refuse(account, request.CrateType, status));
                return;
            }
            var (item, goods) = Content.Draw(request.CrateType, world.Chance);
            world.Products.Give(account, goods);
            world.Popups.Add(player.Profile, Window, item.Id);
            var wins = News.Wins;
            wins.Insert(0, new(world.Store.NextId("crate win"), player.Profile.Id, item.Id));
            // Each opening adds one win at the front, so taking away the one at index 20, the
            // oldest, keeps the list at 20.
            if (wins.Count > KeptWins)
                wins.RemoveAt(KeptWins);
        }

        private sbyte Pay(PlayerAccount account, int crate)
        {
            // A missing key and a null value differ here: an unknown crate type is refused, while
            // a known one with a null permit goes on to the check of the free crate's time.
            if (!permits.TryGetValue(crate, out int? permit))
                return CrateNotificationMessage.STATUS_UNEXPECTED;
            if (permit is { } product)
                return world.Products.TryTake(account, product, 1)
                    ? CrateNotificationMessage.STATUS_CONFIRMED
                    : CrateNotificationMessage.STATUS_NOT_ENOUGH_MONEY;
            if (account.NextFreeCrate > World.Now)
                return CrateNotificationMessage.STATUS_TOO_SOON;
            // The wait counts from this opening, not from when the crate became free: opened at
            // 08:00, it is free again at 04:00 the next day.
            account.NextFreeCrate = World.Now + FreeEvery;
            return CrateNotificationMessage.STATUS_CONFIRMED;
        }

        /// <summary>Null for a prize that the content no longer has.</summary>
        private CrateNotificationMessage? Describe(PlayerAccount account, int itemId)
        {
            if (Content.Find(itemId) is not { } item)
                return null;
            var answer = Answer(account, item.Type);
            answer.Item = item;
            // The table leads from goods to crate type, so the way back is a search through the
            // goods; without a match Goods is null.
            answer.Goods = world.Content.Profile.Goods.Find(goods => cratesOfGoods.GetValueOrDefault(goods.Id) == item.Type);
            return answer;
        }

        private CrateWin? Describe(StoredWin win) =>
            world.FindProfile(win.Profile) is { } profile && Content.Find(win.Item) is { } item
                ? new() { Id = win.Id, Profile = world.Describe(profile), CrateType = item.Type, LotteryItem = item }
                : null;
    }

    /// <summary>What was won lately, newest first.</summary>
    internal sealed class CrateNews : StoredRecord
    {
        public List<StoredWin> Wins { get; init; } = [];
    }

    internal sealed record StoredWin(int Id, int Profile, int Item);
}
