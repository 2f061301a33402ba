using System.Security.Cryptography;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages.authorization;
using LocalServer.Research;

namespace LocalServer.Content;

/// <summary>
/// The types, levels, goods and so on, in the files that every client reads at its log-on. A client
/// reads three of them, with the codec of its connection: the battle's, the shared one and that of its
/// faction. Whatever came in an earlier file is only named in a later one.
/// </summary>
internal sealed class GameDictionaries
{
    private readonly ResourceFile[] factionFiles;

    public GameDictionaries(ServerContent content)
    {
        var (battle, profile) = (content.Battle, content.Profile);
        var battleRecord = CreateBattleRecord(battle);
        var sharedRecord = CreateSharedRecord(battle, profile, content.Crates);
        byte[] battleData = [], sharedData = [];
        byte[][] factionData = new byte[battle.Types.Fractions.Count][];
        foreach (var fraction in battle.Types.Fractions.Values)
        {
            var manager = ThreadSafeSerializationManager.CreateOrdinal();
            battleData = Write(manager, battleRecord);
            sharedData = Write(manager, sharedRecord);
            factionData[fraction.Id - 1] = Write(manager, CreateFactionRecord(fraction, battle, profile, content.Research));
        }

        // A file is worth nothing beside an older one, so all change together.
        string crc = Convert.ToHexString(SHA256.HashData([.. battleData, .. sharedData, .. factionData.SelectMany(data => data)]));
        Battle = new ResourceFile("battle.dictionary", battleData, crc);
        Shared = new ResourceFile("shared.dictionary", sharedData, crc);
        factionFiles = factionData.Select((data, index) => new ResourceFile($"faction{index + 1}.dictionary", data, crc)).ToArray();
    }

    public ResourceFile Battle { get; }

    public ResourceFile Shared { get; }

    public IEnumerable<ResourceFile> Files => [Battle, Shared, .. factionFiles];

    public ResourceFile OfFaction(int fraction) => factionFiles[fraction - 1];

    /// <summary>
    /// Lets the codec of a client's session know what the client has read, so that both ends write the
    /// same records in full and the same ones by their ids. Only once for each session.
    /// </summary>
    public void Teach(ThreadSafeSerializationManager manager, int fraction)
    {
        Read<BattleBaseDictionary>(manager, Battle);
        Read<SharedBaseDictionary>(manager, Shared);
        Read<BaseDictionary>(manager, OfFaction(fraction));
    }

    private static void Read<T>(ThreadSafeSerializationManager manager, ResourceFile file) where T : class, StoneCrowSerializable =>
        manager.DeserializeObject<T>(new ClientByteBuffer(file.Bytes), EmptySerializationLogger.instance);

    private static byte[] Write(ThreadSafeSerializationManager manager, StoneCrowSerializable record)
    {
        var buffer = new ClientExpandableByteBuffer(64 * 1024, ResourceFile.GreatestSize);
        manager.SerializeObject(record, buffer, EmptySerializationLogger.instance);
        return ResourceFile.BytesOf(buffer);
    }

    private static BattleBaseDictionary CreateBattleRecord(BattleContent battle) => EmptyLists.FillIn(new BattleBaseDictionary
    {
        WeaponTypes = [.. battle.Types.Weapons.Values],
        UnitTypes = [.. battle.Types.Units.Values],
        BuildingTypes = [.. battle.Types.Buildings.Values],
        MineTypes = [.. battle.Types.Mines.Values],
        Fractions = [.. battle.Types.Fractions.Values],
        Boosts = [.. battle.Types.Boosts.Values],
    });

    private static SharedBaseDictionary CreateSharedRecord(
        BattleContent battle, ProfileContent profile, Crates.CrateContent crates) => EmptyLists.FillIn(new SharedBaseDictionary
        {
            Ranks = profile.Ranks,
            Levels = profile.Levels,
            ProfileRanks = profile.ProfileRanks,
            Maps = [.. battle.MapDescriptions.Values],
            Missions = [.. battle.Missions.Values],
            Persons = [.. battle.Persons.Values],
            Goods = profile.Goods.Where(goods => goods.Fract == 0).ToList(),
            Regions = profile.Regions,
            Achievements = profile.Achievements,
            Medals = profile.Medals,
            SkillPoints = profile.SkillPoints,
            Countries = profile.Countries,
            Crates = crates.Items,
        });

    private static BaseDictionary CreateFactionRecord(
        Fraction fraction, BattleContent battle, ProfileContent profile, ResearchContent research) => EmptyLists.FillIn(new BaseDictionary
        {
            UpgradeLevels = research.LevelsOf(fraction.Id),
            TalentRes = research.Talents.FindAll(talent => talent.Fraction == fraction.Id),
            FractionGoods = profile.Goods.Where(goods => goods.Fract == fraction.Id).ToList(),
            Missions = battle.Missions.Values.Where(mission => mission.Fraction == fraction).ToList(),
            Episodes = profile.Episodes.Where(episode => episode.Fraction == fraction).ToList(),
            Quests = profile.Quests.GetValueOrDefault(fraction.Id)?.ConvertAll(quest => quest.Description) ?? [],
        });
}
