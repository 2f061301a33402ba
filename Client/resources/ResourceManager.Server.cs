/*
 * Fetches files over the connection to the game server. RequestFromServer sends the request, lists
 * the load and returns a routine that watches it until it is completed or its time is up. Answers
 * come in separately through the message dispatcher; the handler finds their load by file name,
 * decodes the data and ends the load. Initialize has to run before the first request, since it
 * binds the connection and the timeout checker.
 */
namespace com.stonecrow.common.resources;

// Files from the game server, over its connection.
public partial class ResourceManager
{
    // In the order in which their requests went out.
    private readonly List<ResourceLoad> m_resourceLoaders = [];
    private AbstractClientNetworkConnector? m_networkConnector;
    private CheckerWaitMessage? m_checkerWaitMessage;

    /// <summary>
    /// While this is false, waiting loads are not checked for a timeout. A bound connector also
    /// means that there is a checker, because Deinitialize clears both.
    /// </summary>
    private bool CanAnswersCome =>
        m_networkConnector != null && m_networkConnector is { ApplicationStatus: ApplicationEvent.Resume, SessionStatus: SessionEventType.SessionRestored };

    /// <summary>Uses the connector's server from now on, also for the loads that still wait.</summary>
    public void Initialize(AbstractClientNetworkConnector networkConnector)
    {
        // Takes the handler off the former connection before it is registered with the new one.
        Deinitialize();
        m_networkConnector = networkConnector;
        networkConnector.Network!.MessageDispatcher.Register(MessageTypes.RESOURCE_ANSWER, OnResourceAnswerMessageReceived);
        m_checkerWaitMessage = new CheckerWaitMessage(
            networkConnector, 0, ClientConfiguration.ResponseTimeout, ClientConfiguration.ResponseTimeoutInactivity, ClientConfiguration.LongResponseTimeout);
    }

    public void Deinitialize()
    {
        // The connector may have gone with its scene; its connection hasn't.
        if (m_checkerWaitMessage?.Network is { IsDisposed: false } network)
            network.MessageDispatcher.SafeUnregister(OnResourceAnswerMessageReceived);
        m_checkerWaitMessage = null;
        m_networkConnector = null;
    }

    /// <summary>
    /// Not an iterator itself, so the request goes out within the call. If no connector is bound,
    /// the exception reaches StartRemote, which ends the load as Failed.
    /// </summary>
    private IEnumerator RequestFromServer(ResourceLoad load)
    {
        m_networkConnector!.Network!.SendMessageAsync(new ResourceRequest { Resource = load.Resource });
        m_resourceLoaders.Add(load);
        return WaitForAnswer(load);
    }

    private IEnumerator WaitForAnswer(ResourceLoad load)
    {
        while (!load.IsCompleted)
        {
            if (CanAnswersCome)
                CheckTimeout(load);
            yield return null;
        }
        if (load.IsCancelled)
            SCDebug.WarningFmt("ResourceManager::Waiting ResourceAnswer was aborted (resource={0})", load.Resource);
        // The handler may have removed the load already, in which case this does nothing; after a
        // timeout it is still listed.
        m_resourceLoaders.Remove(load);
    }

    private void CheckTimeout(ResourceLoad load)
    {
        // One checker serves all the loads, so it needs the start time of this one before each
        // check.
        m_checkerWaitMessage!.SetStartWaitingTime(load.StartWaitingTime);
        var reason = m_checkerWaitMessage.Check();
        if (reason == TimeoutExpiredReason.HaveTime)
            return;
        SCDebug.Warning("ResourceManager::Server did not send ResourceAnswer (reason=" + reason
            + ", waitingTime=" + (Utils.GetMilliTicks() - load.StartWaitingTime) + ")");
        load.End(LoadResourceStatus.AnswerReceiveTimeout);
    }

    private void OnResourceAnswerMessageReceived(Message message)
    {
        const string NotHandled = "ResourceManager::Message ResourceAnswer is not handled";
        var answer = (ResourceAnswer)message;
        if (answer.Resource == null)
        {
            SCDebug.Error("ResourceManager::Received a bad ResourceAnswer: field 'Resource' is null");
            return;
        }
        // Finds the oldest request for the name, so two loads of one file are served by two
        // answers in turn.
        if (m_resourceLoaders.Find(waiting => waiting.Resource.Filename == answer.Resource.Filename) is not { } load)
        {
            SCDebug.Error(NotHandled + " (resource=" + answer.Resource + ")", NotHandled);
            return;
        }
        m_resourceLoaders.Remove(load);
        // A cancelled load stays listed until its routine runs again, so a late answer can still
        // meet it here.
        if (load.IsCompleted)
        {
            SCDebug.WarningFmt(NotHandled + " because waiting message has been aborted (resource={0})", load.Resource);
        }
        else if (answer.Data == null)
        {
            SCDebug.Error("ResourceManager::Received a bad ResourceAnswer: field 'Data' is null");
            load.End(LoadResourceStatus.BadServerResourceAnswer);
        }
        else
        {
            load.End(LoadWebResourceFromBuffer(load, ClientArrayUtils.SBytesToBytes(answer.Data), out var value), LoadResourceSource.Web, value);
        }
    }
}
