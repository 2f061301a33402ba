/*
 * Runs a clan from within: leaving and excluding, the deputy and his rights, the change of leader,
 * settings and texts. Handlers find the clan and test the right first, through clans.LedBy where
 * only the leader may act and EditedBy where the deputy may too. They then check the request,
 * change the ClanRecord, and only after that note the event and tell those concerned. The order
 * matters, because ClanNotices reads the deputy, the leader and the rights from the record as it
 * stands.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;
using LocalServer.Platform;

namespace LocalServer;

/// <summary>Who may do what in a clan, who must go, and what its leader says of it.</summary>
internal sealed class ClanLeading(World world, Clans clans, ClanNotices notices, ClanJoining joining)
{
    /// <summary>
    /// MostExclusions holds for a clan and a game day, so leader and deputy draw on the same three.
    /// </summary>
    private const int MostExclusions = 3, LongestNews = 500;
    /// <summary>
    /// Numbers of news run from 1 to 127, the most an sbyte holds, and then start at 1 again.
    /// </summary>
    private const sbyte LastNewsId = sbyte.MaxValue;

    // Answers about texts agree on these.
    private const sbyte NoRight = 1, WrongLength = 2, WrongSigns = 3, TooManyBlanks = 4;

    /// <summary>The least ranks that a leader can choose from.</summary>
    private static readonly int[] ranksOnOffer = [4, 7, 10, 13, 16, 19, 22];

    public void Register(Requests requests)
    {
        requests.Handle<ClanLeaveRequest, ClanLeaveAnswer>(Leave);
        requests.Handle<ClanExcludeRequest, ClanExcludeAnswer>(Exclude);
        requests.Handle<ClanAddDeputyRequest, ClanAddDeputyAnswer>(AppointDeputy);
        requests.Handle<ClanRemoveDeputyRequest, ClanRemoveDeputyAnswer>(RemoveDeputy);
        requests.Handle<ClanRightsUpdateRequest, ClanRightsUpdateAnswer>(ChangeRights);
        requests.Handle<ClanChangeLeaderRequest, ClanChangeLeaderAnswer>(HandOver);
        requests.Handle<ClanDismissRequest, ClanDismissAnswer>(Dismiss);
        RegisterSettings(requests);
        RegisterTexts(requests);
    }

    private void RegisterSettings(Requests requests)
    {
        requests.Handle<ClanSettingsRequest, ClanSettingsAnswer>((player, _) =>
        {
            var clan = clans.LedBy(player, NoRight);
            // Dismiss is true under the condition that the request to dismiss also demands: nobody
            // but the leader is left.
            return new()
            {
                AvailableJoin = clan.IsOpen,
                CallerRank = world.Content.Profile.ProfileRanks.Find(rank => rank.Id == clan.LeastRank),
                Dismiss = clan.Members.Count == 1,
                DeputyRights = Clans.RightsOf(clan),
            };
        });
        requests.Handle<ClanCallAvailabilityRequest, ClanCallAvailabilityAnswer>((player, request) =>
        {
            // Concerns new applications only; those already waiting stay and can still be decided.
            clans.LedBy(player, ClanCallAvailabilityAnswer.STATUS_HAVE_NO_RIGHT).IsOpen = request.CallAvailable;
            return new() { CallAvailable = request.CallAvailable };
        });
        requests.Handle<ClanCallerRankRequest, ClanCallerRankAnswer>((player, request) =>
        {
            var clan = clans.LedBy(player, ClanCallerRankAnswer.STATUS_HAVE_NO_RIGHT);
            // The rank must be on offer and also exist in the content: 10 can pass, 11 can't.
            // Applicants who are below a raised rank are refused when their application is
            // accepted.
            if (!ranksOnOffer.Contains(request.Rank) || !world.Content.Profile.ProfileRanks.Exists(rank => rank.Id == request.Rank))
                throw new Refusal(ClanCallerRankAnswer.STATUS_LEVEL_OUT_OF_BOUNDS);
            clan.LeastRank = request.Rank;
            return new() { Rank = request.Rank };
        });
    }

    private void RegisterTexts(Requests requests)
    {
        requests.Handle<ClanApproveDescriptionRequest, ClanApproveDescriptionAnswer>((player, request) =>
        {
            // Called only for its refusal. Approving stores nothing, and the later request is
            // checked anew.
            clans.LedBy(player, NoRight);
            return new() { Description = Check(request.Description, Clans.LongestDescription) };
        });
        requests.Handle<ClanDescriptionRequest, ClanDescriptionAnswer>((player, request) =>
        {
            var clan = clans.LedBy(player, NoRight);
            // Check refuses an empty text, so a description can be replaced but not emptied,
            // unlike the news in Publish.
            clan.Description = Check(request.Description, Clans.LongestDescription);
            return new() { Description = clan.Description };
        });
        requests.Handle<ClanApproveAnnouncementRequest, ClanApproveAnnouncementAnswer>((player, request) =>
        {
            EditedBy(player);
            return new() { Announcement = Check(request.Announcement, LongestNews) };
        });
        requests.Handle<ClanAnnouncementRequest, ClanAnnouncementAnswer>(Publish);
    }

    private ClanLeaveAnswer Leave(Player player, ClanLeaveRequest request)
    {
        var profile = player.Profile;
        var clan = clans.Of(profile) ?? throw new Refusal(ClanLeaveAnswer.STATUS_DOES_NOT_BELONG);
        // A leader has to hand over first or, when alone, dismiss the clan.
        if (clan.Leader == profile.Id)
            throw new Refusal(ClanLeaveAnswer.STATUS_LEADER_CANT_LEAVE);
        // Read before clans.Leave, since the record can't be relied on to name him as deputy
        // afterwards.
        bool wasDeputy = clan.Deputy == profile.Id;
        clans.Leave(clan, profile);
        // Starts the pause of a day that ClanJoining.Apply tests.
        profile.LeftClan = World.Now;
        var entry = clans.Note(clan, ClanHistory.STR_LEAVE, profile);
        clans.Tell(clan, entry);
        // He no longer decides on applications, so any number his client still shows is set to 0.
        player.Send(new ClanCallCountNotification(0));
        // The leader's client would take him for the deputy until the next logon.
        if (wasDeputy)
            notices.TellDismissed(clan.Leader, clan, entry);
        return new();
    }

    private ClanExcludeAnswer Exclude(Player player, ClanExcludeRequest request)
    {
        var (clan, by) = (clans.Of(player.Profile), player.Profile.Id);
        // The leader may always exclude, the deputy only while DeputyExcludes is set.
        if (clan == null || (clan.Leader != by && (clan.Deputy != by || !clan.DeputyExcludes)))
            throw new Refusal(ClanExcludeAnswer.STATUS_HAVE_NO_RIGHT);
        if (FindMember(clan, request.Participant?.Profile) is not { } profile)
            throw new Refusal(ClanExcludeAnswer.STATUS_DOES_NOT_BELONG);
        if (profile.Id == by)
            throw new Refusal(ClanExcludeAnswer.STATUS_CANT_EXCLUDE_YOURSELF);
        // A deputy must lose his office through RemoveDeputy before he can be excluded.
        if (profile.Id == clan.Leader || profile.Id == clan.Deputy)
            throw new Refusal(ClanExcludeAnswer.STATUS_LEADER_CANT_LEAVE);
        if (clan.Exclusions.Today >= MostExclusions)
            throw new Refusal(ClanExcludeAnswer.STATUS_CANT_EXCLUDE_TODAY_ANYMORE);
        // The count is stored with its day. After two exclusions today a third passes and is
        // stored as 3, and a fourth is refused above.
        clan.Exclusions = new(GameDay.Today, clan.Exclusions.Today + 1);
        clans.Leave(clan, profile);
        clans.Tell(clan, clans.Note(clan, ClanHistory.STR_EXCLUDE, profile, player.Profile.Name));
        notices.TellExcluded(profile, clan);
        return new();
    }

    private ClanAddDeputyAnswer AppointDeputy(Player player, ClanAddDeputyRequest request)
    {
        var clan = clans.LedBy(player, ClanAddDeputyAnswer.STATUS_HAVE_NO_RIGHT);
        // A clan has one deputy at most, and 0 means none. The old one must be removed before
        // another is appointed.
        if (clan.Deputy != 0)
            throw new Refusal(ClanAddDeputyAnswer.DEPUTY_IS_ALREADY_SET);
        if (FindMember(clan, request.Profile) is not { } profile)
            throw new Refusal(ClanAddDeputyAnswer.PROFILE_DOES_NOT_BELONG_TO_CLAN);
        if (profile.Id == clan.Leader)
            throw new Refusal(ClanAddDeputyAnswer.STATUS_LEADER_CANT_BE_DEPUTY);
        // Must come before the notices: TellRights sends to whoever is clan.Deputy now, and the
        // window of the appointment is shown only to him.
        clan.Deputy = profile.Id;
        notices.TellAppointed(profile.Id, clan, clans.Note(clan, ClanHistory.STR_DEPUTY_ADD, profile, player.Profile.Name));
        notices.TellRights(clan);
        clans.TellApplications(clan);
        return new() { Profile = world.Describe(profile) };
    }

    private ClanRemoveDeputyAnswer RemoveDeputy(Player player, ClanRemoveDeputyRequest request)
    {
        var clan = clans.LedBy(player, ClanRemoveDeputyAnswer.STATUS_HAVE_NO_RIGHT);
        if (clan.Deputy == 0)
            throw new Refusal(ClanRemoveDeputyAnswer.STATUS_DEPUTY_IS_NOT_SET);
        // Looked up while the record still names him; the history, the notice and the answer need
        // his profile after the office is cleared.
        var former = world.FindProfile(clan.Deputy)!;
        // The window of the dismissal is held back from whoever is deputy, so the office is
        // cleared before it is told.
        clan.Deputy = 0;
        notices.TellDismissed(former.Id, clan, clans.Note(clan, ClanHistory.STR_DEPUTY_REMOVE, former, player.Profile.Name));
        clans.Tell(former.Id, new ClanCallCountNotification(0));
        return new() { Profile = world.Describe(former) };
    }

    private ClanRightsUpdateAnswer ChangeRights(Player player, ClanRightsUpdateRequest request)
    {
        // A player without a clan has no rights that could be shown, so this case throws, while
        // the one below answers with the rights as they are.
        if (clans.Of(player.Profile) is not { } clan)
            throw new Refusal(ClanRightsUpdateAnswer.STATUS_HAVE_NO_RIGHT);
        // The client shows whatever rights the answer has.
        if (clan.Leader != player.Profile.Id || request.Rights == null)
            return new() { Rights = Clans.RightsOf(clan), Status = ClanRightsUpdateAnswer.STATUS_HAVE_NO_RIGHT };
        (clan.DeputyAdmits, clan.DeputyExcludes) = (request.Rights.JoinAvailable, request.Rights.ExcludeAvailable);
        notices.TellRights(clan);
        // DeputyAdmits may have changed, and with it whether the deputy has applications to decide
        // on.
        clans.TellApplications(clan);
        return new() { Rights = Clans.RightsOf(clan) };
    }

    private ClanChangeLeaderAnswer HandOver(Player player, ClanChangeLeaderRequest request)
    {
        var clan = clans.LedBy(player, ClanChangeLeaderAnswer.STATUS_HAVE_NO_RIGHT);
        if (clan.Members.Count == 1)
            throw new Refusal(ClanChangeLeaderAnswer.CLAN_IS_EMPTY);
        // PassOn settles who follows; nothing is taken from the request. The new leader is
        // therefore read from the record afterwards, while player is the former one.
        clans.PassOn(clan);
        var leader = world.FindProfile(clan.Leader)!;
        notices.TellLeader(clan, clans.Note(clan, ClanHistory.STR_CHANGE_LEADER, leader, player.Profile.Name));
        clans.TellApplications(clan);
        clans.Tell(player.Profile.Id, new ClanCallCountNotification(0));
        return new() { Profile = world.Describe(leader) };
    }

    private ClanDismissAnswer Dismiss(Player player, ClanDismissRequest request)
    {
        var clan = clans.LedBy(player, ClanDismissAnswer.STATUS_HAVE_NO_RIGHT);
        if (clan.Members.Count > 1)
            throw new Refusal(ClanDismissAnswer.STATUS_CLAN_NOT_EMPTY);
        // Comes before the last member leaves, as nobody would be left to answer those who wait.
        joining.RefuseAll(clan);
        clans.Leave(clan, player.Profile);
        return new();
    }

    private ClanAnnouncementAnswer Publish(Player player, ClanAnnouncementRequest request)
    {
        var clan = EditedBy(player);
        // An empty text takes the news away. Check would refuse it as of wrong length, so it is
        // passed by.
        clan.News = string.IsNullOrEmpty(request.Announcement) ? "" : Check(request.Announcement, LongestNews);
        // 0 would mean that nothing was ever read.
        clan.NewsId = clan.NewsId == LastNewsId ? (sbyte)1 : (sbyte)(clan.NewsId + 1);
        // The writer is left out because the answer brings him the same text and number.
        notices.TellNews(clan, except: player.Profile.Id);
        return new() { Announcement = clan.News, AnnouncementId = clan.NewsId };
    }

    /// <summary>
    /// Only members of this clan are found, whatever number the client sends; a missing profile
    /// matches nobody and gives null.
    /// </summary>
    private PlayerProfile? FindMember(ClanRecord clan, PublicProfile? named) =>
        clan.Members.Exists(member => member.Id == named?.Id) ? world.FindProfile(named!.Id) : null;

    private ClanRecord EditedBy(Player player) =>
        clans.Of(player.Profile) is { } clan && (clan.Leader == player.Profile.Id || clan.Deputy == player.Profile.Id) ? clan : throw new Refusal(NoRight);

    /// <summary>The text as it is accepted. It may have lines, and clients show markup as it stands.</summary>
    private static string Check(string? text, int longest)
    {
        // Length is measured on the text as sent, before rude words are masked.
        if (string.IsNullOrEmpty(text) || text.Length > longest)
            throw new Refusal(WrongLength);
        // Line feeds are the one control character let through: "a\nb" passes, while a tab or
        // "\r\n" is refused.
        if (text.Any(letter => char.IsControl(letter) && letter != '\n'))
            throw new Refusal(WrongSigns);
        // Two blanks in a row are accepted, three are not.
        return TextChecks.IsBlank(text) || text.Contains("   ") ? throw new Refusal(TooManyBlanks) : TextChecks.Mask(text);
    }
}
