namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>
/// Ends the session: tells the server why, unless the reason is none, waits for that and for the subclass, but not long,
/// and disconnects. It never closes itself; its end leaves the scene or the program.
/// </summary>
public abstract class CSAbstractLogout(LogoutReason logoutReason) : AbstractConnectorState
{
    private readonly long m_sendRequestTime = Utils.GetMilliTicks();
    private States m_state = logoutReason == LogoutReason.None ? States.DelayWait : States.LogoutSend;

    // Also set by the thread that sends.
    private volatile bool m_isRequestSettled;

    private enum States
    {
        LogoutSend,
        LogoutWait,
        DelayWait,
        LogoutCompleted,
        Closed,
    }

    /// <summary>The subclass is ready for the end.</summary>
    protected bool IsDelayCompleted { get; set; } = true;

    public override string StateToString() => m_state.ToString();

    public override void Update()
    {
        switch (m_state)
        {
            case States.LogoutSend:
                // A failure in sending must not keep the player here.
                m_state = States.DelayWait;
                NetworkConnector.WaitingWindow.Show(null, GUIWaitingWindowOptions.None, GUIManagedWindowDepth.SystemClose, 0);
                Network.SendMessageAsync(new LogoutRequest { Reason = (int)logoutReason }, null, _ => m_isRequestSettled = true);
                m_state = States.LogoutWait;
                break;
            case States.LogoutWait:
                WaitFor(m_isRequestSettled, States.DelayWait, "Sender is not notified about writing the message LogoutRequest to the socket!");
                break;
            case States.DelayWait:
                WaitFor(IsDelayCompleted, States.LogoutCompleted, "Delay lasted too long!");
                break;
            case States.LogoutCompleted:
                m_state = States.Closed;
                NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
                DoLogoutCompleted();
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        if (m_state < States.DelayWait)
            m_state = States.DelayWait;
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (m_state < States.LogoutCompleted)
            m_state = States.LogoutCompleted;
    }

    /// <summary>Called once.</summary>
    protected abstract void DoLogoutCompleted();

    private void WaitFor(bool isDone, States next, string timeoutText)
    {
        if (isDone)
        {
            m_state = next;
        }
        else if (Utils.GetMilliTicks() - m_sendRequestTime > ClientConfiguration.SyncSendRequestTimeout)
        {
            SCDebug.Error(timeoutText);
            m_state = States.LogoutCompleted;
        }
    }
}

/// <summary>Back to the logon scene, behind the loading window.</summary>
public class CSMainRelogin(LogoutReason logoutReason) : CSAbstractLogout(logoutReason)
{
    public override void OnStart()
    {
        IsDelayCompleted = false;
        AudioHelper.StopMusic(0);
        ClientContext.LoadingStatus.Start(ClientRelogonLoadingStatus.SwitchToLogonScene);
        NetworkConnector.CreateLoadingWindow(window =>
        {
            if (window == null)
                IsDelayCompleted = true;
            else
                window.ShowCommon(true, ShowTipStyle.Disable, new MainLoadingWindowProgressCalculator(), OnLoadingWindowShown);
        });
    }

    protected override void DoLogoutCompleted() => GUILoadingWindowHelper.PreCreateWindow(() => ApplicationUtils.LoadScene(VyrScene.Logon));

    private void OnLoadingWindowShown()
    {
        IsDelayCompleted = true;
        NetworkConnector.WindowManager.CloseAll();
    }
}

public class CSMainQuit(LogoutReason logoutReason) : CSAbstractLogout(logoutReason)
{
    protected override void DoLogoutCompleted() => ApplicationUtils.Quit();
}
