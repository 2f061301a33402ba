using System.Net;

namespace com.stonecrow.vyr.scenes.logon.gui;

public class GUILogonSelectServerPanel : GUILogonMagicalPanel
{
    [FromTemplate] private GUILogonSelectServerListAction m_selectServerListAction = null!;

    public override void OnClose(GUILogonMagicalPanelResult result) => m_selectServerListAction.OnClose(result);
}

/// <summary>Lets a developer choose another login server, which counts at once, and an account of his own, which has a folder of its own.</summary>
public class GUILogonSelectServerListAction : SceneComponent
{
    private const string LastServerKey = "LastServer";
    private const string DefaultAddress = "127.0.0.1:18080";
    private const string UsualServersText = "默认配置服";

    private static readonly (SocialPlatformType Type, string Label)[] m_plaform_types =
    [
        (SocialPlatformType.GameCenter, "Pellum登陆"),
        (SocialPlatformType.PlayGames, "Zemmo登陆"),
        (SocialPlatformType.Guest, "游客登陆"),
        (SocialPlatformType.Apple, "苹果登陆"),
    ];

    [FromTemplate] private UIDropDown m_popupList = null!;
    [FromTemplate] private UIDropDown m_plaform_popupList = null!;
    [FromTemplate] private UITextField m_editIp = null!;
    [FromTemplate] private UITextField m_socialProfileUUID = null!;
    [FromTemplate] private UILabel m_label = null!;

    private ForciblyGsXml? m_forciblyGsXml;

    /// <summary>The first rows of the list; the servers of the settings follow.</summary>
    private enum ServerListType
    {
        None,
        RemoteGsXmlSelectel,
        UserInput,
    }

    /// <summary>Takes a port after "localhost" or after an address in digits.</summary>
    public static NetworkAddress? TryParseAddress(string text) =>
        text.Split(':', StringSplitOptions.TrimEntries) is [var host, var portText] && ushort.TryParse(portText, out var port)
        && IPAddress.TryParse(host.Equals("localhost", StringComparison.OrdinalIgnoreCase) ? "127.0.0.1" : host, out var address)
            ? new NetworkAddress(address.ToString(), port)
            : null;

    /// <summary>The name becomes that of a folder.</summary>
    public static bool IsAccountName(string name) => name.All(letter => char.IsLetterOrDigit(letter) || letter is '_' or '-');

    public void OnClose(GUILogonMagicalPanelResult result)
    {
        SCDebug.Info("MagicalWindow." + result + "::forciblyGsXml=" + (m_forciblyGsXml?.ToString() ?? "default"));
        if (result == GUILogonMagicalPanelResult.Cancel)
            return;
        var isSaved = result == GUILogonMagicalPanelResult.SaveAndLogin;
        ClientServerAddressConfiguration.ForciblyAddresses = isSaved ? null : m_forciblyGsXml;
        if (isSaved && m_forciblyGsXml != null)
            ServerAddressHelper.SaveGsXmlForcedUrl(m_forciblyGsXml);
        else
            ServerAddressHelper.DeleteGsXmlForcedUrl();
        ClientServerAddressConfiguration.DoForciblyAddressesChanged();
        if (isSaved)
            UseAccount(m_socialProfileUUID.Value.Trim());
    }

    // Not before the window is first shown: an address here would take the place of the player's choice.
    protected override void OnFirstUpdate()
    {
        m_popupList.Items =
        [
            FixedTexts.Get(UsualServersText), FixedTexts.Get("Test servers"), FixedTexts.Get("Own address"), .. ClientConfiguration.DeveloperServers.Keys,
        ];
        m_popupList.Value = m_popupList.Items.ElementAtOrDefault(Preferences.GetInt(LastServerKey)) ?? m_popupList.Items[(int)ServerListType.None];
        m_plaform_popupList.Items = [.. m_plaform_types.Select(platform => FixedTexts.Get(platform.Label))];
        m_plaform_popupList.Value = m_plaform_popupList.Items[0];
        m_editIp.Value = DefaultAddress;
        m_socialProfileUUID.Value = Preferences.GetString(ClientConfiguration.Instance.PrefKeys.CustomAccount);
        m_popupList.Changed += OnItemChange;
        m_plaform_popupList.Changed += OnPlaformItemChange;
        m_editIp.Changed += OnEditIpItemChange;
        OnItemChange();
    }

    private static void UseAccount(string name)
    {
        if (name == "")
            return;
        if (!IsAccountName(name))
        {
            FloatingMessage.Show(FixedTexts.Get("An account's name may hold letters, digits, _ and - only."));
            return;
        }
        ClientConfiguration.Instance.SocialProfileUUID = name;
        ClientConfiguration.Instance.ClientPrefix = "usr_" + name;
        Preferences.SetString(ClientConfiguration.Instance.PrefKeys.CustomAccount, name);
    }

    private static string PrintFileContent(string name, List<NetworkAddress> addresses) => name.Replace("?", "\n?") + "\n" + string.Join('\n', addresses);

    private static string TakeTestServers(string url, string text)
    {
        try
        {
            if (XmlUtils.DeserializeFromString<RemoteServerAddresses>(text).LoginTestServers is not [_, ..] addresses)
                return "List in web file is empty";
            ClientConfiguration.Instance.Addresses = addresses;
            return PrintFileContent(url, addresses);
        }
        catch (Exception error)
        {
            const string Message = "An exception occurred during reading web file";
            SCDebug.Exception(Message + " (url='" + url + "')", Message, error);
            return Message;
        }
    }

    private void OnItemChange()
    {
        var choice = m_popupList.Items.IndexOf(m_popupList.Value);
        Preferences.SetInt(LastServerKey, choice);
        StopAllRoutines();
        m_forciblyGsXml = null;
        SetIp((ServerListType)choice, m_popupList.Value);
    }

    private void SetIp(ServerListType choice, string label)
    {
        m_label.Text = "";
        switch (choice)
        {
            case ServerListType.None:
                m_label.Text = "List of addresses is not selected";
                break;
            case ServerListType.RemoteGsXmlSelectel:
                m_forciblyGsXml = new ForciblyGsXml(label, ClientConfiguration.GSVersionFileRemoteUrls);
                StartRoutine(LoadWebGsXmlFile(m_forciblyGsXml.Url!));
                break;
            case >= ServerListType.UserInput:
                m_editIp.Value = ClientConfiguration.DeveloperServers.GetValueOrDefault(label, DefaultAddress);
                OnEditIpItemChange();
                break;
        }
    }

    private void OnEditIpItemChange()
    {
        var address = TryParseAddress(m_editIp.Value);
        m_editIp.Label!.Color = address == null ? Color.Red : Color.White;
        if (address == null)
            m_forciblyGsXml = null;
        else
            ClientConfiguration.Instance.Addresses = [address];
    }

    private void OnPlaformItemChange() => SDKCtrl.Instance!.m_social_type = m_plaform_types[m_plaform_popupList.Items.IndexOf(m_plaform_popupList.Value)].Type;

    private IEnumerator LoadWebGsXmlFile(string url)
    {
        m_label.Text = "Loading list...";
        using var loader = new WWWResourceLoader(FileUtils.NoCacheUrl(url), url, WWWResourceType.NoHtmlText, null)
        {
            AttemptCount = ClientConfiguration.DownloadingResourceAttemptCount,
            DownloadingTimeout = ClientConfiguration.DownloadingSmallResourceTimeout,
            IgnoreErrors = WWWResourceLoaderIgnoreErrors.ResourceNotFound | WWWResourceLoaderIgnoreErrors.DnsError,
        };
        yield return loader.LoadCoroutine();
        m_label.Text = loader.Text switch
        {
            null => "Downloading of the web file was failed (reason=" + loader.Result + ")",
            "" => "Web file is empty",
            var text => TakeTestServers(loader.Url, text),
        };
    }
}
