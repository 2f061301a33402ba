/*
 * Answers the questions behind the choice of a voice line: which arm a unit belongs to, whether it
 * fights or hides, what was spotted and who should report it. The methods keep no state; they read
 * the selection, the fight detector, the flags and the own side at the moment of the call.
 * AudioUtils, further down, sets up sound and music for the current scene and does not depend on
 * the rest.
 */
namespace com.stonecrow.vyr.sounds;

/// <summary>Who speaks, and in what situation.</summary>
public static class AudioBattleVoicesUtils
{
    /// <summary>
    /// Has to equal the number of single bits in VoiceCategory, or the draw below would miss some
    /// or run past them.
    /// </summary>
    private const int Categories = 4;
    private const float NearFlag = 2;

    public static bool IsSelectionHasUnits() => Hud.Selection is { SelectionType: UnitSelectionType.Units, SelectedUnits.Count: > 0 };

    public static VoiceCombatType GetGroupCombatType(IReadOnlyList<ClientUnit> units) =>
        Hud.Screen.FightDetector.IsUnitGroupInBattle(units) ? VoiceCombatType.Hard : VoiceCombatType.Light;

    public static VoiceCombatType GetUnitCombatType(ClientUnit unit) =>
        Hud.Screen.FightDetector.IsSingleUnitInBattle(unit) ? VoiceCombatType.Hard : VoiceCombatType.Light;

    /// <summary>
    /// False for an empty list, as the comparison with the first unit is then never made.
    /// </summary>
    public static bool IsGroupContainsDifferentUnits(IReadOnlyList<ClientUnit> units) => units.Any(unit => unit.Prototype.Id != units[0].Prototype.Id);

    public static UnitType? GetRandomUnitType(IReadOnlyList<ClientUnit> units) => units.Count == 0 ? null : units[Random.Shared.Next(units.Count)].Prototype;

    /// <summary>None for the special vehicles.</summary>
    public static VoiceCategory GetCategory(ClientUnit unit) => unit.Prototype.Category switch
    {
        UnitType.UNIT_CATEGORY_INFANTRY => VoiceCategory.Inf,
        UnitType.UNIT_CATEGORY_VEHICLE => VoiceCategory.Veh,
        UnitType.UNIT_CATEGORY_AIRCRAFT => VoiceCategory.Air,
        UnitType.UNIT_CATEGORY_SHIP => VoiceCategory.Nav,
        _ => VoiceCategory.None,
    };

    /// <summary>
    /// Units without a category speak with the infantry's lines, so a single speaker always has
    /// exactly one arm.
    /// </summary>
    public static VoiceCategory GetVoiceCategoryForSingleUnit(ClientUnit unit) =>
        GetCategory(unit) is not VoiceCategory.None and var own ? own : VoiceCategory.Inf;

    /// <summary>
    /// Units without a category add nothing, so the set may be None even for a group that is not
    /// empty.
    /// </summary>
    public static VoiceCategory GetVoiceCategoriesForGroup(IReadOnlyList<ClientUnit> units) =>
        units.Aggregate(VoiceCategory.None, (set, unit) => set | GetCategory(unit));

    /// <summary>The first of the set from a random place on.</summary>
    public static VoiceCategory GetRandomCategoryFromSet(VoiceCategory voiceCategorySet)
    {
        int start = Random.Shared.Next(Categories);
        // Tries all four bits, wrapping round, so it fails only on a set without any of them. For
        // Inf and Nav (1 + 2) a start at 1 finds Nav, but starts at 0, 2 and 3 all end at Inf: the
        // draw is not even.
        for (int i = 0; i < Categories; i++)
            if ((voiceCategorySet & (VoiceCategory)(1 << (start + i) % Categories)) is not VoiceCategory.None and var found)
                return found;
        SCDebug.Error("Empty voiceCategorySet!");
        return VoiceCategory.None;
    }

    /// <summary>
    /// Null and units without a category count as Inf, so there is always an entry to pick in
    /// VoiceLines.Spotted.
    /// </summary>
    public static SpottedEnemyType GetSpottedEnemyTypeForEntity(IClientEntity? entity) => entity switch
    {
        ClientBuilding => SpottedEnemyType.Bld,
        ClientMine => SpottedEnemyType.Mine,
        ClientUnit unit => GetCategory(unit) switch
        {
            VoiceCategory.Inf when unit.Prototype.Type == UnitType.UNIT_TYPE_SNIPER => SpottedEnemyType.Sniper,
            VoiceCategory.Veh => SpottedEnemyType.Veh,
            VoiceCategory.Air => SpottedEnemyType.Air,
            VoiceCategory.Nav => SpottedEnemyType.Nav,
            _ => SpottedEnemyType.Inf,
        },
        _ => SpottedEnemyType.Inf,
    };

    /// <summary>
    /// True for an empty list; callers pass at least one unit.
    /// </summary>
    public static bool IsUnitsGroupHideInForest(IReadOnlyList<ClientUnit> units) =>
        units.All(unit => (unit.States & ClientUnitStates.InForest) != 0 && unit.IsFogHidden);

    public static bool IsPointNearFlag(Vector3 point) => ClientBattleContext.Flags.Values.Any(flag => Distance(flag, point) <= NearFlag);

    /// <summary>
    /// One weapon of one unit in reach is enough. Slots without a weapon are null and skipped, and
    /// the weapon's range is converted to world size before it is compared.
    /// </summary>
    public static bool IsPointInShotDistanceToGroup(IReadOnlyList<ClientUnit> units, Vector3 point) =>
        units.Any(unit => unit.Weapons.Any(weapon => weapon != null && Distance(unit, point) < BattleMap3DUtils.LogicSizeToWorldSize(weapon.Prototype.DistanceOriginal)));

    /// <summary>Of the own units that see it, the one at the edge of whose sight it stands; else the nearest, unless a building is nearer.</summary>
    public static ClientUnit? GetSpotterUnit(IClientEntity entity)
    {
        Vector3 place = entity.TransformCache.Position;
        // What is left of the sight beyond the entity. Sight 10 at distance 9 leaves 1 and wins
        // over sight 8 at distance 3, which leaves 5.
        float Margin(ClientUnit unit) => unit.PrototypeState.Sight - Distance(unit, place);
        if (Hud.OwnSide.Units.Where(unit => Margin(unit) > 0).MinBy(Margin).IsAlive(out var spotter))
            return spotter;
        ClientUnit? nearest = GetNearestUnit(entity);
        // Null means that nobody speaks: there are no own units, or an own building is closer than
        // the nearest of them.
        return nearest == null || Hud.OwnSide.Buildings.Exists(building => Distance(building, place) < Distance(nearest, place)) ? null : nearest;
    }

    /// <summary>
    /// Null when the own side has no units. Visibility is not looked at here; Report does that.
    /// </summary>
    public static ClientUnit? GetNearestUnit(IClientEntity entity) => Hud.OwnSide.Units.MinBy(unit => Distance(unit, entity.TransformCache.Position));

    private static float Distance(IClientEntity entity, Vector3 point) => Vector3.Distance(entity.TransformCache.Position, point);
}

public static class AudioUtils
{
    private static bool IsBattle => ApplicationUtils.CurScene == VyrScene.Battle;

    /// <summary>Makes the sounds and the music of the scene ready, or silences what the settings have switched off.</summary>
    public static void InitializeAdditionalAudioController()
    {
        // Sounds and music are settled independently, so either may be off while the other runs.
        // The scene is read during the call, so it has to be the current one by then.
        if (ClientContext.Quality.Sounds)
        {
            AudioHelper.AddAdditionalController(AdditionalAudioControllerType.CommonSounds);
            AudioHelper.AddAdditionalController(IsBattle ? AdditionalAudioControllerType.BattleSounds : AdditionalAudioControllerType.MainSounds);
            // Voices need a known own side; without one the battle gets its other sounds only. A
            // side that is neither Confederation nor Resistance gets the Evolver voices.
            if (IsBattle && ClientBattleContext.OwnSide is { } own)
                AudioHelper.AddAdditionalController(BattleEntityUtils.IsConfederation(own) ? AdditionalAudioControllerType.BattleVoicesConf
                    : BattleEntityUtils.IsResistance(own) ? AdditionalAudioControllerType.BattleVoicesResist : AdditionalAudioControllerType.BattleVoicesEvolver);
        }
        else
            AudioHelper.StopSounds(0);
        if (ClientContext.Quality.Music)
            AudioHelper.AddAdditionalController(IsBattle ? AdditionalAudioControllerType.BattleMusics : AdditionalAudioControllerType.MainMusics);
        else
            AudioHelper.StopMusic(0);
    }

    public static void PlaySceneMusic()
    {
        if (IsBattle)
            AudioHelper.PlayMusic(AudioFile.BattleMusic.ItemMusicBattleBuilding);
        else
            AudioHelper.PlayMainMenuMusic();
    }
}
