/*
 * Puts a quick connectivity request in front of the inherited download check. StartRequest creates
 * the checker and Update drives it until it is done. A connection completes the state; otherwise
 * m_isOldMethod is set and ToRetry leads to the download.
 */
namespace com.stonecrow.ember.network;

/// <summary>Asks a page that only has to answer, and downloads a known file from the first time on that it doesn't.</summary>
public class CSCheckInternetAvailable(InternetAvailableDelegate onInternetAvailable) : CSCheckOldInternetAvailable(onInternetAvailable)
{
    private InternetConnectionChecker? m_internetConnectionChecker;
    private bool m_isOldMethod;

    protected override string UrlLabel => "url";

    public override void Update()
    {
        // Without a checker, before the first request or during a download, the base class does
        // the work.
        if (m_internetConnectionChecker is not { } checker)
        {
            base.Update();
            return;
        }
        checker.Update();
        if (!checker.IsDone)
            return;
        if (checker.IsConnected)
        {
            ToCompleted("Type: " + checker.Type);
            return;
        }
        SCDebug.Warning("Internet not found. Trying old method...");
        // Must be set before ToRetry and isn't reset, so later requests go straight to the
        // download.
        m_isOldMethod = true;
        ToRetry();
    }

    protected override void StartRequest(string url)
    {
        if (m_isOldMethod)
        {
            StartDownload(url);
            return;
        }
        m_internetConnectionChecker = new InternetConnectionChecker(CheckerType.Generate204, ClientConfiguration.ConnectivityCheckUrl);
        m_internetConnectionChecker.SendRequest();
    }

    protected override void DisposeRequests()
    {
        base.DisposeRequests();
        m_internetConnectionChecker?.Dispose();
        // The cleared field hands Update back to the base class.
        m_internetConnectionChecker = null;
    }
}
