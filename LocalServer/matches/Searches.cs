/*
 * Finds an opponent for a player who asks for a battle of one against one. Join adds him to a
 * search that waits for a second player or opens a new one. With two players a room opens, where
 * both must confirm through Operate; a player left alone is offered the computer after a while.
 * Both ways meet in Begin, which hands over to MatchMaker, and whatever goes wrong ends in Fail.
 * Timers are never cancelled, so what they call first asks IsAlive.
 */
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Matches;

/// <summary>The world war's search, one against one. Two people confirm in a room; who stays alone gets the computer.</summary>
internal sealed class Searches(World world, MatchMaker matches)
{
    private const int Ready = 100, GiveUp = 101, MayMatch = 102;
    private const sbyte NoComputer = 1;
    /// <summary>
    /// How long a player searches alone before he gets the computer, and how long the announced
    /// start is still away then.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5), Countdown = TimeSpan.FromSeconds(3);

    /// <summary>A little less than the clients' ten seconds: after these they would no longer hear that the battle begins.</summary>
    private static readonly TimeSpan RoomTime = TimeSpan.FromSeconds(9.5);

    /// <summary>By account, from the request until the battle is made. The two of a room share theirs.</summary>
    private readonly Dictionary<int, Search> searches = [];

    public void Register(Requests requests)
    {
        requests.Handle<JoinPvpPlayersRequest, JoinPvpPlayersAnswer>(Join);
        requests.Handle<CancelJoinToMissionRequest, CancelJoinToMissionAnswer>(Cancel);
        world.Missed += player => Fail(searches.GetValueOrDefault(player.AccountId), "the line has broken");
        world.Returned += player =>
        {
            // Only a search whose Begin was held back goes on here. A room in which somebody has
            // yet to confirm must not start by a return.
            if (searches.GetValueOrDefault(player.AccountId) is { IsDue: true } search)
                Begin(search);
        };
        world.Arrived += player => Fail(searches.GetValueOrDefault(player.AccountId), "the client has started anew");
        world.Presence.Add(PlayerState.Searching, searches.ContainsKey);
        world.Presence.Taken += (accountId, _) => Fail(searches.GetValueOrDefault(accountId), "the player has begun something else");
    }

    /// <summary>The searches share their command with the rooms of players.</summary>
    public static bool Knows(int module) => module is Ready or GiveUp or MayMatch;

    public JsonNode? Operate(Player player, JsonNode parameters)
    {
        int module = parameters.Number("module");
        // Answered with yes for everybody, whether he has a search or not.
        if (module == MayMatch)
            return new JsonObject { ["module"] = MayMatch, ["canMatch"] = true };
        // Null for a player without a room and for a message about another room, such as one that
        // has ended.
        if (searches.GetValueOrDefault(player.AccountId) is not { RoomId: not null } room || room.RoomId != parameters.Number("roomId"))
            return null;
        // One refusal ends the search for both. A repeated confirmation isn't passed on, since Add
        // gives false for an account already in the set.
        if (module == GiveUp)
            Fail(room, "a player has declined");
        else if (room.Ready.Add(player.AccountId))
            OnReady(room);
        return null;
    }

    private JoinPvpPlayersAnswer Join(Player player, JoinPvpPlayersRequest request)
    {
        if (request.Players != MatchMaker.OneAgainstOne)
            throw new Refusal(JoinPvpPlayersAnswer.STATUS_NOT_SUPPORTED_MISSION_CONFIGURATION);
        if (player.Profile.Credits < matches.PricesOf(player.Profile, BattleTypes.RANDOM).Cost)
            throw new Refusal(JoinPvpPlayersAnswer.STATUS_NO_ENOUGH_MONEY);
        if (searches.ContainsKey(player.AccountId) || !world.Presence.IsThere(player.AccountId))
            throw new Refusal(JoinPvpPlayersAnswer.STATUS_PROHIBITED);
        // Must come before the search is entered: Register has Taken fail whatever search it finds
        // for the account, and that would hit this one.
        world.Presence.Take(player.AccountId, this);
        // Looked up before the player's own entry is made. A search not yet matched holds one
        // account, so whoever joins makes it two.
        var search = searches[player.AccountId] = searches.Values.FirstOrDefault(other => !other.IsMatched) ?? new Search();
        search.Accounts.Add(player.AccountId);
        // After the entry, because the condition for Searching looks into the dictionary.
        world.Presence.Check(player.AccountId);
        // A tester can switch the computer off; his search then has no time limit and waits for a
        // second player or its end.
        if (search.Accounts.Count > 1)
            OpenRoom(search);
        else if (!player.Account.IsTester || request.DebugState != NoComputer)
            world.After(Patience, () => OfferComputer(search));
        return new JoinPvpPlayersAnswer();
    }

    private CancelJoinToMissionAnswer Cancel(Player player, CancelJoinToMissionRequest request)
    {
        if (searches.GetValueOrDefault(player.AccountId) is { IsMatched: true } || !world.Presence.IsThere(player.AccountId))
            throw new Refusal(CancelJoinToMissionAnswer.STATUS_ALREADY_MATCHED);
        // One entry is enough, since an unmatched search has no second player. The timer of
        // OfferComputer then finds it dead.
        searches.Remove(player.AccountId);
        world.Presence.Check(player.AccountId);
        return new CancelJoinToMissionAnswer();
    }

    /// <summary>
    /// Compares the object, so a late timer of an old search can't touch a new one of the same
    /// player. Asking for the first account is enough because the entries of a matched search are
    /// removed together.
    /// </summary>
    private bool IsAlive(Search? search) => search != null && searches.GetValueOrDefault(search.Accounts[0]) == search;

    private IEnumerable<Player> PlayersOf(Search search) => search.Accounts.Select(world.PlayerOf).OfType<Player>();

    private void OfferComputer(Search search)
    {
        if (!IsAlive(search) || search.IsMatched)
            return;
        // From here on nobody can join the search, and Cancel refuses.
        search.IsMatched = true;
        world.Send(PlayersOf(search), new MatchingIsFinished { Start = World.Now + Countdown });
        world.After(Countdown, () => Begin(search));
    }

    private void OpenRoom(Search room)
    {
        (room.IsMatched, room.RoomId) = (true, world.Store.NextId("room"));
        TellRoom(room);
        // The time isn't stopped when both have confirmed. If a broken line still holds the battle
        // back after it, the search fails.
        world.After(RoomTime, () => Fail(room, "not everybody has confirmed in time"));
    }

    private void OnReady(Search room)
    {
        TellRoom(room);
        // Ready can't hold strangers, as Operate finds the room by the player's own account; equal
        // counts therefore mean that all have confirmed.
        if (room.Ready.Count == room.Accounts.Count)
            Begin(room);
    }

    /// <summary>
    /// Both get the same list, sent as a string of JSON within the message. The sides are numbered
    /// in the order of joining, from 1.
    /// </summary>
    private void TellRoom(Search room)
    {
        var members = new JsonArray([.. PlayersOf(room).Select((member, index) => (JsonNode)new JsonObject
        {
            ["id"] = member.Profile.Id,
            ["name"] = member.Profile.Name,
            ["level"] = member.Profile.RankIndex + 1,
            ["isReady"] = room.Ready.Contains(member.AccountId),
            ["side"] = index + 1,
        })]);
        foreach (var member in PlayersOf(room))
            member.Push("WW_MATCH", new JsonObject { ["roomId"] = room.RoomId, ["startTime"] = 0, ["type"] = 0, ["players"] = members.ToJsonString() });
    }

    /// <summary>A line that has just broken is waited for.</summary>
    private void Begin(Search search)
    {
        // Set before the check, so that the handler of Returned can call this again if a line is
        // broken now.
        search.IsDue = true;
        if (!IsAlive(search) || !search.Accounts.TrueForAll(world.Presence.IsThere))
            return;
        // Removed before the start, so that neither the room's timer nor an event of Presence can
        // fail a search that has become a battle.
        search.Accounts.ForEach(id => searches.Remove(id));
        // Only OpenRoom gives a number, so a search without one is played against the computer.
        // Its list of opponents is then empty, and MatchMaker.Start fills the seat.
        int missionType = search.RoomId == null ? MissionDescription.TYPE_PVP_BOT : MissionDescription.TYPE_PVP;
        matches.Start(matches.AnyMission(missionType, MatchMaker.OneAgainstOne), BattleTypes.RANDOM, [search.Accounts[0]], [.. search.Accounts.Skip(1)]);
    }

    private void Fail(Search? search, string reason)
    {
        // Also covers null, so the handlers can pass on whatever the dictionary gives.
        if (!IsAlive(search))
            return;
        SCDebug.Warning($"Searches::The search of {string.Join(" and ", search!.Accounts)} has failed: {reason}");
        search.Accounts.ForEach(id => searches.Remove(id));
        // After the removal, or the players would still count as searching.
        search.Accounts.ForEach(world.Presence.Check);
        world.Send(PlayersOf(search), new JoinToMissionCancellationNotification());
    }

    private sealed class Search
    {
        /// <summary>
        /// In the order of joining. The first one forms the team in Begin, the second the
        /// opponents.
        /// </summary>
        public List<int> Accounts { get; } = [];

        public HashSet<int> Ready { get; } = [];

        public bool IsMatched { get; set; }

        public int? RoomId { get; set; }

        /// <summary>Nothing but a broken line keeps the battle back.</summary>
        public bool IsDue { get; set; }
    }
}
