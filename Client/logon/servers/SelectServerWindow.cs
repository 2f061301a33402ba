/*
 * Lets the player start on a server, pick another, read the notices or sign out. Show has
 * ServerListHelper parse the fetched list, picks a default server and then asks for the customer
 * service switch, the notices and the player's name, whose answers come later. Each choice, by
 * default or from ServerListWindow, goes through SureSelectServer, which writes the address and
 * the zone to the shared client state. OnUpdate watches the download of the notices and hands its
 * text to ServerNoticeWindow, which filters it by that zone.
 */
using System.Text.Json.Nodes;
using static com.stonecrow.vyr.platform.ServerListHelper;

namespace com.stonecrow.vyr.platform;

/// <summary>Shows the server that has been picked for the player, from which he starts. The choice is stored the moment it is made.</summary>
public class SelectServerWindow : SceneComponent
{
    private const string CustomerServiceId = "cslogin";
    private const int NoticeTimeout = 1000;
    private const string NoticeTitle = "提示", NoServerText = "找不到服务器", LogOutQuestion = "是否要注销当前账号？", NoNoticesText = "网络错误,获取公告失败!";

    [FromTemplate] private GUIButtonClickAction m_login_start = null!;
    [FromTemplate] private GUIButtonClickAction m_login_out = null!;
    [FromTemplate] private GUIButtonClickAction m_login_notice = null!;
    [FromTemplate] private GUIButtonClickAction btn_cslogin = null!;
    [FromTemplate] private GUIButtonClickAction m_age12Btn = null!;
    [FromTemplate] private GUIButtonClickAction m_select_sever = null!;
    [FromTemplate] private Age12Window m_age12Window = null!;
    [FromTemplate] private ServerNoticeWindow m_noticeWindow = null!;
    [FromTemplate] private UILabel m_name_label = null!;
    [FromTemplate] private UISprite m_state = null!;
    [FromTemplate] private UILabel m_state_label = null!;
    [FromTemplate] private UILabel m_server_name = null!;

    private Action? m_onCloseAction;
    /// <summary>
    /// The record chosen last. Start judges by it whether the player may enter.
    /// </summary>
    private JsonObject? m_data;
    /// <summary>
    /// Null unless a download is running. There is one at a time: GetNotice disposes of the former
    /// before it starts the next.
    /// </summary>
    private WWWResourceLoader? m_wwwLoader;
    /// <summary>
    /// Belongs to the latest request for notices. If the player clicks the button while the unasked
    /// download still runs, this turns false and the panel opens even when it has nothing to show.
    /// </summary>
    private bool isAuto;

    private static LogonScreen Screen => ClientLogonContext.Screen;

    public void Show(Action onCloseAction)
    {
        // Must come first, as it refills the lists that the count below and the default choice
        // read.
        initServerData(ServerListWindow.m_server_list_content);
        m_onCloseAction = onCloseAction;
        SceneObject.SetActive(true);
        m_noticeWindow.SetActive(false);
        if (GetServerList().Count == 0)
        {
            // Both actions quit the client. The return is needed as well, because the default
            // choice takes the last element of the list and would fail on an empty one.
            Screen.CommonDialog.ShowConfirmWithClose(FixedTexts.Get(NoticeTitle), FixedTexts.Get(NoServerText), ApplicationUtils.Quit, ApplicationUtils.Quit);
            return;
        }
        // Sets the zone by which the notices are filtered. The filter runs when the text arrives,
        // so it goes by the server chosen at that moment.
        loadDefaultServerName();
        // Nothing that the player needs to start waits for these.
        HarvaneAPI.GetConfig(CustomerServiceId, OnCustomerServiceSwitch);
        GetNotice(true);
        setNickName();
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The record has to come from the current list. Its number is found by reference, and a record
    /// that isn't in the list, such as one from an earlier parse, would be shown as number 1.
    /// </summary>
    public void SureSelectServer(JsonObject server)
    {
        m_data = server;
        ClientConfiguration.Instance.Addresses = [new NetworkAddress(server.Text("ip"), server.Number("port"))];
        ClientContext.ZoneID = server.Number("id");
        m_state.SpriteName = server.StateSprite;
        // Any state but smooth and full is shown as maintenance, so a closed server that this
        // account may still enter looks the same.
        m_state_label.Text = FixedTexts.Get(server.State switch
        {
            ServerState.Smooth => "[49c16b]流畅[-]",
            ServerState.Full => "[da2a20]爆满[-]",
            _ => "[8a9cc9]维护[-]",
        });
        // The suffix gives the format a second place: for a guest, the third server of the list
        // becomes "游客3区", two spaces and its name. For a kind of sign-in that ZoneFormat doesn't
        // know, the label stays empty.
        m_server_name.Text = string.Format(ZoneFormat("  {1}"), GetSerIndexByData(server), server.Text("name"));
    }

    protected override void OnCreated()
    {
        m_login_start.OnClickAction = Start;
        m_login_out.OnClickAction = () => Screen.CommonDialog.Show(FixedTexts.Get(NoticeTitle), FixedTexts.Get(LogOutQuestion), ComplaintAction);
        m_login_notice.OnClickAction = () => GetNotice(false);
        m_select_sever.OnClickAction = () => Screen.ServerListWindow.Show(SureSelectServer);
        btn_cslogin.OnClickAction = () => LuaManager.Instance.OpenCustomerService(CustomerServiceId);
        m_age12Btn.OnClickAction = m_age12Window.Show;
    }

    /// <summary>
    /// Show asks for the name only once, and in vain while the platform has none. This event makes
    /// setNickName try again, as long as the window is enabled.
    /// </summary>
    protected override void OnEnabled() => EventManager.AddListener(EventID.TARNELGetName, UpDateName);

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.TARNELGetName, UpDateName);

    protected override void OnDestroyed() => m_wwwLoader?.Dispose();

    protected override void OnUpdate()
    {
        m_wwwLoader?.Update();
        if (m_wwwLoader is not { IsDone: true } loader)
            return;
        // Cleared before the result is handled, so that the next frame doesn't handle it again and
        // nothing else disposes of it. The using block disposes of the loader even if the handler
        // throws.
        m_wwwLoader = null;
        using (loader)
            OnFileLoadComplete(loader);
    }

    private void OnFileLoadComplete(WWWResourceLoader loader)
    {
        if (loader.Text is { } text)
        {
            m_noticeWindow.SetData(text, isAuto);
            return;
        }
        LogUtils.LogError("load maintenance_notice file failed!" + loader.Result + " url=" + loader.Url);
        FloatingMessage.Show(FixedTexts.Get(NoNoticesText));
    }

    /// <summary>
    /// The server played on last wins, then the first recommended one, then the last of the list,
    /// which is sorted by id. With servers 1, 2 and 3, none played on and 2 recommended, it is 2;
    /// with none recommended, it is 3.
    /// </summary>
    private void loadDefaultServerName() =>
        SureSelectServer(GetMYLoginServerList().FirstOrDefault() ?? GetServerList().Find(server => server.IsRecommended) ?? GetServerList()[^1]);

    private void Start()
    {
        // A full server doesn't refuse anybody, and the login flag of the record overrides closure
        // and maintenance.
        var refusal = m_data == null || m_data.IsOpenToPlayer ? null : m_data.State switch
        {
            ServerState.Closed => "服务器已关闭!",
            ServerState.Maintenance => "服务器维护中，请你稍后尝试",
            _ => null,
        };
        if (refusal != null)
            FloatingMessage.Show(FixedTexts.Get(refusal));
        else
            m_onCloseAction.SCSafeInvoke();
    }

    /// <summary>The player has confirmed that he wants to sign out.</summary>
    private void ComplaintAction()
    {
        // The same action as for a start, run before the sign-out, so whatever is passed to Show
        // has to suit both.
        m_onCloseAction.SCSafeInvoke();
        GUIMainSettingsCentralPanel.loginOut();
    }

    private void OnCustomerServiceSwitch(ConfigData? entry)
    {
        // A missing entry counts as switched off and hides the button.
        if (btn_cslogin != null)
            btn_cslogin.SceneObject.SetActive(entry?.IsOpen() == true);
    }

    /// <param name="isUnasked">The panel then stays closed when there is nothing to read.</param>
    private void GetNotice(bool isUnasked)
    {
        isAuto = isUnasked;
        if (ClientLogonContext.m_gsXmlContent?.LoginNotice is not { } url)
            return;
        m_wwwLoader?.Dispose();
        m_wwwLoader = new WWWResourceLoader(url, WWWResourceType.NoHtmlText, null)
        {
            AttemptCount = ClientConfiguration.DownloadingResourceAttemptCount,
            DownloadingTimeout = NoticeTimeout,
        };
    }

    private void UpDateName(Dictionary<string, object?>? args) => setNickName();

    /// <summary>The name that the platform knows is shown as the server lets it be shown.</summary>
    private void setNickName()
    {
        // Without a name nothing is sent and the label keeps its text.
        if (SDKCtrl.Instance!.user_name is not { Length: > 0 } name)
            return;
        // The label takes the name from the answer, not the one that was sent. Building the body
        // as a JsonObject escapes quotes and other special characters in the name.
        ClientLogonContext.NetworkConnector!.ConnectorStateAdd(new CSHttPPostData(
            ClientConfiguration.checkNameUrl, new JsonObject { ["name"] = name }.ToJsonString(),
            answer => m_name_label.Text = JsonNode.Parse(answer)!["name"]!.ToString(), null));
    }
}
