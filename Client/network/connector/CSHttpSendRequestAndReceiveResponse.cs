/*
 * Runs a single HTTP exchange whose content a derived class defines through GetRequestInfo and
 * ProcessResponse, and whose limits it can adjust by overriding the getters. OnStart builds the
 * loader, Update drives it until it is done, and the outcome goes to OnResponse or OnNoResponse.
 * Both end in ToCompleted or ToFailed, which close the state before they call out. Success runs
 * the action that ProcessResponse returned, while failure reaches the constructor's callback with
 * both an error and the download result.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.ember.network;

/// <summary>Sends one request over HTTP and reads the answer: a JSON object with "answer", true or false, and the text "message".</summary>
public abstract class CSHttpSendRequestAndReceiveResponse(
    string url, string shortUrl, Action<ConnectorStateErrors, WWWResourceDownloadingResult> onResourceLoaderFailed) : AbstractConnectorState
{
    /// <summary>
    /// Owned by this state: created in OnStart, disposed in OnEnd. It stays null if the request
    /// couldn't be built, and Update then does nothing.
    /// </summary>
    private WWWResourceLoader? m_wwwLoader;

    public override string StateToString() => "Wait (url='" + url + "')";

    public override void OnStart()
    {
        // Covers the derived class's GetRequestInfo and getters too, so an exception in them
        // becomes an ordinary failure instead of leaving the state waiting without a loader.
        try
        {
            var info = GetRequestInfo();
            SCDebug.Info(GetType().Name + "::" + info.RequestDescrStr + " (url=" + url + ", sendSize=" + info.PostSize + ")");
            m_wwwLoader = new WWWResourceLoader(url, shortUrl, WWWResourceType.NoHtmlText, info.PostData)
            {
                AttemptCount = GetAttemptCount(),
                RedownloadingInterval = GetRequestRetryInterval(),
                UploadingTimeout = GetRequestUploadTimeout(),
                UploadingDurationInactivity = GetRequestUploadDurationInactivity(),
                DownloadingTimeout = GetResponseLoadTimeout(),
                DownloadingDurationInactivity = GetResponseLoadDurationInactivity(),
                IgnoreErrors = GetIgnoreErrors(),
            };
        }
        catch (Exception error)
        {
            SCDebug.Exception(GetType().Name + "::Could not create POST request", error);
            ToFailed(ConnectorStateErrors.Failed, WWWResourceDownloadingResult.Failed, null);
        }
    }

    public override void OnEnd()
    {
        m_wwwLoader?.Dispose();
        m_wwwLoader = null;
    }

    public override void Update()
    {
        if (m_wwwLoader is not { } loader)
            return;
        // The loader has no drive of its own here; without this call on each Update it wouldn't be
        // moved on.
        loader.Update();
        if (!loader.IsDone)
            return;
        if (loader.Result == WWWResourceDownloadingResult.Success)
            OnResponse(loader.Text);
        else
            OnNoResponse(loader.Result);
    }

    protected abstract RequestInfo GetRequestInfo();

    protected virtual int GetAttemptCount() => 1;

    protected virtual int GetRequestRetryInterval() => ClientConfiguration.HttpRequestRetryInterval;

    protected virtual int GetRequestUploadTimeout() => ClientConfiguration.HttpRequestUploadTimeout;

    protected virtual int GetRequestUploadDurationInactivity() => ClientConfiguration.HttpRequestUploadDurationInactivity;

    protected virtual int GetResponseLoadTimeout() => ClientConfiguration.HttpResponseLoadTimeout;

    protected virtual int GetResponseLoadDurationInactivity() => ClientConfiguration.HttpResponseLoadDurationInactivity;

    protected virtual WWWResourceLoaderIgnoreErrors GetIgnoreErrors() => WWWResourceLoaderIgnoreErrors.DnsError | WWWResourceLoaderIgnoreErrors.Warning;

    /// <summary>Reads the text "message" of an accepted request.</summary>
    protected abstract ResponseResult ProcessResponse(string message);

    private void OnResponse(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            SCDebug.Warning(GetType().Name + "::Response is empty");
            // The download result is Success here and in the other failures of this method, since
            // the transfer worked and only the content was at fault. Receivers must therefore look
            // at the error, not at the result alone.
            ToFailed(ConnectorStateErrors.BadServerAnswer, WWWResourceDownloadingResult.Success, null);
            return;
        }
        SCDebug.Info(GetType().Name + "::Response received (text=" + text + ")");
        ResponseResult result;
        try
        {
            // Valid JSON that isn't an object, such as an array or the literal null, throws here
            // and ends in the general catch as BadServerAnswer.
            var response = JsonNode.Parse(text)!.AsObject();
            // Read before "message", so a rejection needs no message and ProcessResponse sees only
            // accepted answers.
            if (!JsonUtils.GetFieldValue(response, "answer", value => value.GetValue<bool>()))
            {
                SCDebug.Error(GetType().Name + "::Request rejected");
                ToFailed(ConnectorStateErrors.Denied, WWWResourceDownloadingResult.Success, null);
                return;
            }
            // Called inside the try, so whatever ProcessResponse throws is reported as
            // BadServerAnswer as well.
            result = ProcessResponse(JsonUtils.GetFieldValue(response, "message", value => value.GetValue<string>()));
        }
        catch (JsonUtils.InvalidFieldValue error)
        {
            SCDebug.Error(GetType().Name + "::Invalid response", error.Parameters);
            ToFailed(ConnectorStateErrors.BadServerAnswer, WWWResourceDownloadingResult.Success, null);
            return;
        }
        catch (Exception error)
        {
            SCDebug.Exception(GetType().Name + "::Invalid response", error);
            ToFailed(ConnectorStateErrors.BadServerAnswer, WWWResourceDownloadingResult.Success, null);
            return;
        }
        // Outside the try, so an exception from the follow-up action isn't mistaken for a bad
        // answer. An accepted request can still fail here, when ProcessResponse returns another
        // status.
        if (result.Status == ConnectorStateErrors.Success)
            ToCompleted(result);
        else
            ToFailed(result.Status, WWWResourceDownloadingResult.Success, result.Message);
    }

    private void OnNoResponse(WWWResourceDownloadingResult result)
    {
        var message = GetType().Name + "::Response was not received (result=" + result + ")";
        // Negative results are logged as information only, the others as warnings; ConvertResult
        // draws a line at zero too.
        if (result < 0)
            SCDebug.Info(message);
        else
            SCDebug.Warning(message);
        ToFailed(ConvertResult(result), result, null);
    }

    /// <summary>
    /// The arms are tried from the top, so the two named connection results must stay before the
    /// &lt; 0 arm, or a negative one among them would come out as LoadingResourceTroubles. Results
    /// that are neither named nor negative become LoadingResourceFailed.
    /// </summary>
    internal static ConnectorStateErrors ConvertResult(WWWResourceDownloadingResult result) => result switch
    {
        WWWResourceDownloadingResult.ConnectionError or WWWResourceDownloadingResult.ServerUnavailable => ConnectorStateErrors.ConnectionNotEstablished,
        < 0 => ConnectorStateErrors.LoadingResourceTroubles,
        WWWResourceDownloadingResult.DnsError => ConnectorStateErrors.InternetTroubles,
        WWWResourceDownloadingResult.InternetProviderReplaceResource => ConnectorStateErrors.InternetProviderReplaceResource,
        _ => ConnectorStateErrors.LoadingResourceFailed,
    };

    private void ToCompleted(ResponseResult result)
    {
        // If the state has been ended in the meantime, for example while ProcessResponse ran,
        // neither the action nor the failure callback may follow.
        if (InternalState == InternalConnectorState.Ended)
            return;
        SCDebug.Info(GetType().Name + ".ToCompleted::" + result.Message);
        Close();
        result.Action.SCSafeInvoke();
    }

    /// <summary>
    /// The message goes only to the log; the callback receives just the error and the download
    /// result.
    /// </summary>
    private void ToFailed(ConnectorStateErrors error, WWWResourceDownloadingResult result, string? message)
    {
        if (InternalState == InternalConnectorState.Ended)
            return;
        LogFailure(error, ", downloadingResult=" + result + (message == null ? "" : ", message=" + message));
        Close();
        onResourceLoaderFailed.SCSafeInvoke(error, result);
    }

    /// <summary>What is to be sent; without data it is a GET.</summary>
    protected sealed record RequestInfo(WWWPostData? PostData = null, int PostSize = 0, string RequestDescrStr = "Send request");

    /// <param name="Action">What follows a success.</param>
    protected sealed record ResponseResult(ConnectorStateErrors Status, string Message, Action? Action);
}
