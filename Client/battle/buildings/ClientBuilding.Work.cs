/*
 * Decides whether the model may animate and turns changes of process, power and training into
 * clips and calls on the parts. Initiate picks one strategy from the animation's
 * WorkLoopCondition; its ChangeState gets an event, looks at the building's flags and calls a
 * Translate method if the work has changed. The flags in m_states must therefore be up to date
 * before an event is sent. DoAnimationEnabledChange is a separate switch for the animation
 * component and has to run again after a change to anything that MayAnimate reads.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// When the model works, and what its clips and parts are told.
public sealed partial class ClientBuilding
{
    /// <summary>
    /// Holds the error instance until Initiate and again after Destroy, so a stray event is logged
    /// instead of hitting null.
    /// </summary>
    private AbstractWorkMethodCaller m_workMethodCaller = WorkMethodCallerError.Instance;

    private enum WorkMethodCallerState { PowerOn, PowerOff, ProcessStart, ProcessEnd, UnitTrainingStart, UnitTrainingEnd, UnitTrainingCancel }

    /// <summary>
    /// Destructed outweighs the rest, so the destroy clip runs even under the fog or without power.
    /// Otherwise the building must be in sight, not paused and not short of power that its loop
    /// needs.
    /// </summary>
    private bool MayAnimate
    {
        get
        {
            var needsPower = m_animation.WorkLoopCondition is PlayAnimationWorkLoopCondition.UnitTraining or PlayAnimationWorkLoopCondition.HaveEnergy;
            // A launching super weapon animates even when power is missing.
            var lacksPower = needsPower && Has(State.LowPower) && !Has(State.SuperWeaponShooting);
            return Has(State.Destructed) || (m_visibleState == ClientBuildingVisibleState.Visible && !Has(State.ProcessPaused) && !lacksPower);
        }
    }

    /// <summary>
    /// Reads the animation, so FindParts has to come first. A condition not named here gets the
    /// strategy that never works.
    /// </summary>
    private AbstractWorkMethodCaller CreateWorkMethodCaller() => m_animation.WorkLoopCondition switch
    {
        PlayAnimationWorkLoopCondition.Always => new WorkMethodCallerAlwaysStrategy(this),
        PlayAnimationWorkLoopCondition.UnitTraining => new WorkMethodCallerUnitTrainingStrategy(this),
        PlayAnimationWorkLoopCondition.HaveEnergy => new WorkMethodCallerHaveEnergyStrategy(this),
        _ => new WorkMethodCallerNeverStrategy(this),
    };

    private void TranslateToIdleState() => m_animation.PlayIdle();

    private void TranslateToBuildState() => m_animation.PlayBuild();

    private void TranslateToDestroyState() => m_animation.PlayDestroy();

    /// <summary>
    /// Here and in the methods below the parts are told before the clip changes.
    /// </summary>
    private void TranslateToWorkStartState()
    {
        m_eventExecutor.Execute(static (IBuildingWorkable part) => part.ToWorkStart());
        m_animation.PlayWorkLoop();
    }

    private void TranslateToWorkEndState()
    {
        m_eventExecutor.Execute(static (IBuildingWorkable part) => part.ToWorkEnd());
        m_animation.PlayWorkEnd();
    }

    /// <summary>
    /// Goes straight to idle, without the closing clip of a normal end.
    /// </summary>
    private void TranslateToWorkCancelState()
    {
        m_eventExecutor.Execute(static (IBuildingWorkable part) => part.ToWorkCancel());
        m_animation.PlayIdle();
    }

    /// <summary>
    /// Shows the idle clip like a cancel, but the parts hear of a pause, which
    /// TranslateToWorkResumeState can undo without a second ToWorkStart.
    /// </summary>
    private void TranslateToWorkPauseState()
    {
        m_eventExecutor.Execute(static (IBuildingWorkPausable part) => part.ToWorkPause());
        m_animation.PlayIdle();
    }

    private void TranslateToWorkResumeState()
    {
        m_eventExecutor.Execute(static (IBuildingWorkPausable part) => part.ToWorkResume());
        m_animation.PlayWorkLoop();
    }

    /// <summary>
    /// Picks no clip itself; the work strategy does that on its own event. Here the animation is
    /// only switched on or off to match the power flag.
    /// </summary>
    private void TranslateToPowerOnState()
    {
        m_eventExecutor.Execute(static (IBuildingEnergized part) => part.ToPowerOn());
        DoAnimationEnabledChange(false);
    }

    private void TranslateToPowerOffState()
    {
        m_eventExecutor.Execute(static (IBuildingEnergized part) => part.ToPowerOff());
        DoAnimationEnabledChange(false);
    }

    private void DoProgressStateChanged() => DoAnimationEnabledChange(false);

    /// <summary>With <paramref name="isNeedSample"/> a model that has to stand still first takes the pose of its clips.</summary>
    private void DoAnimationEnabledChange(bool isNeedSample)
    {
        var mayAnimate = MayAnimate;
        // A routine left waiting from an earlier call would switch the animation off at the end of
        // this frame.
        if (mayAnimate)
            StopRoutine(nameof(SampleAnimationCoroutine));
        // A model that may not animate is still enabled for the rest of the frame when a sample is
        // wanted.
        m_animation.Animation.Enabled = mayAnimate || isNeedSample;
        if (isNeedSample && !mayAnimate)
            StartRoutine(SampleAnimationCoroutine(), nameof(SampleAnimationCoroutine));
    }

    private IEnumerator SampleAnimationCoroutine()
    {
        // Waits until the animation has had its turn in this frame, so the pose is in place before
        // it freezes.
        yield return Yielders.EndOfFrame;
        m_animation.Animation.Enabled = false;
    }

    private abstract class AbstractWorkMethodCaller
    {
        public abstract void ChangeState(WorkMethodCallerState state);
    }

    /// <summary>Stands in while the building has no model to ask.</summary>
    private sealed class WorkMethodCallerError : AbstractWorkMethodCaller
    {
        public static readonly WorkMethodCallerError Instance = new();

        public override void ChangeState(WorkMethodCallerState state) => SCDebug.Error($"WorkMethodCallerError.ChangeState::state={state}");
    }

    /// <summary>
    /// Starts the loop when a process such as construction ends, and pays no heed to power or
    /// training.
    /// </summary>
    private sealed class WorkMethodCallerAlwaysStrategy(ClientBuilding building) : AbstractWorkMethodCaller
    {
        public override void ChangeState(WorkMethodCallerState state)
        {
            if (state == WorkMethodCallerState.ProcessEnd)
                building.TranslateToWorkStartState();
        }
    }

    private sealed class WorkMethodCallerNeverStrategy(ClientBuilding building) : AbstractWorkMethodCaller
    {
        public override void ChangeState(WorkMethodCallerState state)
        {
            if (state == WorkMethodCallerState.ProcessEnd)
                building.TranslateToIdleState();
        }
    }

    private sealed class WorkMethodCallerHaveEnergyStrategy(ClientBuilding building) : AbstractWorkMethodCaller
    {
        /// <summary>
        /// The outcome of the last event, so parts hear of a start or an end only when it changes.
        /// </summary>
        private bool m_isWorked;

        public override void ChangeState(WorkMethodCallerState state)
        {
            var wasWorked = m_isWorked;
            // Has is true for either flag, so work needs both to be absent. Losing power gives a
            // work end; a ProcessEnd still without power falls through to idle.
            m_isWorked = !building.Has(State.LowPower | State.Processing);
            if (m_isWorked && !wasWorked)
                building.TranslateToWorkStartState();
            else if (!m_isWorked && wasWorked)
                building.TranslateToWorkEndState();
            else if (!m_isWorked && state == WorkMethodCallerState.ProcessEnd)
                building.TranslateToIdleState();
        }
    }

    /// <summary>
    /// Follows one training through start, pause and resume. Training begun without power wants
    /// Pause but stays at None; power then gives Start and ToWorkStart, a later loss of power
    /// Pause, its return a resume, and UnitTrainingEnd the work end.
    /// </summary>
    private sealed class WorkMethodCallerUnitTrainingStrategy(ClientBuilding building) : AbstractWorkMethodCaller
    {
        private WorkState m_workState;

        private enum WorkState { None, Start, Pause }

        public override void ChangeState(WorkMethodCallerState state)
        {
            var (before, wanted) = (m_workState, Wanted(state));
            // Work that never started can't be paused or ended, so nothing is stored. The end of a
            // process without training still has to leave the build clip for idle.
            if (before == WorkState.None && wanted != WorkState.Start)
            {
                if (state == WorkMethodCallerState.ProcessEnd && wanted == WorkState.None)
                    building.TranslateToIdleState();
                return;
            }
            if (wanted == before)
                return;
            // Only real transitions get this far, and before tells a fresh start from a resume.
            m_workState = wanted;
            switch (wanted)
            {
                case WorkState.Start when before == WorkState.None: building.TranslateToWorkStartState(); break;
                case WorkState.Start: building.TranslateToWorkResumeState(); break;
                case WorkState.Pause: building.TranslateToWorkPauseState(); break;
                case WorkState.None when state == WorkMethodCallerState.UnitTrainingCancel: building.TranslateToWorkCancelState(); break;
                default: building.TranslateToWorkEndState(); break;
            }
        }

        /// <summary>
        /// The end and cancel events count as None whether or not the UnitTraining flag is still
        /// set.
        /// </summary>
        private WorkState Wanted(WorkMethodCallerState state)
        {
            if (state is WorkMethodCallerState.UnitTrainingEnd or WorkMethodCallerState.UnitTrainingCancel || !building.Has(State.UnitTraining))
                return WorkState.None;
            return building.Has(State.LowPower | State.Processing) ? WorkState.Pause : WorkState.Start;
        }
    }
}
