/*
 * Holds the players who wait for the next matching of the daily tournament and turns them into
 * battles. Join tests the conditions, marks the player as taken, lists him and schedules Match for
 * the next matching time. Match pairs those who are there, empties the list and starts the
 * battles. A player leaves earlier by cancelling, or through Drop when an event shows that he is
 * gone or busy.
 */
using com.stonecrow.vyr.messages.tournament;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Matches;

/// <summary>Who waits for the tournament's next matching. Two of a league fight each other; who stays alone gets the computer.</summary>
internal sealed class TournamentSearches(World world, MatchMaker matches, Tournaments tournaments)
{
    private readonly List<int> waiting = [];

    public void Register(Requests requests)
    {
        requests.Handle<JoinTournamentRequest, JoinTournamentAnswer>((player, _) => Join(player));
        requests.Handle<CancelJoinTournamentRequest, CancelJoinTournamentAnswer>((player, _) =>
            Remove(player.AccountId) ? new() : throw new Refusal(CancelJoinTournamentAnswer.STATUS_ALREADY_MATCHED));
        world.Presence.Add(PlayerState.Searching, waiting.Contains);
        world.Presence.Taken += (accountId, _) => Drop(accountId, "the player has begun something else");
        world.Missed += player => Drop(player.AccountId, "the line has broken");
        world.Arrived += player => Drop(player.AccountId, "the client has started anew");
    }

    private JoinTournamentAnswer Join(Player player)
    {
        if (tournaments.LeagueOf(player.Profile) == 0)
            throw new Refusal(JoinTournamentAnswer.STATUS_LEVEL_TOO_LOW);
        if (World.Now >= tournaments.Day.LastMatching)
            throw new Refusal(JoinTournamentAnswer.STATUS_MATCHING_ENDED);
        if (tournaments.BattlesOf(player.Profile) >= tournaments.Rules.Battles)
            throw new Refusal(JoinTournamentAnswer.STATUS_ALL_BATTLES_PLAYED);
        if (waiting.Contains(player.AccountId) || !world.Presence.IsThere(player.AccountId))
            throw new Refusal(JoinTournamentAnswer.STATUS_PROHIBITED);
        // Taken before he is listed: the Taken handler in Register strikes a waiting account off,
        // so the other order could end the new search at once.
        world.Presence.Take(player.AccountId, this);
        waiting.Add(player.AccountId);
        world.Presence.Check(player.AccountId);
        // Each join schedules a run of its own; a later run for the same time finds an empty list
        // and starts nothing.
        world.At(tournaments.Day.MatchingAfter(World.Now), () => world.Presence.Await(() => waiting, Match));
        return new();
    }

    private bool Remove(int accountId)
    {
        bool wasThere = waiting.Remove(accountId);
        world.Presence.Check(accountId);
        return wasThere;
    }

    /// <summary>Clients take the answer to their own request also without one.</summary>
    private void Drop(int accountId, string reason)
    {
        if (!Remove(accountId))
            return;
        SCDebug.Warning($"TournamentSearches::The search of {accountId} has failed: {reason}");
        world.PlayerOf(accountId)?.Send(new CancelJoinTournamentAnswer());
    }

    /// <summary>Whose line is still away reads that he has missed it.</summary>
    private void Match()
    {
        var missing = waiting.Where(id => !world.Presence.IsThere(id)).Select(world.PlayerOf).OfType<Player>();
        world.Send(missing, new TournamentMatchingMissedNotification { LastMatching = World.Now >= tournaments.Day.LastMatching });
        // Chunk takes them in order of joining: five of one league give two pairs and one alone,
        // whose second side below stays empty and who gets the mission against the computer.
        var pairs = waiting.Where(world.Presence.IsThere).GroupBy(id => tournaments.LeagueOf(world.Accounts[id].Profile)).SelectMany(league => league.Chunk(2)).ToList();
        // Both queries above read this list, so the sending and the ToList have to come before it
        // is emptied.
        waiting.Clear();
        foreach (int[] pair in pairs)
        {
            int type = pair.Length > 1 ? MissionDescription.TYPE_PVP : MissionDescription.TYPE_PVP_BOT;
            matches.Start(matches.AnyMission(type, MatchMaker.OneAgainstOne), BattleTypes.TOURNAMENT, [pair[0]], pair[1..]);
        }
    }
}
