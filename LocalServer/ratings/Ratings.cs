/*
 * Serves rankings of players and clans in pages, finds a commander, a clan or a name in them, and
 * describes the categories in the configuration. Features hand in a category with a function that
 * ranks, through AddPlayers or AddClans. Each request finds its category and calls that function
 * anew, since no ranking is kept. The function must give the best first, because a place is just
 * the position in its list. Rows turns a page of players into the form that the category's type
 * asks for.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.entities.skirmish;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.ratings;

namespace LocalServer;

/// <summary>The tabs of the ratings. Clients have an icon for each.</summary>
internal enum RatingGroup { General, WorldWar, Tournaments, Cooperative, Achievements }

/// <summary>A place in a rating.</summary>
/// <param name="Id">Of the profile or clan.</param>
/// <param name="Partner">The other profile, where pairs are rated.</param>
internal readonly record struct Rated(int Id, long Value, int Partner = 0);

/// <summary>
/// Shows who is the best of all, a page at a time. Each feature that rates players or clans adds its categories; the numbers of
/// categories are known to clients, which link to some of them.
/// </summary>
internal sealed class Ratings(World world)
{
    /// <summary>The lowest rank that is rated.</summary>
    public const int LowestRank = 2;

    private const int FirstGroupText = 44040, MostFound = 20;

    /// <summary>
    /// Kept apart, so players and clans can use the same category number. Within one list a number
    /// should be used once, as Find takes the first match.
    /// </summary>
    private readonly List<Category> players = [], clans = [];

    /// <param name="title">What clients write above the player's own place.</param>
    /// <param name="rank">Everybody who is rated, the best first.</param>
    /// <param name="type">One of <see cref="RatingPageAnswer"/>'s.</param>
    public void AddPlayers(RatingGroup group, int category, int title, Func<IEnumerable<Rated>> rank, sbyte type = RatingPageAnswer.RATING_TYPE_COMMON) =>
        players.Add(new(group, category, title, rank, type));

    /// <summary>
    /// The 0 only fills the record; answers about clans don't read the type.
    /// </summary>
    public void AddClans(RatingGroup group, int category, int title, Func<IEnumerable<Rated>> rank) => clans.Add(new(group, category, title, rank, 0));

    public void Register(Requests requests)
    {
        requests.Handle<RatingPageRequest, RatingPageAnswer>((player, request) => Page(player, Find(players, request.RatingId), request.Page));
        requests.Handle<RatingFindProfileRequest, RatingFindProfileAnswer>(FindProfile);
        // Searches only those who are rated, in the order of the ranking, and stops after 20.
        // Pairs are split into both partners, Distinct keeps one who is in several pairs from
        // showing twice, and OfType drops numbers without a profile.
        requests.Handle<FindProfilesByNameRequest, FindProfilesByNameAnswer>((_, request) => new(
            [.. Find(players, request.RatingId).Rank().SelectMany(rated => new[] { rated.Id, rated.Partner }).Distinct().Select(world.FindProfile).OfType<PlayerProfile>()
                .Where(profile => IsMeant(profile.Name, request.Name)).Take(MostFound).Select(world.Describe)]));
        requests.Handle<RatingClanPageRequest, RatingClanPageAnswer>((player, request) => ClanPage(player, Find(clans, request.RatingId), request.Page));
        requests.Handle<RatingFindClanRequest, RatingFindClanAnswer>(FindClan);
        // A ranked clan must still exist, as its lookup isn't tested.
        requests.Handle<FindClansByNameRequest, FindClansByNameAnswer>((_, request) => new(
            [.. Find(clans, request.RatingId).Rank().Select(rated => world.Clans.Find(rated.Id)!)
                .Where(clan => IsMeant(clan.Name, request.Name)).Take(MostFound).Select(world.Clans.Describe)]));
        world.Configuring += (_, configuration) => Describe(configuration.RatingConfiguration);
    }

    private static Category Find(List<Category> categories, int id) => categories.Find(category => category.Id == id) ?? throw new Refusal(RatingPageAnswer.STATUS_PAGE_NOT_FOUND);

    /// <summary>
    /// Blank text matches nobody instead of everybody. Blanks around it and the case of letters
    /// don't count, so " WOLF " finds Redwolf7.
    /// </summary>
    private static bool IsMeant(string name, string? text) => !string.IsNullOrWhiteSpace(text) && name.Contains(text.Trim(), StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Counts from 1; FindIndex gives -1 for those not rated, which becomes 0. The number 0 is
    /// turned away first because rows without a partner have 0 there, and it would match the first
    /// of them.
    /// </summary>
    private static int PlaceOf(List<Rated> all, int id) => id == 0 ? 0 : all.FindIndex(rated => rated.Id == id || rated.Partner == id) + 1;

    /// <summary>
    /// If a page held 10 rows, places 1 to 10 would be on page 1 and place 11 on page 2. Place 0
    /// would give page 1, since the division rounds towards zero.
    /// </summary>
    private static int PageOf(int place) => (place - 1) / ListPages.Length + 1;

    /// <summary>
    /// Groups follow the order of the enum. OrderBy is stable, so categories within a group keep
    /// the order in which they were added; groups without any are left out.
    /// </summary>
    private static OrderedDictionary<int, List<int>> GroupsOf(List<Category> categories) => new(categories.OrderBy(category => category.Group)
        .GroupBy(category => (int)category.Group, category => category.Id).Select(group => KeyValuePair.Create(group.Key, group.ToList())));

    private void Describe(RatingConfiguration configuration)
    {
        configuration.RatingRankMin = LowestRank;
        configuration.MapPersonalCategories = GroupsOf(players);
        configuration.MapClanCategories = GroupsOf(clans);
        // Names all groups, even those without categories. The text's number is 44040 plus the
        // group's value, so Tournaments, which is 2, gets 44042.
        configuration.NameCategories = new(Enum.GetValues<RatingGroup>().Select(group => KeyValuePair.Create((int)group, FirstGroupText + (int)group)));
        configuration.RatingPersonalInfo = new(players.Select(category => KeyValuePair.Create(category.Id, category.Title)));
        configuration.RatingClanInfo = new(clans.Select(category => KeyValuePair.Create(category.Id, category.Title)));
    }

    /// <summary>A page without rows is refused, but still tells the player's own place.</summary>
    private RatingPageAnswer Page(Player player, Category category, int page)
    {
        // Ranked once into a list, so that the place and the rows come from the same state.
        var all = category.Rank().ToList();
        var rows = Rows.Of(this, category, ListPages.Take(all, page), page);
        return new()
        {
            Page = page,
            Place = PlaceOf(all, player.Profile.Id),
            RatingType = category.Type,
            Profiles = rows.Profiles,
            ProfilesAchieve = rows.Achieve,
            ProfilesSkirmish = rows.Pairs,
            Status = rows.IsEmpty ? RatingPageAnswer.STATUS_PAGE_NOT_FOUND : default,
        };
    }

    private RatingFindProfileAnswer FindProfile(Player player, RatingFindProfileRequest request)
    {
        var category = Find(players, request.RatingId);
        var all = category.Rank().ToList();
        // A request without a profile looks for 0, which has place 0 and ends as not found.
        int place = PlaceOf(all, request.Profile?.Id ?? 0), page = PageOf(place);
        var rows = Rows.Of(this, category, place == 0 ? [] : ListPages.Take(all, page), page);
        // With a place above 0 the request had a profile with an id, which is what the unchecked
        // reads of it rest on. When it isn't found, the rows stay empty.
        return new()
        {
            Page = page,
            Place = place,
            RatingType = category.Type,
            Profiles = rows.Profiles,
            ProfilesAchieve = rows.Achieve,
            ProfilesSkirmish = rows.Pairs,
            ProfileRequest = place == 0 ? null! : world.Describe(world.FindProfile(request.Profile!.Id)!),
            Status = place == 0 ? RatingFindProfileAnswer.STATUS_PROFILE_NOT_FOUND : default,
        };
    }

    private RatingClanPageAnswer ClanPage(Player player, Category category, int page)
    {
        var all = category.Rank().ToList();
        var rows = ListPages.Take(all, page);
        // The place is that of the player's clan, so a Clan of 0 gives place 0. It is filled in
        // even when the page has no rows.
        return new()
        {
            Page = page,
            Place = PlaceOf(all, player.Profile.Clan),
            Clans = rows.ConvertAll(DescribeClan),
            Status = rows.Count == 0 ? RatingClanPageAnswer.STATUS_PAGE_NOT_FOUND : default,
        };
    }

    private RatingFindClanAnswer FindClan(Player player, RatingFindClanRequest request)
    {
        var all = Find(clans, request.RatingId).Rank().ToList();
        // Works as for players: a missing clan becomes 0 and isn't found, and only a place above 0
        // leads to reading the clan again.
        int place = PlaceOf(all, request.Clan?.Id ?? 0), page = PageOf(place);
        return new()
        {
            Page = page,
            Place = place,
            Clans = place == 0 ? [] : ListPages.Take(all, page).ConvertAll(DescribeClan),
            ClanRequest = place == 0 ? null! : world.Clans.Describe(world.Clans.Find(request.Clan!.Id)!),
            Status = place == 0 ? RatingFindClanAnswer.STATUS_CLAN_NOT_FOUND : default,
        };
    }

    private RatingPublicClan DescribeClan(Rated rated) => new(world.Clans.Describe(world.Clans.Find(rated.Id)!), rated.Value);

    /// <summary>
    /// Rated numbers, partners included, must belong to profiles that exist, as the lookup isn't
    /// tested.
    /// </summary>
    private PublicProfile DescribeProfile(int id) => world.Describe(world.FindProfile(id)!);

    private sealed record Category(RatingGroup Group, int Id, int Title, Func<IEnumerable<Rated>> Rank, sbyte Type);

    /// <summary>The rows in the form of their category; the other lists are empty.</summary>
    private sealed record Rows(List<RatingPublicProfile> Profiles, List<RatingAchievePublicProfile> Achieve, List<SkirmishProfile> Pairs)
    {
        public bool IsEmpty => Profiles.Count + Achieve.Count + Pairs.Count == 0;

        /// <summary>
        /// Fills one list by the type and leaves two empty. Pairs carry their own place: with 10
        /// rows a page, the first row of page 2 is (2 - 1) * 10 + 0 + 1 = 11, which agrees with
        /// PlaceOf.
        /// </summary>
        public static Rows Of(Ratings ratings, Category category, List<Rated> rows, int page) => category.Type switch
        {
            RatingPageAnswer.RATING_TYPE_ACHIEVE => new([], rows.ConvertAll(rated =>
            {
                // The value of such a category has to come from ToValue, or the three counts make
                // no sense.
                var (gold, red, blue) = AchievementCounts.From(rated.Value);
                return new RatingAchievePublicProfile(ratings.DescribeProfile(rated.Id), gold, red, blue);
            }), []),
            RatingPageAnswer.RATING_TYPE_SKIRMISH => new([], [], [.. rows.Select((rated, index) => new SkirmishProfile(
                (int)rated.Value, (page - 1) * ListPages.Length + index + 1, ratings.DescribeProfile(rated.Id), ratings.DescribeProfile(rated.Partner), false))]),
            _ => new(rows.ConvertAll(rated => new RatingPublicProfile(ratings.DescribeProfile(rated.Id), (int)rated.Value)), [], []),
        };
    }
}

/// <summary>How many achievements a player has at each level, as one number that sorts them.</summary>
internal static class AchievementCounts
{
    /// <summary>
    /// Red and blue must stay below this, or they run over into the next higher count.
    /// </summary>
    private const int Step = 1000;

    /// <summary>
    /// Gold weighs most, then red, then blue: 2, 15 and 7 give 2015007, which beats 1, 999 and 999
    /// with 1999999. The cast comes first so that the products are worked out as long.
    /// </summary>
    public static long ToValue(int gold, int red, int blue) => ((long)gold * Step + red) * Step + blue;

    /// <summary>
    /// Undoes ToValue: 2015007 gives 2 after two divisions, 2015 % 1000 = 15 for red, and 7 as the
    /// rest for blue. Gold must fit into a short.
    /// </summary>
    public static (short Gold, short Red, short Blue) From(long value) => ((short)(value / Step / Step), (short)(value / Step % Step), (short)(value % Step));
}
