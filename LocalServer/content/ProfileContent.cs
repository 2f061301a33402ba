using System.IO;
using System.Text.Json;
using com.stonecrow;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.chat;

namespace LocalServer.Content;

/// <summary>Something to do, counted by <see cref="Deeds"/>.</summary>
/// <param name="After">The number of the task that has to be done before, or 0.</param>
internal sealed record Goal<T>(T Description, string Deed, int Amount, int After, int FromRank) where T : Entity;

/// <summary>What players reach and own outside the battles, as the files in content/profile describe it.</summary>
internal sealed class ProfileContent
{
    private const int QuestsOfResistance = 1000, PersonsOfFaction = 3;

    private readonly string folder;
    private readonly Dictionary<(Type, int), Entity> known = [];

    public ProfileContent(string contentFolder, BattleContent battle)
    {
        folder = Path.Combine(contentFolder, "profile");
        Learn(battle.Types.Fractions.Values);
        Learn(battle.Types.Boosts.Values);
        Learn(battle.Missions.Values);
        Learn(battle.Persons.Values);

        Looks = new Looks(contentFolder);
        Learn(Looks.Heads.Select(Looks.ElementOf));
        ProfileRanks = Read<ProfileRank>("ranks.json");
        Ranks = Read<Rank>("titles.json");
        Levels = Read<ProfileLevel>("levels.json");
        Goods = Read<Goods>("goods.json");
        // Clients look in both for what they mark or carry.
        foreach (var goods in Goods)
            goods.GiveItems.AddRange(goods.GiveBoosts);
        Codes = Read<Goods>("codes.json");
        Deeds = Read<UserStat>("statistics.json").Select(deed => deed.Name).ToHashSet();
        Achievements = Read<Achievement>("achievements.json");
        Medals = Read<MedalType>("medals.json");
        SkillPoints = Read<SkillPointType>("skills.json");
        var quests = ReadGoals<QuestDescription>("quests.json", "Amount");
        Quests = new() { [Fraction.CONFEDERATION_ID] = quests, [Fraction.RESISTANCE_ID] = quests.ConvertAll(quest => ForResistance(quest, battle)) };
        Contracts = ReadGoals<DailyType>("contracts.json", "Value");
        Regions = Read<Region>("regions.json");
        Episodes = Read<Episode>("episodes.json");
        Countries = Read<Country>("countries.json");
        Languages = Read<LocaleLanguage>("languages.json");
        News = Read<NewsChatPost>("news.json");
        SupportPosts = Read<SupportChatPost>("support.json");
        NewPlayer = ReadNewPlayer("newplayer.json");
        Emblems = Read<ClanEmblemElement>("emblems.json");

        for (int i = 1; i < ProfileRanks.Count; i++)
            ProfileRanks[i - 1].Next = ProfileRanks[i];
        for (int i = 1; i < Levels.Count; i++)
            Levels[i - 1].Next = Levels[i];
        foreach (var level in Achievements.SelectMany(achievement => achievement.Levels))
            EmptyLists.FillIn(level);
    }

    /// <summary>The military ranks, from the lowest.</summary>
    public List<ProfileRank> ProfileRanks { get; }

    public List<Rank> Ranks { get; }

    /// <summary>The levels, from the lowest.</summary>
    public List<ProfileLevel> Levels { get; }

    public List<Goods> Goods { get; }

    /// <summary>What can be redeemed; <c>Sku</c> is the code.</summary>
    public List<Goods> Codes { get; }

    /// <summary>The names of all that is counted. Content that asks for another deed is refused by <see cref="CheckDeed"/>.</summary>
    public IReadOnlySet<string> Deeds { get; }

    public List<Achievement> Achievements { get; }

    public List<MedalType> Medals { get; }

    /// <summary>The skills that points are spent on.</summary>
    public List<SkillPointType> SkillPoints { get; }

    /// <summary>By faction.</summary>
    public Dictionary<int, List<Goal<QuestDescription>>> Quests { get; }

    public List<Goal<DailyType>> Contracts { get; }

    public List<Region> Regions { get; }

    public List<Episode> Episodes { get; }

    public List<Country> Countries { get; }

    public List<LocaleLanguage> Languages { get; }

    /// <summary>What the chat's news tab shows, from the oldest.</summary>
    public List<NewsChatPost> News { get; }

    /// <summary>What everybody reads first who asks the support.</summary>
    public List<SupportChatPost> SupportPosts { get; }

    public NewPlayer NewPlayer { get; }

    public Looks Looks { get; }

    /// <summary>What clans put their emblems together from.</summary>
    public List<ClanEmblemElement> Emblems { get; }

    public void CheckDeed(string file, string place, string? deed)
    {
        if (deed == null || !Deeds.Contains(deed))
            throw new ContentException(file, place, $"expected one of the deeds in statistics.json, not \"{deed}\"");
    }

    public ProfileRank RankOf(PlayerProfile profile) => ProfileRanks[Math.Min(profile.RankIndex, ProfileRanks.Count - 1)];

    /// <summary>The same with persons of the other side.</summary>
    private static Goal<QuestDescription> ForResistance(Goal<QuestDescription> quest, BattleContent battle)
    {
        var from = quest.Description;
        var own = EmptyLists.FillIn(new QuestDescription
        {
            Id = from.Id + QuestsOfResistance,
            Person = battle.Persons[from.Person.Id + PersonsOfFaction],
            Name = from.Name,
            DlgStartStr = from.DlgStartStr,
            DlgFinishStr = from.DlgFinishStr,
            Briefing = from.Briefing,
            RewardC = from.RewardC,
            RewardG = from.RewardG,
            RewardT = from.RewardT,
            SortFirst = from.SortFirst,
            Location = from.Location,
        });
        return quest with { Description = own, After = quest.After == 0 ? 0 : quest.After + QuestsOfResistance };
    }

    /// <summary>What a quest or contract asks for stands in its record, but clients aren't told.</summary>
    private List<Goal<T>> ReadGoals<T>(string name, string amount) where T : Entity, new()
    {
        List<Goal<T>> goals = [];
        foreach (var (record, source) in Read<T>(name, ["Deed", "Amount", "After", "FromRank"]))
        {
            string place = "record " + record.Id;
            CheckDeed(name, place, (string?)source["Deed"]);
            if ((int?)source[amount] is not > 0)
                throw new ContentException(name, place, $"expected a number \"{amount}\" above 0");
            goals.Add(new(record, (string)source["Deed"]!, (int)source[amount]!, (int?)source["After"] ?? 0, (int?)source["FromRank"] ?? 1));
        }
        return goals;
    }

    private List<T> Read<T>(string name) where T : Entity, new() => Read<T>(name, []).ConvertAll(entry => entry.Record);

    /// <param name="others">Members that the record's class doesn't have; they stay in the source.</param>
    private List<(T Record, JsonObject Source)> Read<T>(string name, string[] others) where T : Entity, new()
    {
        var file = new RecordFile(folder, name);
        var binder = new RecordBinder(file.Name, 0, (type, id) => known.GetValueOrDefault((type, id)));
        var records = new List<(T Record, JsonObject)>(file.Records.Count);
        foreach (var (id, source) in file.Records)
        {
            var record = new T();
            var own = source.DeepClone().AsObject();
            Array.ForEach(others, member => own.Remove(member));
            binder.Fill(record, own, "record " + id);
            records.Add((EmptyLists.FillIn(record), source));
        }
        if (records.Count == 0)
            throw new ContentException(file.Name, "", "expected at least one record");
        Learn(records.ConvertAll(entry => entry.Record));
        return records;
    }

    private void Learn<T>(IEnumerable<T> records) where T : Entity
    {
        foreach (var record in records)
            known[(typeof(T), record.Id)] = record;
    }

    private NewPlayer ReadNewPlayer(string name)
    {
        try
        {
            var player = RecordFile.Parse(Path.Combine(folder, name), name).Deserialize<NewPlayer>();
            if (player?.Boosts != null && player.Boosts.Keys.All(id => known.ContainsKey((typeof(BoostType), id))))
                return player;
        }
        catch (JsonException e)
        {
            throw new ContentException(name, e.Path ?? "", e.Message);
        }
        throw new ContentException(name, "Boosts", "expected an object with the ids of boosts");
    }
}
