/*
 * Tests whether the internet is reachable by requesting the configured game server addresses one
 * after another and taking the first sign of data as proof. StartChecking sends one request and
 * Update polls it; an error or a timeout goes through ToIterationFailed to the next address, and
 * after the last one ToFailed pushes a warning window. Closing that window runs ToRetry, which
 * begins again at the first address. A derived class can change what is requested by overriding
 * StartRequest and DisposeRequests.
 */
namespace com.stonecrow.ember.network;

public delegate void InternetAvailableDelegate(CheckInternetAvailableResult result);

/// <summary>
/// Finds out by downloading a known file whether the internet can be reached. While it can't, the player
/// is told so, and every closing of that message starts a new try.
/// </summary>
public class CSCheckOldInternetAvailable(InternetAvailableDelegate onInternetAvailable) : AbstractConnectorState
{
    private long m_sendRequestTime;
    private int m_index;
    /// <summary>
    /// Null while no request is running, which makes Update idle, for example while the warning
    /// window is shown.
    /// </summary>
    private WebRequest? m_www;
    /// <summary>
    /// Stays AlreadyAvailable only if the first round succeeds. ToRetry changes it, so the receiver
    /// can tell that the connection was missing for a while.
    /// </summary>
    private CheckInternetAvailableResult m_checkResult = CheckInternetAvailableResult.AlreadyAvailable;

    protected virtual string UrlLabel => "url old";

    protected string Description => UrlLabel + "[" + (m_index + 1) + "/" + Urls.Length + "]='" + Url + "'";

    protected string Url { get; private set; } = "";

    private static string[] Urls => ClientConfiguration.GameServerRemoteUrls;

    public override string StateToString() => "Wait (" + Description + ")";

    public override void OnStart() => StartChecking(0);

    public override void OnEnd() => DisposeRequests();

    public override void Update()
    {
        if (m_www == null)
            return;
        if (m_www.isDoneWithTimeCheck())
        {
            if (m_www.ErrorText is not { } error)
            {
                ToCompleted(Description);
                return;
            }
            SCDebug.Warning("Downloading of the resource was failed (" + Description + ", error='" + error + "')");
            ToIterationFailed(ConnectorStateErrors.LoadingResourceFailed);
        }
        else if (m_www.progressWithTimeCheck() > 0)
        {
            // Progress above zero is enough, so a slow but working download doesn't run into the
            // timeout below.
            ToCompleted(Description);
        }
        else if (Utils.GetMilliTicks() - m_sendRequestTime >= ClientConfiguration.CheckingInternetAvailableTimeout)
        {
            SCDebug.Warning("The time allowed for downloading of the resource has expired (" + Description + ")");
            ToIterationFailed(ConnectorStateErrors.LoadingResourceTimeoutExpired);
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        // Without a later start time, the time spent in the pause would count towards the timeout
        // and could fail a healthy request at the next Update.
        if (appEvent == ApplicationEvent.Resume)
            m_sendRequestTime = Utils.ShiftStartTime(
                m_sendRequestTime, ClientConfiguration.CheckingInternetAvailableTimeout, ClientConfiguration.AdditionalTimeAfterApplicationResume);
    }

    protected virtual void StartRequest(string url) => StartDownload(FileUtils.NoCacheUrl(url));

    protected void StartDownload(string url) => m_www = WWWExtensions.Create(url, null, true);

    protected virtual void DisposeRequests()
    {
        m_www?.DisposeThreaded();
        m_www = null;
    }

    protected void ToRetry()
    {
        m_checkResult = CheckInternetAvailableResult.AvailabilityRestored;
        StartChecking(0);
    }

    protected void ToCompleted(string how)
    {
        SCDebug.Info("Internet is available (" + how + ")");
        Close();
        onInternetAvailable(m_checkResult);
    }

    private void StartChecking(int index)
    {
        // Dropping the previous request first keeps at most one alive and leaves the field null if
        // this round ends here.
        DisposeRequests();
        if (index >= Urls.Length)
        {
            // Reached when the address list is empty, since ToIterationFailed checks the bound
            // before it calls.
            ToFailed(ConnectorStateErrors.Failed);
            return;
        }
        m_sendRequestTime = Utils.GetMilliTicks();
        m_index = index;
        Url = Urls[index];
        try
        {
            StartRequest(Url);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            ToFailed(ConnectorStateErrors.Failed);
        }
    }

    private void ToIterationFailed(ConnectorStateErrors error)
    {
        // With three addresses, failures at index 0 and 1 start 1 and 2; at index 2 the test 3 < 3
        // is false, and the error of the last address is the one reported.
        if (m_index + 1 < Urls.Length)
            StartChecking(m_index + 1);
        else
            ToFailed(error);
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        SCDebug.Warning("Internet is not available (error=" + error + ", " + Description + ")");
        DisposeRequests();
        Push(new CSShowInformationWindow(
            Texts.Get(LocalizationStringIds.S1903),
            ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error),
            GUIDialogWindowType.Warning,
            ToRetry));
    }
}
