using com.stonecrow.vyr.entities.battle;

namespace LocalServer.Accounts
{
    internal sealed partial class Player
    {
        /// <summary>How many of each boost the client believes to have.</summary>
        public Dictionary<int, int> KnownBoosts { get; set; } = [];
    }
}

namespace LocalServer
{
    /// <summary>The boosts that players own, by id, beside the free one of each battle. Clients add up what they are told.</summary>
    internal sealed class Boosts
    {
        private const int FirstProduct = 41200;

        private readonly World world;

        public Boosts(World world)
        {
            this.world = world;
            world.Configuring += (account, _) => world.PlayerOf(account.Id)?.KnownBoosts = new(account.Profile.Boosts);
            world.Arrived += Tell;
            world.Equipping += (profile, _, loadout) =>
            {
                foreach (var (id, count) in profile.Boosts)
                    loadout.Stock[id] = count;
            };
        }

        /// <summary>The boost that a product of the table "items" stands for.</summary>
        public static int OfProduct(int product) => product - FirstProduct;

        /// <summary>Adds boosts or takes them; never more than there are.</summary>
        public void Add(PlayerAccount account, int id, int count)
        {
            var owned = account.Profile.Boosts;
            owned[id] = Math.Max(owned.GetValueOrDefault(id) + count, 0);
            if (world.PlayerOf(account.Id) is { IsAtMainScreen: true } player)
                Tell(player);
        }

        /// <summary>What a battle has used up.</summary>
        public void Spend(PlayerAccount account, IReadOnlyDictionary<int, int> spent)
        {
            foreach (var (id, count) in spent)
                Add(account, com.stonecrow.vyr.content.BattleTypes.BaseId(id), -count);
        }

        /// <summary>When the turn has been saved, so that a turn which fails has told nothing.</summary>
        private void Tell(Player player)
        {
            var owned = new Dictionary<int, int>(player.Profile.Boosts);
            world.WhenSaved(() =>
            {
                var changes = world.Content.Battle.Types.Boosts.Values
                    .Select(type => (Type: type, Count: owned.GetValueOrDefault(type.Id) - player.KnownBoosts.GetValueOrDefault(type.Id)))
                    .ToLookup(change => Math.Sign(change.Count));
                if (changes[1].Any())
                    player.Session.Send(new AddBoosts { Values = new(changes[1].Select(change => KeyValuePair.Create(change.Type, change.Count))) });
                if (changes[-1].Any())
                    player.Session.Send(new DeleteBoosts([.. changes[-1].Select(change => new Boost(change.Type, -change.Count, 0))]));
                player.KnownBoosts = owned;
            });
        }
    }
}
