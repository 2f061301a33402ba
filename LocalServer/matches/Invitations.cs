/*
 * Carries an invitation from the host's request to a battle or to its end. The three invite
 * handlers check the guest, put an Invitation in the open list and tell the guest; his answer
 * leads to Begin or End. Begin starts a training or a cooperative battle at once, while a pair
 * moves to the second list and waits for Match. Refusals, withdrawals, timeouts and broken lines
 * all go through End, which clears both lists and tells the players. Timers and events may come
 * late, so each looks the invitation up again and does nothing if it is gone.
 */
using com.stonecrow.vyr.messages.skirmish;
using com.stonecrow.vyr.messages.training;
using com.stonecrow.vyr.messages.worldwar2x2;
using LocalServer.Chats;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Matches;

/// <summary>
/// Invitations to training, to a cooperative battle and to a pair. A player has part in one at a time, and none lasts longer
/// than half a minute.
/// </summary>
internal sealed class Invitations(World world, MatchMaker matches, Skirmishes skirmishes, WorldWar war, Chat chat)
{
    // The three kinds of answer agree on these.
    private const sbyte Busy = 1, Oneself = 2, Ignoring = 3, Offline = 4, AlreadyMatched = 1;
    /// <summary>
    /// Counted from the invitation, not from the answer. An accepted one that is still open because
    /// a line is broken runs out as well.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>
    /// From Open until Begin or End takes them out. Accepted ones stay here while Begin can't go
    /// on.
    /// </summary>
    private readonly List<Invitation> open = [];

    /// <summary>Those that were accepted and wait for the next matching of two against two.</summary>
    private readonly List<Invitation> pairs = [];

    private enum Kind { Training, Skirmish, Pair }

    public void Register(Requests requests)
    {
        requests.Handle<TrainingBattleInviteRequest, TrainingBattleInviteAnswer>(InviteToTraining);
        requests.Handle<SkirmishBattleInviteRequest, SkirmishBattleInviteAnswer>(InviteToSkirmish);
        requests.Handle<WorldWar2x2InviteRequest, WorldWar2x2InviteAnswer>(InviteToPair);
        requests.Take<TrainingBattleConfirmRequest>((player, answer) => Answer(player, Kind.Training, answer.Confirm));
        requests.Take<SkirmishBattleConfirmRequest>((player, answer) => Answer(player, Kind.Skirmish, answer.Confirm));
        requests.Take<WorldWar2x2ConfirmRequest>((player, answer) => Answer(player, Kind.Pair, answer.Confirm));
        requests.Handle<TrainingBattleCancelRequest, TrainingBattleCancelAnswer>((player, _) => Withdraw<TrainingBattleCancelAnswer>(player));
        requests.Handle<SkirmishBattleCancelRequest, SkirmishBattleCancelAnswer>((player, _) => Withdraw<SkirmishBattleCancelAnswer>(player));
        requests.Handle<WorldWar2x2CancelRequest, WorldWar2x2CancelAnswer>((player, _) => Withdraw<WorldWar2x2CancelAnswer>(player));
        requests.Handle<WorldWar2x2CancelMatchingRequest, WorldWar2x2CancelMatchingAnswer>(StopPair);
        // A guest who starts to ignore his host thereby refuses the invitation. If the host isn't
        // found, host is null, equals no account, and End gets nothing to do.
        chat.Rooms.Ignored += (player, other) =>
        {
            int? host = world.PlayerAs(other.Id)?.AccountId;
            End(open.Find(invitation => invitation.Guest == player.AccountId && invitation.Host == host), player.AccountId, WorldWar2x2Cancel.REASON_REFUSE_INVITE);
        };
        // If he comes back, his own window must not wait for the other either.
        world.Missed += player => LetGo(player.AccountId);
        // Takes up an accepted invitation that Begin had to leave open. One without an answer is
        // not touched.
        world.Returned += player => Begin(open.Find(invitation => invitation.IsAccepted && invitation.Has(player.AccountId)));
        world.Arrived += player => LetGo(player.AccountId);
        // These two conditions read the lists directly, which is why Open and End call
        // Presence.Check after they have changed them.
        world.Presence.Add(PlayerState.Searching, accountId => pairs.Exists(pair => pair.Has(accountId)));
        world.Presence.Add(PlayerState.Asked, accountId => open.Exists(invitation => invitation.Has(accountId)));
        world.Presence.Taken += (accountId, by) =>
        {
            // Begin takes both accounts in the name of this object, and that must not count as the
            // player turning to something else.
            if (by != this)
                LetGo(accountId);
        };
    }

    private TrainingBattleInviteAnswer InviteToTraining(Player host, TrainingBattleInviteRequest request)
    {
        var guest = FindGuest(host, request.Profile);
        // The host's choice counts only if it is among the missions for one against one. Otherwise
        // this is null, the guest is told of no mission, and Begin draws one by chance.
        var mission = matches.Missions(MissionDescription.TYPE_PVP, MatchMaker.OneAgainstOne).Find(map => map.Id == request.Mission?.Id);
        Open(new(Kind.Training, host.AccountId, guest.AccountId) { Mission = mission });
        guest.Send(new TrainingBattleInvite { Profile = world.Describe(host.Profile), MissionType = request.MissionType, Mission = mission });
        return new();
    }

    private SkirmishBattleInviteAnswer InviteToSkirmish(Player host, SkirmishBattleInviteRequest request)
    {
        var guest = FindGuest(host, request.Profile);
        // Checks come before Open in all three handlers, so a request that is refused leaves
        // neither an open invitation nor a timer behind.
        skirmishes.CheckPair(host.Profile, guest.Profile);
        Open(new(Kind.Skirmish, host.AccountId, guest.AccountId));
        guest.Send(new SkirmishBattleInvite { Profile = world.Describe(host.Profile) });
        return new();
    }

    private WorldWar2x2InviteAnswer InviteToPair(Player host, WorldWar2x2InviteRequest request)
    {
        var guest = FindGuest(host, request.Profile);
        if (host.Profile.Fraction != guest.Profile.Fraction)
            throw new Refusal(WorldWar2x2InviteAnswer.STATUS_DIFFERENT_FRACTIONS);
        // Both must have the rank, not just the host.
        if (new[] { host, guest }.Any(one => world.Content.Profile.RankOf(one.Profile).Id < war.RankForPairs.Id))
            throw new Refusal(WorldWar2x2InviteAnswer.STATUS_RANK_TOO_LOW);
        Open(new(Kind.Pair, host.AccountId, guest.AccountId));
        guest.Send(new WorldWar2x2Invite { Profile = world.Describe(host.Profile) });
        return new();
    }

    /// <summary>Whoever watches a replay has no connection, and counts as offline.</summary>
    private Player FindGuest(Player host, PublicProfile? named)
    {
        // The order of the checks decides which refusal the host gets: inviting himself while he
        // is busy gives Oneself, not Busy.
        if (named == null || world.PlayerAs(named.Id) is not { } guest
            || world.Presence.Of(guest.AccountId) is PlayerState.Offline or PlayerState.Cut)
            throw new Refusal(Offline);
        if (guest == host)
            throw new Refusal(Oneself);
        if (guest.Profile.IsIgnoring(host.Profile.Id))
            throw new Refusal(Ignoring);
        return world.Presence.IsBusy(host.AccountId) || world.Presence.IsBusy(guest.AccountId) ? throw new Refusal(Busy) : guest;
    }

    private void Open(Invitation invitation)
    {
        open.Add(invitation);
        Array.ForEach(invitation.Accounts, world.Presence.Check);
        // Invitations are compared as objects, so this timer can't end a later one between the
        // same two players. Once this one has left the list, Find gives null and End returns at
        // once.
        world.After(Patience, () => End(open.Find(one => one == invitation), null, WorldWar2x2Cancel.REASON_TIMEOUT));
    }

    /// <summary>A no that follows a yes finds nothing any more.</summary>
    private void Answer(Player guest, Kind kind, bool isYes)
    {
        // Only the guest can answer, and only for the kind he was asked for. Anything else is
        // dropped without a word.
        if (open.Find(one => one.Guest == guest.AccountId && one.Kind == kind) is not { } invitation)
            return;
        // Noted before Begin, which may have to wait; the handler of Returned looks for this mark.
        invitation.IsAccepted = isYes;
        if (isYes)
            Begin(invitation);
        else
            End(invitation, guest.AccountId, WorldWar2x2Cancel.REASON_REFUSE_INVITE);
    }

    /// <summary>A line that has just broken is waited for.</summary>
    private void Begin(Invitation? invitation)
    {
        // Stays in the open list when one of the two isn't there, so that his return or the
        // timeout can still find it.
        if (invitation == null || !AreFree(invitation))
            return;
        // Taken out first, so that the timeout and a further answer find nothing once the battle
        // is on its way.
        open.Remove(invitation);
        Array.ForEach(invitation.Accounts, accountId => world.Presence.Take(accountId, this));
        if (invitation.Kind == Kind.Training)
            matches.Start(invitation.Mission ?? matches.AnyMission(MissionDescription.TYPE_PVP, MatchMaker.OneAgainstOne),
                BattleTypes.TRAINING, [invitation.Host], invitation.Guest);
        else if (invitation.Kind == Kind.Skirmish)
            skirmishes.Start(world.PlayerOf(invitation.Host)!, world.PlayerOf(invitation.Guest)!);
        else
            FormPair(invitation);
    }

    private bool AreFree(Invitation invitation) => invitation.Accounts.All(world.Presence.IsThere);

    private void FormPair(Invitation pair)
    {
        pairs.Add(pair);
        world.Send(pair.Accounts.Select(id => world.PlayerOf(id)!), new WorldWar2x2Confirm());
        // Waits for the next full multiple of the interval, so all pairs formed within one
        // interval fall due together. With an interval of five minutes, a pair formed at 12:03
        // would wait two minutes, and one formed at 12:05 sharp the whole five. The accounts are
        // passed as a function because more pairs may have joined by then.
        world.After(TimeSpan.FromTicks(WorldWar.PairInterval.Ticks - World.Now.Ticks % WorldWar.PairInterval.Ticks),
            () => world.Presence.Await(() => pairs.SelectMany(one => one.Accounts), () => Match(pair)));
    }

    private void Match(Invitation pair)
    {
        // Each pair has its own call. Of pairs A, B and C, A's call takes B along, B's call ends
        // here, and C is left to play against computers.
        if (!pairs.Contains(pair))
            return;
        if (!AreFree(pair))
        {
            End(pair, null, WorldWar2x2Cancel.REASON_NOT_READY_FOR_BATTLE);
            return;
        }
        // The first other pair that is there, in the order of acceptance; neither faction nor rank
        // is compared. If there is none, the empty list of opponents makes MatchMaker.Start fill
        // their seats with computers.
        var others = pairs.Find(other => other != pair && AreFree(other));
        // Both leave the list before the start, so that nothing that follows ends them as waiting
        // pairs.
        pairs.RemoveAll(one => one == pair || one == others);
        var mission = matches.AnyMission(others == null ? MissionDescription.TYPE_PVP_BOT : MissionDescription.TYPE_PVP, MatchMaker.TwoAgainstTwo);
        matches.Start(mission, BattleTypes.RANDOM, pair.Accounts, others?.Accounts ?? []);
    }

    private TAnswer Withdraw<TAnswer>(Player host)
        where TAnswer : new()
    {
        // Too late once the pair waits for its match; StopPair serves for that. A host with
        // nothing open still gets a normal answer.
        if (!world.Presence.IsThere(host.AccountId) || pairs.Exists(pair => pair.Has(host.AccountId)))
            throw new Refusal(AlreadyMatched);
        End(open.Find(invitation => invitation.Host == host.AccountId), host.AccountId, WorldWar2x2Cancel.REASON_CANCEL_INVITE);
        return new();
    }

    private WorldWar2x2CancelMatchingAnswer StopPair(Player player, WorldWar2x2CancelMatchingRequest request)
    {
        if (!world.Presence.IsThere(player.AccountId))
            throw new Refusal(AlreadyMatched);
        // Either of the two may stop the matching, not only the one who invited.
        End(pairs.Find(pair => pair.Has(player.AccountId)), player.AccountId, WorldWar2x2Cancel.REASON_CANCEL_MATCHING);
        return new();
    }

    /// <summary>
    /// Passes no account as the one who ended it, so End also tries to tell the player who caused
    /// it.
    /// </summary>
    private void LetGo(int accountId)
    {
        End(open.Find(invitation => invitation.Has(accountId)), null, WorldWar2x2Cancel.REASON_EXCEPTION);
        End(pairs.Find(pair => pair.Has(accountId)), null, WorldWar2x2Cancel.REASON_CANCEL_MATCHING);
    }

    /// <summary>Tells both but the one who has ended it.</summary>
    private void End(Invitation? invitation, int? by, sbyte reason)
    {
        // Callers pass the result of Find as it is, so null simply means that there is nothing to
        // end.
        if (invitation == null)
            return;
        open.Remove(invitation);
        pairs.Remove(invitation);
        // Only after both removals, since the conditions given to Presence look into the two
        // lists.
        Array.ForEach(invitation.Accounts, world.Presence.Check);
        // When by is null it equals no account, and both are told.
        foreach (int accountId in invitation.Accounts.Where(id => id != by))
        {
            // For training and cooperative battles the host gets a refusal and the guest a
            // cancellation, whatever the reason was. Only the message for pairs carries the
            // reason.
            bool isHost = accountId == invitation.Host;
            world.Send(world.Players.Where(player => player.AccountId == accountId), invitation.Kind switch
            {
                Kind.Training => isHost ? new TrainingBattleRefuse() : new TrainingBattleCancel(),
                Kind.Skirmish => isHost ? new SkirmishBattleRefuse() : new SkirmishBattleCancel(),
                _ => new WorldWar2x2Cancel { Reason = reason },
            });
        }
    }

    private sealed class Invitation(Kind kind, int host, int guest)
    {
        public Kind Kind => kind;

        public int Host => host;

        public int Guest => guest;

        /// <summary>
        /// The host comes first, and a new array is made on each call.
        /// </summary>
        public int[] Accounts => [host, guest];

        public MissionDescription? Mission { get; init; }

        public bool IsAccepted { get; set; }

        public bool Has(int accountId) => accountId == host || accountId == guest;
    }
}
