/*
 * Lets players use and sell stacks of products, and wear facades that belong to products they own.
 * Use and Sell find the stack through Find, take the pieces, then give what they bring. Equip
 * changes the profile's list of facades, while readers go through WornBy, which leaves out what is
 * no longer owned or has run out; the same filter supplies the loadout when the world equips
 * somebody for a battle. Register connects the commands, checks the goods named in the tables and
 * offers a preview page for each facade.
 */
using com.stonecrow.vyr.content;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerProfile
    {
        /// <summary>What his units wear, by the ids of the table "facade".</summary>
        public List<int> Facades { get; init; } = [];
    }

    internal sealed partial class PlayerAccount
    {
        /// <summary>When a product that has to rest was last used.</summary>
        public Dictionary<int, DateTime> UsedProducts { get; init; } = [];
    }
}

namespace LocalServer.Backpack
{
    /// <summary>
    /// What players do with the products they own: open gifts, try facades, sell, and put facades on their units. Clients take pieces that
    /// they have used or sold off by themselves. They hear of no refused command, so each of these says no in its answer.
    /// </summary>
    internal sealed class Backpack(World world)
    {
        /// <summary>
        /// By facade id, which isn't the id of the product that grants it; that one is itemId.
        /// </summary>
        private readonly Dictionary<int, FacadeMeta> facades = ConfigTables.Read<FacadeMeta>(world.Content.Folder, "facade");

        public void Register(Requests requests)
        {
            requests.Command("USE_ITEM", Use);
            requests.Command("SELL_ITEM", Sell);
            requests.Command("EQUIP_ITEM", Equip);
            requests.Command("GET_FACADE_ITEM", TellFacades);
            requests.Command("GET_ITEM_COOL_DOWN", (player, _) => DescribeRests(player.Account));
            // What is worn is settled when the loadout is made, so a facade that runs out later
            // stays in it.
            world.Equipping += (profile, _, loadout) => loadout.Facades.AddRange(WornBy(profile));
            foreach (var (id, facade) in facades)
            {
                facade.id = id;
                world.Products.Check($"{facade.itemId}:1", "facade.json", $"\"{id}\"");
                string preview = Path.Combine(world.Content.Folder, "pictures", "looks", facade.previewPath);
                // The picture is read anew at each request, not held in memory.
                requests.Page("/gif/" + facade.previewPath, _ => HttpReply.File(File.ReadAllBytes(preview)));
            }
            foreach (var product in world.Content.Products.Values)
            {
                world.Products.Check(product.rewards, "items.json", $"\"{product.id}\"");
                world.Products.Check(product.sell, "items.json", $"\"{product.id}\"");
            }
        }

        /// <summary>
        /// Gives the Unix seconds of the last use by product, not the time left. Uses that lie in
        /// the future, as after a clock was set back, are left out.
        /// </summary>
        public static JsonObject DescribeRests(PlayerAccount account) => new()
        {
            ["cdMap"] = new JsonObject(account.UsedProducts.Where(use => use.Value <= World.Now).Select(use =>
                KeyValuePair.Create(use.Key.ToString(), (JsonNode?)new DateTimeOffset(use.Value).ToUnixTimeSeconds()))),
        };

        /// <summary>
        /// Null when the account has no such stack, when its time is over, or when the count isn't
        /// from 1 to what the stack holds: 6 of 5 finds nothing. Ids are compared as text.
        /// </summary>
        private ProductStack? Find(PlayerAccount account, JsonNode asked, out int count)
        {
            string id = asked.Text("id");
            // A lambda can't capture an out parameter, hence the second variable.
            int wanted = count = asked.Number("num");
            return account.Products.Find(stack => stack.Id.ToString() == id && !stack.IsOver && wanted > 0 && wanted <= stack.Count);
        }

        /// <summary>
        /// A failure is returned as the answer; a success is told by the two pushes below, and the
        /// method returns null.
        /// </summary>
        private JsonNode? Use(Player player, JsonNode asked)
        {
            var account = player.Account;
            if (Find(account, asked, out int count) is not { } stack ||
                world.Content.Products[stack.Product] is not { canUseInBag: true, rewards: not "" } product)
                return new JsonObject { ["useResult"] = false };
            // Taken without telling the client, which subtracts used pieces by itself. The same
            // holds for Sell.
            world.Products.TakeQuietly(account, stack, count);
            foreach (var reward in product.Rewards)
            {
                // Cards are lent for a time that grows with the count: two cards of 3600 seconds
                // bring two hours. Other rewards grow in number: three gifts of 50 bring 150.
                if (product.tabType == (int)BackPackTabType.ExpCard)
                    world.Products.Lend(account, reward.id, TimeSpan.FromSeconds(product.usedValidTime * count));
                else
                    world.Products.Give(account, reward.id, reward.count * count);
            }
            var awards = new JsonArray([.. product.Rewards.Select(reward =>
                new JsonObject { ["id"] = reward.id, ["count"] = reward.count * count, ["type"] = 0 })]);
            // The awards travel as a string that holds JSON, not as a nested array.
            player.Push("USE_ITEM", new JsonObject { ["useResult"] = true, ["itemId"] = product.id, ["num"] = count, ["awards"] = awards.ToJsonString() });
            player.Push("USE_ITEM_RESPONSE", new JsonObject { ["result"] = true, ["id"] = stack.Id.ToString(), ["count"] = count, ["itemId"] = product.id });
            return null;
        }

        private JsonNode Sell(Player player, JsonNode asked)
        {
            var account = player.Account;
            if (Find(account, asked, out int count) is not { } stack || world.Content.Products[stack.Product] is not { CanSell: true } product)
                return new JsonObject { ["sellResult"] = false };
            world.Products.TakeQuietly(account, stack, count);
            // Paid in the product that SellId names, at the price of one piece times the count.
            world.Products.Give(account, (int)product.SellId, product.SellPrice * count);
            return new JsonObject { ["sellResult"] = true, ["id"] = stack.Id.ToString(), ["num"] = count };
        }

        /// <summary>A unit wears one facade: a new one takes the old one off.</summary>
        private JsonNode Equip(Player player, JsonNode asked)
        {
            // Anything but a real true in "isEquip", even a missing value, means taking off.
            var (profile, id, isOn) = (player.Profile, asked.Number("id"), asked["isEquip"]?.GetValueKind() == System.Text.Json.JsonValueKind.True);
            // WornBy is lazy and reads profile.Facades, which changes below, so the result is
            // fixed in a list first.
            var worn = WornBy(profile).ToList();
            if (!isOn)
                return new JsonObject { ["id"] = 0, ["unloadId"] = profile.Facades.Remove(id) ? id : throw new Refusal("That isn't worn.") };
            // The facade must be known, not worn yet, of the profile's faction, and backed by a
            // stack that hasn't run out.
            if (worn.Contains(id) || !facades.TryGetValue(id, out var facade) || !IsOwned(player.Account, profile, facade))
                throw new Refusal("That can't be worn.");
            // Facades clash when they share a unit in ProtoIds. Without a clash Find gives 0,
            // which goes out as "unloadId" just as 0 stands for no new facade when one is taken
            // off.
            int old = worn.Find(other => facades[other].ProtoIds.Intersect(facade.ProtoIds).Any());
            // Also clears out facades that are stored but no longer count as worn.
            profile.Facades.RemoveAll(other => other == old || !worn.Contains(other));
            profile.Facades.Add(id);
            return new JsonObject { ["id"] = id, ["unloadId"] = old };
        }

        /// <summary>
        /// Adds the asking player's own profile to those asked for. Ids that belong to nobody are
        /// left out of the answer.
        /// </summary>
        private JsonNode TellFacades(Player player, JsonNode asked)
        {
            var items = new JsonObject();
            foreach (int id in asked.Form<int[]>("id").Append(player.Profile.Id).Distinct())
            {
                if (world.FindPerson(id) is { } profile)
                    items[id.ToString()] = new JsonArray([.. WornBy(profile).Select(facade => JsonValue.Create(facade))]);
            }
            return new JsonObject { ["items"] = items };
        }

        /// <summary>Without those whose time is over.</summary>
        private IEnumerable<int> WornBy(PlayerProfile profile) => world.FindByProfile(profile.Id) is not { } account ? [] :
            profile.Facades.Where(id => facades.TryGetValue(id, out var facade) && IsOwned(account, profile, facade));

        /// <summary>
        /// Products belong to the account and so to all its profiles; the test of the faction keeps
        /// one commander from wearing what is meant for another.
        /// </summary>
        private static bool IsOwned(PlayerAccount account, PlayerProfile profile, FacadeMeta facade) =>
            facade.fraction == profile.Fraction && account.Products.Exists(stack => stack.Product == facade.itemId && !stack.IsOver);
    }
}
