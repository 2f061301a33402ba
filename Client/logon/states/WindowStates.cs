/*
 * Wraps the logon's windows in states, so that the chain of states waits for the player. A state
 * shows its window in OnStart, and the window's callback closes the state and then tells the
 * caller what to do next. CSAbstractWindowState holds this pattern for two of the windows; the
 * intro, the faction choice and the account question manage their own callbacks.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Shows a window of the logon until it reports its end. While another state lies on top the window is hidden.</summary>
public abstract class CSAbstractWindowState<T>(T window, Action onClosed) : CSAbstractCallbackState
    where T : SceneComponent
{
    protected T Window => window;

    public override void OnActivate() => SetShown(true);

    public override void OnDeactivate() => SetShown(false);

    protected void OnCloseAction()
    {
        // A window may report its end when the state is already over, for example while it is
        // being hidden. Such a report is dropped, so the caller doesn't go on twice.
        if (InternalState == InternalConnectorState.Ended)
            return;
        // Closes before calling back, so that the caller's next state doesn't find this one still
        // open.
        Close();
        onClosed();
    }

    private void SetShown(bool isShown)
    {
        if (window != null)
            window.SceneObject.SetActive(isShown);
    }
}

/// <summary>The player chooses how to sign in.</summary>
public class CSMagicalWindow(Action onClosed, bool showNewProtocol) : CSAbstractWindowState<LoginWindowBase>(ClientLogonContext.Screen.MagicalWindow, onClosed)
{
    public override void OnStart() => Window.Show(OnCloseAction, showNewProtocol);

    public override void OnEnd()
    {
        if (Window != null)
            Window.Hide();
    }
}

/// <summary>The player chooses a server; the window stores which.</summary>
public class CSSelectServerWindow(Action onClosed) : CSAbstractWindowState<SelectServerWindow>(ClientLogonContext.Screen.SelectServerWindow, onClosed)
{
    public override string StateToString() => "CSSelectServerWindowShow";

    public override void OnStart() => Window.Show(OnCloseAction);
}

/// <summary>The intro, for those who have never signed in.</summary>
public class CSCGPlayPanel(Action onClosed) : CSAbstractCallbackState
{
    private readonly GUICGPlayPanel? m_panel = ClientLogonContext.Screen.CGPlayPanel;

    public override string StateToString() => "CGPlay";

    public override void OnStart()
    {
        // Without a panel the intro counts as played, and the logon goes on at once.
        if (m_panel == null)
            OnCloseAction();
        else
            m_panel.Show(OnCloseAction);
    }

    public override void OnEnd()
    {
        if (m_panel != null)
            m_panel.Hide();
    }

    /// <summary>
    /// Called by the panel's Hide, which clears its callback beforehand. When OnEnd then hides the
    /// panel again, there is no second call.
    /// </summary>
    private void OnCloseAction()
    {
        Close();
        onClosed();
    }
}

/// <summary>A new player chooses his faction, which is stored for his account and server.</summary>
public class CSSelectFractionWindow(Action<int> onSuccess, Action onRestoreAccount) : CSAbstractCallbackState
{
    private readonly GUILogonSelectFractionPanel m_panel = ClientLogonContext.Screen.SelectFractionPanel;

    public override void OnStart()
    {
        ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.SelectFraction);
        m_panel.Show(
            new RemoteServerFactionAppearances(), () => ToCompleted(Fraction.CONFEDERATION_ID), () => ToCompleted(Fraction.RESISTANCE_ID), ToRestoreAccount);
    }

    public override void OnEnd()
    {
        if (m_panel != null)
            m_panel.Hide();
    }

    /// <summary>
    /// The faction is stored before the callback runs, so code that reads the preference from there
    /// on finds the new choice.
    /// </summary>
    private void ToCompleted(int fractionId)
    {
        SCDebug.Info(GetType().Name + ".ToCompleted::fractionId=" + fractionId);
        Utils.SaveUserLocalData(ClientConfiguration.Instance.PrefKeys.FractionId, fractionId);
        Close();
        onSuccess(fractionId);
    }

    /// <summary>
    /// Leaves without storing a faction, since the restored account may have one already.
    /// </summary>
    private void ToRestoreAccount()
    {
        SCDebug.Info(GetType().Name + ".ToRestoreAccount");
        Close();
        onRestoreAccount();
    }
}

/// <summary>A messenger has started the game for another account than the one that is signed in: the player decides.</summary>
public class CSSwitchAccount : CSAbstractCallbackState
{
    private const float DelaySeconds = 3;
    private const string NoticeTitle = "提示", OtherAccountQuestion = "系统检测到您尝试的账号与当前账号不一致,确认使用新账号登录吗?", AgreeText = "同意", RefuseText = "拒绝";

    private int m_task;

    public override string StateToString() => nameof(CSSwitchAccount);

    public override void OnStart() => m_task = TaskManager.Instance.Create(Ask());

    /// <summary>
    /// Stops the routine if the state ends during the wait, so that the question doesn't appear
    /// afterwards.
    /// </summary>
    public override void OnEnd() => TaskManager.Instance.StopTask(m_task);

    /// <summary>
    /// Waits three seconds, then looks once per frame until the logon screen is loaded, because the
    /// dialog belongs to that screen.
    /// </summary>
    private IEnumerator Ask()
    {
        yield return RoutineWait.Seconds(DelaySeconds);
        while (!ClientLogonContext.Screen.IsLoaded)
            yield return null;
        // Cleared before the player answers, so the same request doesn't lead to a second
        // question.
        SDKPrivilege.NeedSwitch = false;
        // Agreeing runs SureSwitch first and then closes the state. Refusing and closing the
        // dialog both lead to Stay, so dismissing the question keeps the current account.
        ClientLogonContext.Screen.CommonDialog.Show(
            FixedTexts.Get(NoticeTitle), FixedTexts.Get(OtherAccountQuestion), (Action)SDKPrivilege.SureSwitch + Close, Stay,
            FixedTexts.Get(AgreeText), FixedTexts.Get(RefuseText), close: Stay);
    }

    private void Stay()
    {
        PlatformServices.Accounts.SwitchUser(false);
        Close();
    }
}
