/*
 * Reads crates.json into weighted prizes by crate type and builds from them, in the constructor,
 * the items that clients show. Both lists of a crate keep the same order, so one index leads to
 * the prize and to its item. Draw picks by weight and returns the item with its goods, while Find
 * leads from an item's id back to the item.
 */
using System.IO;
using System.Text.Json;
using com.stonecrow;
using com.stonecrow.vyr.content;

namespace LocalServer.Crates;

/// <summary>A prize as the content has it.</summary>
/// <param name="Goods">"product:count".</param>
/// <param name="Category">How good it is, from 1 to 7.</param>
internal sealed record Prize(string Goods, int Weight, int Category);

/// <summary>What lies in each type of crate, and the same as clients show it, with the true chances.</summary>
internal sealed class CrateContent
{
    private const string FileName = "crates.json";
    /// <summary>
    /// An item's id is the crate's type times 100 plus the index, so index 5 of crate 2 is 205. Ids
    /// stay unique up to 100 prizes a crate, and since stored wins keep them, moving prizes changes
    /// what old ids mean. Chances are told in ten-thousandths, rounded down: weight 1 of 3 gives
    /// 3333.
    /// </summary>
    private const int PrizesOfCrate = 100, WholeChance = 10_000;

    private readonly Dictionary<int, List<Prize>> prizes;

    public CrateContent(string folder, BattleContent battle, IReadOnlyDictionary<int, ProductMeta> products)
    {
        try
        {
            prizes = RecordFile.Parse(Path.Combine(folder, "profile", FileName), FileName).Deserialize<Dictionary<int, List<Prize>>>()!;
        }
        catch (JsonException fault)
        {
            throw new ContentException(FileName, fault.Path ?? "", fault.Message);
        }
        Items = new(prizes.Select(crate => KeyValuePair.Create(crate.Key, Describe(crate.Key, crate.Value, battle, products))));
    }

    public OrderedDictionary<int, List<LotteryItem>> Items { get; }

    public LotteryItem? Find(int itemId) => Items.Values.SelectMany(items => items).FirstOrDefault(item => item.Id == itemId);

    public (LotteryItem Item, string Goods) Draw(int crate, Random chance)
    {
        // A number below the sum of the weights loses weight after weight until it falls below 0.
        // With weights 5, 3 and 2, a draw of 6 leaves 1, then -2, so index 1 wins; a weight of 0
        // never does.
        int left = chance.Next(prizes[crate].Sum(prize => prize.Weight));
        int index = prizes[crate].FindIndex(prize => (left -= prize.Weight) < 0);
        return (Items[crate][index], prizes[crate][index].Goods);
    }

    private static List<LotteryItem> Describe(int crate, List<Prize> prizes, BattleContent battle, IReadOnlyDictionary<int, ProductMeta> products)
    {
        int all = prizes.Sum(prize => prize.Weight);
        return [.. prizes.Select((prize, index) =>
        {
            if (RewardMeta.ParseList(prize.Goods) is not [var good] || !products.TryGetValue(good.id, out var product))
                throw new ContentException(FileName, $"\"{crate}\"[{index}]", $"expected one product, found \"{prize.Goods}\"");
            var item = new LotteryItem
            {
                Id = crate * PrizesOfCrate + index,
                Type = crate,
                Category = prize.Category,
                // Good ones stand among the others on the wheel.
                Order = index * 5 % prizes.Count,
                OrderInfo = index,
                Prob = prize.Weight,
                ProbInfo = WholeChance * prize.Weight / all,
                Icon = product.icon,
            };
            if (good.id == Products.Credits)
                item.GiveC = good.count;
            else if (good.id == Products.Gold)
                item.GiveG = good.count;
            else
                (item.Amount, item.GiveItem) =
                    (good.count, battle.Types.Boosts.GetValueOrDefault(Boosts.OfProduct(good.id)) as Entity ?? new CustomItem { Id = good.id });
            return item;
        })];
    }
}
