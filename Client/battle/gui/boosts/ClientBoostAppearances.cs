/*
 * Shows visual effects on the own side's units and buildings when a boost is applied. BoostApply
 * starts a routine that waits, finds the boost's appearance by its normalized id and creates each
 * fitting effect at its targets, chosen by fraction and by the flags from GetTargetTypes. An
 * effect may carry a settings component that makes it follow its unit or fit its building. A
 * second routine per effect gives it back to the pool once its clip has played.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// The numbers are compared with side.Fraction.Id in PlayEffects, so the last two must match those
/// ids; All skips the comparison.
/// </summary>
public enum BoostEffectTargetFraction { All, Confederation, Resistance }

[Flags]
public enum BoostEffectTargetTypes
{
    Infantry = 1 << 0, Vehicle = 1 << 1, Navy = 1 << 2, Aviation = 1 << 3,
    /// <summary>
    /// From Headquarters on, GetTargetTypes finds the flag by shifting by the type's distance from
    /// BU_TYPE_HQ: a type two above it gives 1 &lt;&lt; 6, SupplyDepot. A flag moved or inserted
    /// here without the same change to the type numbers would mislabel buildings.
    /// </summary>
    Headquarters = 1 << 4, PowerStation = 1 << 5, SupplyDepot = 1 << 6, ConstructionYard = 1 << 7, Barracks = 1 << 8, BarracksSpecial = 1 << 9,
    FactoryLight = 1 << 10, FactoryHeavy = 1 << 11, FactoryAvia = 1 << 12, Airfield = 1 << 13, Shipyard = 1 << 14, SuperWeapon = 1 << 15,
    Wall = 1 << 16, Bunker = 1 << 17, Tower = 1 << 18, AirDefense = 1 << 19, Torpedo = 1 << 20, Quest = 1 << 21,
    /// <summary>
    /// States that are added to a building's type flag. One shared bit is enough for a match, so
    /// Barracks with Constructing also takes finished barracks and other buildings under
    /// construction.
    /// </summary>
    Constructing = 1 << 22, Upgrading = 1 << 23,

    /// <summary>
    /// Bits 0 to 3. Buildings covers bits 4 to 23, thus also the two states Constructing and
    /// Upgrading.
    /// </summary>
    Units = 0xF,
    Buildings = 0xFFFFF0,
}

public sealed class BoostEffect
{
    public SceneObject Prefab { get; init; } = null!;
    public BoostEffectTargetFraction TargetFraction { get; init; }
    public BoostEffectTargetTypes TargetTypes { get; init; }

    /// <summary>It grows with the unit.</summary>
    public bool Scalable { get; init; }
}

public sealed class BoostAppearance
{
    public int[] Ids { get; init; } = [];
    public BoostEffect[] Effects { get; init; } = [];
}

/// <summary>Plays the effects of an own boost on the units and buildings that it concerns.</summary>
public class ClientBoostAppearances : SceneComponent
{
    [FromTemplate] private float m_animationDelay = 0.5f;
    [FromTemplate] private BoostAppearance[] m_boosts = [];

    public IReadOnlyList<BoostAppearance> Boosts => m_boosts;

    public static BoostEffectTargetTypes GetTargetTypes(ClientUnit unit) => unit.Prototype.Category switch
    {
        UnitType.UNIT_CATEGORY_INFANTRY => BoostEffectTargetTypes.Infantry,
        UnitType.UNIT_CATEGORY_VEHICLE => BoostEffectTargetTypes.Vehicle,
        UnitType.UNIT_CATEGORY_AIRCRAFT => BoostEffectTargetTypes.Aviation,
        UnitType.UNIT_CATEGORY_SHIP => BoostEffectTargetTypes.Navy,
        _ => 0,
    };

    /// <summary>The flags of buildings stand in the order of the types' numbers.</summary>
    public static BoostEffectTargetTypes GetTargetTypes(ClientBuilding building) =>
        building.Prototype.Type switch
        {
            >= BuildingType.BU_TYPE_HQ and <= BuildingType.BU_TYPE_NAVAL_TURRET and var type =>
                (BoostEffectTargetTypes)((int)BoostEffectTargetTypes.Headquarters << (type - BuildingType.BU_TYPE_HQ)),
            BuildingType.BU_TYPE_QUEST => BoostEffectTargetTypes.Quest,
            _ => 0,
        }
        | (building.Constructing ? BoostEffectTargetTypes.Constructing : 0)
        | (building.Upgrading ? BoostEffectTargetTypes.Upgrading : 0);

    public void BoostApply(BoostType type) => StartRoutine(PlayEffects(EntityUtils.NormalizePrototypeId(type.Id)));

    protected override void OnCreated()
    {
        // PlayEffects takes the first appearance that holds an id, so a second one with the same
        // id would never play for it; duplicates are reported here.
        HashSet<int> seen = [];
        for (int index = 0; index < m_boosts.Length; index++)
            foreach (int id in m_boosts[index].Ids)
                if (!seen.Add(id))
                    SCDebug.Fail($"index ={index} Duplicate id={id}");
    }

    private IEnumerator PlayEffects(int boostId)
    {
        yield return RoutineWait.Seconds(m_animationDelay);
        // Side and targets are read after the delay, so the effect goes to what exists by then,
        // not to what existed when the boost was applied.
        ClientBattleSide side = Hud.OwnSide;
        foreach (BoostEffect effect in Array.Find(m_boosts, boost => boost.Ids.Contains(boostId))?.Effects ?? [])
        {
            if (effect.TargetFraction != BoostEffectTargetFraction.All && (int)effect.TargetFraction != side.Fraction.Id)
                continue;
            foreach (ClientUnit unit in side.Units.Where(unit => (GetTargetTypes(unit) & effect.TargetTypes) != 0))
                CreateBoostEffect(unit, effect);
            foreach (ClientBuilding building in side.Buildings.Where(building => (GetTargetTypes(building) & effect.TargetTypes) != 0))
                CreateBoostEffect(building, effect);
        }
    }

    private void CreateBoostEffect(ClientUnit unit, BoostEffect effect)
    {
        if (!CreateBoostEffect(effect, unit.TransformCache).IsAlive(out Transform? made))
            return;
        if (effect.Scalable)
            made.LocalScale *= unit.PrefabSettings.SelectionScale;
        // Without this component the effect stays where the unit was when it was made.
        if (made.GetComponent<UnitBoostEffectSettings>().IsAlive(out var settings))
            settings.BoostApply(unit);
    }

    private void CreateBoostEffect(ClientBuilding building, BoostEffect effect)
    {
        if (CreateBoostEffect(effect, building.TransformCache).IsAlive(out Transform? made)
            && made.GetComponent<BuildingBoostEffectSettings>().IsAlive(out var settings))
            settings.BoostApply(building);
    }

    private Transform? CreateBoostEffect(BoostEffect effect, Transform target)
    {
        Transform? made = AnimationHelper.CreateAction(effect.Prefab, target.Position, true);
        if (made != null)
            StartRoutine(ReturnWhenPlayed(made.SceneObject));
        return made;
    }

    private static IEnumerator ReturnWhenPlayed(SceneObject effect)
    {
        // The first yield comes before the test, so the clip has a frame in which to begin. An
        // effect without a player goes back after that one frame.
        ClipPlayer? player = effect.GetComponentInChildren<ClipPlayer>();
        do
            yield return null;
        while (player != null && player.IsPlaying());
        if (effect != null && effect.ActiveSelf)
            ClientBattleContext.PoolController.Destroy(effect, false);
    }
}

/// <summary>Makes an effect follow its unit.</summary>
public class UnitBoostEffectSettings : SceneComponent
{
    private Transform? m_muzzle;

    public void BoostApply(ClientUnit unit) => m_muzzle = unit.TransformCache;

    protected override void OnLateUpdate()
    {
        if (m_muzzle != null)
            Transform.Position = m_muzzle.Position;
    }

    /// <summary>
    /// Lets go of the unit, so that a reused effect doesn't trail its former one before BoostApply
    /// names the next.
    /// </summary>
    protected override void OnDisabled() => m_muzzle = null;
}

/// <summary>Fits an effect's frames around its building, each a little wider than the last.</summary>
public class BuildingBoostEffectSettings : SceneComponent
{
    private const int Margin = 10, MarginStep = 5;

    [FromTemplate] private UIWidget[] m_widgets = [];

    public void BoostApply(ClientBuilding building)
    {
        for (int i = 0; i < m_widgets.Length; i++)
        {
            // Frame 0 is 10 wider than the building and frame 2 is 20 wider, so m_widgets has to
            // run from the inside out.
            m_widgets[i].Width = BattleMap3DUtils.CellCountToLogicSize(building.Prototype.W) + Margin + MarginStep * i;
            m_widgets[i].Height = BattleMap3DUtils.CellCountToLogicSize(building.Prototype.H) + Margin + MarginStep * i;
        }
    }
}
