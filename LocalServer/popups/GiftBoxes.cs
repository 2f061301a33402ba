/*
 * Gives goods for won battles and books a window that tells of them. Register loads boxes.json and
 * hooks OnFought to the outcomes of battles: a victory in a random battle raises the week's count
 * and may hit a step, and a mission may complete its region. Give hands over the goods at once and
 * leaves a small record with Popups, which has the window described when it is to be shown. So the
 * goods don't depend on whether the player closes the window.
 */
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerProfile
    {
        /// <summary>
        /// The default week matches no real one, so the first victory starts a count.
        /// </summary>
        public WeeklyWins WeeklyWins { get; set; } = new(default, 0);
    }

    /// <summary>The victories of a week in the world war.</summary>
    internal sealed record WeeklyWins(DateTime Week, int Count)
    {
        /// <summary>
        /// A count of another week is dropped: 4 of this week become 5, 4 of last week become 1.
        /// </summary>
        public WeeklyWins WithOneMore() => new(GameDay.Week, (Week == GameDay.Week ? Count : 0) + 1);
    }
}

namespace LocalServer
{
    /// <summary>Boxes with goods that open by themselves: at some victories of a week, and with the last mission of a region.</summary>
    internal sealed class GiftBoxes(World world)
    {
        /// <summary>
        /// The two kinds are stored with each waiting window. If one were renamed, windows already
        /// booked would find no describer and stay unshown.
        /// </summary>
        private const string FileName = "boxes.json", OfVictories = "victories box", OfRegion = "region box";
        private const int VictoriesTitle = 43030, VictoriesText = 43031, RegionTitle = 43032, RegionText = 43033;

        private Boxes boxes = null!;

        public void Register()
        {
            boxes = RecordFile.Parse(Path.Combine(world.Content.Folder, "profile", FileName), FileName).Deserialize<Boxes>()!;
            foreach (string goods in boxes.Victories.Values.Append(boxes.Region))
                world.Products.Check(goods, FileName, goods);
            world.Deeds.Fought += OnFought;
            // The types must be those that OnFought passes to Give, as the content is kept as JSON
            // and read back: int for victories, string for the region.
            world.Popups.Describe<int>(OfVictories, (_, wins) => DescribeTrack(wins));
            world.Popups.Describe<string>(OfRegion, (_, goods) => new GiftBoxSimpleMessage
            {
                Item = DescribeContent(goods),
                Color = GiftBoxNotificationMessage.COLOR_EPIC,
                Str1 = $"{{#{RegionTitle}}}",
                Str2 = $"{{#{RegionText}}}",
            });
        }

        /// <summary>
        /// The mission must already stand in profile.Missions with this victory counted, as
        /// IsLastOfRegion looks for exactly 1 there. A repeated win has more and brings no box.
        /// </summary>
        private void OnFought(PlayerProfile profile, BattleOutcome outcome, int stars)
        {
            if (!outcome.IsWon)
                return;
            var account = world.Accounts[outcome.AccountId];
            if (outcome.Plan.BattleType == BattleTypes.RANDOM)
            {
                profile.WeeklyWins = profile.WeeklyWins.WithOneMore();
                // Only an exact count hits a step. As the count rises by one, a step pays at most
                // once a week.
                if (boxes.Victories.TryGetValue(profile.WeeklyWins.Count, out string? goods))
                    Give(account, profile, goods, OfVictories, profile.WeeklyWins.Count);
            }
            else if (outcome.Plan.IsMission && IsLastOfRegion(profile, outcome.Plan.Mission))
                Give(account, profile, boxes.Region, OfRegion, boxes.Region);
        }

        /// <summary>Whether this first victory has completed the region.</summary>
        private bool IsLastOfRegion(PlayerProfile profile, MissionDescription mission) =>
            profile.Missions[mission.Id].Times == 1
            && world.Content.Profile.Episodes.Find(episode => episode.Missions.Contains(mission)) is { } region
            && region.Missions.All(one => profile.Missions.ContainsKey(one.Id));

        private void Give<T>(PlayerAccount account, PlayerProfile profile, string goods, string kind, T content)
        {
            world.Products.Give(account, goods);
            world.Popups.Add(profile, kind, content);
        }

        private GiftBoxNotificationMessage DescribeTrack(int wins)
        {
            // Sorted, as a dictionary promises no order and the bar runs from the lowest step to
            // the highest. With steps 2, 5 and 9, five wins give colour 1, start 2, values 5 and
            // 9, and end 9.
            var steps = boxes.Victories.Keys.Order().ToList();
            return new()
            {
                Item = DescribeContent(boxes.Victories.GetValueOrDefault(wins, boxes.Victories[steps[0]])),
                Color = steps.IndexOf(wins),
                Value = wins,
                BarStart = steps[0],
                BarValues = steps[1..],
                BarEnd = steps[^1],
                BarColors = [GiftBoxNotificationMessage.COLOR_BLUE, GiftBoxNotificationMessage.COLOR_RED, GiftBoxNotificationMessage.COLOR_GOLD],
                BarStrInfo = VictoriesTitle,
                BarStrTemplate = VictoriesText,
            };
        }

        private LotteryItem DescribeContent(string goods)
        {
            // The window shows one product, so just the first entry of the goods is described.
            var good = RewardMeta.ParseList(goods)[0];
            var product = world.Content.Products[good.id];
            return new()
            {
                Id = world.Store.NextId("lottery"),
                Amount = good.count,
                Icon = product.icon,
                GiveItem = product.type == (int)BackpackType.BOOST ? world.Content.Battle.Types.Boosts[Boosts.OfProduct(good.id)] : null,
            };
        }

        /// <param name="Victories">Three steps.</param>
        private sealed record Boxes(Dictionary<int, string> Victories, string Region);
    }
}
