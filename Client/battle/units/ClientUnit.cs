/*
 * Holds a unit's identity, state flags, health, energy and cell, and the checks that guard them.
 * Many getters pass their value through InPlay, which fails on an erased, unpooled or pooled unit;
 * the setters of health and energy use CheckActive, which rejects a dead one too. Moving goes
 * through Cell, which tells the map's cells about leaving and entering. OnLateUpdate does the
 * delayed work of a frame: first the pending cell, then the timed idle, the health bar and the
 * action effect.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>
/// One unit on the screen, changed by view commands only. Most properties refuse to be read while it is erased or pooled: whoever
/// keeps a unit asks <see cref="IsDead"/> first.
/// </summary>
public partial class ClientUnit : ClientEntity, IEntityLivingWeaponOwner, IEntitySelectable, IEntityPrototypical, IUnitTrainingLarva, IClientEntityVictimable
{
    public const int NoEnergy = -1;

    private static readonly Point2i NoCell = new(-1, -1);

    /// <summary>
    /// A new unit starts out as Defunct, so getters that use InPlay fail until this flag is
    /// cleared.
    /// </summary>
    private ClientUnitStates m_states = Unpooled;
    private ClientUnitProcessState m_processState;
    private ClientUnitTaskType m_taskType;
    private ClientUnitInfo? m_entityInfo;
    private EntityHunterList m_hunters = null!;
    private int m_health, m_energy;
    private Point2i m_cell;
    private Point2i? m_pendingCell;

    /// <summary>Changes with every life, mode, task and side.</summary>
    public int Version { get; private set; }

    public UnitType Prototype { get => InPlay(field); private set; } = null!;
    Prototype IEntityPrototypical.Prototype => Prototype;

    /// <summary>The state in force.</summary>
    public UnitStateType PrototypeState { get => InPlay(field); private set; } = null!;

    public UnitStateType? PrototypeSecondState { get; private set; }
    public UnitStateType PrototypeNormalState => Prototype.States[0];

    public UnitStateType PrototypeSpecState
    {
        get
        {
            const string Missing = "Unit has no prototype for special state";
            if (Prototype.States.Count > 1)
                return Prototype.States[1];
            // Reported, not thrown: the caller gets the normal state and goes on.
            SCDebug.Error($"{Missing} (unit={this}, prototypeId={Prototype.Id})", Missing);
            return PrototypeNormalState;
        }
    }

    public ClientBattleSide Side { get => InPlay(field); private set; } = null!;
    public UnitMoveEngine MoveEngine { get => InPlay(field); private set; } = null!;
    public UnitPrefabSettings PrefabSettings { get => InPlay(field); private set; } = null!;
    public UnitAnimation Animation { get => InPlay(field); private set; } = null!;
    public BulletMagnet BulletMagnet { get => InPlay(field); private set; } = null!;
    public Collider Collider { get => InPlay(field); private set; } = null!;
    public ComponentEventExecutor<IUnitComponent> EventExecutor => InPlay(m_eventExecutor!);
    public AbstractEntityHunterList Hunters => InPlay(m_hunters);
    /// <summary>
    /// Built at the first reading with the id and type of that moment. A later type doesn't show in
    /// it until m_entityInfo is emptied.
    /// </summary>
    public IEntityInfo EntityInfo => InPlay(m_entityInfo) ?? (m_entityInfo = new ClientUnitInfo(Id, Prototype));

    public ClientUnitStates States => InPlay(m_states);
    public ClientUnitProcessState ProcessState => InPlay(m_processState);
    public ClientUnitStyles Styles { get; private set; }

    /// <summary>Its own model is missing and another stands in.</summary>
    public bool IsBadModel => (Styles & ClientUnitStyles.IsBadModel) != 0;

    /// <summary>
    /// Reads the flags without InPlay, so a pooled unit can be asked and answers true. PreDead
    /// alone doesn't count as dead.
    /// </summary>
    public bool IsDead => HasAny(Dead | Defunct);
    public bool IsMoving => m_processState == ClientUnitProcessState.Moving;
    public bool IsInSpecialMode => InPlay(HasAny(SpecialMode));
    public bool IsInUserSpecialMode => InPlay(HasAny(UserSpecialMode));
    public bool IsOutlanderMode => InPlay(HasAny(OutlanderMode));
    public bool IsTargetValid => !IsDead;
    public Vector3 TargetPosition => BulletMagnet.MagnetTransform.Position;
    public Vector3 Orientation { get => InPlay(field); set => field = InPlay(value); }
    public float Angle { get => InPlay(field); set => field = InPlay(value); }
    public int LastDamageTick { get; set; }

    public int Health
    {
        get => InPlay(m_health);
        set
        {
            CheckActive();
            // Stored even when out of range, which is just reported below. NormalizedHealth clamps
            // it: Health 250 with a Life of 200 gives 1.
            m_health = value;
            if (value < 0 || value > MaxHealth)
                SCDebug.ErrorContext("ClientUnit::Invalid value health",
                    new ClientEventPairList { { CEParamNameI.UnitId, Id }, { CEParamNameI.Health, value }, { CEParamNameI.HealthMax, MaxHealth } }, this);
        }
    }

    public int MaxHealth => Prototype.Life;
    public float NormalizedHealth => Math.Clamp((float)m_health / MaxHealth, 0, 1);

    /// <summary>-1 for a unit that has none.</summary>
    public int Energy
    {
        get => InPlay(m_energy);
        set
        {
            CheckActive();
            m_energy = value;
            DoChangeIndicators();
        }
    }

    public float NormalizedEnergy => Math.Clamp((float)ExistingEnergy / PrototypeState.EnMax, 0, 1);
    public bool IsEnoughEnergy => ExistingEnergy >= ClientUnitHelper.GetMinimumRequiredEnergy(this);

    public Point2i Cell
    {
        get => InPlay(m_cell);
        set
        {
            // Dropped before the comparison, so setting the present cell cancels a waiting move as
            // well. After SetCellLater with (5, 3) and then Cell = (4, 3), OnLateUpdate finds
            // nothing pending and the unit stays at (4, 3).
            m_pendingCell = null;
            if (value == Cell)
                return;
            // Leaving and entering both look up m_cell through MapCell, so the unit must leave
            // while the field holds the old value and enter once it holds the new one.
            ReleaseCell();
            m_cell = value;
            OccupyCell();
        }
    }

    /// <summary>
    /// Throws because NoEnergy would otherwise pass for an amount of -1 in the ratio and the
    /// comparison above. Check Energy before using those.
    /// </summary>
    private int ExistingEnergy => Energy != NoEnergy ? m_energy : throw new NotSupportedException($"{this} has no energy");
    /// <summary>
    /// Null where the map has no cell, so entering and leaving do nothing there.
    /// </summary>
    private ClientBattleCell? MapCell => ClientBattleContext.Map.TryGetCell(m_cell, out var cell) ? cell : null;

    public void SetIsBadModel() => Styles |= ClientUnitStyles.IsBadModel;

    /// <summary>Enters the cell after the updates of this frame, unless another is set before.</summary>
    public void SetCellLater(Point2i cell) => m_pendingCell = cell;

    public override string ToString() =>
        $"ClientUnit: {{name: {Name}, id: {Id}, side: {m_sideId}, states: [{m_states}], instanceID: {InstanceId}, version: {Version}}}";

    protected override void OnLateUpdate()
    {
        if (m_pendingCell is { } cell)
            Cell = cell;
        PlayIdle2WhenDue();
        HideHealthBarWhenDue();
        UpdateActionEffect();
    }

    private void OccupyCell() => MapCell?.UnitEnter(this);

    private void ReleaseCell() => MapCell?.UnitLeave(this);

    private void Changed() => Version = ClientBattleContext.NextVersion;

    private bool HasAny(ClientUnitStates states) => (m_states & states) != 0;

    private void SetStates(ClientUnitStates states, bool on) => m_states = on ? m_states | states : m_states & ~states;

    private T InPlay<T>(T value)
    {
        CheckNotDefunct();
        return value;
    }

    private void CheckNotDefunct() => CheckStates(Defunct, None);

    /// <summary>
    /// PreDead isn't in the mask, so a unit that is merely marked with it still passes.
    /// </summary>
    private void CheckActive(ClientUnitStates alsoChecked = None, ClientUnitStates alsoRequired = None) =>
        CheckStates(Active | Dead | Defunct | alsoChecked, Active | alsoRequired);

    /// <summary>
    /// Bits outside checkStates are ignored; those inside must equal requiredStates exactly.
    /// CheckActive uses the mask 2 + 8 + 112 = 122 and requires 2: Active with Selected leaves 2
    /// and passes, Active with Dead leaves 10 and fails.
    /// </summary>
    private void CheckStates(ClientUnitStates checkStates, ClientUnitStates requiredStates)
    {
        if ((m_states & checkStates) != requiredStates)
            FailStates();
    }

    private void FailStates()
    {
        const string Failed = "ClientUnit CheckStates failed";
        // Uses fields in place of the checked properties, which on a defunct unit would fail again
        // and lead back here without end.
        SCDebug.Fail($"{Failed}::{this}, m_states=[{m_states}], m_styles=[{Styles}], m_processState={m_processState}, m_taskType={m_taskType}, " +
            $"m_indicators=[{m_indicators}]", Failed);
    }
}

/// <summary>
/// Keeps the id and type it was made with and no reference to the unit, so it can be read without
/// the unit's state checks.
/// </summary>
public class ClientUnitInfo(int id, UnitType prototype) : IEntityInfo
{
    public int Id => id;
    public UnitType Prototype => prototype;
    Prototype IEntityInfo.Prototype => prototype;
}
