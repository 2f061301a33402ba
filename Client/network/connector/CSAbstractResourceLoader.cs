/*
 * Runs a load through the resource manager as a connector state and tells the owner how it ended.
 * OnStart calls Load, which lets the subclass begin the work in StartLoading; the manager's
 * callback then comes back through OnResourceLoaded. There the load status and the subclass's
 * verdict become one error code, which decides between completion, failure and another load from
 * the web. m_loadingAsyncResult holds the handle of a load still running, so that Cancel can stop
 * it. The two subclasses differ in the kind of load they start and in the error they give for an
 * unreadable object.
 */
namespace com.stonecrow.ember.network;

/// <summary>Loads one resource of the game. A bad copy in the cache is replaced without a word.</summary>
public abstract class CSAbstractResourceLoader(ResourceInfo resourceInfo, Action onRequestCompleted, RequestFailedDelegate onRequestFailed)
    : AbstractConnectorState
{
    /// <summary>
    /// Set anew by each Load, so a reload from the web counts its waiting time from zero.
    /// </summary>
    private long m_startWaitingTime;
    /// <summary>
    /// Null when no load is waiting for its callback, which lets Cancel be called repeatedly
    /// without effect.
    /// </summary>
    private ILoadingResourceAsyncResult? m_loadingAsyncResult;

    public ResourceInfo ResourceInfo => resourceInfo;

    private static ResourceManager ResourceManager => ClientContext.ResourceManager!;

    private long WaitingTime => Utils.GetMilliTicks() - m_startWaitingTime;

    public override string StateToString() => DescribeWait(WaitingTime);

    public override void OnStart() => Load();

    public override void OnEnd() => Cancel();

    public override void Update() => Network.ProcessingOneReceivedMessage();

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        switch (eventType)
        {
            case NetworkEventType.SerializationError:
                ToFailed(ConnectorStateErrors.SerializationError);
                break;
            case NetworkEventType.ConnectionError:
                // Both outcomes of the check report ConnectionBroken; the failure only waits until
                // the check has called back.
                CheckInternet(() => ToFailed(ConnectorStateErrors.ConnectionBroken), () => ToFailed(ConnectorStateErrors.ConnectionBroken));
                break;
            default:
                ToFailed(ConnectorStateErrors.Failed);
                break;
        }
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        // The hook has to run first, because HandleApplicationEvent gets ToFailed as its callback
        // and may end the state.
        if (appEvent == ApplicationEvent.Pause)
            OnApplicationPauseEvent();
        HandleApplicationEvent(appEvent, ToFailed);
    }

    protected abstract ILoadingResourceAsyncResult StartLoading(ResourceManager resourceManager);

    /// <summary>Called before a pause closes the connection.</summary>
    protected abstract void OnApplicationPauseEvent();

    /// <summary>Goes on with what the resource manager says.</summary>
    /// <param name="use">Takes the resource, or says what is wrong with it.</param>
    protected void OnResourceLoaded(LoadResourceResult result, Func<ConnectorStateErrors> use)
    {
        // The load is over once it calls back. Clearing the handle first keeps the Cancel calls
        // further down from cancelling a finished load.
        m_loadingAsyncResult = null;
        // The subclass sees the resource only on Success, which is why StartLoading can pass the
        // bytes on as not null. Example: an UnzipException from the cache becomes BadResource and
        // leads to a reload; the same status from another source goes to ToBadResource.
        var error = result.Status == LoadResourceStatus.Success ? Use(use) : ConvertStatus(result);
        if (error == ConnectorStateErrors.Success)
            ToCompleted();
        else if (error != ConnectorStateErrors.BadResource)
            ToFailed(error);
        else if (result.Source == LoadResourceSource.Cache)
            ToReloadFromWeb();
        else
            ToBadResource(result.Status);
    }

    /// <summary>The error of an object that can't be read.</summary>
    protected abstract ConnectorStateErrors GetDeserializationError(LoadResourceSource source);

    /// <summary>
    /// An exception thrown while the subclass takes the resource counts as a bad resource, so a
    /// cached copy that makes it throw is removed and loaded again.
    /// </summary>
    private ConnectorStateErrors Use(Func<ConnectorStateErrors> use)
    {
        try
        {
            return use();
        }
        catch (Exception error)
        {
            SCDebug.Exception(GetType().Name + ".OnResourceLoaded", error);
            return ConnectorStateErrors.BadResource;
        }
    }

    private ConnectorStateErrors ConvertStatus(LoadResourceResult result)
    {
        switch (result.Status)
        {
            case LoadResourceStatus.BadResourceInfo or LoadResourceStatus.BadServerResourceAnswer or LoadResourceStatus.Failed:
                return ConnectorStateErrors.LoadingResourceFailed;
            // Compares by number: a status added between these two ends of the enum is treated as
            // a loading trouble too.
            case (>= LoadResourceStatus.WebResourceServerConnectionError and <= LoadResourceStatus.WebResourceDownloadInterrupted)
                or LoadResourceStatus.AnswerReceiveTimeout:
                return ConnectorStateErrors.LoadingResourceTroubles;
            case LoadResourceStatus.InternetProviderReplaceWebResource:
                return ConnectorStateErrors.InternetProviderReplaceResource;
            case LoadResourceStatus.UnzipException:
                return ConnectorStateErrors.BadResource;
            case LoadResourceStatus.DeserializationException:
                // The subclasses here return codes other than BadResource, so OnResourceLoaded
                // reports an unreadable object to the owner and doesn't reload it.
                return GetDeserializationError(result.Source);
            default:
                SCDebug.Error("Illegal status=" + result.Status);
                return ConnectorStateErrors.Failed;
        }
    }

    private void Load()
    {
        m_startWaitingTime = Utils.GetMilliTicks();
        try
        {
            // What the cache holds calls back at once, and may have started the next load already.
            var loading = StartLoading(ResourceManager);
            // When a bad cached copy calls back inside StartLoading, the nested Load has already
            // stored its own handle. Storing the finished outer one would overwrite it, and Cancel
            // would miss the running load.
            if (!loading.IsCompleted)
                m_loadingAsyncResult = loading;
        }
        catch (Exception error)
        {
            // A callback that comes at once runs inside this try, so an exception from the owner's
            // onRequestCompleted lands here as well; ToFailed then finds the state ended and
            // returns.
            SCDebug.Exception(error);
            ToFailed(ConnectorStateErrors.Failed);
        }
    }

    private void Cancel()
    {
        if (m_loadingAsyncResult != null)
            ResourceManager.CancelLoadingResourceAsync(m_loadingAsyncResult);
        m_loadingAsyncResult = null;
    }

    private void ToReloadFromWeb()
    {
        SCDebug.Warning(GetType().Name + ".ToReloadFromWeb");
        Cancel();
        // Must come before Load, or the same bad copy would be found in the cache again.
        ResourceManager.RemoveResource(resourceInfo);
        Load();
    }

    /// <summary>What doesn't inflate was never stored; anything else that is bad was.</summary>
    private void ToBadResource(LoadResourceStatus status)
    {
        // Success here means that the load went well but the subclass refused the content or
        // threw, so the stored copy has to go. With UnzipException there is nothing to remove.
        if (status == LoadResourceStatus.Success)
            ResourceManager.RemoveResource(resourceInfo);
        ToFailed(ConnectorStateErrors.BadResource);
    }

    private void ToCompleted()
    {
        Cancel();
        // The state is closed before the owner hears of it, so the owner's callback can go on to
        // other work without this state still being active.
        Close();
        onRequestCompleted();
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        // The owner's own failure doesn't undo what it was told.
        if (InternalState == InternalConnectorState.Ended)
            return;
        LogFailure(error);
        Cancel();
        Close();
        onRequestFailed(error);
    }
}

/// <summary>Hands over the bytes of a resource.</summary>
public abstract class CSAbstractByteResourceLoader(
    ResourceInfo resourceInfo, WWWResourceType expectedResourceType, ResourceCategory resourceCategory,
    Action onRequestCompleted, RequestFailedDelegate onRequestFailed)
    : CSAbstractResourceLoader(resourceInfo, onRequestCompleted, onRequestFailed)
{
    /// <summary>Success, <see cref="ConnectorStateErrors.BadResource"/> to refuse the resource, or an error that ends the state.</summary>
    protected abstract ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, byte[] resource);

    protected override ILoadingResourceAsyncResult StartLoading(ResourceManager resourceManager) => resourceManager.LoadByteResourceAsync(
        ResourceInfo, null, expectedResourceType, resourceCategory, (result, bytes) => OnResourceLoaded(result, () => DoResourceLoaded(result, bytes!)));

    protected override ConnectorStateErrors GetDeserializationError(LoadResourceSource source) => ConnectorStateErrors.SerializationError;
}

/// <summary>Hands over the object that a resource holds.</summary>
public abstract class CSAbstractSerializableResourceLoader<T>(
    ResourceInfo resourceInfo, ResourceCategory resourceCategory, Action onRequestCompleted, RequestFailedDelegate onRequestFailed)
    : CSAbstractResourceLoader(resourceInfo, onRequestCompleted, onRequestFailed)
    where T : class, StoneCrowSerializable
{
    /// <summary>Success, <see cref="ConnectorStateErrors.BadResource"/> to refuse the resource, or an error that ends the state.</summary>
    protected abstract ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, T resource);

    protected override ILoadingResourceAsyncResult StartLoading(ResourceManager resourceManager) => resourceManager.LoadSerializableResourceAsync<T>(
        ResourceInfo, null, resourceCategory, (result, obj) => OnResourceLoaded(result, () => DoResourceLoaded(result, extensions.Extensions.Cast<T>(obj))));

    /// <summary>
    /// Tells a damaged cached object from one that came damaged from elsewhere, so the owner can
    /// treat them differently.
    /// </summary>
    protected override ConnectorStateErrors GetDeserializationError(LoadResourceSource source) =>
        source == LoadResourceSource.Cache ? ConnectorStateErrors.CacheResourceSerializationError : ConnectorStateErrors.SerializationError;
}
