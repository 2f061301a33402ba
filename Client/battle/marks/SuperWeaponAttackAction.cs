/*
 * Shows a number of seconds at the place of a super weapon strike. A marker can display a fixed
 * time while aiming, wait a limited time for the launch, or count down to the explosion tick and
 * then remove itself. Each of these starts with Clear, which stops the running routine and drops
 * the building subscription, so only one mode is active at a time.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>
/// Where a super weapon will strike, with the seconds until it does. The player's own marker waits between his order and
/// the battle's answer.
/// </summary>
public sealed class SuperWeaponAttackAction : AbstractLabelledMarker
{
    private const int TicksToWaitForLaunch = 600;
    private const int AlliedWarningSeconds = 10;

    private ClientBuilding? m_building;
    /// <summary>
    /// The number on the label, kept so that CountDown acts once per changed second instead of
    /// every frame.
    /// </summary>
    private int m_remainingSeconds;

    public static SuperWeaponAttackAction CreateAction(ClientBattleSide side, Vector3 position) => GroundActions.Create<SuperWeaponAttackAction>(
        BattleEntityUtils.IsConfederation(side) ? GroundActions.Prefabs.AttackSuperWeaponSpaceTap : GroundActions.Prefabs.AttackSuperWeaponNuclearTap,
        position);

    public override void Destroy() => Clear();

    public override void SelfDestroy()
    {
        Clear();
        base.SelfDestroy();
    }

    public void SetPosition(Vector3 position) => Transform.Position = position;

    /// <summary>While aiming: how long the strike would take, in ticks.</summary>
    public void ShowTime(int duration)
    {
        Clear();
        PlayAnimation();
        ShowSeconds(GUIUtils.ConvertTicksToSeconds(duration));
    }

    public void Deferred()
    {
        Clear();
        ClientBattleContext.SuperWeaponDeferredActions.Add(this);
        StartRoutine(GiveUpWaiting());
    }

    public void ShowTimer(ClientBuilding? building, ClientBattleSide side, int explosionTick)
    {
        Clear();
        if (!IsShowed)
        {
            ShowSeconds((explosionTick - ClientBattleContext.CurrentTick) / LogicThread.LogicTicksPerSecond);
            PlayAnimation();
        }
        m_building = building;
        if (building != null)
            building.OnChanged += OnBuildingChanged;
        StartRoutine(CountDown(explosionTick, BattleEntityUtils.IsAllySide(side)));
    }

    private void ShowSeconds(int seconds) => (m_remainingSeconds, Label.Text) = (seconds, seconds.ToString());

    private void Clear()
    {
        StopAllRoutines();
        // Compared by reference, so unsubscribing does not depend on any == that ClientBuilding
        // may define.
        if (!ReferenceEquals(m_building, null))
            m_building.OnChanged -= OnBuildingChanged;
        m_building = null;
    }

    private void OnBuildingChanged(ClientBuilding building, ClientBuildingChanges changes)
    {
        // A change of States alone is ignored; with any other, a weapon that is ready ends the
        // marker before its time.
        if (changes != ClientBuildingChanges.States && building.IsSuperWeaponReady)
            SelfDestroy();
    }

    private IEnumerator CountDown(int explosionTick, bool isAllied)
    {
        // The explosion tick itself still counts, so the marker goes on the first frame after it.
        while (ClientBattleContext.CurrentTick <= explosionTick)
        {
            var seconds = GUIUtils.ConvertTicksToSeconds(explosionTick - ClientBattleContext.CurrentTick);
            if (seconds != m_remainingSeconds)
                CountSecond(seconds, isAllied);
            yield return null;
        }
        SelfDestroy();
    }

    private void CountSecond(int seconds, bool isAllied)
    {
        ShowSeconds(seconds);
        if (seconds <= 0)
            return;
        AudioHelper.PlaySound(AudioFile.BattleGUI.ItemIntTimerSuperweapon);
        // Even seconds add a second sound. For an allied strike these are 10, 8, 6, 4 and 2 only;
        // at 12 an enemy strike has both sounds and an allied one just the first.
        if (seconds % 2 == 0 && (!isAllied || seconds <= AlliedWarningSeconds))
            AudioHelper.PlaySound(AudioFile.BattleGUI.ItemIntTimerSuperweaponEnd);
    }

    private IEnumerator GiveUpWaiting()
    {
        // Ordered at tick 1000, the marker gives up at 1600 unless the Clear of another mode stops
        // this routine first.
        yield return new WaitForBattleTick(ClientBattleContext.CurrentTick + TicksToWaitForLaunch);
        ClientBattleContext.SuperWeaponDeferredActions.Remove(this);
        SCDebug.Error("SuperWeaponAttackAction self-destructed");
        SelfDestroy();
    }
}
