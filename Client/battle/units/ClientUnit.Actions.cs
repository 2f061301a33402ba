/*
 * Moves a unit between its processes and keeps m_processState, the Processing flag in m_states and
 * the playing clip in step. The Translate methods check the unit's state, enter a process through
 * BeginProcess or BeginModeChange, and start the clip. Going idle is the way back to rest: it
 * clears Processing, after which the timer for the second idle clip can be armed. That timer is
 * m_idle2Time, which PlayIdle2WhenDue compares with the clock and BeginProcess switches off.
 * TaskType and SurfaceLayer ignore a value equal to the present one, so components hear of
 * changes, not repeats.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;
using Ability = com.stonecrow.vyr.scenes.battle.entities.ClientUnitStateSpecType;
using Process = com.stonecrow.vyr.scenes.battle.entities.ClientUnitProcessState;

namespace com.stonecrow.vyr.scenes.battle.entities;

// What it is doing. Every change plays its clip and is told to the model's components.
public partial class ClientUnit
{
    /// <summary>
    /// Milliseconds added to the present tick count. Random.Next leaves out its upper bound, so a
    /// wait lasts from 5000 to 19999.
    /// </summary>
    private const int SoonestIdle2 = 5000, LatestIdle2 = 20000;
    private const long Never = long.MaxValue;
    /// <summary>
    /// One of these flags is enough to keep the timer from being armed. They are looked at only at
    /// that moment, so whatever sets one later must also call StopWaitingIdle2.
    /// </summary>
    private const ClientUnitStates NoIdle2 = Dead | Defunct | CameraInvisible | FogInvisible | FullInvisible | Processing | ShieldEmit | FoggerEmit | Targeted;

    private long m_idle2Time = Never;
    private int m_surfaceLayer;

    /// <summary>Its standing order.</summary>
    public ClientUnitTaskType TaskType
    {
        get => InPlay(m_taskType);
        set
        {
            if (value == TaskType)
                return;
            // Stored before anybody is told, so that an indicator or component that reads TaskType
            // back finds the new order.
            m_taskType = value;
            Changed();
            DoChangeIndicators();
            EventExecutor.Execute<IUnitTaskChangeable, ClientUnitTaskType>(value, static (component, task) => component.OnTaskChanged(task));
        }
    }

    /// <summary>The layer of the water or the ground below; 0 for what has only flown.</summary>
    public int SurfaceLayer
    {
        get => m_surfaceLayer;
        set
        {
            const string Illegal = "Illegal value of surface layer";

            // A plane that has landed once takes off again: the air has no layer.
            if (value == m_surfaceLayer || (value == 0 && !ClientUnitHelper.IsTerrainFollowing(this)))
                return;
            // A 0 gets this far only for a terrain-following unit that already had a layer. It is
            // reported and the old layer stays.
            if (value is not (LayerManager.LayerWater or LayerManager.LayerTerrain))
            {
                SCDebug.ErrorContext($"{Illegal} (value={value})", Illegal, this);
                return;
            }
            // Outlander means away from its native surface. A ship on water gives true != true, so
            // false; a ship on land gives false != true, so true; a non-ship on water gives true
            // != false, so true.
            if ((Styles & ClientUnitStyles.Amphibian) != 0)
                SetOutlanderMode((value == LayerManager.LayerWater) != (Prototype.Category == UnitType.UNIT_CATEGORY_SHIP));
            m_surfaceLayer = value;
        }
    }

    /// <summary>What the interface may offer now: of two opposite orders only the one that changes something.</summary>
    public Ability GetAvailableSpecTypes()
    {
        // Stop is offered whatever the prototype says. The two lines below only take away: with
        // Hide as the order, Hide goes and Unhide stays if the prototype has it; with another
        // order it is the reverse.
        var abilities = ((Ability)PrototypeState.Spec & ClientUnitStateSpecTypeEx.All) | Ability.Stop;
        abilities &= ~(m_taskType == ClientUnitTaskType.Hide ? Ability.Hide : Ability.Unhide);
        return abilities & ~(m_taskType == ClientUnitTaskType.DontShoot ? Ability.DontShoot : Ability.CanShoot);
    }

    public void TranslateToMoveState()
    {
        // A move that reaches a dead unit is dropped quietly, where the other transitions ask for
        // an active one. A repeat while moving doesn't restart the clip.
        CheckNotDefunct();
        if (IsDead || !BeginProcess(Process.Moving))
            return;
        Animation.PlayMove();
        EventExecutor.Execute<IUnitMovableEngine>(static component => component.ToMove());
    }

    public void TranslateToJumpState()
    {
        CheckActive();
        if (!BeginProcess(Process.Jumping))
            return;
        Animation.PlayJumpStart();
        EventExecutor.Execute<IUnitJumpingEngine>(static component => component.ToJump());
    }

    public void TranslateToMineLayingState()
    {
        CheckActive();
        if (BeginProcess(Process.MineLaying))
            Animation.PlayMineLaying();
    }

    public void TranslateToIdleState()
    {
        CheckActive();
        // Leaving early also keeps a running timer as it is; arming it on each repeat would put
        // the second clip off again and again.
        if (m_processState == Process.Idle)
            return;
        DoTranslateToIdleState();
        // Must come after the step above: while Processing is set the timer would get Never.
        StartWaitingIdle2();
    }

    public void TranslateToSpecState(int duration)
    {
        // A fighter that is sent home while it touches down begins its landing anew.
        CheckActive(ClientUnitHelper.IsAircraft(this) ? UserSpecialMode : SpecialMode | UserSpecialMode);
        // Read before BeginModeChange puts the other state into PrototypeState, since Has looks at
        // the present one.
        var isSiege = Has(Ability.ToSiege);
        m_states |= isSiege ? SpecialMode | UserSpecialMode : SpecialMode;
        BeginModeChange(Process.TranslateToSpec, PrototypeSpecState, PrototypeNormalState);
        if (isSiege && HasAny(Selected))
        {
            StartActionEffectAndSetColor(ActionPrefabs.UnitToSpecial, PrefabSettings.SelectionScale);
            // Queued after the transition mark has begun, because StartActionEffect empties the
            // queue.
            StartQueuedActionEffect(ActionPrefabs.UnitSpecialSelect, PrefabSettings.SelectionScale);
        }
        Animation.PlaySpecialTo();
        EventExecutor.Execute<IUnitSpecToMode, int>(duration, static (component, ticks) => component.ToSpecMode(ticks));
    }

    public void TranslateFromSpecState(int duration)
    {
        CheckActive(SpecialMode, SpecialMode);
        var isSiege = Has(Ability.FromSiege);
        m_states &= ~(SpecialMode | UserSpecialMode);
        BeginModeChange(Process.TranslateFromSpec, PrototypeNormalState, PrototypeSpecState);
        if (isSiege && HasAny(Selected))
        {
            StartActionEffect(ActionPrefabs.UnitFromSpecial, PrefabSettings.SelectionScale);
            StartQueuedActionEffect(IsInfantry ? ActionPrefabs.UnitSelectInfantry : ActionPrefabs.UnitSelect, PrefabSettings.SelectionScale);
        }
        Animation.PlaySpecialFrom();
        EventExecutor.Execute<IUnitSpecFromMode, int>(duration, static (component, ticks) => component.FromSpecMode(ticks));
    }

    private bool Has(Ability ability) => (PrototypeState.Spec & (int)ability) != 0;

    /// <summary>False when it is at it already.</summary>
    private bool BeginProcess(Process process)
    {
        if (m_processState == process)
            return false;
        m_processState = process;
        m_states |= Processing;
        // PlayIdle2WhenDue looks only at the time, so a timer left running would break into the
        // new clip.
        StopWaitingIdle2();
        return true;
    }

    private void BeginModeChange(Process process, UnitStateType state, UnitStateType secondState)
    {
        Changed();
        // The result is ignored: a mode change that is repeated still swaps the states and plays
        // its clip from the caller.
        BeginProcess(process);
        (PrototypeState, PrototypeSecondState) = (state, secondState);
        DoChangeIndicators();
    }

    private void DoTranslateToIdleState()
    {
        // Remembered before the process is overwritten, as only a jump ends with a landing clip.
        var hasJumped = m_processState == Process.Jumping;
        m_states &= ~Processing;
        m_processState = Process.Idle;
        if (hasJumped)
            Animation.PlayJumpFinish();
        else
            Animation.PlayIdle();
        EventExecutor.Execute<IUnitIdlingEngine>(static component => component.ToIdle());
    }

    private void SetOutlanderMode(bool isOutlander)
    {
        if (isOutlander == IsOutlanderMode)
            return;
        Changed();
        SetStates(OutlanderMode, isOutlander);
        // Initiate sets the layer before Birth makes the unit active, so a mode taken on there
        // changes without a clip.
        if ((m_states & (Active | Dead)) == Active)
            Animation.PlayMove();
        if (isOutlander)
            EventExecutor.Execute<IUnitOutlanderMode>(static component => component.ToOutlanderMode());
        else
            EventExecutor.Execute<IUnitNativeLandMode>(static component => component.ToNativeLandMode());
    }

    /// <summary>A unit that is seen and has nothing to do stirs now and then.</summary>
    private void StartWaitingIdle2() => m_idle2Time = (m_states & (Active | NoIdle2)) == Active && Animation.IsCanPlayIdle2
        ? Utils.GetMilliTicks() + Random.Shared.Next(SoonestIdle2, LatestIdle2)
        : Never;

    private void StopWaitingIdle2() => m_idle2Time = Never;

    private void PlayIdle2WhenDue()
    {
        if (m_idle2Time == Never || Utils.GetMilliTicks() < m_idle2Time)
            return;
        Animation.PlayIdle2();
        // Draws a new wait and looks at the flags again, so a unit that has meanwhile become
        // Targeted stops stirring.
        StartWaitingIdle2();
    }
}
