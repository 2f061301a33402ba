/*
 * Shows a construction site through its phases and keeps two shared maps in ClientBattleContext up
 * to date. Initiate comes first, as it creates the animation and the component executor that Birth
 * and the later calls use. Birth starts a routine that chooses, after the start clip, between
 * waiting and looping. SetRequestId lists an own order in NotApprovedBuildings, and SetBuilding
 * replaces that entry with one in BuildingGroundsByBuilding. From then on SetProgress picks the
 * phase by two thresholds, while UpdateWork turns sight and pause into the animator's enabled flag
 * and an event for the components. Free ends both routines and takes the ground out of the maps.
 */
using Phase = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingGroundState;

namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The site on which a building is built or upgraded. The player's own appears with the order, before the battle knows the building.</summary>
public sealed class ClientBuildingGround : ClientEntity, IEntityVisable, IEntityDetectable, IClientEntityOwnable, IClientRenderableCoroutinable
{
    public const float BuildingFadeTime = 0.25f;

    /// <summary>
    /// Means that no work state has been sent since Initiate; UpdateWork treats it like Work.
    /// </summary>
    private const ClientBuildingGroundWorkState WorkStateUndefined = (ClientBuildingGroundWorkState)(-1);
    private const int ComponentCapacity = 4;
    private const int TicksToWaitForBuilding = 600;
    private const int SecondsBetweenChecks = 10;

    private ComponentEventExecutor<IBuildingGroundComponent> m_eventExecutor = null!;
    private ClientBuildingGroundWorkState m_workState = WorkStateUndefined;
    /// <summary>
    /// The side of the last Initiate, null before the first. Forget leaves it alone, because the
    /// next Initiate passes it to the recolouring together with the new side.
    /// </summary>
    private ClientBattleSide? m_previousSide;
    private SceneObject[] m_rendererVisualizators = [], m_visualizators = [];
    private bool m_isPaused;

    public BuildingGroundAnimation Animation { get; private set; } = null!;

    public ClientBattleSide Side { get; private set; } = null!;

    public BuildingType Prototype { get; private set; } = null!;

    /// <summary>The level that is being built.</summary>
    public BuildingLevelType PrototypeLevel { get; private set; } = null!;

    public ClientBuilding? Building { get; private set; }

    /// <summary>Of the player's order; 0 for all other grounds.</summary>
    public int RequestId { get; private set; }

    public Phase State { get; private set; }

    public bool IsDestructed => State == Phase.Destructed;

    public float Progress { get; private set; }

    /// <summary>
    /// Progress from which the end clip plays. It stays 1 until SetBuilding works it out, and also
    /// when there is no end clip.
    /// </summary>
    public float ProgressForBuildEnd { get; private set; }

    public float ProgressForBuildFade { get; private set; }

    public ClientBuildingVisibleState VisibleState { get; private set; } = ClientBuildingVisibleState.Undefined;

    /// <summary>
    /// Fogged counts as shown too, even if the renderers were never switched on. Only Initiate
    /// clears it.
    /// </summary>
    public bool IsShowAtLeastOnce { get; private set; }

    public Renderer[] Renderers { get; private set; } = [];

    public bool IsRendererVisible => Array.Exists(Renderers, static renderer => renderer.WasSeen);

    /// <summary>
    /// Once a building is tied to the ground its answer replaces the ground's own VisibleState.
    /// </summary>
    public bool IsVisibleForUser => Building != null ? Building.IsVisibleForUser : IsInSight;

    public bool IsVisible => IsVisibleForUser;

    public bool IsFogVisible => IsVisibleForUser;

    public bool IsCameraVisible => Building != null ? Building.IsCameraVisible : IsRendererVisible;

    public bool IsFogHidden => false;

    public bool IsFogDetected => false;

    private bool IsInSight => VisibleState == ClientBuildingVisibleState.Visible;

    /// <summary>
    /// The id is tested first, so after Forget, which clears id and side together, the helper is
    /// not called with a null side.
    /// </summary>
    private bool IsOwnRequest => RequestId != 0 && BattleEntityUtils.IsOwnSide(Side);

    public override void Create()
    {
        base.Create();
        Forget();
        // With Undefined the next DoSetVisible counts as the first one and sets the renderers even
        // for a fogged ground.
        VisibleState = ClientBuildingVisibleState.Undefined;
    }

    public override void Destroy()
    {
        // Has to come before Forget, which drops the reference. The field is null if Initiate was
        // never called.
        m_eventExecutor?.Dispose();
        Forget();
        base.Destroy();
    }

    public void Initiate(ClientBattleSide side, BuildingType prototype, BuildingLevelType prototypeLevel)
    {
        (Side, Prototype, PrototypeLevel) = (side, prototype, prototypeLevel);
        (State, m_workState, m_isPaused, IsShowAtLeastOnce) = (Phase.Start, WorkStateUndefined, false, false);
        (Progress, ProgressForBuildEnd, ProgressForBuildFade) = (0, 1, 1);
        // FindAnimation names Prototype and PrototypeLevel in its error text, so both must be
        // assigned by now.
        Animation = FindAnimation();
        Animation.Initiate(this);
        m_eventExecutor = ComponentEventExecutor<IBuildingGroundComponent>.Create(this, ClientBattleContext.Pools.ListComponentsPool, ComponentCapacity, null);
        m_eventExecutor.Execute(this, static (AbstractBuildingGroundComponent part, ClientBuildingGround ground) => part.Initiate(ground));
        m_visualizators = EmberUtils.GetGameObjectsInComponents(GetComponentsInChildren<FlashPrefabCreator>(true));
        Renderers = GetComponentsInChildren<Renderer>(true);
        m_rendererVisualizators = EmberUtils.GetGameObjectsInComponents(Renderers);
        foreach (var renderer in Renderers)
            BattleEmberUtils.HueRecoloringMaterial(m_previousSide, side, renderer, side.Appearance.BuildingHue, prototype.Fraction);
        m_previousSide = side;
    }

    public void Birth(ClientBuildingVisibleState visibleState)
    {
        // Called directly rather than through SetFogVisible, so that objects and animator are set
        // even if the state is unchanged.
        DoSetVisible(visibleState);
        m_eventExecutor.Execute(static (IBuildingGroundWorkable part) => part.ToBuildStart());
        Animation.PlayBuildStart();
        StartRoutine(WaitForBuildStartAnimation());
    }

    public void SetRequestId(int requestId)
    {
        if (RequestId == requestId)
            return;
        if (RequestId != 0)
            SCDebug.Error("ClientBuildingGround.SetRequestId::m_requestId != null",
                new ClientEventPairList
                {
                    { CEParamNameS.Building, ToString() }, { CEParamNameI.RequestIdPrev, RequestId }, { CEParamNameI.RequestIdNew, requestId },
                });
        // Must be set before IsOwnRequest is read, since that looks at RequestId. Orders of other
        // sides are not listed in the map, but they get the waiting routine as well.
        RequestId = requestId;
        if (IsOwnRequest)
            ClientBattleContext.NotApprovedBuildings.Add(requestId, new NotApprovedBuildingInfo(Prototype, this));
        StartRoutine(SetBuildingWaiter());
    }

    public void SetBuilding(ClientBuilding building)
    {
        if (Building == building)
            return;
        if (Building != null)
            SCDebug.Error("ClientBuildingGround.SetBuilding::m_building != null",
                new ClientEventPairList { { CEParamNameS.BuildingPrev, Building.ToString() }, { CEParamNameS.BuildingNew, building.ToString() } });
        // A building has one ground. A second one is freed here and the first keeps its entry:
        // Building is assigned only afterwards, so for a ground that had none Free finds nothing
        // to remove.
        if (!ClientBattleContext.BuildingGroundsByBuilding.TryAdd(building, this))
        {
            SCDebug.Error("ClientBuildingGround.SetBuilding::Duplicate BuildingGroundsByBuilding",
                new ClientEventPairList { { CEParamNameI.BuildingId, building.Id } });
            BattlePrefabHelper.FreeBuildingGround(this);
            return;
        }
        Building = building;
        if (IsOwnRequest)
            ClientBattleContext.NotApprovedBuildings.Remove(RequestId);
        if (Animation.ClipBuildEnd != null)
        {
            // Both thresholds count back from the end of the process. With 10 seconds and an end
            // clip of 2.25 seconds, the end phase starts at 1 - (2.25 - 0.25) / 10 = 0.8 and the
            // fade at 1 - 0.25 / 10 = 0.975. A duration of 0 does not throw: the float division
            // gives infinity, the fade threshold becomes negative infinity, and the next
            // SetProgress goes straight to the fade.
            var seconds = building.ProcessDuration * LogicThread.ProcessLogicTimeout / 1000f;
            ProgressForBuildEnd = 1 - (Animation.ClipBuildEnd.Length - BuildingFadeTime) / seconds;
            ProgressForBuildFade = 1 - BuildingFadeTime / seconds;
        }
        SetFogVisible(building.VisibleState);
    }

    /// <summary>
    /// The higher threshold is tested first; with both at 1, a ground without an end clip goes from
    /// loop to fade and skips the end phase. During the start phase a value below the thresholds is
    /// only stored, and WaitForBuildStartAnimation reads it when the start clip is over.
    /// </summary>
    public void SetProgress(float progress)
    {
        CheckNotDestructed();
        var (wasPaused, before) = (m_isPaused, State);
        Progress = progress;
        // For an observer a progress of 0 or less stands for a pause; in other modes each new
        // progress lifts the pause.
        m_isPaused = BattleStartModeHelper.IsOB && progress <= 0;
        if (progress >= ProgressForBuildFade)
            TranslateToBuildFadeState();
        else if (progress >= ProgressForBuildEnd)
            TranslateToBuildEndState();
        else if (before == Phase.Start)
            return;
        else if (before == Phase.Wait)
            TranslateToBuildLoopState();
        else
            State = Phase.Loop;
        // Leaving a pause needs an update even if the phase is the same, or the animator would
        // stay disabled.
        if (wasPaused || State != before)
            UpdateWork();
    }

    public void ProcessPause()
    {
        CheckNotDestructed();
        m_isPaused = true;
        UpdateWork();
    }

    public void SetFogVisible(ClientBuildingVisibleState visibleState)
    {
        CheckNotDestructed();
        if (visibleState != VisibleState)
            DoSetVisible(visibleState);
    }

    public void Free()
    {
        // Set first, as both routines and CheckNotDestructed go by this state.
        State = Phase.Destructed;
        if (IsOwnRequest)
            ClientBattleContext.NotApprovedBuildings.Remove(RequestId);
        // ReferenceEquals bypasses any overloaded comparison, so the entry is removed whenever a
        // reference is held. Building serves as the key and is therefore cleared only later.
        if (!ReferenceEquals(Building, null))
            ClientBattleContext.BuildingGroundsByBuilding.Remove(Building);
        m_eventExecutor.Execute(static (IBuildingGroundDying part) => part.ToDeath());
        Animation.Free();
        Building = null;
        StopAllRoutines();
    }

    /// <summary>
    /// Leaves the shared maps and the components untouched. The routines are not stopped either,
    /// but each ends at its next check because the state is no longer Start and IsDestructed is
    /// true.
    /// </summary>
    public void ForcedReset()
    {
        State = Phase.Destructed;
        Animation.Free();
    }

    public override string ToString() =>
        $"ClientBuildingGround: {{name: {Name}, building.id: {(Building != null ? Building.Id : "null")}, side: {Side?.Id}, "
        + $"prototypeLevel: {PrototypeLevel?.Id.ToString() ?? "null"}, state: {State}, requestId: {RequestId}}}";

    private BuildingGroundAnimation FindAnimation()
    {
        var (animation, error) = EmberUtils.GetComponentOnce<BuildingGroundAnimation>(SceneObject, GetterComponentOption.StrictlyRequired);
        if (error != null)
            SCDebug.ErrorContext($"Building ground prefab::{error.Message} (buildingPrototypeId={Prototype.Id}, buildingLevelPrototypeId={PrototypeLevel.Id}, "
                + $"buildingName='{Prototype.ModelName}', gameObjectName='{error.SceneObject.Name}')",
                "Building ground prefab::Error while getting component", error.SceneObject);
        return animation!;
    }

    private void Forget()
    {
        (Animation, Side, Prototype, PrototypeLevel, m_eventExecutor, Building) = (null!, null!, null!, null!, null!, null);
        (Renderers, m_visualizators) = ([], []);
        (RequestId, Progress, ProgressForBuildEnd, ProgressForBuildFade) = (0, 0, 0, 0);
    }

    private void CheckNotDestructed() => SCDebug.Assert(!IsDestructed, nameof(Phase.Destructed));

    /// <summary>Under the fog a ground that was seen stays, without its dust.</summary>
    private void DoSetVisible(ClientBuildingVisibleState visibleState)
    {
        SCDebug.Assert(visibleState != ClientBuildingVisibleState.Undefined);
        // Going from Visible to Fogged leaves the renderers on and switches off only the flash
        // objects. Going from Undefined to Fogged hides both, since nothing has been seen yet.
        var isRemembered = visibleState == ClientBuildingVisibleState.Fogged && VisibleState != ClientBuildingVisibleState.Undefined;
        // Assigned before the calls below, because IsInSight reads it.
        VisibleState = visibleState;
        IsShowAtLeastOnce |= visibleState != ClientBuildingVisibleState.Invisible;
        UpdateWork();
        EmberUtils.SetActiveWidgets(m_visualizators, IsInSight);
        if (!isRemembered)
            EmberUtils.SetActiveWidgets(m_rendererVisualizators, IsInSight);
    }

    private void TranslateToBuildLoopState()
    {
        State = Phase.Loop;
        m_eventExecutor.Execute(static (IBuildingGroundWorkable part) => part.ToBuildLoop());
        Animation.PlayBuildLoop();
    }

    private void TranslateToBuildEndState()
    {
        if (State == Phase.End)
            return;
        State = Phase.End;
        m_eventExecutor.Execute(static (IBuildingGroundWorkable part) => part.ToBuildEnd());
        Animation.PlayBuildEnd();
    }

    private void TranslateToBuildFadeState()
    {
        if (State == Phase.Fade)
            return;
        State = Phase.Fade;
        m_eventExecutor.Execute(static (IBuildingGroundWorkable part) => part.ToBuildFade());
    }

    /// <summary>
    /// Work states are sent only in the loop phase and only when they change. A ground that gets
    /// fogged during its start clip sends nothing at first; m_workState stays as it was, and the
    /// call after the switch to the loop sends FogPause.
    /// </summary>
    private void UpdateWork()
    {
        // The start clip plays on through a pause, but not out of sight.
        Animation.Animation.Enabled = IsInSight && (State == Phase.Start || !m_isPaused);
        var wanted = !IsInSight ? ClientBuildingGroundWorkState.FogPause
            : m_isPaused ? ClientBuildingGroundWorkState.Pause
            : ClientBuildingGroundWorkState.Work;
        var known = m_workState == WorkStateUndefined ? ClientBuildingGroundWorkState.Work : m_workState;
        if (State != Phase.Loop || wanted == known)
            return;
        m_workState = wanted;
        m_eventExecutor.Execute(wanted, static (IBuildingGroundWorkPausable part, ClientBuildingGroundWorkState state) => part.ToBuildWorkState(state));
    }

    private IEnumerator WaitForBuildStartAnimation()
    {
        do
            yield return null;
        while (State == Phase.Start && Animation.IsPlayingAnimation(Animation.ClipBuildStart));
        // SetProgress may already have moved the ground to the end or fade phase, or it was freed;
        // then there is nothing left to choose.
        if (State != Phase.Start)
            yield break;
        // Neither progress nor a building means that the order is still unanswered. The loop then
        // begins with the first SetProgress.
        if (Progress <= 0 && Building == null)
        {
            State = Phase.Wait;
            m_eventExecutor.Execute(static (IBuildingGroundWorkable part) => part.ToBuildWait());
            yield break;
        }
        TranslateToBuildLoopState();
        // A building that cannot work yet starts its loop paused, and UpdateWork passes this on to
        // the components.
        m_isPaused |= Building != null && !Building.IsCanBuildingProcess;
        UpdateWork();
    }

    /// <summary>An order that the battle never answers takes its ground with it.</summary>
    private IEnumerator SetBuildingWaiter()
    {
        // Started at tick 1000, the wait lasts through tick 1600. As the tick is checked only
        // every 10 seconds, the ground can outlive the limit by about that long.
        var lastTick = ClientBattleContext.CurrentTick + TicksToWaitForBuilding;
        while (!IsDestructed && Building == null)
        {
            if (ClientBattleContext.CurrentTick > lastTick)
            {
                SCDebug.Error("Building ground self-destructed", new ClientEventPairList { { CEParamNameS.BuildingGround, ToString() } });
                BattlePrefabHelper.FreeBuildingGround(this);
                yield break;
            }
            yield return new WaitForAstronomicalSeconds(SecondsBetweenChecks);
        }
    }
}
