/*
 * Obtains the address file from the in-memory cache or, failing that, by downloading from each
 * address in turn until a text passes the caller's test. OnStart tries the cache; StartLoading
 * pushes a CSWebResourceLoader for one index, and its callbacks carry that index back to OnLoaded
 * or OnLoadingFailed. These finish, repeat the same address or step to the next one.
 */
namespace com.stonecrow.ember.network;

/// <summary>Gets the server address file from the first of several places whose text passes the test.</summary>
public class CSGSXMLLoader(
    string[] urls,
    int downloadingResourceTimeout,
    ResourceLoadTestDelegate onResourceLoadTest,
    ResourceLoadCompletedDelegate onResourceLoadCompleted,
    ResourceLoadFailedDelegate onResourceLoadFailed) : CSAbstractDownload
{
    private string m_url = "";

    public override string StateToString() => "Wait (url='" + m_url + "')";

    public override void OnStart()
    {
        if (!TryUseCache())
            StartLoading(0);
    }

    public override void Update()
    {
    }

    private bool TryUseCache()
    {
        if (!NetworkConnector.DataStorage.Get(DataStorageKey.GSXMLCache, out GSXMLCacheData cache))
            return false;
        // A cached text is good only while its address is still in the list. Otherwise both the
        // memory entry and the saved file are removed, so neither outlives a change of the
        // addresses.
        if (!urls.Contains(cache.Url))
        {
            NetworkConnector.DataStorage.Delete(DataStorageKey.GSXMLCache);
            ServerAddressHelper.DeleteGsXml();
            return false;
        }
        SCDebug.Info("The resource gs.xml loaded from ram cache (url='" + cache.Url + "')");
        // Only the text is cached, not the parsed data, so the test runs again to produce it. If
        // the text no longer passes, loading goes on and a good download overwrites the entry.
        if (!onResourceLoadTest(cache.Content, cache.Url, out var data))
            return false;
        ToCompleted(data, cache.Url);
        return true;
    }

    private void StartLoading(int index)
    {
        // Guards against an empty list; later steps check the bound in ToIterationFailed.
        if (index >= urls.Length)
        {
            ToFailed(ConnectorStateErrors.Failed);
            return;
        }
        // The altered address is used only for the request. The test, the cache and the callbacks
        // get the plain one, because TryUseCache looks it up in the list.
        m_url = FileUtils.NoCacheUrl(urls[index]);
        Push(new CSWebResourceLoader(
            m_url, urls[index], WWWResourceType.NoHtmlText, ResourceCategory.GsXml, downloadingResourceTimeout, WWWResourceLoaderIgnoreErrors.DnsError, false,
            text => OnLoaded(index, text), error => OnLoadingFailed(index, error)));
    }

    private void OnLoaded(int index, string text)
    {
        if (!onResourceLoadTest(text, urls[index], out var data))
        {
            ToIterationFailed(index, ConnectorStateErrors.LoadingResourceBadContent);
            return;
        }
        // Stored only after the test has passed, so a bad text can't replace a good one.
        NetworkConnector.DataStorage.Set(DataStorageKey.GSXMLCache, new GSXMLCacheData(text, urls[index]));
        ServerAddressHelper.SaveGsXml(text);
        ToCompleted(data, urls[index]);
    }

    private void OnLoadingFailed(int index, ConnectorStateErrors error)
    {
        switch (error)
        {
            // These stop the search at once, without trying the remaining addresses.
            case ConnectorStateErrors.Failed:
            case ConnectorStateErrors.SerializationError:
            case ConnectorStateErrors.InternetTroubles:
                ToFailed(error);
                break;
            case ConnectorStateErrors.ApplicationEventResume:
                // The download was interrupted by a pause, which says nothing about the address,
                // so the same index is tried again.
                StartLoading(index);
                break;
            case ConnectorStateErrors.LoadingResourceTroubles:
            case ConnectorStateErrors.LoadingResourceFailed:
            case ConnectorStateErrors.InternetProviderReplaceResource:
                ToIterationFailed(index, error);
                break;
            default:
                SCDebug.Error("Illegal error", new ClientEventPairList { { CEParamNameS.Error, error } });
                ToFailed(ConnectorStateErrors.Failed);
                break;
        }
    }

    private void ToIterationFailed(int index, ConnectorStateErrors error)
    {
        // With two addresses, a failure at index 0 starts index 1; a failure there gives 2 < 2,
        // false, and its error is reported for the whole list.
        if (index + 1 < urls.Length)
            StartLoading(index + 1);
        else
            ToFailed(error);
    }

    private void ToCompleted(object? data, string url)
    {
        Close();
        onResourceLoadCompleted(data, url);
    }

    protected override void ToFailed(ConnectorStateErrors error)
    {
        LogFailure(error);
        Close();
        onResourceLoadFailed(error, urls);
    }

    private sealed record GSXMLCacheData(string Content, string Url);
}
