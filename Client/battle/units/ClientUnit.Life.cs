/*
 * Takes a unit through its life in a fixed order: Create, PreInitiate, training if a building
 * makes it, Initiate, Birth, Kill, Free and Destroy. PreInitiate gives it a side, a type and an
 * event executor; Initiate gives it an id and a cell and enters it in the battle's collections;
 * Birth makes it active. Flags in m_states mark the stage, and methods elsewhere in the class
 * check them, so the order in which flags change matters. Kill and Free share KillHelper and
 * FreeHelper with ForcedReset, and TransferToSide changes the owner of a living unit.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// From the pool, perhaps through a building's training, to the field, to death, and back.
public partial class ClientUnit
{
    /// <summary>
    /// AllSurfaces covers the three lowest bits of Pass, and PreInitiate wants all of them: a Pass
    /// of 3 gives 3 &amp; 7 = 3 and fails, 15 gives 7 and passes.
    /// </summary>
    private const int AllSurfaces = 7, ComponentCapacity = 10;

    /// <summary>
    /// What isn't listed is lost when Kill applies this mask, among it Active, PreDead and the
    /// effect flags.
    /// </summary>
    private const ClientUnitStates KeptInDeath =
        CameraInvisible | FogInvisible | FullInvisible | Processing | SpecialMode | UserSpecialMode | OutlanderMode | Targeted | InForest;

    /// <summary>
    /// One dictionary serves all units and is emptied right after the dispatch, so a listener must
    /// take the unit out during the call and not keep the dictionary.
    /// </summary>
    private static readonly Dictionary<string, object?> mCachedEventParam = [];

    private ComponentEventExecutor<IUnitComponent>? m_eventExecutor;
    private int m_unitindex;
    private string m_sideId = "null";

    public override void Create()
    {
        base.Create();
        Reset(Unpooled);
        // Reset also serves Destroy and leaves these fields alone, so they keep their last values
        // in the pool until they are cleared here.
        Styles = ClientUnitStyles.None;
        m_visibleState = ClientUnitVisibleState.Undefined;
        VisibleType = ClientUnitVisibleType.Undefined;
        m_indicators = ClientUnitIndicators.None;
        (m_health, m_energy, m_cell, m_surfaceLayer, m_showHealthBarToTime) = (0, NoEnergy, NoCell, 0, 0);
    }

    public override void Destroy()
    {
        RecoloringRenderersFree();
        TakeOffFacade();
        m_eventExecutor?.Dispose();
        m_eventExecutor = null;
        Reset(Pooled);
        base.Destroy();
        // By now the earlier steps must have given these back: KillHelper empties the flashes and
        // Free removes the mark. Anything left would go into the pool with the unit.
        SCDebug.AssertIsNull(m_contextMenu);
        SCDebug.Assert(m_flashes.Count == 0);
        SCDebug.AssertIsNull(m_actionEffect);
    }

    /// <summary>Gives it a side and a type. It isn't in the battle yet: a building may show it in training.</summary>
    public void PreInitiate(ClientBattleSide side, UnitType prototype)
    {
        SCDebug.AssertIsNotNull(side);
        SCDebug.AssertIsNotNull(prototype);
        Changed();
        // Active is missing, so until Birth the unit can't pass the checks of the orders and
        // effects.
        m_states = FogInvisible | VisibilityUndefined | Processing;
        m_processState = ClientUnitProcessState.Training;
        (Orientation, Angle) = (BattleMap3DUtils.DefaultOrientationVector, 0);
        // Fills PrototypeState, which the amphibian test below reads.
        SetSideAndPrototype(side, prototype);
        // An aircraft never becomes an amphibian here, whatever its Pass.
        if (prototype.Category != UnitType.UNIT_CATEGORY_AIRCRAFT && (PrototypeState.Pass & AllSurfaces) == AllSurfaces)
            Styles |= ClientUnitStyles.Amphibian;
        ClearRendererValues();
        Animation.Initiate(this);
        Collider.Enabled = false;
        // Lets PreInitiate run again without leaving an earlier executor undisposed.
        m_eventExecutor?.Dispose();
        m_eventExecutor = ComponentEventExecutor<IUnitComponent>.Create(this, ClientBattleContext.Pools.ListComponentsPool, ComponentCapacity);
        m_eventExecutor.Execute<AbstractUnitComponent, ClientUnit>(this, static (component, unit) => component.Initiate(unit));
    }

    /// <summary>
    /// Shows the unit before it has an id or a cell. Initiate sets both visibility fields back to
    /// Undefined, so Birth decides afresh.
    /// </summary>
    public void TrainingInitiate()
    {
        RestoreVisibility();
        Animation.PlayTraining();
        m_visibleState = ClientUnitVisibleState.Visible;
        VisibleType = ClientUnitVisibleType.Undefined;
        UpdateVisibleType();
    }

    public void TrainingCompleted(ClientBuilding trainer)
    {
        EventExecutor.Execute<IUnitTrainingComplete, ClientBuilding>(trainer, static (component, building) => component.ToTrainingCompleted(building));
        Animation.PlayMove();
    }

    public void Initiate(int id, int health, int energy, Vector3 orientation, float angle, Point2i cell, int surfaceLayer)
    {
        // The same side and type again, which puts PrototypeState back to the first state and
        // renews the facade.
        SetSideAndPrototype(Side, Prototype);
        Changed();
        (Id, m_health, m_cell, Orientation, Angle) = (id, health, cell, orientation, angle);
        // Tells "has no energy" from "has run out". A maximum of 0 with energy 0 gives NoEnergy; a
        // maximum of 100 with energy 0 stays 0.
        m_energy = PrototypeState.EnMax < 1 && energy < 1 ? NoEnergy : energy;
        m_states |= Processing;
        m_processState = ClientUnitProcessState.Creating;
        m_visibleState = ClientUnitVisibleState.Undefined;
        VisibleType = ClientUnitVisibleType.Undefined;
        m_unitindex = ClientBattleContext.Statistics.BattleEntityIndexes.UnitIndex;
        // Needs the side, index and id, so it comes after all three are set.
        DoSetName();
        ClientBattleContext.Dynamics.Add(this);
        ClientBattleContext.Units.Add(this);
        InitiateWeapons();
        // Create left the layer at 0, so a real layer counts as a change and an amphibian can
        // start in outlander mode; a flyer's 0 is ignored.
        SurfaceLayer = surfaceLayer;
    }

    public void Birth(ClientBuilding? trainer)
    {
        Changed();
        m_states |= Active;
        Side.AddUnit(this);
        Collider.Enabled = true;
        EventExecutor.Execute<IUnitBirth, ClientBuilding?>(trainer, static (component, building) => component.ToBirth(building));
        ForWeapons(static weapon => weapon.OwnerBirth());
        // A unit from a building stays in the Creating process until an order changes it. This
        // inner method doesn't arm the second idle clip.
        if (trainer == null)
            DoTranslateToIdleState();
        var onScreen = EventExecutor.Test<IUnitTestVisable>(static component => component.TestCameraVisible());
        var isShown = BattleEntityUtils.IsAllySide(Side) || ClientBattleContext.GlobalVisible;
        // None means that no component gave an answer, and the unit's cell decides instead.
        DoSetVisible(onScreen == TripleBoolean.None ? IsCellOnScreen : onScreen.ToBool(),
            isShown ? ClientUnitVisibleState.Visible : ClientUnitVisibleState.Invisible);
        // FreeHelper gives the cell back.
        OccupyCell();
    }

    /// <summary>It stays on the field for its death clip, until it is freed.</summary>
    public void Kill(ClientDamageType deathType)
    {
        Changed();
        // Must run while the unit is still active, because switching an effect off checks for
        // that.
        KillHelper();
        Animation.PlayDie(deathType);
        (m_taskType, m_processState, m_health) = (ClientUnitTaskType.None, ClientUnitProcessState.Dying, 0);
        // Active survives this step and goes with the mask below. For example, Active | Selected |
        // InForest becomes Active | InForest | Processing | PreDead here, and InForest |
        // Processing | Dead after Hide.
        m_states = (m_states & ~Selected) | Processing | PreDead;

        // The selection calls back while it lets go, and that needs an active unit.
        Hide();
        m_states = (m_states & KeptInDeath) | Dead;
        Collider.Enabled = false;
        EventExecutor.Execute<IUnitDying, ClientDamageType>(deathType, static (component, type) => component.ToDeath(type));
        Side.RemoveUnit(this);
        StopAllRoutines();
        mCachedEventParam["target"] = this;
        EventManager.Dispath(EventID.BuildingOrUnitKilled, mCachedEventParam);
        mCachedEventParam.Clear();
    }

    public void Free()
    {
        CheckStates(Dead | Defunct, Dead);
        // Takes away both the present mark and a queued one.
        StartActionEffect(null);
        Changed();
        FreeHelper();
        m_processState = ClientUnitProcessState.None;
        m_states = (m_states & ~Processing) | Erased;
        // Undoes the two registrations made in Initiate; the side let go of the unit in Kill.
        ClientBattleContext.Dynamics.Remove(this);
        ClientBattleContext.Units.Remove(this);
    }

    /// <summary>Ends its life without any show, when a replay begins anew.</summary>
    public void ForcedReset()
    {
        // Uses the helpers of Kill and Free but not their clip, event or calls that remove the
        // unit from Side, Dynamics and Units, so a caller has to see to those collections.
        Changed();
        KillHelper();
        m_states |= Dead;
        HideHelper();
        FreeHelper();
        // A plain assignment, so no flag outlives the reset, not even those Kill keeps.
        m_states = Dead | Erased;
    }

    public void TransferToSide(ClientBattleSide toSide, UnitType prototype)
    {
        CheckActive();
        // For the same side nothing happens, even if the prototype differs.
        if (toSide == Side)
            return;
        Changed();
        // Hidden under the old side and shown again below under the new one, so what is shown is
        // built for the new owner.
        Hide();
        Side.RemoveUnit(this);
        // Kept because SetSideAndPrototype overwrites it and the weapons are carried over from the
        // old type.
        var oldPrototype = Prototype;
        // A unit with a second state needs a new type that has one too. A mismatch is reported and
        // the transfer goes on.
        if (PrototypeSecondState != null && prototype.States.Count < 2)
            SCDebug.Error("Invalid m_prototypeSecondState value");
        SetSideAndPrototype(toSide, prototype);

        // A dug-in gun stays dug in, and its new owner has to be offered the way out.
        if (HasAny(SpecialMode))
            (PrototypeState, PrototypeSecondState) = (PrototypeSpecState, PrototypeNormalState);
        toSide.AddUnit(this);
        TransferWeapons(oldPrototype);
        DoSetName();
        if (IsVisibleForUser)
            Show();
        UpdateVisibleType(true);
        DoChangeIndicators();
        UpdateAllyEffect();
    }

    protected override void OnCreated()
    {
        m_hunters = new EntityHunterList(this);
        MoveEngine = CheckedGetComponentOnce<UnitMoveEngine>(GetterComponentOption.Required);
        PrefabSettings = CheckedGetComponentOnce<UnitPrefabSettings>(GetterComponentOption.StrictlyRequired);
        Animation = CheckedGetComponentOnce<UnitAnimation>(GetterComponentOption.StrictlyRequired);
        BulletMagnet = CheckedGetComponentOnce<BulletMagnet>(GetterComponentOption.StrictlyRequired);
        Collider = GetComponent<Collider>().IsAlive(out var collider) ? collider : AddMissingCollider();
        EmberUtils.GetChildrenGameObjects(Transform, m_childGameObjects);
        // Gathered before any facade is attached, so m_modelRenderers stays the bare model that
        // WearFacade adds to and TakeOffFacade returns to.
        Renderers = m_modelRenderers = GetComponentsInChildren<Renderer>(true);
    }

    private T CheckedGetComponentOnce<T>(GetterComponentOption option) where T : SceneComponent
    {
        var (component, error) = EmberUtils.GetComponentOnce<T>(SceneObject, option);
        // A failure is reported with the prefab's name, and the component is passed on as it was
        // found.
        if (error != null)
            SCDebug.ErrorContext($"Unit prefab::{error.Message} (unitName={Name}, gameObjectName={error.SceneObject.Name})",
                "Unit prefab::Error while getting component", error.SceneObject);
        return component!;
    }

    private BoxCollider AddMissingCollider()
    {
        const string Missing = "Unit prefab::Collider was not found";
        SCDebug.ErrorContext($"{Missing} (unit name = {Name})", Missing, this);
        var collider = SceneObject.AddComponent<BoxCollider>();
        // With no size it gives nothing to hit, yet the later switches of Collider.Enabled have an
        // object to work on.
        collider.Size = Vector3.Zero;
        return collider;
    }

    /// <summary>
    /// Side and the prototypes are declared non-null but hold null from here until PreInitiate, so
    /// nothing may read them in between.
    /// </summary>
    private void Reset(ClientUnitStates states)
    {
        Changed();
        (m_states, m_processState, m_taskType) = (states, ClientUnitProcessState.None, ClientUnitTaskType.None);
        (Side, Prototype, PrototypeState, PrototypeSecondState) = (null!, null!, null!, null);
        (m_weapons, m_entityInfo, m_group, m_pendingCell, m_sideId) = ([], null, null, null, "null");
        TransferList.Clear();
        StopWaitingIdle2();
    }

    private void SetSideAndPrototype(ClientBattleSide side, UnitType prototype)
    {
        (Side, Prototype, m_sideId) = (side, prototype, side.Id.ToString());
        // A type needs at least one state. The first is the normal one, and the second, if there
        // is one, the special one.
        PrototypeState = prototype.States[0];
        PrototypeSecondState = prototype.States.Count > 1 ? prototype.States[1] : null;
        // Last, because it looks the facade up by the new side and prototype.
        WearFacade();
    }

    private void DoSetName() => Name = $"{Name} (s{Side.Id}:{m_unitindex}:{Id})";

    private void KillHelper()
    {
        // Each flag is asked first, since switching off an effect that isn't on fails the check in
        // SwitchEffectState. UnderBuff has no visual to end; its flag goes when the callers
        // rewrite m_states.
        if (HasAny(ShieldEmit))
            ShieldOff();
        if (HasAny(BuffEmit))
            BuffOff();
        if (HasAny(UnderShield))
            UnderShieldOff();
        if (HasAny(FoggerEmit))
            FoggerOff();
        ForWeapons(static weapon => weapon.OwnerKilled());
    }

    private void FreeHelper()
    {
        m_pendingCell = null;
        StopWaitingIdle2();
        m_hunters.FreeVictim();
        Animation.Free();
        RecoloringRenderersFree();
        ReleaseCell();
        // Components hear of the erasure last, when the hunters, the animation and the cell have
        // been let go.
        EventExecutor.Execute<IUnitErasable>(static component => component.ToErase());
    }
}
