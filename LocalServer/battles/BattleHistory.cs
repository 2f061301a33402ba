/*
 * Keeps a stored record of each match and, apart from it, a replay file, and answers clients'
 * requests for both. Note creates the record when the match ends for the first person and
 * refreshes it for the next ones; NotePoints adds a gain afterwards, so it needs Note to have run.
 * SaveReplay touches only the folder, and whether a file lies there decides if a replay is
 * offered. All lists and results go through Describe, which builds the public form anew from the
 * record each time.
 */
using System.Globalization;
using System.IO;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.scenes.battle.logicservice;
using Path = System.IO.Path;

namespace LocalServer.Battles;

/// <summary>The matches that have been fought: their figures, and their replays as files named by the battle's number alone.</summary>
internal sealed class BattleHistory(World world)
{
    /// <summary>
    /// Both the address handed to clients and the page that serves it are built from this, so they
    /// must change together.
    /// </summary>
    private const string ReplayPage = "/replays/";
    private const int LongestList = 20;

    private readonly Table<Record> records = world.Store.Open<Record>("battles", isVital: false);
    private readonly string folder = Directory.CreateDirectory(Path.Combine(world.Store.Folder, "replays")).FullName;

    public void Register(Requests requests)
    {
        requests.Handle<BattleListRequest, BattleListAnswer>((player, _) => new BattleListAnswer(
            [.. records.All.Where(record => record.Accounts.Contains(player.AccountId))
                .OrderByDescending(record => record.Id).Take(LongestList).Select(Describe)]));
        requests.Handle<ClanBattleListRequest, ClanBattleListAnswer>((player, request) =>
        {
            // Sides without a clan are stored with 0 too, so without the test for 0 a player who
            // has no clan would be shown all their matches.
            int clan = player.Profile.Clan;
            var page = ListPages.Take(records.All.Where(record => clan != 0 && record.Sides.Exists(side => side.Clan == clan)).OrderByDescending(record => record.Id), request.Page);
            return new() { Page = request.Page, Battles = page.ConvertAll(Describe), Status = page.Count > 0 ? default : ClanBattleListAnswer.STATUS_PAGE_NOT_FOUND };
        });
        requests.Handle<BattleReplayRequest, BattleReplayAnswer>((_, request) => HasReplay(request.BattleId)
            ? new BattleReplayAnswer(new Uri(world.Address, ReplayPage + request.BattleId).AbsoluteUri, [])
            : throw new Refusal(BattleReplayAnswer.STATUS_RESOURCE_NOT_FOUND));
        // The last segment must be digits alone: "/replays/17" gives 17, while "+17", " 17" or
        // "17/" is answered with not found. The file's name is then made from the parsed number,
        // not from the text of the request.
        requests.Page(ReplayPage, request =>
            int.TryParse(request.Url.Segments[^1], NumberStyles.None, CultureInfo.InvariantCulture, out int id) && HasReplay(id)
                ? HttpReply.File(File.ReadAllBytes(PathOf(id)))
                : HttpReply.NotFound);
    }

    /// <summary>On the battle's thread. A replay that clients would refuse for its length, or that can't be written, is done without.</summary>
    public void SaveReplay(int battleId, BattleReplay replay)
    {
        // An exception that escaped here would reach the battle's own guard, which cancels the
        // battle for everybody still in it.
        try
        {
            byte[] file = ReplayFile.Write(replay, Battle.VERSION_CURR);
            if (ReplayFile.IsReadable(file))
                SafeFile.Write(PathOf(battleId), file);
        }
        catch (Exception e)
        {
            SCDebug.Exception("BattleHistory::The replay could not be saved (battle=" + battleId + ")", e);
        }
    }

    /// <summary>When the match is over for one of its persons. The figures of the last one stay.</summary>
    public PublicBattleResults Note(RunningBattle battle, PvPBattleResults results, int accountId)
    {
        // The first person's call adds the record, later calls find it by the battle's number.
        var record = records.Find(battle.Id) ?? records.Add(
            new Record { Id = battle.Id, MissionId = battle.Plan.Mission.Id, BattleType = battle.Plan.BattleType, Date = battle.Created });
        record.Accounts.Add(accountId);
        record.Duration = results.Duration / BookedResult.TicksOfSecond;
        // Sides count from 1, so index 0 is side 1 with Points[1]. Alliances count from 0 in the
        // plan but from 1 in the winner's Id; without a winner nobody has won. The list is rebuilt
        // on each call, and only Gain, which the battle doesn't know, is carried over from the old
        // one.
        record.Sides = [.. battle.Plan.Participants.Select((one, index) =>
            Side.Of(one, index + 1, results.Points[index + 1]) with
            {
                IsWinner = results.Winner?.Id == one.Alliance + 1, Clan = world.FindProfile(one.Profile.Id)?.Clan ?? 0,
                Gain = record.Sides.ElementAtOrDefault(index)?.Gain ?? 0,
            })];
        return Describe(record);
    }

    /// <summary>What a victory has brought to the tournament or the war.</summary>
    public void NotePoints(int battleId, int profileId, int points)
    {
        var sides = records[battleId].Sides;
        // The profile must be among the sides: for a stranger the index is -1 and the next line
        // throws. The points replace an earlier gain, they aren't added to it.
        int index = sides.FindIndex(side => side.Profile.Id == profileId);
        sides[index] = sides[index] with { Gain = points };
    }

    public PublicBattleResults? Find(int battleId) => records.Find(battleId) is { } record ? Describe(record) : null;

    private string PathOf(int battleId) => Path.Combine(folder, battleId.ToString(CultureInfo.InvariantCulture));

    private bool HasReplay(int battleId) => File.Exists(PathOf(battleId));

    private PublicBattleResults Describe(Record record)
    {
        // At least 1, because Activity divides by it and a match may end without any points.
        int points = Math.Max(record.Sides.Sum(side => side.Points), 1);
        var sides = record.Sides.ConvertAll(side => Describe(side, points));
        bool hasReplay = HasReplay(record.Id);
        // Without a replay each call yields a new Id, so the record can't be found by it. Player2
        // is the first other side whose being in Player1's alliance equals being a skirmish: the
        // partner there, otherwise the first enemy, or null if there is none.
        return new PublicBattleResults
        {
            // Until there is a replay others may still fight, and a session keeps what it first hears under a number.
            Id = hasReplay ? record.Id : world.Store.NextId("battle"),
            BattleType = record.BattleType,
            Description = world.Content.Battle.Missions.GetValueOrDefault(record.MissionId),
            Date = record.Date,
            Duration = record.Duration,
            // Whoever has fought in a room still holds it, and no replay begins there.
            ReplayAvailable = record.BattleType != BattleTypes.ROOM && hasReplay,
            Player1 = sides[0],
            // Against the computer the second player is the partner.
            Player2 = sides.Find(side => side != sides[0] && side.AllianceId == sides[0].AllianceId == (record.BattleType == BattleTypes.SKIRMISH)),
            Alliances = [.. sides.GroupBy(side => side.AllianceId).Select(alliance =>
                new PublicAllianceResults { AllianceId = alliance.Key, Sides = [.. alliance] })],
        };
    }

    /// <summary>A side's activity is its share of all points.</summary>
    private PublicBattleSideResults Describe(Side side, int allPoints)
    {
        var profile = world.Describe(side.Profile);
        // The clan is the one noted with the match, even if the player has changed it since.
        profile.Clan = world.Clans.FindEver(side.Clan) is { } clan ? world.Clans.Describe(clan) : null;
        // Activity is cut to whole percents: 30 of 120 points give 25, and three equal sides get
        // 33 each. The long 100 keeps the product from overflowing.
        return new PublicBattleSideResults
        {
            Profile = profile,
            Clan = profile.Clan,
            // Clients take whoever has some for the winner.
            Stars = side.IsWinner ? 1 : 0,
            Xp = side.Gain,
            Level = profile.Level,
            Rank = profile.Rank,
            FractionId = profile.Fraction.Id,
            SideId = side.Id,
            AllianceId = side.Alliance,
            UnitsAmount = side.UnitsLost,
            EnemyUnitsAmount = side.UnitsKilled,
            BuildingsAmount = side.BuildingsLost,
            EnemyBuildingsAmount = side.BuildingsErased,
            Activity = (int)(100L * side.Points / allPoints),
            Surrender = side.HasGivenUp,
        };
    }

    private sealed class Record : StoredRecord
    {
        public int MissionId { get; init; }

        public int BattleType { get; init; }

        public DateTime Date { get; init; }

        /// <summary>In seconds.</summary>
        public int Duration { get; set; }

        /// <summary>
        /// Persons for whom Note has run; the match appears only in their own lists.
        /// </summary>
        public List<int> Accounts { get; init; } = [];

        /// <summary>
        /// In the plan's order, which must stay: Describe takes the first as Player1, and Note
        /// finds an old Gain by its index.
        /// </summary>
        public List<Side> Sides { get; set; } = [];
    }

    /// <summary>
    /// The last three values aren't among the battle's figures for a side, so Of leaves them at
    /// their defaults and Note and NotePoints set them on copies.
    /// </summary>
    private sealed record Side(
        int Id, int Alliance, Likeness Profile, int UnitsLost, int UnitsKilled, int BuildingsLost, int BuildingsErased, int Points, bool HasGivenUp,
        bool IsWinner = false, int Clan = 0, int Gain = 0)
    {
        public static Side Of(Participant one, int id, BattleSideStatistics figures) => new(
            id, one.Alliance, Likeness.Of(one.Profile), figures.UnitsAmount, figures.EnemyUnitsAmount, figures.BuildingsAmount,
            figures.EnemyBuildingsAmount, figures.Points, figures.AliveState is BattleAlliance.ALIVE_SURRENDER or BattleAlliance.ALIVE_FLEE);
    }
}
