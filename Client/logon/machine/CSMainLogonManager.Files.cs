/*
 * Loads three texts in turn, an audit list, a hotfix script and the server configuration, and
 * later posts for the list of game servers. Each step pushes a loader and leaves m_state alone
 * until the answer comes; success moves the state on, and a failed request goes through
 * RetryConnect, which waits and repeats the step or asks the player. The configuration must come
 * before the server list because it supplies the list's address, and the script before the
 * configuration because taking the configuration starts the Lua game.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.logon.network;

// What is fetched over HTTP before any server is chosen. All of it shares three automatic retries.
public partial class CSMainLogonManager
{
    private const int AutomaticRetries = 3, MillisecondsBeforeRetry = 1000;
    private const int DaysOfActivePlayer = 29;
    private const string IsNewInstallKey = "IsNewInstall";
    private const string SignedInText = "登录成功", NoticeTitle = "提示", NoServerListText = "获取服务器列表失败", NoAnswerQuestion = "获取服务器配置失败，是否重试？";

    private int m_retryCount;
    private bool m_needRegisterReport;

    /// <summary>
    /// Entries are compared whole and untrimmed: with version code 10, the list "10,12" matches,
    /// but "101,12" and "12, 10" don't.
    /// </summary>
    private static void CheckAudit(string versionCodes) =>
        ClientConfiguration.IsAudit = versionCodes != "" && versionCodes.Split(',').Contains(ZintraManager.GetPackageInfo("versionCode"));

    /// <summary>
    /// An empty or rejected script leaves HotFixContent as it was, and the walk goes on in both
    /// cases, since the loader's callback has already set the next state.
    /// </summary>
    private static void TakeHotfix(string script)
    {
        if (script == "")
            return;
        if (HotfixSignature.IsValid(script, ClientConfiguration.HotfixPublicKey))
            LuaManager.Instance.HotFixContent = script;
        else
            SCDebug.Error("The hot fix doesn't bear the operator's signature, so it is dropped");
    }

    private static void LoadGsXmlContent(string text)
    {
        try
        {
            var content = ClientLogonContext.m_gsXmlContent = XmlUtils.DeserializeFromString<RemoteServerAddresses>(text);
            // A null address or id list makes Trim throw; the assignments above it have then taken
            // effect and those below haven't.
            ClientConfiguration.getsServerListUrl = content.ServerUrl!.Trim(' ');
            ClientConfiguration.checkNameUrl = content.CheckNameUrl!.Trim(' ');
            ClientConfiguration.ChannelIds = content.ChannelIds!.Trim(' ').Split(',');
        }
        catch (Exception error)
        {
            SCDebug.Exception("CSGetPrivateServerAddress::Parse xml with exception", error);
        }
        // Stands outside the try, so the game is started even when the text couldn't be read.
        LuaManager.Instance.StartGame();
    }

    /// <summary>A registration counts as a new player's unless he has played before this install, or lately.</summary>
    private static bool CheckIsNewUser(JsonNode servers)
    {
        // Read before the next line overwrites it: despite the key's name, a stored 1 means that a
        // server list has been judged on this install before.
        var wasInstalled = Preferences.GetInt(IsNewInstallKey) == 1;
        Preferences.SetInt(IsNewInstallKey, 1);
        var logins = (servers as JsonArray ?? []).OfType<JsonObject>().Select(ServerListHelper.GetLastLogin).OfType<DateTime>().ToList();
        // Days holds whole days, so a login 29 days and 23 hours ago gives 29 and still counts as
        // recent, while 30 full days give 30 and don't.
        return logins.Count == 0 || (!wasInstalled && logins.TrueForAll(login => (GameClock.UtcNow.UtcDateTime - login).Days > DaysOfActivePlayer));
    }

    private static JsonNode? ParseServerList(string text)
    {
        try
        {
            return JsonNode.Parse(text);
        }
        catch (JsonException error)
        {
            SCDebug.Exception(error);
            return null;
        }
    }

    private void LoadAuditFile() =>
        LoadRemoteGxXml(ClientConfiguration.GSAuditFileUrls, CustomEvent.FinishLoadAuditFile, CheckAudit, States.WaitGsHotfixFile);

    private void LoadHotfixFile() =>
        LoadRemoteGxXml(ClientConfiguration.GSHotfixFileUrl, CustomEvent.FinishLoadHotFixFile, TakeHotfix, States.WaitGsConfigFile);

    private void LoadConfigFile() =>
        LoadRemoteGxXml(ClientConfiguration.GSVersionFileRemoteUrls, CustomEvent.FinishLoadGSFile, LoadGsXmlContent, States.CgPlay);

    private void LoadRemoteGxXml(string url, string finishEvent, Action<string> take, States next) => Push(new CSWebResourceLoader(
        FileUtils.NoCacheUrl(url), url, WWWResourceType.NoHtmlText, ResourceCategory.GsXml, ClientConfiguration.DownloadingSmallResourceTimeout,
        WWWResourceLoaderIgnoreErrors.DnsError, false,
        text =>
        {
            m_state = next;
            SDKCtrl.Instance!.TrackCustomEventFlow(finishEvent, "url", url, "");
            take(text);
        },
        error =>
        {
            SCDebug.Info("LoadRemoteGxXml error:" + error);
            RetryConnect(m_state);
        }));

    private void GetServerList()
    {
        // The player has picked a server already, so neither the message nor the request is
        // repeated; SelectServer then goes straight on.
        if (ClientLogonContext.m_skipSelectServerPanel)
        {
            m_state = States.SelectServerLogin;
            return;
        }
        ClientLogonContext.Screen.CommonMessage.ShowMessage(FixedTexts.Get(SignedInText));
        var serverData = new JsonObject
        {
            ["openid"] = SDKCtrl.Instance!.GetUserId(),
            ["type"] = (int)ServerListHelper.PlatformType,
            ["environmentType"] = int.TryParse(ZintraManager.GetPackageType(), out var type) ? type : 0,
        };
        SCDebug.Info("GetServerListUrls1 = " + ClientConfiguration.getsServerListUrl);
        Push(new CSHttPPostData(ClientConfiguration.getsServerListUrl, serverData.ToJsonString(), OnServerList, error =>
        {
            SCDebug.Error("服务器列表获取网络回调失败:" + error);
            // Without an address it takes the file that names it.
            RetryConnect(ClientConfiguration.getsServerListUrl == "" ? States.WaitGsConfigFile : States.GetServerList);
        }));
    }

    private void OnServerList(string text)
    {
        ServerListWindow.m_server_list_content = text;
        if (ParseServerList(text) is { } servers)
        {
            m_needRegisterReport = CheckIsNewUser(servers);
            m_state = States.SelectServerLogin;
            return;
        }
        m_state = States.Retry;
        ClientLogonContext.Screen.CommonDialog.ShowConfirmWithClose(
            FixedTexts.Get(NoticeTitle), FixedTexts.Get(NoServerListText), () => RetryConnect(States.GetServerList), ApplicationUtils.Quit);
    }

    private void RetryConnect(States state)
    {
        // The count runs across steps: two failures on the audit file and one on the server list
        // use up the three waits, and the fourth failure opens a dialog.
        if (m_retryCount++ < AutomaticRetries)
        {
            // Another window's server may have ended, and this one's needs a moment to take its place.
            Push(new CSDelayer(MillisecondsBeforeRetry, _ => m_state = state));
            return;
        }
        m_state = States.Retry;
        if (ServerAddressHelper.OwnServerFault is { } fault)
        {
            connector.DialogWindow.Show(FixedTexts.Format("The game's server can't start on this computer.\n{0}||||Quit", fault),
                GUIDialogWindowButtons.Ok, FeedbackNotificatorHelper.VibroWarning, _ => ApplicationUtils.Quit());
            return;
        }
        connector.DialogWindow.Show(FixedTexts.Get(NoAnswerQuestion), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, answer =>
        {
            // After Ok the count starts from zero, so the call below waits a second and uses up
            // the first of three new tries.
            m_retryCount = 0;
            if (answer.Result == GUIDialogWindowResult.Ok)
                RetryConnect(state);
            else
                ApplicationUtils.Quit();
        });
    }
}
