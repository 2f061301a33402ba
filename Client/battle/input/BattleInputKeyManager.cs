using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>
/// Escape closes what is open. Asks before the player leaves: the game after two presses with nothing open, the battle by one of its buttons.
/// </summary>
public class BattleInputKeyManager : SceneComponent
{
    private const int SecondPressTime = 3000;
    private const int TextQuitGame = 808, TextQuitBattle = 140003, TextLeaveReplay = 2124, TextLeaveObserving = 300006, TextClaimWin = 829, TextLeaveMission = 825;
    private const int TextSurrenderWithAward = 300000, TextSurrender = 300001, TextRankedEarly = 480002, TextRankedLost = 480003, TextRankedDeserted = 480004;

    private bool m_isDialogShowed;
    private IGUIManagedWindowHandle? m_windowHandle;
    private long? lastTime;
    private RankedSurrender trevikParam;

    private enum RankedSurrender { None, Early, Lost, Deserted }

    public void ShowBattleFinishDialog(bool surrenderWithAward, bool quit)
    {
        if (m_isDialogShowed)
            return;
        trevikParam = RankedSurrender.None;
        Ask(GetSurrenderStringId(surrenderWithAward), DialogAction);
    }

    public void HideBattleFinishDialog()
    {
        if (m_windowHandle is not { } handle)
            return;
        (m_windowHandle, m_isDialogShowed) = (null, false);
        Screen.DialogWindow.Close(handle);
    }

    protected override void OnUpdate()
    {
        if (m_isDialogShowed)
            m_isDialogShowed = !Input.KeyUp(KeyCode.Escape);
        else if (Input.KeyDown(KeyCode.Escape) && !GUIEscapeButton.TryClick() && ClientBattleContext.BattleState == BattleState.Run)
            OnEscape();
    }

    private void OnEscape()
    {
        var now = Utils.GetMilliTicks();
        var isSecondPress = now - lastTime < SecondPressTime;
        lastTime = now;
        if (isSecondPress)
            Ask(BattleStartModeHelper.IsWithServer && !BattleStartModeHelper.IsOB ? TextQuitBattle : TextQuitGame, QuitAction);
    }

    private void Ask(int stringId, GUIDialogWindowAction answer)
    {
        HideBattleFinishDialog();
        m_isDialogShowed = true;
        BattleWindowUtils.CloseDialogs();
        m_windowHandle = Screen.DialogWindow.Show(
            Texts.Get(stringId), GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.SystemClose, null, FeedbackNotificatorHelper.VibroWarning, answer);
    }

    private int GetSurrenderStringId(bool surrenderWithAward)
    {
        if (BattleStartModeHelper.IsReplay || ClientBattleContext.IsEditorReplay)
            return TextLeaveReplay;
        if (ClientBattleContext.IsOB)
            return TextLeaveObserving;
        if (ClientBattleContext.IsBattleWon)
            return TextClaimWin;
        if (ClientBattleContext.IsPvE)
            return TextLeaveMission;
        if (ClientBattleContext.Battle.BattleType != BattleTypes.RANKING || !ClientBattleHelper.IsSingleOrDoubleTeam())
            return surrenderWithAward ? TextSurrenderWithAward : TextSurrender;
        (trevikParam, var stringId) =
            ClientBattleHelper.IsHaveAlliedHQDestroyed() || !ClientBattleHelper.IsLessThan10Minutes() ? (RankedSurrender.Lost, TextRankedLost)
            : ClientBattleHelper.IsHaveAlliedIdle() ? (RankedSurrender.Deserted, TextRankedDeserted)
            : (RankedSurrender.Early, TextRankedEarly);
        return stringId;
    }

    private void QuitAction(GUIDialogWindowActionArgs args)
    {
        m_windowHandle = null;
        m_isDialogShowed = false;
        if (args.Result == GUIDialogWindowResult.Ok)
            ApplicationUtils.Quit();
    }

    /// <summary>After OK the dialog goes on counting as open, so that nobody surrenders twice.</summary>
    private void DialogAction(GUIDialogWindowActionArgs args)
    {
        m_windowHandle = null;
        var isConfirmed = args.Result == GUIDialogWindowResult.Ok;
        if (trevikParam != RankedSurrender.None && !(isConfirmed && ClientBattleContext.IsBattleWon))
            TrevikEvent(isConfirmed ? 1 : 0);
        if (isConfirmed)
            Leave();
        else
            (m_isDialogShowed, lastTime) = (false, null);
    }

    private static void Leave()
    {
        if (BattleStartModeHelper.IsReplay)
            ClientBattleContext.NetworkConnector.ToQuitReplay();
        else if (ClientBattleContext.IsEditorReplay)
            ApplicationUtils.Quit();
        else if (ClientBattleContext.IsOB)
            ClientBattleContext.NetworkConnector.ToQuitOB();
        else if (ClientBattleContext.IsBattleWon)
            AICommandHelper.SendSideWinPvP();
        else
            AICommandHelper.SendSideSurrender();
        Layouts.GeneralDialog.CloseDialogIfActive();
    }

    private void TrevikEvent(int value)
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow(
                "battlesurrender", $"{(int)trevikParam}", $"{value}",
                $"{ClientBattleContext.BattleId},{ClientBattleContext.Battle.BattleType},{OwnSide.Fraction.Id}");
    }
}
