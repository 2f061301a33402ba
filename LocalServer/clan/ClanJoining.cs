/*
 * Carries an application from the player's request to the decision. Apply puts it on
 * clan.Applications, Withdraw takes it off again, and Decide admits or refuses the applicant after
 * asking FindObstacle once more, since his clan or the least rank may have changed while he
 * waited. Leader and deputy learn of changes through clans.TellApplications, the applicant through
 * ClanNotices. RefuseAll also serves ClanLeading, which empties the list before a clan's last
 * member goes.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>The one way into a clan: a player applies, and its leader or deputy decides.</summary>
internal sealed class ClanJoining(World world, Clans clans, ClanNotices notices)
{
    private static readonly TimeSpan PauseAfterLeaving = TimeSpan.FromDays(1);

    /// <summary>With the number of the applicant's profile.</summary>
    public event Action<ClanRecord, int>? Applied;

    public void Register(Requests requests)
    {
        requests.Handle<ClanCallRequest, ClanCallAnswer>(Apply);
        requests.Handle<ClanCallRemoveRequest, ClanCallRemoveAnswer>(Withdraw);
        requests.Handle<ClanCallListRequest, ClanCallListAnswer>(List);
        requests.Handle<ClanCallConfirmationRequest, ClanCallConfirmationAnswer>(Decide);
        requests.Handle<ClanRejectAllCallsRequest, ClanRejectAllCallsAnswer>((player, _) =>
        {
            RefuseAll(AdmittedBy(player, ClanRejectAllCallsAnswer.STATUS_HAVE_NO_RIGHT));
            return new();
        });
    }

    public void RefuseAll(ClanRecord clan)
    {
        // A copy, because Refuse removes entries from the very list that would be walked here.
        foreach (var call in clan.Applications.ToList())
            Refuse(clan, call.Profile);
    }

    /// <summary>
    /// The notice goes out whether or not an application was found, so callers pass only profiles
    /// that are on the list.
    /// </summary>
    public void Refuse(ClanRecord clan, int profileId)
    {
        clan.Applications.RemoveAll(call => call.Profile == profileId);
        notices.TellRefused(profileId, clan);
        clans.TellApplications(clan);
    }

    /// <summary>What keeps the player out now, by the statuses on which both answers agree.</summary>
    public sbyte? FindObstacle(ClanRecord clan, PlayerAccount account, PlayerProfile profile)
    {
        // The first obstacle in this order is the one the player hears of. Null means that nothing
        // stands in the way; a rank equal to LeastRank is enough.
        if (clans.Of(profile) != null || clans.IsOtherProfileInClan(account, profile))
            return ClanCallAnswer.STATUS_ANOTHER_CLAN;
        if (profile.Fraction != clan.Fraction)
            return ClanCallAnswer.STATUS_FRACTION_MISMATCH;
        return world.Content.Profile.RankOf(profile).Id < clan.LeastRank ? ClanCallAnswer.STATUS_LEVEL_TOO_LOW : null;
    }

    /// <summary>
    /// Tests nothing itself: whoever calls it must have asked FindObstacle and counted the members
    /// first, as Decide does.
    /// </summary>
    public void Admit(ClanRecord clan, PlayerProfile profile)
    {
        clans.Enter(clan, profile);
        clans.Tell(clan, clans.Note(clan, ClanHistory.STR_ENTER, profile));
        notices.TellJoined(profile, clan);
    }

    private ClanCallAnswer Apply(Player player, ClanCallRequest request)
    {
        var profile = player.Profile;
        // FindObstacle tests this again below. Here it comes before the search for the clan, so a
        // player who has a clan hears of that even when the one he asks for is gone.
        if (clans.Of(profile) != null || clans.IsOtherProfileInClan(player.Account, profile))
            throw new Refusal(ClanCallAnswer.STATUS_ANOTHER_CLAN);
        if (request.Clan == null || clans.Find(request.Clan.Id) is not { } clan)
            throw new Refusal(ClanCallAnswer.STATUS_CLAN_DELETED);
        if (clan.Applications.Exists(call => call.Profile == profile.Id))
            throw new Refusal(ClanCallAnswer.STATUS_CALLED_ALREADY);
        if (FindObstacle(clan, player.Account, profile) is { } obstacle)
            throw new Refusal(obstacle);
        // This and the pause are tested only on applying, not in FindObstacle. An application made
        // in time can therefore still be accepted after the clan has closed.
        if (!clan.IsOpen)
            throw new Refusal(ClanCallAnswer.STATUS_CLOSED);
        if (World.IsRecent(profile.LeftClan, PauseAfterLeaving))
            throw new Refusal(ClanCallAnswer.STATUS_LEFT_CLAN_RECENTLY);
        clan.Applications.Add(new(profile.Id, World.Now));
        clans.TellApplications(clan);
        // Raised when the application is already on the list, so a listener can find it there and
        // decide at once.
        Applied?.Invoke(clan, profile.Id);
        return new() { Call = new(clans.Describe(clan), World.Now) };
    }

    /// <summary>Never refused: a client that shows an application which is gone mends itself by this.</summary>
    private ClanCallRemoveAnswer Withdraw(Player player, ClanCallRemoveRequest request)
    {
        if (request.Clan != null && clans.Find(request.Clan.Id) is { } clan && clan.Applications.RemoveAll(call => call.Profile == player.Profile.Id) > 0)
            clans.TellApplications(clan);
        return new();
    }

    private ClanCallListAnswer List(Player player, ClanCallListRequest request)
    {
        var clan = AdmittedBy(player, ClanCallListAnswer.STATUS_HAVE_NO_RIGHT);
        return new()
        {
            Clan = clans.Describe(clan),
            Calls = [.. clan.Applications.Select(call => new ClanIncomingCall { Profile = world.Describe(world.FindProfile(call.Profile)!), Date = call.Date })],
        };
    }

    private ClanCallConfirmationAnswer Decide(Player player, ClanCallConfirmationRequest request)
    {
        var clan = AdmittedBy(player, ClanCallConfirmationAnswer.STATUS_HAVE_NO_RIGHT);
        int id = request.Profile?.Id ?? 0;
        // An application that was withdrawn or refused in the meantime is no longer on the list,
        // and the late decision is answered as expired.
        if (!clan.Applications.Exists(call => call.Profile == id) || world.FindByProfile(id) is not { } account)
            throw new Refusal(ClanCallConfirmationAnswer.STATUS_CALL_EXPIRED);
        var profile = account.Profiles.Find(one => one.Id == id)!;
        var answer = new ClanCallConfirmationAnswer { Profile = world.Describe(profile), DecisionStatus = request.DecisionStatus };
        // Anything other than acceptance counts as a refusal.
        if (request.DecisionStatus != ClanCallConfirmationRequest.STATUS_ACCEPT)
        {
            Refuse(clan, id);
            return answer;
        }
        if (FindObstacle(clan, account, profile) is { } obstacle)
        {
            // Set on the answer instead of thrown, so the client still gets the profile and the
            // decision along with the reason.
            answer.Status = obstacle;
            Refuse(clan, id);
        }
        else if (clan.Members.Count >= Clans.MostMembers)
        {
            // Unlike the case above, the application stays on the list and can be accepted once a
            // member has gone.
            answer.Status = ClanCallConfirmationAnswer.STATUS_CLAN_IS_FULL;
        }
        else
        {
            Admit(clan, profile);
        }
        return answer;
    }

    private ClanRecord AdmittedBy(Player player, sbyte refusal) =>
        clans.Of(player.Profile) is { } clan && clans.MayAdmit(clan, player.Profile.Id) ? clan : throw new Refusal(refusal);
}
