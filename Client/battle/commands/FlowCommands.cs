/*
 * Turns changes in the course of a battle into client state and UI: its end, a win that can be
 * claimed, pauses, the deploy phase and warnings. A command copies its arguments in Initiate and
 * acts on them later in Apply, but the two end commands and the pause already act in Initiate, so
 * that what follows sees the change at once. Both end commands finish through End, which stamps
 * the ticks and then either notifies the server connection or schedules the local stop. The state
 * they share lives in ClientBattleContext.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>The player's part in the battle is over.</summary>
public abstract class EndCommand : LastCommand
{
    /// <summary>A server has the last word; without one the battle ends here.</summary>
    public static void End(string what, bool isWin)
    {
        // CurrentTick is read once, so the side's finish tick, the actual finish tick, the log
        // line and the delayed stop all rest on the same number.
        var tick = ClientBattleContext.BattleSideFinishTick = ClientBattleContext.CurrentTick;
        ClientBattleContext.ActualBattleFinishTick = tick + LogicThread.ExtraTicksAfterFinishBattle;
        SCDebug.Info($"{what}: tick={tick}, reason={ClientBattleContext.Battle.Points?.Reason}");
        if (BattleStartModeHelper.IsPvE)
            ClientBattleContext.LastActivityTime = Utils.GetMilliTicks();
        // With a server only a notice goes out and isWin is not used; a null BattleRun means that
        // nothing is sent. Without one, isWin and both ticks go to the delayed stop, which leaves
        // ExtraTicksAfterFinishBattle ticks between them.
        if (BattleStartModeHelper.IsWithServer)
            ClientBattleContext.NetworkConnector.BattleRun?.ClientLogicBattleFinishNotify();
        else
            ClientBattleContext.LogicManager.LogicStopDelayed(isWin, tick, ClientBattleContext.ActualBattleFinishTick);
    }
}

public sealed class LCCommonBattleFinished : EndCommand, IInitiate<BattleAlliance>
{
    private bool m_isWin;

    public void Initiate(BattleAlliance? winner)
    {
        // No winner counts as not won, so a null alliance ends the battle with isWin false.
        m_isWin = winner != null && BattleEntityUtils.IsAllyAlliance(winner);
        // Set here and not in Apply, because LCDialogShow.Initiate copies this flag to tell
        // whether a dialog was issued after the end.
        ClientBattleContext.IsBattleFinished = true;
    }

    protected override void Apply()
    {
        // Only this command sets BattleFinishTick. End sets the side's finish tick, which
        // LCSideLoss needs as well.
        ClientBattleContext.BattleFinishTick = ClientBattleContext.CurrentTick;
        End("Battle is finished", m_isWin);
    }
}

public sealed class LCSideLoss : EndCommand, IInitiate<BattleSide>
{
    private bool m_isOwn;

    public void Initiate(BattleSide? side)
    {
        // A missing side, another side's loss or IsOB gives false, and then neither Initiate nor
        // Apply changes anything.
        m_isOwn = side != null && IsOwnSide(side.Id) && !BattleStartModeHelper.IsOB;
        if (m_isOwn)
            ClientBattleContext.IsBattleFinished = true;
    }

    protected override void Apply()
    {
        if (m_isOwn)
            End("Own side is lost", isWin: false);
    }
}

/// <summary>The enemy is as good as beaten: the player may claim the win.</summary>
public sealed class LCCommonWinPvP : InstantCommand, IInitiate<int>
{
    private const int ClaimText = 827;

    private int m_minutes;

    public void Initiate(int minutes) => m_minutes = minutes;

    protected override void Apply()
    {
        // The win is marked with or without a server; the offer below needs a server to send the
        // claim to.
        ClientBattleContext.IsBattleWon = true;
        if (!BattleStartModeHelper.IsWithServer)
            return;
        // What is open goes first, so that these calls cannot close the offer shown after them.
        BattleWindowUtils.CloseDialogs();
        Screen.InputKeyManager.HideBattleFinishDialog();
        Screen.DialogWindow.Show(Texts.Format(ClaimText, m_minutes), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroSuccess, answer =>
        {
            // Any other answer sends nothing, but IsBattleWon stays set.
            if (answer.Result == GUIDialogWindowResult.Ok)
                AICommandHelper.SendSideWinPvP();
        });
    }
}

public sealed class LCBattlePause : LastCommand, IInitiate<bool>
{
    private bool m_isCatchingUp;

    public void Initiate(bool isCatchingUp)
    {
        m_isCatchingUp = isCatchingUp;
        // The logic is stopped already here, ahead of the graphics, which follow in Apply. While
        // catching up neither of them is paused.
        if (!isCatchingUp)
            ClientBattleContext.LogicExecutor.PauseLogic();
        PrintInitiateDebug();
    }

    protected override void Apply()
    {
        if (m_isCatchingUp)
            return;
        PrintExecuteDebug(null, BattleTimeUtils.DeltaTime);
        // The normal pause, for a battle still running. A finished one falls through to the resume
        // request: after a plain finish with an error logged first, after a forced one silently.
        if (!ClientBattleContext.IsBattleForciblyFinished && !ClientBattleContext.IsBattleFinished)
        {
            ClientBattleContext.IsLogicPausedForGraphic = true;
            return;
        }
        if (!ClientBattleContext.IsBattleForciblyFinished)
            SCDebug.Error("Battle was paused after finishing");
        // No dialog is shown whose closing would let the logic go on.
        ClientBattleContext.IsNeedSendBattleResume = true;
    }
}

public sealed class LCBattleResume : InstantCommand
{
    protected override void Apply() => Screen.Layouts.GeneralDialog.Deactivate();
}

public sealed class LCCommonBattleEndsSoon : InstantCommand, IInitiate<int, int, int>
{
    private const int YouText = 389, EnemyText = 390, YourTeamText = 391, EnemyTeamText = 392;

    private int m_minutesLeft, m_activityOwn, m_activityEnemy;

    public void Initiate(int minutesLeft, int activityOwn, int activityEnemy) =>
        (m_minutesLeft, m_activityOwn, m_activityEnemy) = (minutesLeft, activityOwn, activityEnemy);

    protected override void Apply()
    {
        // Without a description the comparison with null is false, so the texts for single players
        // are used.
        var isTeam = ClientBattleContext.Description?.Mission.Players >= MissionPlayersConfiguration.CONFIGURATION2x2;
        var (own, enemy) = isTeam ? (YourTeamText, EnemyTeamText) : (YouText, EnemyText);
        Panels.TimeWarning.Show(m_activityOwn, m_activityEnemy, m_minutesLeft, Texts.Get(own), Texts.Get(enemy));
    }
}

public sealed class LCSideIdle : OwnSideCommand, IInitiate<int, int>
{
    private const int IdleText = 480005, SilentType = 1;

    private int m_type;

    /// <summary>
    /// The side comes as an id here, not as a model object. It must go into the base's m_sideId, by
    /// which OwnSideCommand decides whether Apply runs.
    /// </summary>
    public void Initiate(int sideId, int type) => (m_sideId, m_type) = (sideId, type);

    protected override void Apply(ClientBattleSideOwn own)
    {
        // Leaves before the tracking too, so a silent notice is neither shown nor reported.
        if (BattleStartModeHelper.IsOB || m_type == SilentType)
            return;
        Screen.DialogWindow.Show(
            Texts.Get(IdleText), GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.SystemClose, null, FeedbackNotificatorHelper.VibroWarning, null);
        // The dialog does not depend on the SDK; without an instance only the event is dropped.
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow(
                "battlesurrender", "4", "1", $"{ClientBattleContext.BattleId},{ClientBattleContext.Description?.BattleType},{own.Fraction.Id}");
    }
}

public sealed class LCSideDeployMode : InstantCommand, IInitiate<BattleSide, bool, int>
{
    private const int DeployText = 382;

    /// <summary>The loading window hides the ticks before.</summary>
    private const int FirstSeenTick = 2;

    private int m_sideId, m_finishTick;
    private BattleDeployMode m_deployMode;

    public void Initiate(BattleSide side, bool enabled, int finishTick) =>
        (m_sideId, m_deployMode, m_finishTick) = (side.Id, enabled ? BattleDeployMode.On : BattleDeployMode.Off, finishTick);

    protected override void Apply()
    {
        // The mode is stored for either side; the timer, the announcement and the Lua message
        // below are for the own side only.
        GetSide(m_sideId).DeployMode = m_deployMode;
        if (!IsOwnSide(m_sideId))
            return;
        if (m_deployMode == BattleDeployMode.On)
        {
            Panels.InfoTimer.StartShowing(m_finishTick, Texts.Get(DeployText), TimerColors.Deploy);
            ClientBattleContext.LogicManager.StartRoutine(Announce());
            return;
        }
        Panels.InfoTimer.StopShowing();
        LuaManager.Instance.SendMsgToLua("BATTLE_DEPLOY_OFF", "");
    }

    private static IEnumerator Announce()
    {
        yield return new WaitForBattleTick(FirstSeenTick);
        // The mode is asked again after the wait, since it may have been switched off meanwhile;
        // then nothing is announced.
        if (ClientBattleContext.OwnSide.DeployMode == BattleDeployMode.On)
            BattleUIEventHelper.DeployBegin();
    }
}
