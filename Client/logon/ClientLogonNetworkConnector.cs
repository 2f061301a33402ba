namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>A connector to the game server, in the logon or on the main screen.</summary>
public abstract class AbstractClientMainNetworkConnector : AbstractClientNetworkConnector
{
    public override int SendMessageTimeout => ClientConfiguration.MainSendMessageTimeout;

    public override int ReceiveMessageTimeout => ClientConfiguration.MainReceiveMessageTimeout;

    public override int ReceiveMessageTimeoutInactivity => ClientConfiguration.ResponseTimeoutInactivity;

    public override int LongReceiveMessageTimeout => ClientConfiguration.LongResponseTimeout;

    /// <summary>Waits until the request has left, but for no answer.</summary>
    public override void SendMessageLogoutRequest(LogoutReason reason)
    {
        if (Network is { IsDisposed: false, IsConnected: true } network)
            network.SendMessageUnreliable(new LogoutRequest { Reason = (int)reason }, ClientConfiguration.SyncSendRequestTimeout);
    }
}

/// <summary>Gets scripts, tables and windows ready, and then lets the logon's state machine run.</summary>
public class ClientLogonNetworkConnector : AbstractClientMainNetworkConnector
{
    /// <summary>The logon is some sixty small steps, most of which wait for nothing.</summary>
    private const int StepsPerFrame = 4;

    public override bool IsSaveApplicationLastStatusAllowed => false;

    public override GUIWindowManager WindowManager => Screen.WindowManager;

    public override GUIWaitingWindow WaitingWindow => Screen.WaitingWindow;

    public override GUIDialogWindow DialogWindow => Screen.DialogWindow;

    public override ServerType ServerType => ServerType.Main;

    public override Network? Network => ClientLogonContext.Network;

    private static LogonScreen Screen => ClientLogonContext.Screen;

    public override void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted) =>
        SCDebug.Error(GetType().Name + "::Session restore is not supported (reason=" + reason + ")");

    public override void ToReloading(LogoutReason reason) => ConnectorStateAdd(new CSMainRelogin(reason));

    /// <summary>The scene's own is up all the time.</summary>
    public override void CreateLoadingWindow(Action<GUILoadingWindow> onCreated) => onCreated(null!);

    public void SwitchAccount()
    {
        SCDebug.Debug("SwitchAccount1");
        ConnectorStateAdd(new CSSwitchAccount());
    }

    /// <summary>Replaces the connection of an earlier pass by a new one.</summary>
    internal void CreateNetwork()
    {
        ClientLogonContext.Initialize();
        OnCreatedNetwork();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SCDebug.AssertIsNull(ClientLogonContext.NetworkConnector);
        ClientLogonContext.NetworkConnector = this;
        ClientConfigurationHelper.DeleteObsoletePreferences();
        NoticeUtils.ClearAllNotice();
        ClientContext.CommonAnserHandle?.Clear();
        ClientContext.CommonAnserHandle = new CommonAnswer();
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        GameLaunch();
    }

    protected override void OnUpdate()
    {
        for (var step = 0; step < StepsPerFrame; step++)
            base.OnUpdate();
    }

    protected override void OnDestroyed()
    {
        ClientLogonContext.NetworkConnector = null;
        base.OnDestroyed();
    }

    private void GameLaunch()
    {
        LuaManager.Instance.Startup();
        ResourceMgr.Instance.LoadBundleAsync(LuaManager.LuaAssetbundleAssetName, OnScriptsLoaded, OnLaunchFailed);
    }

    private void OnScriptsLoaded(AssetBundle scripts)
    {
        LuaManager.Instance.SetBundle(scripts);
        LuaManager.Instance.OnInit();
        LuaManager.Instance.StartHotfix(false);
        ConfigManager.InitConfig(() => WhenWindowsAreThere(StartLogon), OnLaunchFailed);
    }

    private void StartLogon()
    {
        ConnectorStateAdd(new CSMainLogonManager(this));
        if (SDKPrivilege.NeedSwitch)
            SwitchAccount();
    }

    private void OnLaunchFailed(Exception error) => WhenWindowsAreThere(() => ConnectorStateAdd(new CSShowDialogWindow(
        FixedTexts.Get("The game's files can't be read. Try again?"), GUIDialogWindowType.Error, GameLaunch, ApplicationUtils.Quit)));

    private void WhenWindowsAreThere(Action action)
    {
        if (this != null)
            StartRoutine(Wait());

        IEnumerator Wait()
        {
            while (!Screen.IsLoaded)
                yield return null;
            action();
        }
    }
}
