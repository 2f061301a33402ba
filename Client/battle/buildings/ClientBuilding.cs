/*
 * Holds the state of a building's view and leads it through its life: Create, Initiate, Birth,
 * Kill, Free and Destroy, with ForcedReset as a shortcut past Kill and Free. The flags in m_states
 * record the stage; Live and CheckStates test them, so a call out of order raises. Initiate binds
 * side, type, components and work strategy, and Birth then makes the building appear. Kill leaves
 * it falling with its cells still occupied, and Free releases them. Create and Destroy both clear
 * the object through Forget, which lets it serve for another building.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>
/// The view of one building: a copy of its state that only view commands change. An operation that doesn't fit the state raises, and so does
/// reading most properties of a building that was freed.
/// </summary>
public sealed partial class ClientBuilding
    : ClientEntity, IEntityLivingWeaponOwner, IEntityPrototypical, IEntitySelectable, IClientEntityVictimable, IClientRenderableCoroutinable
{
    public const State BuildingStatesProcessing = State.Repairing | State.UnitTraining | State.Processing | State.ProcessPaused;

    /// <summary>
    /// The mask by which CheckAlive and Free tell a standing building from a falling or freed one.
    /// </summary>
    private const State Gone = State.Defunct | State.Destructed;
    /// <summary>
    /// Marks ticks that don't count, before birth and after death.
    /// </summary>
    private const int NoTick = int.MaxValue;
    /// <summary>
    /// Given to a newborn, so its last damage and repair seem far in the past. It stays well clear
    /// of int.MinValue, so a subtraction doesn't overflow: at tick 500 the distance is 1,000,500.
    /// </summary>
    private const int LongAgo = -1_000_000;
    private const int ComponentCapacity = 6;
    private const int SiloAppearedText = 300010;

    /// <summary>
    /// One dictionary serves all kills and is emptied after the dispatch, so a handler must take
    /// what it needs during the call.
    /// </summary>
    private static readonly Dictionary<string, object?> m_killParameters = [];

    /// <summary>
    /// Replaced as a whole by Forget, Initiate and ForcedReset; elsewhere single flags are changed.
    /// </summary>
    private State m_states = State.Unpooled;
    private ClientBuildingStyles m_styles;
    private ClientBuildingProcessState m_processState;
    private ClientBattleSide m_side = null!;
    private BuildingType m_prototype = null!;
    private BuildingLevelType m_prototypeLevel = null!;
    private BuildingAnimation m_animation = null!;
    private BuildingPrefabSettings m_prefabSettings = null!;
    private Collider m_collider = null!;
    private ComponentEventExecutor<IBuildingComponent> m_eventExecutor = null!;
    private ClientBuildingInfo? m_entityInfo;
    private Point2i m_cell;
    private float m_angle, m_progress;
    private int m_buildingIndex, m_upgradeLevel, m_health, m_processDuration;
    private int m_damageLastTick = NoTick, m_repairLastTick = NoTick, m_repairDuration;

    /// <summary>
    /// Made once per object and kept across reuse, which is why FreeHelper has to let the hunters
    /// go.
    /// </summary>
    public ClientBuilding() => m_hunters = new EntityHunterList(this);

    public event OnClientBuildingChangedDelegate? OnChanged;

    public int Version { get; private set; }

    public bool IsBadModel => (m_styles & ClientBuildingStyles.IsBadModel) != 0;

    public bool IsRepairing => Has(State.Repairing);

    public bool NotFullHealth { get; private set; }

    public bool Constructing => m_processState == ClientBuildingProcessState.Constructing;

    public bool Upgrading => m_processState == ClientBuildingProcessState.Upgrading;

    public State States => Live(m_states);

    public bool IsDead => Live(Has(State.Destructed));

    public bool IsEnoughEnergy => Live(!Has(State.LowPower));

    public bool IsConnected => Live(!Has(State.Disconnected));

    public bool IsCanBuildingProcess => IsEnoughEnergy && IsConnected;

    public ClientBattleSide Side => Live(m_side);

    public BuildingType Prototype => Live(m_prototype);

    Prototype IEntityPrototypical.Prototype => Prototype;

    public BuildingLevelType PrototypeLevel => Live(m_prototypeLevel);

    /// <summary>
    /// Null at the top level: with 3 levels and m_upgradeLevel 2, the test 3 &lt; 3 fails.
    /// </summary>
    public BuildingLevelType? PrototypeLevelNext => m_upgradeLevel + 1 < Prototype.Levels.Count ? m_prototype.Levels[m_upgradeLevel + 1] : null;

    public BuildingLevelType PrototypeLevelLast => Prototype.Levels[^1];

    /// <summary>
    /// Built at the first read and dropped by Forget, so a reused object doesn't show the id and
    /// type of its earlier life.
    /// </summary>
    public IEntityInfo EntityInfo => m_entityInfo ??= new(Id, Prototype);

    public BuildingAnimation Animation => Live(m_animation);

    public BuildingPrefabSettings PrefabSettings => Live(m_prefabSettings);

    public Collider Collider => Live(m_collider);

    public ComponentEventExecutor<IBuildingComponent> EventExecutor => Live(m_eventExecutor);

    /// <summary>The cell with the lowest x and y of those that it covers.</summary>
    public Point2i Cell => Live(m_cell);

    public Point2i Size => new(Prototype.W, Prototype.H);

    public Vector3 Orientation => Live(Axis.Up);

    /// <summary>Writing it doesn't turn the model.</summary>
    public float Angle
    {
        get => Live(m_angle);
        set => m_angle = value;
    }

    public ClientBuildingProcessState ProcessState => Live(m_processState);

    /// <summary>In ticks.</summary>
    public int ProcessDuration => Live(m_processDuration);

    public float Progress => Live(m_progress);

    public int DamageLastTick => Live(m_damageLastTick);

    public int RepairLastTick => Live(m_repairLastTick);

    public int RepairDuration => Live(m_repairDuration);

    public int MaxHealth => PrototypeLevel.Life;

    /// <summary>
    /// The cast comes before the division; 150 of 400 gives 0.375, where whole numbers would give
    /// 0.
    /// </summary>
    public float NormalizedHealth => (float)m_health / MaxHealth;

    public bool IsHealthMax() => m_health == m_prototypeLevel.Life;

    /// <summary>
    /// Create clears the styles, and InitiateWeapons and RecoloringRenderers read them, so this has
    /// to be called between Create and Initiate.
    /// </summary>
    public void SetIsBadModel() => m_styles |= ClientBuildingStyles.IsBadModel;

    /// <summary>
    /// Brings a new or reused object to the same blank state. It stays Unpooled, with no side or
    /// type, until Initiate.
    /// </summary>
    public override void Create()
    {
        base.Create();
        Forget(State.Unpooled);
        m_styles = ClientBuildingStyles.None;
        m_visibleState = ClientBuildingVisibleState.Undefined;
        m_indicators = ClientBuildingIndicators.None;
        m_processState = ClientBuildingProcessState.None;
        m_upgradeLevel = m_visibleUpgradeLevel = m_processDuration = m_health = 0;
        m_progress = m_angle = 0;
        m_cell = new(-1, -1);
        (m_rallyPointCell, m_rallyPoint) = (default, default);
        InternalUnitTrainingStop();
    }

    public override void Destroy()
    {
        // Comes before Forget, which drops the reference. It is null if the building was never
        // initiated.
        m_eventExecutor?.Dispose();
        Forget(State.Pooled);
        // Subscribers of this life must not hear of the next building that uses the object.
        OnChanged = null;
        m_actionEffect = null;
        SCDebug.AssertIsNull(m_contextMenu);
        m_workMethodCaller = WorkMethodCallerError.Instance;
        base.Destroy();
    }

    /// <summary>
    /// Binds the object to one building. The order matters: the flags come first, then the
    /// components, and after them whatever reads them. An upgradeLevel outside the type's levels
    /// throws.
    /// </summary>
    public void Initiate(int id, ClientBattleSide side, BuildingType prototype, int upgradeLevel, int visibleUpgradeLevel, int health, float angle,
        Point2i cell, bool isEnergyOff, bool isDisconnected, ClientBuildingVisibleState visibleState)
    {
        Touch();
        Id = id;
        (m_side, m_prototype, m_prototypeLevel) = (side, prototype, prototype.Levels[upgradeLevel]);
        (m_upgradeLevel, m_visibleUpgradeLevel) = (upgradeLevel, visibleUpgradeLevel);
        (m_cell, m_angle, m_health) = (cell, angle, health);
        // Assigned and not added, so the Unpooled mark from Create goes away.
        m_states = (isEnergyOff ? State.LowPower : 0) | (isDisconnected ? State.Disconnected : 0);
        m_processState = ClientBuildingProcessState.Constructing;
        // Stays Undefined until Birth, so that DoSetVisible can recognise the first appearance;
        // the parameter only reaches the transformer below.
        m_visibleState = ClientBuildingVisibleState.Undefined;
        m_buildingIndex = ClientBattleContext.Statistics.BattleEntityIndexes.BuildingIndex;
        DoSetName();
        FindParts();
        m_workMethodCaller = CreateWorkMethodCaller();
        ClientBattleContext.Dynamics.Add(this);
        ClientBattleContext.Buildings.Add(this);
        // Before the executor, which takes the list of rejected weapons, and before the parts are
        // initiated.
        var unusedWeapons = InitiateWeapons();
        m_eventExecutor = ComponentEventExecutor<IBuildingComponent>.Create(this,
            ClientBattleContext.Pools.ListComponentsPool, ComponentCapacity, unusedWeapons);
        m_eventExecutor.Execute(this, static (AbstractBuildingComponent part, ClientBuilding building) => part.Initiate(building));
        // Shows the level that the player knows, which may be lower than upgradeLevel.
        InitializeVisualizators(visibleUpgradeLevel, visibleState);
        RecoloringRenderers();
    }

    /// <summary>Every building begins under construction, also one that stands at once.</summary>
    public void Birth(int duration, BuildingConstructionStyle style, ClientBuildingVisibleState visibleState, bool holdsMissile = false)
    {
        // FindParts left it off; DoSetVisible below switches it off again for an undiscovered
        // building.
        m_collider.Enabled = true;
        ProcessStart(duration);
        m_side.AddBuilding(this);
        ResetTicks(LongAgo);
        foreach (var weapon in m_weapons)
            if (weapon != null)
                weapon.OwnerBirth();
        // The previous state is still Undefined here, so a building born in the fog gets its first
        // ghost.
        DoSetVisible(visibleState);
        if (style == BuildingConstructionStyle.Normal)
            TranslateToBuildState();
        else
            TranslateToIdleState();
        RecalculateIndicators();
        DoChanged(ClientBuildingChanges.States);
        if (BattleEntityUtils.IsAllySide(m_side) || BattleStartModeHelper.IsOB)
            SetIndicators(ClientBuildingIndicators.HealthBar, true);
        Set(State.UnitTrainingDisable, holdsMissile);
        if (!ClientBattleContext.IsPvE && m_prototype.Type == BuildingType.BU_TYPE_NUCLEAR_SILO)
            BattleNews.Announce(m_side, SiloAppearedText, Hud.ColorCode(m_side), BattleNews.NameOf(m_side), Texts.Get(m_prototype.Name));
    }

    /// <summary>
    /// Takes the building out of everything tied to the old side, swaps m_side and enters it again.
    /// Hide and RemoveBuilding must run while m_side is still the old one.
    /// </summary>
    public void TransferToSide(ClientBattleSide side)
    {
        CheckStates(State.Defunct, 0);
        Touch();
        var needsSupply = m_prototype.Type != BuildingType.BU_TYPE_WALL;
        // A wall gets neither this flag nor the next. A construction yard can be short of power
        // but isn't marked Disconnected; any other type is.
        Set(State.LowPower, needsSupply && m_prototypeLevel.Energy > 0);
        Set(State.Disconnected, needsSupply && m_prototype.Type != BuildingType.BU_TYPE_CONSTR_YARD);
        Set(State.UnitLeaving, false);
        // The battle keeps the queue and goes on reporting about it.
        Set(State.UnitTraining, m_trainingQueue.Count > 0);
        Hide();
        // Only the old side knows what its selection materials stand for.
        SelectionMaterialChanger.Stop(this);
        m_side.RemoveBuilding(this);
        m_side = side;
        side.AddBuilding(this);
        // The name contains the id of the side.
        DoSetName();
        // m_previousSide still names the old side, which tells the recoloring what to replace.
        RecoloringRenderers();
        // Depends on the numeric order of the enum; a state below Fogged gets no minimap entry.
        if (m_visibleState >= ClientBuildingVisibleState.Fogged)
            Show();
        // Also needed when Show was skipped, because Hide has cleared the indicators.
        RecalculateIndicators();
    }

    /// <summary>The building begins to fall; it keeps its cells until it is freed.</summary>
    public void Kill(ClientBuildingDestroyType destroyType)
    {
        Touch();
        m_health = 0;
        ResetTicks(NoTick);
        // Runs while the training queues and the old flags are still there.
        KillHelper();
        m_trainingQueue.Clear();
        m_tryTrainingQueue.Clear();
        // Four flags survive, all others go, and two are added: LowPower, Active, Repairing and
        // CellOccupied become LowPower, CellOccupied, Destructed and Processing. CellOccupied has
        // to survive, or ReleaseCells would return early in Free and the cells would stay taken.
        m_states = m_states & (State.LowPower | State.Disconnected | State.SuperWeaponReady | State.CellOccupied) | State.Destructed | State.Processing;
        m_processState = ClientBuildingProcessState.Destructing;
        m_collider.Enabled = false;
        ClearGhostMeshes();
        // One that was never discovered falls unseen.
        EmberUtils.SetActiveWidgets(m_visualizators, m_visibleState != ClientBuildingVisibleState.Invisible);
        // Destructed is set by now, so this enables the animation before the destroy clip is
        // played.
        DoAnimationEnabledChange(false);
        TranslateToDestroyState();
        Hide();
        m_eventExecutor.Execute(destroyType, static (IBuildingDying part, ClientBuildingDestroyType type) => part.ToDeath(type));
        m_side.RemoveBuilding(this);
        SelectionMaterialChanger.Stop(this);
        StopAllRoutines();
        // Raised after the side has let the building go, so listeners find it already gone from
        // there.
        DoChanged(ClientBuildingChanges.Death);
        if (IsOwnOrObserved)
            Hud.GUI2D.BuildingsSpawn.UpdateItems();
        m_killParameters["target"] = this;
        EventManager.Dispath(EventID.BuildingOrUnitKilled, m_killParameters);
        m_killParameters.Clear();
    }

    public void Free()
    {
        // Raises unless Kill came first.
        CheckStates(Gone, State.Destructed);
        Touch();
        // Before Erased is set, because ReleaseCells reads its flag through Live, which raises for
        // a freed building.
        FreeHelper();
        m_states = m_states & ~(State.Processing | State.Active) | State.Erased;
        ClientBattleContext.Dynamics.Remove(this);
        ClientBattleContext.Buildings.Remove(this);
    }

    /// <summary>Ends the building at once and leaves the lists that hold it to the caller.</summary>
    public void ForcedReset()
    {
        Touch();
        KillHelper();
        // Added to the other flags, so CellOccupied lasts until FreeHelper has released the cells;
        // the last line then drops the rest.
        m_states |= State.Destructed;
        HideHelper();
        FreeHelper();
        m_states = State.Destructed | State.Erased;
    }

    /// <summary>
    /// Reads the fields and not the properties: CheckStates puts this text into its message, and a
    /// property would fail the same check again. The side is null before Initiate and after
    /// Destroy.
    /// </summary>
    public override string ToString() => $"ClientBuilding: {{name: {Name}, id: {Id}, side: {m_side?.Id.ToString() ?? "null"}, states: [{m_states}]}}";

    /// <summary>
    /// Collects the components of the model and reports what the prefab lacks.
    /// </summary>
    private void FindParts()
    {
        m_animation = CheckedGetComponentOnce<BuildingAnimation>(GetterComponentOption.StrictlyRequired)!;
        m_animation.Initiate(this);
        m_bulletMagnet = CheckedGetComponentOnce<BulletMagnet>(GetterComponentOption.StrictlyRequired)!;
        m_prefabSettings = CheckedGetComponentOnce<BuildingPrefabSettings>(GetterComponentOption.StrictlyRequired)!;
        var levels = CheckedGetComponentOnce<ClientBuildingUpgradeLevelTransformer>(GetterComponentOption.NotNecessarily);
        // A model without its own transformer gets a default one over all the nodes that OnCreated
        // found.
        m_upgradeLevelTransformer = levels != null ? levels : new BuildingUpgradeLevelTransformerDefault(OriginalVisualizators);
        m_collider = GetComponent<Collider>()!;
        // An empty box takes the place of a missing collider, so later writes to Enabled need no
        // null test.
        if (m_collider == null)
        {
            SCDebug.ErrorContext($"Building prefab::Collider was not found (buildingPrototypeId={m_prototype.Id}, buildingName='{m_prototype.ModelName}')",
                this);
            var box = SceneObject.AddComponent<BoxCollider>();
            box.Size = Vector3.Zero;
            m_collider = box;
        }
        // Off until Birth, as the building isn't in play yet.
        m_collider.Enabled = false;
    }

    /// <summary>
    /// A fault in the prefab is logged with the type and the node, not thrown. The result can be
    /// null, which the optional transformer allows for.
    /// </summary>
    private T? CheckedGetComponentOnce<T>(GetterComponentOption option) where T : SceneComponent
    {
        var (component, error) = EmberUtils.GetComponentOnce<T>(SceneObject, option);
        if (error != null)
            SCDebug.ErrorContext($"Building prefab::{error.Message} (prototypeId={m_prototype.Id}, buildingName='{m_prototype.ModelName}', "
                + $"gameObjectName='{error.SceneObject.Name}')", "Building prefab::Error while getting component", error.SceneObject);
        return component;
    }

    /// <summary>
    /// The part of dying that Kill and ForcedReset share: weapons, the unit in training and the
    /// trainer engine. The engine is freed before it is disabled.
    /// </summary>
    private void KillHelper()
    {
        foreach (var weapon in m_weapons)
            if (weapon != null)
                weapon.OwnerKilled();
        DestroyTrainingUnitLarva();
        if (TrainerEngine != null)
            TrainerEngine.Free();
        DisableTrainerEngine();
    }

    /// <summary>
    /// Shared by Free and ForcedReset. The parts are told last, when hunters, animation, ghost and
    /// cells have been let go.
    /// </summary>
    private void FreeHelper()
    {
        m_hunters.FreeVictim();
        m_animation.Free();
        FullHide();
        m_eventExecutor.Execute(static (IBuildingErasable part) => part.DoErase());
    }

    /// <summary>
    /// Drops references to the side, the type and the model's components, so an idle object doesn't
    /// hold on to a finished battle. The given state becomes the only flag.
    /// </summary>
    private void Forget(State states)
    {
        Touch();
        m_states = states;
        (m_animation, m_bulletMagnet, m_prefabSettings, m_eventExecutor, m_upgradeLevelTransformer) = (null!, null!, null!, null!, null!);
        (m_side, m_prototype, m_prototypeLevel, m_entityInfo) = (null!, null!, null!, null);
        m_weapons = [];
        m_visualizators = [];
        m_unitTrainingLarvas.Clear();
        m_trainingQueue.Clear();
        m_tryTrainingQueue.Clear();
        ResetTicks(NoTick);
    }

    private void ResetTicks(int tick) => (m_damageLastTick, m_repairLastTick, m_repairDuration) = (tick, tick, 0);

    /// <summary>
    /// Side 2, building index 5 and id 17 give a name that ends in (s2:5:17).
    /// </summary>
    private void DoSetName() => Name = $"{GUIUtils.NormalizeModelName(m_prototype.ModelName)} (s{m_side.Id}:{m_buildingIndex}:{Id})";

    /// <summary>
    /// A throwing subscriber keeps those after it from being called, but the error is logged and
    /// the caller, such as Kill, can finish its work.
    /// </summary>
    private void DoChanged(ClientBuildingChanges changes)
    {
        try
        {
            OnChanged?.Invoke(this, changes);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    private void Touch() => Version = ClientBattleContext.NextVersion;

    /// <summary>
    /// True if any one of the given flags is set; to demand several at once, use CheckStates.
    /// </summary>
    private bool Has(State states) => (m_states & states) != 0;

    private void Set(State states, bool on) => m_states = on ? m_states | states : m_states & ~states;

    /// <summary>
    /// The argument is worked out before the check runs, so it must be something that can be read
    /// without harm on a freed building, such as a field.
    /// </summary>
    private T Live<T>(T value)
    {
        CheckStates(State.Defunct, 0);
        return value;
    }

    /// <summary>The building stands, has all the <paramref name="required"/> states and none of the <paramref name="forbidden"/> ones.</summary>
    private void CheckAlive(State required = 0, State forbidden = 0) => CheckStates(Gone | required | forbidden, required);

    /// <summary>
    /// Compares only the flags inside the mask, and required must lie within it or the test can't
    /// pass. CheckAlive(State.Active) accepts Active with LowPower, since LowPower is outside the
    /// mask, and refuses Active with Destructed.
    /// </summary>
    private void CheckStates(State mask, State required)
    {
        if ((m_states & mask) != required)
            SCDebug.Fail($"ClientBuilding CheckStates failed::{this}, m_states=[{m_states}], m_processState={m_processState}, "
                + $"m_visibleState={m_visibleState}, m_indicators=[{m_indicators}]", "ClientBuilding CheckStates failed");
    }
}
