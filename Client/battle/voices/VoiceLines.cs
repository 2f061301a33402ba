/*
 * Holds the table of what is said on which occasion and by which arm. A VoiceLine joins a key with
 * up to four standard lines; VoiceLines lists them, some singly and some in arrays indexed by the
 * enumerations above it. BattleVoicesProxy looks up the same key for a unit group and, where it
 * finds a line, that one replaces the standard. The order of the enumeration members is therefore
 * part of the data: moving one without its array entry makes units say the wrong thing.
 */
namespace com.stonecrow.vyr.sounds;

using static AudioFile.BattleVoice;
using Voice = AudioFile.BattleVoice;

/// <summary>
/// Single bits, so that the arms of a mixed group fit in one value: infantry with vehicles is 1 + 4
/// = 5. GetRandomCategoryFromSet reaches them by shifting 1 by 0 to 3, so the bits must stay
/// without gaps, and a fifth arm needs its Categories constant raised as well.
/// </summary>
[Flags]
public enum VoiceCategory { None = 0, Inf = 1, Nav = 2, Veh = 4, Air = 8 }

/// <summary>
/// Cast to int to index Move, Attack and Stop, so Light has to stay 0 and Hard 1.
/// </summary>
public enum VoiceCombatType { Light, Hard }

/// <summary>
/// Indexes Damage. A new source needs an entry at the same place in that array, or the lookup picks
/// a neighbour's line or runs past the end.
/// </summary>
public enum DamageFrom { Mine, Artillery, Air, Fire, GasGranade, Any }

/// <summary>
/// Indexes Destroyed, and receives its values by a cast from SpottedEnemyType, so its members must
/// match the first five there in name and order.
/// </summary>
public enum DestroyedEnemyType { Inf, Nav, Veh, Air, Bld }

/// <summary>
/// Indexes Spotted. Whatever stands after Bld has no counterpart in DestroyedEnemyType and is
/// treated as Inf when destroyed; a new kind that gets a line of its own there has to be placed
/// before Sniper in both enumerations.
/// </summary>
public enum SpottedEnemyType { Inf, Nav, Veh, Air, Bld, Sniper, Mine }

/// <summary>What each arm says on one occasion.</summary>
/// <param name="Key">Under this a unit group may have a line of its own.</param>
internal sealed record VoiceLine(string Key, Voice? Inf, Voice? Nav, Voice? Veh, Voice? Air)
{
    /// <summary>
    /// Expects a single arm. None and combined sets such as Inf with Veh give null just like a
    /// missing line, so a set must first be reduced to one arm with GetRandomCategoryFromSet.
    /// </summary>
    public Voice? this[VoiceCategory category] =>
        category switch { VoiceCategory.Inf => Inf, VoiceCategory.Nav => Nav, VoiceCategory.Veh => Veh, VoiceCategory.Air => Air, _ => null };
}

/// <summary>The standard lines. Arrays run in the order of the enumeration that picks from them.</summary>
internal static class VoiceLines
{
    /// <summary>
    /// A null means that the arm has no standard line for the occasion and is silent unless its
    /// unit group has one under the key. Aircraft have none for UnderAttack and CriticalDamage,
    /// which is why the player turns them away from complaints. Where an arm lacks a recording but
    /// should still speak, another line is entered instead: aircraft answer MoveToFlag with
    /// ItemAviaMoveLight.
    /// </summary>
    public static readonly VoiceLine
        UnderAttack = new("ItemUnderAttack", ItemInfUnderAttack, ItemNavUnderAttack, ItemVehUnderAttack, null),
        CriticalDamage = new("ItemCriticalDamage", null, ItemNavCriticalDamage, ItemVehCriticalDamage, null),
        FogDetected = new("ItemFogDetected", ItemInfFogDetected, null, ItemVehFogDetected, null),
        ShieldDetected = new("ItemShieldDetected", ItemInfShieldDetected, null, ItemVehShieldDetected, null),
        ContainerDetected = new("ItemContainerDetected", ItemInfContainerDetected, null, ItemVehContainerDetected, null),
        FlagCaptured = new("ItemFlagCaptured", ItemInfFlagCaptured, ItemNavFlagCapture, ItemVehFlagCapture, ItemInfFlagCaptured),
        MoveToFlag = new("ItemMoveInFlagArea", ItemInfMoveInFlagArea, ItemNavMoveInFlagArea, ItemVehMoveInFlagArea, ItemAviaMoveLight),
        AttackAtFlag = new("ItemAttackInFlagArea", ItemInfAttackInFlagArea, ItemNavAttackInFlagArea, ItemVehAttackInFlagArea, ItemAviaAttackAreaLight),
        AttackOutOfRange = new("ItemAttackOutArea", ItemInfAttackOutArea, ItemNavAttackOutAreea, ItemVehAttackOutArea, ItemAviaAttackOutAreea),
        Patrol = new("ItemPatrol", ItemInfPatrol, ItemNavPatrol, ItemVehPatrol, ItemAviaPatrol),
        HoldPosition = new("ItemHoldPosition", ItemInfHoldPosition, ItemNavHoldPosition, ItemVehHoldPosition, ItemAviaAttackHoldPosition),
        LowFuel = ForAll(ItemAviaLowFuel),
        AviaHit = ForAll(ItemAviaHit),
        Rebase = ForAll(ItemAviaChangingLocation);

    /// <summary>By <see cref="VoiceCombatType"/>.</summary>
    public static readonly VoiceLine[]
        Move =
        [
            new("ItemMoveLight", ItemInfMoveLight, ItemNavMoveLight, ItemVehMoveLight, ItemAviaMoveLight),
            new("ItemMoveHard", ItemInfMoveHard, ItemNavMoveHard, ItemVehMoveHard, ItemAviaMoveHard),
        ],
        Attack =
        [
            new("ItemAttackAreaLight", ItemInfAttackAreaLight, ItemNavAttackAreaLight, ItemVehAttackInAreaLight, ItemAviaAttackAreaLight),
            new("ItemAttackAreaHard", ItemInfAttackAreaHard, ItemNavAttackAreaLight, ItemVehAttackInAreaHard, ItemAviaAttackAreaHard),
        ],
        Stop =
        [
            new("ItemStopActionLight", ItemInfStopActionLight, ItemNavStopActionLight, ItemVehStopActionLight, ItemAviaStopAction),
            new("ItemStopActionHard", ItemInfStopActionHard, ItemNavStopActionLight, ItemVehStopActionHard, ItemAviaStopAction),
        ];

    /// <summary>By <see cref="DamageFrom"/>.</summary>
    public static readonly VoiceLine[] Damage =
    [
        new("ItemDamageFromMine", ItemInfDamageFromMine, ItemNavDamageFromMine, ItemVehDamageFromMine, null),
        new("ItemDamageFromArtillery", ItemInfDamageFromArtillery, ItemNavDamageFromAny, ItemVehDamageFromArtillery, null),
        new("ItemDamageFromAir", ItemInfDamageFromAir, ItemNavDamageFromAny, ItemVehDamageFromAir, null),
        new("ItemDamageFromFire", ItemInfDamageFromFire, ItemNavDamageFromAny, ItemVehDamageFromAny, null),
        new("ItemDamageFromGasGranade", ItemInfDamageFromGasGranade, ItemNavDamageFromAny, ItemVehDamageFromHeavyInf, null),
        new("ItemDamageFromAny", ItemInfDamageFromAny, ItemNavDamageFromAny, ItemVehDamageFromAny, null),
    ];

    /// <summary>By <see cref="DestroyedEnemyType"/>.</summary>
    public static readonly VoiceLine[] Destroyed =
    [
        new("ItemEnemyUnitDestroyedInf", ItemInfEnemyUnitDestroyedInf, ItemNavEnemyUnitDestroyedInf, ItemVehEnemyUnitDestroyedInf, ItemAviaEnemyUnitDestroyed),
        new("ItemEnemyUnitDestroyedNaval", ItemInfEnemyUnitDestroyedNaval, ItemNavEnemyUnitDestroyedNaval,
            ItemVehEnemyUnitDestroyedNaval, ItemAviaEnemyUnitDestroyed),
        new("ItemEnemyUnitDestroyedVeh", ItemInfEnemyUnitDestroyedVeh, ItemNavEnemyUnitDestroyedVeh, ItemVehEnemyUnitDestroyedVeh, ItemAviaEnemyUnitDestroyed),
        new("ItemEnemyUnitDestroyedAvia", ItemInfEnemyUnitDestroyedAvia, ItemNavEnemyUnitDestroyedAvia,
            ItemVehEnemyUnitDestroyedAvia, ItemAviaEnemyUnitDestroyed),
        new("ItemEnemyUnitDestroyedBld", ItemInfEnemyUnitDestroyedBld, ItemNavEnemyUnitDestroyedBld, ItemVehEnemyUnitDestroyedBld, ItemAviaEnemyUnitDestroyed),
    ];

    /// <summary>By <see cref="SpottedEnemyType"/>.</summary>
    public static readonly VoiceLine[] Spotted =
    [
        new("ItemEnemySpottedInf", ItemInfEnemySpottedInf, ItemNavEnemySpottedInf, ItemVehEnemyUnitSpottedInf, ItemAviaEnemySpotted),
        new("ItemEnemySpottedNaval", ItemInfEnemySpottedNaval, ItemNavEnemySpottedNaval, ItemVehEnemyUnitSpottedNaval, ItemAviaEnemySpotted),
        new("ItemEnemySpottedVeh", ItemInfEnemySpottedVeh, ItemNavEnemySpottedVeh, ItemVehEnemyUnitSpottedVeh, ItemAviaEnemySpotted),
        new("ItemEnemySpottedAvia", ItemInfEnemySpottedAvia, ItemNavEnemySpottedAvia, ItemVehEnemyUnitSpottedAvia, ItemAviaEnemySpottedAvia),
        new("ItemEnemySpottedBld", ItemInfEnemySpottedBld, ItemNavEnemySpottedBld, ItemVehEnemyUnitSpottedBld, ItemAviaEnemySpotted),
        new("ItemEnemySpottedSniper", ItemInfEnemySpottedSniper, ItemInfEnemySpottedSniper, ItemInfEnemySpottedSniper, ItemAviaEnemySpotted),
        new("ItemDamageFromMine", ItemVehEnemyUnitSpottedMine, ItemNavEnemySpottedMine, ItemVehEnemyUnitSpottedMine, ItemVehEnemyUnitSpottedMine),
    ];

    /// <summary>Soldiers and aircraft answer by their kind, vehicles and ships each by its own name.</summary>
    public static Voice? Selected(UnitType type) => type.Category is UnitType.UNIT_CATEGORY_INFANTRY or UnitType.UNIT_CATEGORY_AIRCRAFT
        ? type.Type switch
        {
            UnitType.UNIT_TYPE_MARINE => ItemInfSelectLight,
            UnitType.UNIT_TYPE_INFANTRY => ItemInfSelectHeavy,
            UnitType.UNIT_TYPE_FIREBAT or UnitType.UNIT_TYPE_SNIPER => ItemInfSelectSpec,
            UnitType.UNIT_TYPE_HELICOPTER => ItemAviaSelectHelicopter,
            UnitType.UNIT_TYPE_FIGHTER => ItemAviaSelectFighter,
            UnitType.UNIT_TYPE_BOMBER => ItemAviaSelectBomber,
            _ => null,
        }
        : EntityUtils.NormalizePrototypeId(type.Id) switch
        {
            UnitType.UNIT_ID_FORTRESS => ItemVehSelectFortress,
            UnitType.UNIT_ID_HAMMER => ItemVehSelectHammer,
            UnitType.UNIT_ID_TYPHOON => ItemVehSelectTyphoon,
            UnitType.UNIT_ID_ZEUS => ItemVehSelectZeus,
            UnitType.UNIT_ID_TORRENT => ItemVehSelectTorrent,
            UnitType.UNIT_ID_SHIELD => ItemVehSelectShield,
            UnitType.UNIT_ID_COYOTE => ItemVehSelectCoyote,
            UnitType.UNIT_ID_ARMADILLO => ItemVehSelectArmodillo,
            UnitType.UNIT_ID_PORCUPINE => ItemVehSelectPorcupine,
            UnitType.UNIT_ID_JAGUAR => ItemVehSelectJaguar,
            UnitType.UNIT_ID_MAMMOTH => ItemVehSelectMammoth,
            UnitType.UNIT_ID_FOG => ItemVehSelectChameleon,
            UnitType.UNIT_ID_AMPHIBIAN => ItemNavSelectAmphibian,
            UnitType.UNIT_ID_DESTROYER => ItemNavSelectDestroyera,
            UnitType.UNIT_ID_CRUISER => ItemNavSelectBattlecruiser,
            UnitType.UNIT_ID_CAYMAN => ItemNavSelectCayman,
            UnitType.UNIT_ID_ALLIGATOR => ItemNavSelectAlligator,
            UnitType.UNIT_ID_SUBMARINE => ItemNavSelectBarracuda,
            _ => null,
        };

    /// <summary>
    /// For occasions where the arm makes no difference. The key is the name of the enumeration
    /// member, for example "ItemAviaHit", so a group's own line has to be stored under exactly that
    /// name.
    /// </summary>
    private static VoiceLine ForAll(Voice voice) => new(voice.ToString(), voice, voice, voice, voice);
}

/// <summary>Lines that unit groups have in place of the standard ones, from a table that is read once.</summary>
public static class BattleVoicesProxy
{
    /// <summary>
    /// The key for answers to a selection. It equals the constant's own name, so renaming the
    /// constant changes what is looked up in the table.
    /// </summary>
    public const string ItemSelect = nameof(ItemSelect);

    /// <summary>
    /// By unit group, written as a string, then by the key of the occasion. Null only until the
    /// first lookup or call of InitMetas.
    /// </summary>
    private static Dictionary<string, Dictionary<string, object?>>? m_voicesInfo;

    /// <summary>The key itself where the group has no line of its own.</summary>
    public static string GetSubVoices(int group, string key)
    {
        // The table is loaded by the first lookup, so nobody has to call InitMetas beforehand;
        // calling it early only moves the loading to a better moment.
        if (m_voicesInfo == null)
            InitMetas();
        // An unknown group, an unknown key, a null value and an empty text all end in the key. If
        // group 7 has only an entry for "ItemPatrol", asking it for "ItemMoveLight" returns
        // "ItemMoveLight", which Say takes as a sign to play the standard line.
        return m_voicesInfo!.GetValueOrDefault(ConvertUtils.IntToStr(group))?.GetValueOrDefault(key)?.ToString() is { Length: > 0 } own ? own : key;
    }

    /// <summary>
    /// Reads the table again at each call and replaces the one in use.
    /// </summary>
    public static void InitMetas()
    {
        ConfigManager.GetConfig("evosoundevent", out m_voicesInfo);
        // Without a configuration an empty table is kept. Lookups then fall back to the key,
        // instead of failing on null or loading again each time.
        m_voicesInfo ??= [];
    }
}
