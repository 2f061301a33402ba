/*
 * Finds the game server and connects to it. The first state posts a JSON request to a login server
 * through a pushed CSLoginToLoginServer, whose answer gives the game server's addresses and the
 * social server's. The last state then tries a list of such addresses in order until one accepts.
 * Each state reports its end once through a callback, after closing itself, and failures on the
 * way either lead to another attempt or end the search.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.logon.network;

public delegate void ServerAddressesDelegate(List<NetworkAddress> privateServerAddresses, NetworkAddress socialServerAddress);

/// <summary>
/// Asks the login server of the chosen zone where its game server is, several times, and then the player what to do.
/// Without a choice it asks the first login server of the configuration file, once.
/// </summary>
public class CSGetPrivateServerAddress(ServerAddressesDelegate onConnectionCompleted, RequestFailedDelegate onConnectionFailed) : CSAbstractCallbackState
{
    /// <summary>
    /// The question comes when the count exceeds this, so the chosen server is asked four times:
    /// failures one to three lead to another request, the fourth to the dialog.
    /// </summary>
    private const int Repeats = 3;
    private const string OtherServerQuestion = "连接服务器失败，是否换个服务器？";

    /// <summary>
    /// Gathers a line for each failed request, so that the one critical report at the end tells of
    /// them all.
    /// </summary>
    private readonly StringBuilder m_log = new();
    private int m_fail_count;

    private bool IsAskingPlayer => m_fail_count > Repeats;

    /// <summary>
    /// Starts one request per call and relies on the pushed state to hold back further calls until
    /// it is done. While the player is being asked it does nothing, or new requests would start
    /// behind the dialog.
    /// </summary>
    public override void Update()
    {
        if (IsAskingPlayer)
            return;
        // The pattern fails for a null list as well as for an empty one, and then the
        // configuration file's servers are tried.
        if (ClientConfiguration.Instance.Addresses is [var chosen, ..])
            Login(chosen, OnLoginFailed);
        else if (ClientLogonContext.m_gsXmlContent?.LoginServers is [var first, ..])
            Login(first, ToFailed);
        else
            ToFailed();
    }

    /// <summary>
    /// The line is logged before onFailed runs, because ToFailed puts the log into its report.
    /// </summary>
    private void Login(NetworkAddress address, Action onFailed) => Push(new CSLoginToLoginServer("http://" + address + "/LOGIN", ToCompleted, (error, result) =>
    {
        m_log.AppendLine(address + " - " + error + " | " + result);
        onFailed();
    }));

    private void OnLoginFailed()
    {
        m_fail_count++;
        if (IsAskingPlayer)
            NetworkConnector.DialogWindow.Show(
                FixedTexts.Get(OtherServerQuestion), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, OnBindDialogWindowAction);
    }

    /// <summary>
    /// Any result but Ok quits the program, so closing the dialog in another way does too.
    /// </summary>
    private void OnBindDialogWindowAction(GUIDialogWindowActionArgs answer)
    {
        if (answer.Result == GUIDialogWindowResult.Ok)
            ToFailed();
        else
            ApplicationUtils.Quit();
    }

    private void ToCompleted(List<NetworkAddress> addresses, NetworkAddress socialAddress)
    {
        Close();
        onConnectionCompleted(addresses, socialAddress);
    }

    private void ToFailed()
    {
        SCDebug.Critical(GetType().Name + ".ToFailed", new ClientEventPairList
        {
            { CEParamNameS.Error, ConnectorStateErrors.Failed }, { CEParamNameS.Log, m_log.ToString() },
        });
        Close();
        onConnectionFailed(ConnectorStateErrors.Failed);
    }
}

/// <summary>One request to one login server.</summary>
public class CSLoginToLoginServer(string url, ServerAddressesDelegate onSuccess, Action<ConnectorStateErrors, WWWResourceDownloadingResult> onFailed)
    : CSHttpSendRequestAndReceiveResponse(url, url, onFailed)
{
    public override void OnNetworkEvent(NetworkEventType eventType)
    {
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }

    protected override RequestInfo GetRequestInfo()
    {
        var body = Encoding.UTF8.GetBytes(new JsonObject
        {
            ["bundleVersion"] = ClientIdentity.Version,
            ["buildNumber"] = ClientIdentity.BuildNumber,
            ["protocolVersion"] = ReleaseProtocol.PROTOCOL_VERSION,
            ["clientToken"] = ClientContext.ClientToken,
            ["platform"] = SCSystemInfo.Platform,
            ["duid"] = SCSystemInfo.GetDeviceUID(),
            ["gameSessionId"] = SCSystemInfo.GameSessionId,
            ["countryCode"] = SCSystemInfo.Country,
        }.ToJsonString());
        // The length is that of the UTF-8 bytes, which can exceed the number of characters.
        return new RequestInfo(new WWWPostData(body), body.Length, "Send request to Login Server");
    }

    protected override ResponseResult ProcessResponse(string message)
    {
        var answer = JsonNode.Parse(message)!.AsObject();
        var mode = Read<string>("serverMode");
        // Addresses are read only in NORMAL mode. PREVENTION gets an error of its own, and any
        // other mode becomes Denied.
        if (mode != "NORMAL")
        {
            var error = mode == "PREVENTION" ? ConnectorStateErrors.DeniedByServerPreventionMode : ConnectorStateErrors.Denied;
            return new(error, "The server is in " + mode + " mode", null);
        }
        // If the ip and the domain name are the same text, the list holds one address instead of
        // two, and the same host isn't tried twice.
        var hosts = new[] { Read<string>("ip"), Read<string>("domainName") }.Distinct();
        List<NetworkAddress> addresses = [.. hosts.Select(host => new NetworkAddress(host, Read<short>("port")))];
        var social = new NetworkAddress(Read<string>("ssIP"), Read<short>("ssPort"));
        return new(
            ConnectorStateErrors.Success, "Private Server addresses=" + ClientArrayUtils.ToString(addresses) + ", Social Server address=" + social,
            () => onSuccess(addresses, social));

        T Read<T>(string name) => JsonUtils.GetFieldValue(answer, name, value => value.GetValue<T>());
    }
}

/// <summary>Connects to the first of the addresses that answers. A server that speaks another protocol ends the search.</summary>
public class CSListBasedEstablishConnection(List<NetworkAddress> addresses, Action<NetworkAddress> onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractCallbackState
{
    /// <summary>
    /// The address being tried; ToCompleted reads it to tell the caller which one has answered.
    /// </summary>
    private int m_index;

    public override string StateToString() => $"Wait ({m_index + 1}/{addresses.Count})";

    public override void OnStart() => Connect(0, ConnectorStateErrors.Failed);

    /// <summary>
    /// With two addresses, a plain failure of the first calls this with 1, and a failure of the
    /// second with 2, which ends the search with the second's error. A SerializationError or
    /// BadServerAnswer ends it at once, even with addresses left. An empty list fails straight from
    /// OnStart with Failed.
    /// </summary>
    private void Connect(int index, ConnectorStateErrors lastError)
    {
        if (index < addresses.Count && lastError is not (ConnectorStateErrors.SerializationError or ConnectorStateErrors.BadServerAnswer))
        {
            m_index = index;
            Push(new CSEstablishConnection(
                addresses[index], true, true, ClientConfiguration.ConnectToPrivateServerAttemptCount, ToCompleted, (error, _) => Connect(index + 1, error)));
            return;
        }
        LogFailure(lastError);
        Close();
        onFailed(lastError);
    }

    private void ToCompleted()
    {
        Close();
        onCompleted(addresses[m_index]);
    }
}
