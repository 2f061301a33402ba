/*
 * Changes a building's health, level, power and connection and runs its timed processes.
 * UpgradingStart names the kind of process and calls ProcessStart; then progress, pauses and
 * resumptions may follow until ProcessCompleted clears everything. Most methods first check which
 * states are required and forbidden, then change flags and indicators, and last report the change,
 * so listeners see the finished result.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// Construction and upgrades, health and repair, energy and connection.
public sealed partial class ClientBuilding
{
    public int Health
    {
        get => Live(m_health);
        set
        {
            CheckAlive();
            // The old flag is kept to refresh the menu just when the building passes between full
            // and not full: with a maximum of 100, going from 100 to 80 refreshes it here, going
            // from 80 to 60 doesn't.
            var wasNotFull = NotFullHealth;
            m_health = value;
            NotFullHealth = value != MaxHealth;
            // Any change of health brings up the bar; for a selected building
            // RecalculateIndicators has already asked for it.
            if (!Has(State.Selected))
                SetIndicators(ClientBuildingIndicators.HealthBar, true);
            if (wasNotFull != NotFullHealth && m_contextMenu != null)
                m_contextMenu.ForcedUpdate2();
            // 0 and MaxHealth are both valid. A value outside is logged after it has been stored
            // and shown.
            if (value < 0 || value > MaxHealth)
                SCDebug.ErrorContext("ClientBuilding::Invalid value health",
                    new ClientEventPairList { { CEParamNameI.BuildingId, Id }, { CEParamNameI.Health, value }, { CEParamNameI.HealthMax, MaxHealth } }, this);
        }
    }

    public int UpgradeLevel
    {
        get => Live(m_upgradeLevel);
        set
        {
            CheckAlive(State.Active);
            Touch();
            // The side needs the level before the change, so it is saved first. The value is an
            // index into Levels, counted from 0, and m_prototypeLevel is replaced together with it
            // to keep the two in step.
            var previous = m_upgradeLevel;
            (m_upgradeLevel, m_prototypeLevel) = (value, m_prototype.Levels[value]);
            m_side.UpgradeBuilding(this, previous);
            if (IsVisible)
                ShowCurrentLevel();
            ContextMenuUpdateOnUpgradeLevel();
        }
    }

    public void UpgradingStart(int duration)
    {
        CheckAlive(State.Active, State.Processing | State.ProcessPaused);
        SCDebug.Assert(m_processState == ClientBuildingProcessState.None);
        // Has to be set before ProcessStart, which picks the icon by the kind of process.
        m_processState = ClientBuildingProcessState.Upgrading;
        ProcessStart(duration);
        // The level is still the one before the upgrade, so level 0 plays the first upgrade clip
        // and level 3 the fourth. The new level arrives separately through UpgradeLevel.
        switch (m_upgradeLevel)
        {
            case 0: m_animation.PlayUpgrade1(); break;
            case 1: m_animation.PlayUpgrade2(); break;
            case 2: m_animation.PlayUpgrade3(); break;
            case 3: m_animation.PlayUpgrade4(); break;
            default: SCDebug.Fail($"ClientBuilding.UpgradingStart::upgradeLevel={m_upgradeLevel}"); break;
        }
        DoChanged(ClientBuildingChanges.States);
    }

    public void SetProgress(float progress)
    {
        // Progress isn't accepted during a pause; ProcessResume has to come first.
        CheckProcess(State.Processing, State.ProcessPaused);
        m_progress = progress;
        if (Constructing)
            m_animation.ShowBuildProgress(progress);
    }

    public void ProcessPause()
    {
        CheckProcess(State.Processing);
        Set(State.ProcessPaused, true);
        DoProgressStateChanged();
    }

    public void ProcessResume()
    {
        CheckProcess(State.Processing | State.ProcessPaused);
        Set(State.ProcessPaused, false);
        DoProgressStateChanged();
    }

    public void ProcessCompleted()
    {
        // Pausing isn't forbidden here, so a paused process can be completed too.
        CheckProcess(State.Processing);
        Touch();
        // Asked before m_processState is reset below, as afterwards nothing tells a construction
        // from an upgrade. An upgraded building was active already.
        if (Constructing)
            Set(State.Active, true);
        m_processState = ClientBuildingProcessState.None;
        Set(State.Processing | State.ProcessPaused, false);
        (m_processDuration, m_progress) = (0, 0);
        // Clears both process icons by the mask, since ProcessIcon no longer knows which one was
        // shown.
        SetIndicatorIfOwn(BuildingIndicatorsProcess, false);
        DoProgressStateChanged();
        m_workMethodCaller.ChangeState(WorkMethodCallerState.ProcessEnd);
        DoChanged(ClientBuildingChanges.States);
        if (IsOwnOrObserved)
            Hud.GUI2D.BuildingsSpawn.UpdateItems();
    }

    /// <summary>The loss of health is reported by itself.</summary>
    public void Damage(int damage)
    {
        CheckAlive();
        m_damageLastTick = ClientBattleContext.CurrentTick;
    }

    public void RepairingStart(int repairDuration)
    {
        // A repair can't be started twice; RepairingCompleted has to end the first one.
        CheckAlive(State.Active, State.Repairing);
        (m_repairLastTick, m_repairDuration) = (ClientBattleContext.CurrentTick, repairDuration);
        ChangeOwnState(State.Repairing, ClientBuildingIndicators.RepairingIcon, true);
    }

    public void RepairingCompleted()
    {
        CheckAlive(State.Active | State.Repairing);
        ChangeOwnState(State.Repairing, ClientBuildingIndicators.RepairingIcon, false);
    }

    public void Disconnected() => ChangeOwnState(State.Disconnected, ClientBuildingIndicators.DisconnectedIcon, true);

    public void Connected() => ChangeOwnState(State.Disconnected, ClientBuildingIndicators.DisconnectedIcon, false);

    public void EnergyOff() => SetLowPower(true);

    public void EnergyOn() => SetLowPower(false);

    private void ProcessStart(int duration)
    {
        // Both flags have to be clear, so a second process can't overwrite the duration and
        // progress of a running one.
        CheckAlive(forbidden: State.Processing | State.ProcessPaused);
        Touch();
        (m_processDuration, m_progress) = (duration, 0);
        Set(State.Processing, true);
        SetIndicatorIfOwn(ProcessIcon, true);
        DoProgressStateChanged();
        m_workMethodCaller.ChangeState(WorkMethodCallerState.ProcessStart);
    }

    private void CheckProcess(State required, State forbidden = 0)
    {
        CheckAlive(required, forbidden);
        SCDebug.Assert(m_processState != ClientBuildingProcessState.None);
    }

    private void SetLowPower(bool isLow)
    {
        CheckAlive();
        Touch();
        Set(State.LowPower, isLow);
        m_workMethodCaller.ChangeState(isLow ? WorkMethodCallerState.PowerOff : WorkMethodCallerState.PowerOn);
        if (isLow)
            TranslateToPowerOffState();
        else
            TranslateToPowerOnState();
        // Set for any side, unlike the icons that go through SetIndicatorIfOwn: the low power of a
        // foreign building is shown as well.
        SetIndicators(ClientBuildingIndicators.LowPowerIcon, isLow);
        DoChanged(ClientBuildingChanges.States);
    }

    /// <summary>For states whose icon only the owner and observers see.</summary>
    private void ChangeOwnState(State state, ClientBuildingIndicators icon, bool on)
    {
        Touch();
        Set(state, on);
        SetIndicatorIfOwn(icon, on);
        DoChanged(ClientBuildingChanges.States);
    }
}
