/*
 * Runs the part of the walk that follows the login: system information, the check for a newer
 * client, the dictionaries, the profile, the user configuration and the change of scene.
 * CurrentStep picks each step's method when m_state names it, and the method either sets the next
 * state itself or hands a callback to the state it pushes. The receivers share
 * m_authorizationCache, which is saved once the user configuration has arrived.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

// From the login to the main scene.
public partial class CSMainLogonManager
{
    private const int OptionalUpdateText = 1940;
    private const int RequiredUpdateText = 1941;

    /// <summary>From here on the main context holds the connection too.</summary>
    private void SendSystemEvent()
    {
        Report(ClientMainLoadingStatus.SendSystemEvent);
        // Set before anything is sent, so that it can't overwrite a state that TryReconnection may
        // choose below.
        m_state = States.ReceiveDeviceQuality;
        ClientMainContext.StartMode = MainStartMode.Cold;
        ClientMainContext.Initialize(Network);
        AddWaiter(new CSMainGoToUpdateClient());
        var system = new ClientEventPairList { { CEParamNameS.ClientToken, ClientContext.ClientToken } };
        StatisticsCollection.GetSystemInfo(system);
        SendEventHelper.SendEvent(Network, ClientEventName.SystemInfo, system);
        if (Network.NetworkInfo is not { } socket)
        {
            TryReconnection(ConnectorStateErrors.ConnectionBroken, ConnectionLostText, GUIDialogWindowType.Warning);
            return;
        }
        SendEventHelper.TrySendDeferredEventMessages(Network);
        ReportConnection("Authorization");
        Network.SendMessageAsync(ClientIdentity.Describe(socket));
    }

    private void CheckForUpdate()
    {
        Report(ClientMainLoadingStatus.CheckToNeedGoToUpdateClient);
        AddWaiter(new CSPingWaiter());
        // The waiter from SendSystemEvent ends here, since from now on UpdateClientInfo is judged
        // directly.
        CloseWaiter(typeof(CSMainGoToUpdateClient));
        // No information means no update. A status below STATUS_DOWNGRADE_APP lets the player
        // decline and go on; from that value on the window gets no callback but Leave.
        if (ClientContext.UpdateClientInfo is not { } update)
            m_state = States.LoadBattleBaseDictionary;
        else if (update.Status < GoToUpdateClient.STATUS_DOWNGRADE_APP)
            Push(new CSShowDialogWindow(Texts.Get(OptionalUpdateText), GUIDialogWindowType.Confirmation, Leave, Then(States.LoadBattleBaseDictionary)));
        else
            Push(new CSShowInformationWindow(Texts.Get(RequiredUpdateText), null, GUIDialogWindowType.Warning, Leave));

        void Leave()
        {
            DeviceInfo.OpenUrl(ClientContext.UpdateClientInfo!.Url);
            ToQuit();
        }
    }

    private void LoadBaseDictionary()
    {
        // Any other faction, 0 included, gets the Resistance dictionary.
        var resource = GetFractionId() == Fraction.CONFEDERATION_ID
            ? ClientContext.ConfederationBaseDictionaryInfo
            : ClientContext.ResistanceBaseDictionaryInfo;
        Run(
            ClientMainLoadingStatus.LoadBaseDictionary,
            new CSMainBaseDictionaryReceiver(resource!, m_authorizationCache, Then(States.OnlineProfile), OnFailed));
    }

    private void GoOnline()
    {
        Module.C2S_TREVIK_PARAMS(ZintraManager.getDeviceID(), "", "", "", "", "", "", "", "", "");
        Run(ClientMainLoadingStatus.OnlineProfile, new CSMainOnlineProfile(Then(States.ReceiveChangeEntities), OnFailed));
    }

    private void ReceiveUserConfiguration() => Run(ClientMainLoadingStatus.ReceiveUserConfiguration, new CSMainUserConfigurationReceiver(
        m_authorizationCache, m_pluginSettings, locale => m_locale = locale,
        () =>
        {
            m_state = States.Localization;
            // The receivers before this one were given the same cache, so it is saved after the
            // last of them.
            m_authorizationCache.Save();
        },
        OnFailed));

    /// <summary>The connection stays open.</summary>
    private void HandOver()
    {
        // Closed has no step, so a further Update does nothing, and Resume no longer reconnects.
        m_state = States.Closed;
        Network.ResetBuffers();
        Report(ClientMainLoadingStatus.SwitchToMainScene);
        ApplicationUtils.LoadScene(VyrScene.Main);
    }
}
