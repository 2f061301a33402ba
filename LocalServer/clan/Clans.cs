/*
 * Keeps the clan records and the membership of profiles, and turns both into what clients are
 * sent. Register builds the clan features around this one object and hooks into the world's
 * events, so that descriptions, statistics and configurations carry clan data. Membership is
 * stored twice, in PlayerProfile.Clan and in ClanRecord.Members; Enter and Leave change both
 * before they raise Joined or Left. Find, Of and All pass over records without members, while
 * FindEver returns them too.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer;

/// <summary>All clans and who is in which. Other features ask here, hear who comes and goes, and write into the histories.</summary>
internal sealed class Clans(World world)
{
    /// <summary>
    /// Configure sends these to clients, except MostMembers, which goes out with each clan as
    /// MaxMemberConf.
    /// </summary>
    public const int LowestRank = 4, MostMembers = 30, FoundingCost = 60, EmblemCost = 20, LongestDescription = 200;

    private const int LongestHistory = 100;
    private const int TopMembers = Clan.AUTHORITY_TOP_AMOUNT;

    /// <summary>The clan stars at which each title begins, from the first.</summary>
    private static readonly int[] titles = [0, 40, 120, 300, 600, 1200, 2400];

    /// <summary>
    /// Clans that have lost all members stay in here, so a search has to check for members, as All
    /// and Find do.
    /// </summary>
    private readonly Table<ClanRecord> records = world.Store.Open<ClanRecord>("clans");

    /// <summary>Leaders and deputies are described without their clan, or it would never end.</summary>
    private bool isDescribingClan;

    /// <summary>
    /// Raised at the end of Enter, when the profile is a member and its applications are gone.
    /// </summary>
    public event Action<ClanRecord, PlayerProfile>? Joined;

    /// <summary>
    /// Raised at the end of Leave; the clan may have no members by then.
    /// </summary>
    public event Action<ClanRecord, PlayerProfile>? Left;

    /// <summary>For reading only.</summary>
    public IEnumerable<ClanRecord> All => records.All.Where(clan => clan.Members.Count > 0);

    public void Register(Requests requests)
    {
        // The features share one ClanNotices and one ClanJoining. ComputerClans listens to Applied
        // on the very object that handles the requests; with another one it would hear of no
        // application.
        var notices = new ClanNotices(world, this);
        var joining = new ClanJoining(world, this, notices);
        notices.Register();
        joining.Register(requests);
        new ClanFounding(world, this).Register(requests);
        new ClanLeading(world, this, notices, joining).Register(requests);
        new ClanPages(world, this).Register(requests);
        new ComputerClans(world, this, joining).Register();
        new ClanContests(world, this).Register();
        world.Describing += (profile, description) =>
        {
            if (!isDescribingClan && Of(profile) is { } clan)
                description.Clan = Describe(clan);
        };
        // The whole clan is described for one member, because his authority and bonus depend on
        // the week's stars of the others.
        world.DescribingStatistics += (profile, statistics) =>
            statistics.Participant = Of(profile) is { } clan ? DescribeMembers(clan).Find(member => member.Profile.Id == profile.Id) : null;
        world.Configuring += (account, configuration) => configuration.ClanConfiguration = Configure(account);
        world.Post(ForgetMissing);
    }

    /// <summary>Also one that was dismissed.</summary>
    public ClanRecord? FindEver(int id) => records.Find(id);

    public ClanRecord? Find(int id) => records.Find(id) is { Members.Count: > 0 } clan ? clan : null;

    /// <summary>
    /// Case doesn't matter, and a clan without members no longer holds its name.
    /// </summary>
    public ClanRecord? Find(string name) => records.Find(clan => clan.Members.Count > 0 && clan.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// A profile can still carry the number of a clan that is gone; that gives null as well.
    /// </summary>
    public ClanRecord? Of(PlayerProfile profile) => profile.Clan == 0 ? null : Find(profile.Clan);

    /// <summary>Refuses whoever leads none.</summary>
    public ClanRecord LedBy(Player player, sbyte refusal) => Of(player.Profile) is { } clan && clan.Leader == player.Profile.Id ? clan : throw new Refusal(refusal);

    /// <summary>
    /// Until the clan has a member, Find and All pass over it.
    /// </summary>
    public ClanRecord Add(ClanRecord clan) => records.Add(clan);

    /// <summary>Whoever has the account's other profile in a clan can't join or found another one.</summary>
    public bool IsOtherProfileInClan(PlayerAccount account, PlayerProfile profile) => account.Profiles.Exists(other => other != profile && Of(other) != null);

    public bool MayAdmit(ClanRecord clan, int profileId) => clan.Leader == profileId || (clan.Deputy == profileId && clan.DeputyAdmits);

    /// <summary>
    /// Checks nothing itself: the caller has to see to it that there is room and that the profile
    /// is in no other clan.
    /// </summary>
    public void Enter(ClanRecord clan, PlayerProfile profile)
    {
        profile.Clan = clan.Id;
        clan.Members.Add(new ClanMember { Id = profile.Id });
        // Applications to all clans go, this one's included, as a profile is in one clan at most.
        DropApplications(profile.Id);
        Joined?.Invoke(clan, profile);
    }

    /// <summary>
    /// Takes away the deputy's post but not the leader's; a new leader comes from PassOn.
    /// </summary>
    public void Leave(ClanRecord clan, PlayerProfile profile)
    {
        profile.Clan = 0;
        clan.Members.RemoveAll(member => member.Id == profile.Id);
        if (clan.Deputy == profile.Id)
            clan.Deputy = 0;
        Left?.Invoke(clan, profile);
    }

    /// <summary>To the deputy; without one, to whoever has won most for the clan.</summary>
    public void PassOn(ClanRecord clan)
    {
        // A deputy inherits whatever his stars. Without one, if leader 7 has 90 stars, member 8
        // has 40 and member 9 has 55, then 9 inherits. A leader who is alone stays leader.
        int heir = clan.Deputy != 0 ? clan.Deputy : clan.Members.Where(member => member.Id != clan.Leader).MaxBy(member => member.Stars)?.Id ?? clan.Leader;
        (clan.Leader, clan.Deputy) = (heir, 0);
    }

    public void DropApplications(int profileId)
    {
        // The ids are collected before anything changes, and each clan is then fetched from the
        // table, since what All yields is for reading only.
        foreach (int id in All.Where(clan => clan.Applications.Exists(call => call.Profile == profileId)).Select(clan => clan.Id).ToList())
        {
            records[id].Applications.RemoveAll(call => call.Profile == profileId);
            TellApplications(records[id]);
        }
    }

    /// <summary>A match that counts is over for a member: the clan gets as many stars as he does.</summary>
    public void Book(PlayerProfile profile, int battleType, bool isWon, int stars)
    {
        if (Of(profile) is not { } clan)
            return;
        // Of has found the clan by the profile's number, so the member must be in its list too.
        // Week.Add starts afresh in a new week: 12 stars of last week and 3 new ones make 3, while
        // Stars keeps all 15.
        var member = clan.Members.Find(one => one.Id == profile.Id)!;
        (member.Stars, member.Week) = (member.Stars + stars, member.Week.Add(stars));
        // Other types of battle count for the member's stars but leave both of the clan's figures
        // alone.
        if (battleType == BattleTypes.RANDOM)
            clan.War = clan.War.Add(isWon, stars);
        else if (battleType == BattleTypes.TOURNAMENT)
            clan.Tournaments = clan.Tournaments.Add(isWon, stars);
    }

    /// <param name="text">One of <see cref="ClanHistory"/>'s; {0} is whom it is about, {1} who did it, and the numbers follow.</param>
    public ClanEvent Note(ClanRecord clan, int text, PlayerProfile? about, string by = "", params int[] numbers) =>
        Note(clan, text, about?.Id ?? 0, about?.Name ?? "", by, numbers);

    /// <summary>
    /// Only writes the entry; whoever wants the members to hear of it passes the result to Tell.
    /// The names are stored as text, so the sentence stays readable when the profile is gone.
    /// </summary>
    public ClanEvent Note(ClanRecord clan, int text, int profileId, string about, string by, params int[] numbers)
    {
        var entry = new ClanEvent(world.Store.NextId("clan_event"), text, World.Now, profileId, about, by, numbers);
        // The newest goes to the front, so the cut at the end takes the oldest: with 101 entries,
        // the one at index 100 goes.
        clan.History.Insert(0, entry);
        if (clan.History.Count > LongestHistory)
            clan.History.RemoveRange(LongestHistory, clan.History.Count - LongestHistory);
        return entry;
    }

    /// <summary>To a profile that is being played, when its player is there to hear it.</summary>
    public void Tell(int profileId, Message message)
    {
        // For anybody else the message is dropped, not kept for later.
        if (world.PlayerAs(profileId) is { IsAtMainScreen: true } player)
            player.Send(message);
    }

    /// <summary>What has happened, to all members.</summary>
    public void Tell(ClanRecord clan, ClanEvent entry)
    {
        foreach (var member in clan.Members)
            Tell(member.Id, new ClanHistoryNotification(Describe(entry)));
    }

    /// <summary>How many wait to be let in, as far as that concerns the player.</summary>
    public int CountApplications(ClanRecord? clan, int profileId) => clan != null && MayAdmit(clan, profileId) ? clan.Applications.Count : 0;

    public void TellApplications(ClanRecord clan)
    {
        // Each gets his own count: a deputy who may not admit is told 0, however many wait.
        foreach (int id in new[] { clan.Leader, clan.Deputy })
            Tell(id, new ClanCallCountNotification(CountApplications(clan, id)));
    }

    public PublicClan Describe(ClanRecord clan)
    {
        // The former value is put back at the end instead of false, so that a call within another
        // one doesn't lift the guard too early.
        bool isNested = isDescribingClan;
        isDescribingClan = true;
        try
        {
            // Stands in for the deputy too when the clan has none.
            var leader = DescribeProfile(clan.Leader);
            // An unknown country becomes the first of the content. Medals come in the content's
            // order, and types that it lacks are left out.
            return new PublicClan
            {
                Id = clan.Id,
                Name = clan.Name,
                Fraction = world.Content.Battle.Types.Fractions[clan.Fraction],
                Country = world.Content.Profile.Countries.FirstOrDefault(country => country.Id == clan.Country, world.Content.Profile.Countries[0]),
                Emblem = Describe(clan.Emblem),
                Leader = leader,
                Deputy = clan.Deputy == 0 ? leader : DescribeProfile(clan.Deputy),
                DeputyRights = RightsOf(clan),
                Amount = clan.Members.Count,
                TotalStars = clan.Members.Sum(member => member.Stars),
                Winratio = WinRatioOf(clan),
                Date = clan.Founded,
                Medals = [.. world.Content.Profile.Medals.Where(type => clan.Medals.ContainsKey(type.Id))
                    .Select(type => new ClanMedal { MedalType = type, Amount = clan.Medals[type.Id] })],
                MaxMemberConf = MostMembers,
            };
        }
        finally
        {
            // Also after an exception, or all later descriptions of profiles would lack their
            // clan.
            isDescribingClan = isNested;
        }
    }

    public static ClanRights RightsOf(ClanRecord clan) => new() { JoinAvailable = clan.DeputyAdmits, ExcludeAvailable = clan.DeputyExcludes };

    /// <summary>In percent, cut as on the clans' cards, unlike that of players.</summary>
    public static sbyte WinRatioOf(ClanRecord clan) =>
        (sbyte)(100L * (clan.War.Wins + clan.Tournaments.Wins) / Math.Max(clan.War.Battles + clan.Tournaments.Battles, 1));

    public ClanEmblem Describe(StoredEmblem emblem)
    {
        var elements = world.Content.Profile.Emblems;
        return new(elements.Find(one => one.Id == emblem.Ground), elements.Find(one => one.Id == emblem.Border),
            elements.Find(one => one.Id == emblem.Icon), emblem.Color);
    }

    /// <summary>Influence is a member's share of the week's stars.</summary>
    public List<ClanParticipant> DescribeMembers(ClanRecord clan)
    {
        // At least 1, so that a week without stars gives everybody 0 and no division by zero. With
        // 30 and 10 stars, the week is 40 and the members get three quarters and one quarter of
        // AUTHORITY_TOTAL.
        int week = Math.Max(clan.Members.Sum(member => member.Week.Current), 1);
        // Whoever has no stars this week gets no top bonus, even if places are left. Among equals,
        // the earlier in the members' list comes first.
        var best = clan.Members.Where(member => member.Week.Current > 0).OrderByDescending(member => member.Week.Current).Take(TopMembers).ToList();
        // A leader among the best gets both bonuses. Rank counts from 1: 130 stars reach the
        // titles at 0, 40 and 120, so the rank is 3.
        return [.. clan.Members.Select(member => new ClanParticipant
        {
            Profile = DescribeProfile(member.Id),
            TotalStars = member.Stars,
            WeekStars = member.Week.Current,
            Authority = (int)((long)Clan.AUTHORITY_TOTAL * member.Week.Current / week),
            AuthorityBonus = (sbyte)((best.Contains(member) ? Clan.AUTHORITY_TOP_BONUS : 0) + (member.Id == clan.Leader ? Clan.AUTHORITY_LEADER_BONUS : 0)),
            Rank = Array.FindLastIndex(titles, stars => stars <= member.Stars) + 1,
        })];
    }

    /// <summary>
    /// Numbers that the entry lacks become 0. Without a profile to be found, ProfileObj is null and
    /// only the stored name is left.
    /// </summary>
    public ClanHistory Describe(ClanEvent entry) => new()
    {
        Id = entry.Id,
        Str = entry.Text,
        Dt = entry.Date,
        ProfileObj = world.FindProfile(entry.Profile) is { } profile ? world.Describe(profile) : null,
        StrParam1 = entry.About,
        StrParam2 = entry.By,
        IntParam1 = entry.Numbers.ElementAtOrDefault(0),
        IntParam2 = entry.Numbers.ElementAtOrDefault(1),
        IntParam3 = entry.Numbers.ElementAtOrDefault(2),
    };

    /// <summary>Of a clan that is gone nobody may be left. Then its leader has no name.</summary>
    private PublicProfile DescribeProfile(int id) => world.Describe(world.FindProfile(id) ?? new() { Id = id, Name = "", Fraction = Fraction.CONFEDERATION_ID });

    /// <summary>Files of accounts can be taken away.</summary>
    private void ForgetMissing()
    {
        // A list of its own, because taking out members changes what All yields.
        foreach (var clan in All.Select(clan => records[clan.Id]).ToList())
        {
            clan.Members.RemoveAll(member => IsMissing(member.Id));
            clan.Applications.RemoveAll(call => IsMissing(call.Profile));
            // Before the leader's turn, or PassOn could hand the clan to a deputy who is missing.
            // The missing members are out already, so the heir comes from those who are left.
            if (IsMissing(clan.Deputy))
                clan.Deputy = 0;
            if (IsMissing(clan.Leader))
                PassOn(clan);
        }

        bool IsMissing(int profileId) => world.FindProfile(profileId) == null;
    }

    private ClanConfiguration Configure(PlayerAccount account)
    {
        var (profile, content) = (account.Profile, world.Content.Profile);
        var clan = Of(profile);
        var lowestRank = content.ProfileRanks.Find(rank => rank.Id == LowestRank);
        // ClanCalls are the applications that this profile has sent, to whatever clan;
        // ClanCallCount is how many wait for its own decision. Without a clan, the news is empty
        // and its number 0. ChangeEmblemCharged is true only once the clan has used its free
        // change.
        return EmptyLists.FillIn(new ClanConfiguration
        {
            DonateOff = account.GivesClanNothing,
            DonateAnonymous = account.GivesClanSecretly,
            ClanCreateCost = FoundingCost,
            ClanCreateRank = lowestRank,
            ClanJoinRank = lowestRank,
            ClanChangeEmblemCost = EmblemCost,
            ChangeEmblemCharged = clan?.HasChangedEmblem == true,
            ClanEmblemElements = content.Emblems,
            ClanCalls = [.. All.SelectMany(one => one.Applications, (one, call) => (one, call)).Where(one => one.call.Profile == profile.Id)
                .Select(one => new ClanCall(Describe(one.one), one.call.Date))],
            ClanCallCount = CountApplications(clan, profile.Id),
            AnotherProfileInClan = IsOtherProfileInClan(account, profile),
            Announcement = clan?.News ?? "",
            AnnouncementId = clan?.NewsId ?? 0,
            NameMaxLen = Names.Longest,
            DescriptionMaxLen = LongestDescription,
        });
    }
}
