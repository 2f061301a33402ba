/*
 * Brings clan matters to players in two ways. Events go through Add into world.Popups as a Notice
 * under a kind, and the description registered for that kind turns it into a message when it is
 * due, or into null when it no longer holds. Rights, news and the count of applications are sent
 * directly through clans.Tell, and TellAll sends them again when a player arrives. Register ties
 * both together and is meant to run once, since each call adds another handler for arrivals.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>What a player hears of his clan: windows that wait until he has read them, and figures that are told as they are when he arrives.</summary>
internal sealed class ClanNotices(World world, Clans clans)
{
    /// <summary>
    /// A kind joins a stored notice to its description, so Add and Register must use the same one.
    /// </summary>
    private const string JoinedKind = "clan_joined", RefusedKind = "clan_refused", ExcludedKind = "clan_excluded";
    private const string AppointedKind = "clan_deputy", DismissedKind = "clan_deputy_removed", LeaderKind = "clan_leader";

    public void Register()
    {
        // What has been overtaken since isn't told: the client would believe it.
        Describe(JoinedKind, (profile, clan) => profile.Clan == clan.Id ? Welcome(profile, clan) : null);
        // Has no condition: a refusal is told even to a player who has found another clan since.
        Describe(RefusedKind, (_, clan) => new ClanCallRejectionNotification { Clan = clans.Describe(clan) });
        Describe(ExcludedKind, (profile, clan) => profile.Clan == 0 ? new ClanExcludeNotification { Clan = clans.Describe(clan) } : null);
        DescribeEvent(AppointedKind, (profile, clan) => clan.Deputy == profile.Id, entry => new ClanAddDeputyNotification { History = clans.Describe(entry) });
        // Serves two receivers. A former deputy hears of it while he is still in the clan and not
        // deputy again. The leader hears of it only while the office is empty: with Deputy 0 he is
        // told, with a new deputy 7 he isn't.
        DescribeEvent(DismissedKind, (profile, clan) => profile.Clan == clan.Id && clan.Deputy != profile.Id && (clan.Deputy == 0 || clan.Leader != profile.Id),
            entry => new ClanRemoveDeputyNotification { History = clans.Describe(entry) });
        DescribeEvent(LeaderKind, (profile, clan) => clan.Leader == profile.Id, entry => new ClanChangeLeaderNotification { History = clans.Describe(entry) });
        world.Arrived += player => TellAll(player.Profile);
    }

    public void TellJoined(PlayerProfile profile, ClanRecord clan) => Add(profile.Id, JoinedKind, clan);

    public void TellRefused(int profileId, ClanRecord clan) => Add(profileId, RefusedKind, clan);

    public void TellExcluded(PlayerProfile profile, ClanRecord clan) => Add(profile.Id, ExcludedKind, clan);

    public void TellAppointed(int profileId, ClanRecord clan, ClanEvent entry) => Add(profileId, AppointedKind, clan, entry);

    /// <summary>To the deputy who is one no longer, or to the leader whose deputy has gone.</summary>
    public void TellDismissed(int profileId, ClanRecord clan, ClanEvent entry) => Add(profileId, DismissedKind, clan, entry);

    /// <summary>
    /// Goes to whoever leads now, so the leadership must have been passed on before.
    /// </summary>
    public void TellLeader(ClanRecord clan, ClanEvent entry) => Add(clan.Leader, LeaderKind, clan, entry);

    public void TellRights(ClanRecord clan)
    {
        if (clan.Deputy != 0)
            clans.Tell(clan.Deputy, new ClanRightsUpdateNotification { Rights = Clans.RightsOf(clan) });
    }

    /// <summary>
    /// No member has the number 0, so by default everyone is told.
    /// </summary>
    public void TellNews(ClanRecord clan, int except = 0)
    {
        foreach (var member in clan.Members.Where(member => member.Id != except))
            clans.Tell(member.Id, new ClanAnnouncementUpdated(clan.News, clan.NewsId));
    }

    private void TellAll(PlayerProfile profile)
    {
        if (clans.Of(profile) is not { } clan)
            return;
        if (clan.Deputy == profile.Id)
            TellRights(clan);
        // A renaming that is still in the history is told at every arrival.
        if (clan.History.Find(entry => entry.Text == ClanHistory.STR_CHANGE_CLAN_NAME) is { } renaming)
            clans.Tell(profile.Id, new ClanHistoryNotification(clans.Describe(renaming)));
        clans.Tell(profile.Id, new ClanAnnouncementUpdated(clan.News, clan.NewsId));
        clans.Tell(profile.Id, new ClanCallCountNotification(clans.CountApplications(clan, profile.Id)));
    }

    /// <summary>His client knows the clan's news only after the clan.</summary>
    private ClanCallConfirmationNotification Welcome(PlayerProfile profile, ClanRecord clan)
    {
        // Posted, not called: TellAll would send at once, but the confirmation goes out only after
        // this method has returned it.
        world.Post(() => TellAll(profile));
        return new() { Clan = clans.Describe(clan) };
    }

    private void Add(int profileId, string kind, ClanRecord clan, ClanEvent? entry = null)
    {
        // When no person is found for the profile, nothing is stored.
        if (world.FindPerson(profileId) is { } person)
            world.Popups.Add(person, kind, new Notice(clan.Id, entry));
    }

    /// <summary>
    /// The notice keeps only the clan's number, so the message shows the clan as it is when
    /// described, not as it was when the notice was added.
    /// </summary>
    private void Describe(string kind, Func<PlayerProfile, ClanRecord, Message?> describe) =>
        world.Popups.Describe<Notice>(kind, (profile, notice) => clans.FindEver(notice.Clan) is { } clan ? describe(profile, clan) : null);

    /// <summary>
    /// For kinds that tell of an entry in the history. They must be added with that entry, because
    /// describe gets it without a test for null.
    /// </summary>
    private void DescribeEvent(string kind, Func<PlayerProfile, ClanRecord, bool> isTrue, Func<ClanEvent, Message> describe) =>
        world.Popups.Describe<Notice>(kind, (profile, notice) =>
            clans.FindEver(notice.Clan) is { } clan && isTrue(profile, clan) ? describe(notice.Event!) : null);

    /// <summary>
    /// Event is null for joining, refusal and exclusion, which need only the clan.
    /// </summary>
    private sealed record Notice(int Clan, ClanEvent? Event);
}
