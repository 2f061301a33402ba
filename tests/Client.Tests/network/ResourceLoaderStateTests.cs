/*
 * Checks how the resource loader state turns load results into outcomes. Loader replaces the
 * loading itself with prepared results, which tests the rules for retrying and reporting without a
 * network. ServerLoader keeps the inherited loading and fetches from a TestServer. Both report
 * through the callbacks into the outcomes list, so a second report would show up as an extra
 * entry. The resource manager is static state, set in the constructor and cleared in Dispose.
 */
using com.stonecrow.common.network;
using com.stonecrow.common.resources;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages.authorization;
using Engine;

namespace Client.Tests.Networking;

/// <summary>
/// Shares the collection with other tests that use the engine, so none of them runs while the
/// static resource manager is set.
/// </summary>
[Collection("engine")]
public sealed class ResourceLoaderStateTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<ConnectorStateErrors> outcomes = [];

    public ResourceLoaderStateTests() => ClientContext.ResourceManager = new SceneObject("resources").AddComponent<ResourceManager>();

    public void Dispose()
    {
        ClientContext.ResourceManager = null;
        rig.Dispose();
    }

    /// <summary>
    /// A damaged copy from the cache is loaded once more, one from the web is not. With "bad good"
    /// the cached "bad" throws, the second load comes from the web and "good" succeeds; a "bad"
    /// from the web ends at once as BadResource. A refusal is no damage and is reported as it is,
    /// and a DeserializationException is not retried even from the cache.
    /// </summary>
    [Theory]
    [InlineData(LoadResourceStatus.UnzipException, LoadResourceSource.Cache, "good", ConnectorStateErrors.Success)]
    [InlineData(LoadResourceStatus.UnzipException, LoadResourceSource.Web, "", ConnectorStateErrors.BadResource)]
    [InlineData(LoadResourceStatus.Success, LoadResourceSource.Cache, "bad good", ConnectorStateErrors.Success)]
    [InlineData(LoadResourceStatus.Success, LoadResourceSource.Web, "bad", ConnectorStateErrors.BadResource)]
    [InlineData(LoadResourceStatus.Success, LoadResourceSource.Web, "refused", ConnectorStateErrors.Denied)]
    [InlineData(LoadResourceStatus.DeserializationException, LoadResourceSource.Cache, "", ConnectorStateErrors.SerializationError)]
    [InlineData(LoadResourceStatus.WebResourceNotFound, LoadResourceSource.Web, "", ConnectorStateErrors.LoadingResourceTroubles)]
    [InlineData(LoadResourceStatus.InternetProviderReplaceWebResource, LoadResourceSource.Web, "", ConnectorStateErrors.InternetProviderReplaceResource)]
    [InlineData(LoadResourceStatus.None, LoadResourceSource.Web, "", ConnectorStateErrors.Failed)]
    public void Bad_copies_are_replaced_and_failures_reported(LoadResourceStatus status,
        LoadResourceSource source, string contents, ConnectorStateErrors outcome)
    {
        rig.Add(new Loader(status, source, contents, () => outcomes.Add(ConnectorStateErrors.Success), outcomes.Add));
        // No run is needed before this check, because Loader delivers its results inside
        // StartLoading.
        Assert.Equal([outcome], outcomes);
        Assert.Equal("", rig.Connector.ConnectorsToString);
    }

    [Fact]
    public void The_owners_own_failure_is_no_second_outcome()
    {
        // The exception comes from the completion callback, after the resource was accepted. It
        // must be logged and must not reach onFailed, or the owner would hear of both success and
        // failure.
        rig.Add(new Loader(LoadResourceStatus.Success, LoadResourceSource.Web, "good", () => throw new InvalidOperationException("the owner's"), outcomes.Add));
        Assert.Empty(outcomes);
        Assert.Contains("the owner's", rig.Log.Last.Message);
    }

    [Fact]
    public void The_game_server_delivers()
    {
        using var server = new TestServer(handlers =>
        {
            handlers.Register<com.stonecrow.vyr.messages.LoginRequest>(TestServer.LetIn);
            // Any name but "file" is answered with null data, which the loader reports as
            // LoadingResourceFailed.
            handlers.Register<ResourceRequest>((connection, request) => connection.Send(
                new ResourceAnswer { Resource = request.Resource, Data = request.Resource.Filename == "file" ? [1, 2] : null }));
        });
        Assert.True(rig.Client.LogIn(server.Port));
        // The manager fetches through the connector, so it is initialized before the first loader
        // is added.
        ClientContext.ResourceManager!.Initialize(rig.Connector);
        rig.Run(1);
        byte[]? content = null;
        rig.Add(new ServerLoader("file", bytes => content = bytes, () => outcomes.Add(ConnectorStateErrors.Success), outcomes.Add));
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([1, 2], content);
        // Content keeps its old value here, as the failed load never reaches DoResourceLoaded.
        rig.Add(new ServerLoader("missing", bytes => content = bytes, () => outcomes.Add(ConnectorStateErrors.Success), outcomes.Add));
        rig.Run(() => outcomes.Count > 1);
        Assert.Equal(ConnectorStateErrors.LoadingResourceFailed, outcomes[1]);
    }

    /// <summary>
    /// Does not override StartLoading, so the request really goes through the resource manager to
    /// the server.
    /// </summary>
    private sealed class ServerLoader(string name, Action<byte[]> take, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractByteResourceLoader(new ResourceInfo(name, false, "1"), WWWResourceType.Binary, ResourceCategory.Replay, onCompleted, onFailed)
    {
        protected override void OnApplicationPauseEvent()
        {
        }

        protected override ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, byte[] resource)
        {
            take(resource);
            return ConnectorStateErrors.Success;
        }
    }

    /// <summary>The first load ends as told, the next one comes from the web.</summary>
    private sealed class Loader(LoadResourceStatus status, LoadResourceSource source, string contents, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractByteResourceLoader(new ResourceInfo("file", false, "1"), WWWResourceType.Binary, ResourceCategory.Replay, onCompleted, onFailed)
    {
        /// <summary>
        /// The initializer reads the constructor parameter, while the methods below see this field
        /// of the same name. Each word is used up by one call of DoResourceLoaded, so "bad good"
        /// serves two loads.
        /// </summary>
        private readonly Queue<string> contents = new(contents.Split(' '));
        private int loads;

        protected override void OnApplicationPauseEvent()
        {
        }

        protected override ILoadingResourceAsyncResult StartLoading(ResourceManager resourceManager)
        {
            // Only the first load uses the given status and source. A retry succeeds from the web,
            // so its outcome depends on the next word alone.
            var result = loads++ == 0
                ? new LoadResourceResult(status, source, ResourceInfo, null)
                : new LoadResourceResult(LoadResourceStatus.Success, LoadResourceSource.Web, ResourceInfo, null);
            // Reports before the handle is returned. The check of the contents is passed as a
            // callback, so the base class can skip it when the status is already a failure.
            OnResourceLoaded(result, () => DoResourceLoaded(result, []));
            return new Done();
        }

        /// <summary>
        /// An unknown word such as "bad" throws, as a parser would on damaged contents, whereas
        /// "refused" returns an error without throwing.
        /// </summary>
        protected override ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, byte[] resource) => contents.Dequeue() switch
        {
            "good" => ConnectorStateErrors.Success,
            "refused" => ConnectorStateErrors.Denied,
            _ => throw new FormatException(),
        };

        /// <summary>
        /// Handle for a load whose result was already delivered: it is complete from the start, and
        /// waiting on it is not supported.
        /// </summary>
        private sealed class Done : ILoadingResourceAsyncResult
        {
            public object? AsyncState => null;

            public System.Threading.WaitHandle AsyncWaitHandle => throw new NotSupportedException();

            public bool CompletedSynchronously => false;

            public float Progress => 1;

            public bool IsCompleted => true;
        }
    }
}
