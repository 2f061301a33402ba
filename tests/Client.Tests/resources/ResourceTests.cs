/*
 * These tests check how the client's resource code opens encrypted bundles, stores downloads and
 * checks them against a manifest. The constructor starts a headless engine on a fresh temporary
 * folder, and a test then puts files there or offers them over HTTP from a bare socket or a local
 * game server. Loads make progress only while the engine is stepped, so a test starts one and then
 * calls Run, which steps the host until a condition holds. Keys, manifest and resource manager sit
 * in static members, which Dispose clears for the next test.
 */
using System.IO;
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Client.Tests.Networking;
using com.stonecrow.common.logging;
using com.stonecrow.common.resources;
using com.stonecrow.common.utils;
using com.stonecrow.ember.assets;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.ember.assets;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.scenes.main;
using Engine;
using LocalServer;

namespace Client.Tests.Resources;

[Collection("engine")]
public sealed class ResourceTests : IDisposable
{
    /// <summary>
    /// Both are 16 ASCII characters and so give 16 bytes: an AES-128 key and an initialisation
    /// vector of one AES block. Changing the length of Iv would make EncryptCbc throw.
    /// </summary>
    private const string Key = "sixteen letters.", Iv = "and sixteen more";

    private readonly string content = Directory.CreateTempSubdirectory().FullName;
    private readonly LogCapture log = new(DebugLevel.Warning);
    private readonly EngineHost host;
    private readonly ResourceManager manager;

    /// <summary>
    /// Both manifest files are written before the host is created on the folder, so they are in
    /// place from its first access. The manager is added last because its scene object belongs to
    /// the running engine.
    /// </summary>
    public ResourceTests()
    {
        File.WriteAllText(Path.Combine(content, AssetBundleUtils.BuiltInResourcesManifestHashFilename), "older");
        File.WriteAllText(Path.Combine(content, AssetBundleUtils.ResourcesManifestFilename), "<resourcesManifest><resources /></resourcesManifest>");
        host = new EngineHost(new HeadlessPlatform(1280, 720), content);
        manager = new SceneObject("resources").AddComponent<ResourceManager>();
    }

    /// <summary>
    /// The static settings outlive the instance, so they are cleared here, or the next test would
    /// start with this one's keys and manifest. The host goes before the folder that it was given
    /// as content.
    /// </summary>
    public void Dispose()
    {
        (ClientConfiguration.BundleKey, ClientConfiguration.BundleIv, ClientContext.ResourceManager) = ("", "", null);
        AssetBundleUtils.RemoteManifest = null;
        host.Dispose();
        log.Dispose();
        Directory.Delete(content, true);
    }

    /// <summary>
    /// The second key is also 16 characters long, so it is a valid AES key and the case fails on
    /// the content, not on the key's length. A null text means that nothing may be loaded.
    /// </summary>
    [Theory]
    [InlineData(Key, "from the bundle")]
    [InlineData("some other key..", null)]
    public void An_encrypted_bundle_opens_with_what_it_needs(string key, string? text)
    {
        foreach (string bundle in new[] { "story", "base" })
            File.WriteAllBytes(Path.Combine(content, bundle), Encrypt(Zip($"texts/{bundle}.txt", "from the bundle")));
        Directory.CreateDirectory(Path.Combine(content, "bundles"));
        // The asset is listed under story, which names base under Needs, so opening it involves
        // both encrypted files.
        File.WriteAllText(Path.Combine(content, "bundles/manifest.json"), """{ "story": { "Needs": ["base"], "Assets": ["texts/story.txt"] }, "base": {} }""");
        (ClientConfiguration.BundleKey, ClientConfiguration.BundleIv) = (key, Iv);

        string? loaded = null;
        ResourceMgr.Instance.LoadAssetAsync("texts/story.txt", asset => loaded = ((TextAsset)asset).Text);
        // With the wrong key loaded has to stay null, so only an error line can end the wait
        // before the time runs out.
        Run(() => loaded != null || host.ErrorLines.Count > 0);

        Assert.Equal(text, loaded);
    }

    /// <summary>
    /// The status is that of the download, while the error column also decides whether the resource
    /// may be found in the cache afterwards. The last row shows the difference: the download of
    /// "/outside" succeeds, yet storing it is refused and logged.
    /// </summary>
    [Theory]
    [InlineData("file", "whole", LoadResourceStatus.Success, null)]
    [InlineData("file", "cut", LoadResourceStatus.WebResourceDownloadInterrupted, "Downloading of the resource was failed")]
    [InlineData("file", "too large", LoadResourceStatus.WebResourceDownloadInterrupted, "Downloading of the resource was failed")]
    [InlineData("file", "bomb", LoadResourceStatus.UnzipException, "Unable to unzip resource")]
    [InlineData("../../outside", "whole", LoadResourceStatus.BadResourceInfo, "Bad requested resource")]
    [InlineData("/outside", "whole", LoadResourceStatus.Success, "Unable to get of directory name for the resource file")]
    public void Only_a_sound_download_is_kept_and_only_inside_the_cache(string name, string kind, LoadResourceStatus status, string? error)
    {
        // 70 << 20 is 73,400,320 zero bytes, which deflate to a small fraction of that. So the
        // bomb is short on the wire and grows only when it is unpacked; the other kinds hold 100
        // bytes.
        byte[] body = Deflate(new byte[kind == "bomb" ? 70 << 20 : 100]);
        // "cut" promises one byte more than is sent before the connection closes, and "too large"
        // promises 1 << 30 bytes, which is 1 GiB. The other kinds promise the true length.
        using var web = Serve(body, kind switch { "cut" => body.Length + 1, "too large" => 1 << 30, _ => body.Length });
        var resource = new ResourceInfo(name, true, "first");
        (manager.IsRemoteServer, manager.ResourceRepositories) = (true, [$"http://{web.LocalEndpoint}/a/b/"]);

        LoadResourceResult? result = null;
        manager.LoadByteResourceAsync(resource, null, WWWResourceType.Binary, default, (ended, _) => result = ended);
        Run(() => result != null);

        Assert.Equal(status, result!.Value.Status);
        if (error != null)
            Assert.Contains(log.Entries, entry => entry.Message.Contains(error));
        // Reading back must succeed exactly when no error was expected, which ties what is kept to
        // a sound download.
        Assert.Equal(error == null, manager.LoadByteResource(resource, true, out _) == LoadResourceStatus.Success);
        // The search covers the data folder with its subfolders, so a file called "outside" may
        // not turn up at any depth there.
        Assert.Empty(Directory.GetFiles(Folders.Data, "outside", SearchOption.AllDirectories));
        // The name is the same but the last argument differs from "first", so a stored copy must
        // not be passed off as another version.
        Assert.NotEqual(LoadResourceStatus.Success, manager.LoadByteResource(new ResourceInfo(name, true, "second"), true, out _));
    }

    /// <summary>
    /// The first row matches in size and sum. The others spoil one of them each, a size one byte
    /// too big or a wrong sum, and both have to end as InvalidCRC.
    /// </summary>
    [Theory]
    [InlineData(0, false, AssetBundleLoadResult.Success)]
    [InlineData(1, false, AssetBundleLoadResult.InvalidCRC)]
    [InlineData(0, true, AssetBundleLoadResult.InvalidCRC)]
    public void A_downloaded_bundle_has_to_match_its_manifest(int moreBytes, bool hasOtherSum, AssetBundleLoadResult result)
    {
        // This bundle is a plain, unencrypted archive, and it enters the cache directly under the
        // name that the manifest uses below.
        byte[] bundle = Zip("text.txt", "new");
        manager.AddResource(new ResourceInfo("update", false, "1"), bundle);
        var manifest = new ResourceManifest
        {
            Filename = "update",
            Filesize = bundle.Length + moreBytes,
            CRC = AssetBundleUtils.ComputeHashSha256(hasOtherSum ? [] : bundle),
        };

        Assert.Equal(result, AssetBundleLoader.LoadAssetBundleFromCache(manifest, out var opened));
        Assert.Equal(result == AssetBundleLoadResult.Success, opened != null);
    }

    /// <summary>
    /// This goes the whole way: fetch the list, download what it names, then open story with its
    /// dependencies. The downloads don't depend on the key, so a wrong one shows only in the
    /// loader's result.
    /// </summary>
    [Theory]
    [InlineData(Key, AssetBundleLoadResult.Success)]
    [InlineData("some other key..", AssetBundleLoadResult.Failed)]
    public void Encrypted_bundles_come_from_the_servers_pages_with_what_they_need(string key, AssetBundleLoadResult result)
    {
        var settings = new ServerSettings { Port = 23500, HttpPort = 24500, DataFolder = Path.Combine(content, "server") };
        // story names base both directly and through rules, so the loader meets base twice. The
        // files are written before the server is created on the folder.
        Offer(Directory.CreateDirectory(Path.Combine(settings.DataFolder, "bundles")).FullName,
            ("story", ["rules", "base"]), ("rules", ["base"]), ("base", []));
        using var server = new GameServer(settings);
        (ClientConfiguration.BundleKey, ClientConfiguration.BundleIv, manager.IsRemoteServer) = (key, Iv, true);
        List<string> repositories = [$"{server.Address}bundles/5_linux/"];

        var list = new RemoteResourcesManifestLoader(repositories);
        manager.StartRoutine(list.Load());
        Run(() => list.RemoteManifest != null);
        // The static RemoteManifest is set in the same statement that starts one download per
        // listed bundle, and both come before the loader is asked for story.
        var loads = (AssetBundleUtils.RemoteManifest = list.RemoteManifest)!.Resources.ConvertAll(bundle => manager.LoadByteResourceAsync(
            AssetBundlesCacheMissDeterminant.InfoOf(bundle), null, WWWResourceType.Binary, ResourceCategory.AssetBundle, repositories, (_, _) => { }));
        // IsCompleted is also true for a load that failed, so this waits only for the end of the
        // downloads. Whether they were any use is judged by the loader.
        Run(() => loads.TrueForAll(load => load.IsCompleted));
        using var loader = new AssetBundleCoroutineLoader(manager);
        loader.Load("story");
        Run(() => loader.IsDone);

        Assert.Equal(result, loader.Result);
        // Dependencies come before what needs them and base appears once: base, rules, then story
        // itself, which is appended here. Reading name.txt from each shows that the right content
        // was opened.
        if (result == AssetBundleLoadResult.Success)
            Assert.Equal(["base", "rules", "story"], loader.DependencyAssetBundles.Append(loader.AssetBundle!)
                .Select(bundle => bundle.Load<TextAsset>("name.txt")!.Text));
    }

    /// <summary>Each bundle holds its own name.</summary>
    private static void Offer(string folder, params (string Name, List<string> Needs)[] bundles)
    {
        var manifest = new ResourcesManifest();
        foreach (var (name, needs) in bundles)
        {
            byte[] file = Encrypt(Zip("name.txt", name));
            File.WriteAllBytes(Path.Combine(folder, name), file);
            // Size and sum are taken from the encrypted file, as that is what travels and what is
            // checked after the download.
            manifest.Resources.Add(new() { Filename = name, Filesize = file.Length, CRC = AssetBundleUtils.ComputeHashSha256(file), Dependencies = needs });
        }
        File.WriteAllText(Path.Combine(folder, AssetBundleUtils.ResourcesManifestFilename),
            XmlUtils.SerializeToString(manifest, new() { OmitXmlDeclaration = true }));
        // The text differs from the "older" that the constructor wrote as the built-in hash, so
        // the server's list doesn't pass for the one already there.
        File.WriteAllText(Path.Combine(folder, AssetBundleUtils.ResourcesManifestHashFilename), "newer");
    }

    /// <summary>
    /// The constant Key is used whatever key a test gives the client, so a wrong key is wrong only
    /// on the client's side. EncryptCbc pads with PKCS7 by default, so the plain bytes may have any
    /// length.
    /// </summary>
    private static byte[] Encrypt(byte[] plain)
    {
        using var cipher = Aes.Create();
        cipher.Key = Encoding.ASCII.GetBytes(Key);
        return cipher.EncryptCbc(plain, Encoding.ASCII.GetBytes(Iv));
    }

    /// <summary>
    /// The archive writes its directory when it is disposed, so the bytes are taken only after the
    /// using block. ToArray still works on a MemoryStream that has been closed.
    /// </summary>
    private static byte[] Zip(string path, string text)
    {
        var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
        using (var writer = new StreamWriter(archive.CreateEntry(path).Open()))
            writer.Write(text);
        return bytes.ToArray();
    }

    /// <summary>
    /// DeflateStream writes raw deflate data without a zlib or gzip header. It has to be disposed
    /// before ToArray, or the last block would be missing.
    /// </summary>
    private static byte[] Deflate(byte[] plain)
    {
        var bytes = new MemoryStream();
        using (var deflater = new DeflateStream(bytes, CompressionLevel.Fastest))
            deflater.Write(plain);
        return bytes.ToArray();
    }

    /// <summary>Answers every request with the body, whatever length it promises.</summary>
    private static TcpListener Serve(byte[] body, int promisedLength)
    {
        // Port 0 lets the system choose a free port, which the caller reads from LocalEndpoint.
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        Task.Run(async () =>
        {
            // Clients are served one after another, with a single read of up to 4096 bytes for the
            // request. The socket closes at the end of each round, which is how a reader learns
            // that a "cut" body is over. Disposing the listener makes the pending accept throw,
            // and that ends the loop.
            while (true)
            {
                using var client = await listener.AcceptSocketAsync();
                client.Receive(new byte[4096]);
                client.Send([.. Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: {promisedLength}\r\n\r\n"), .. body]);
            }
        });
        return listener;
    }

    /// <summary>
    /// The host is stepped before the condition is checked, so at least one step is made. The
    /// failure text is put together after the wait and therefore includes what was logged during
    /// it.
    /// </summary>
    private void Run(Func<bool> until) => Assert.True(SpinWait.SpinUntil(() =>
    {
        host.Step();
        return until();
    }, TestClient.Patience), string.Join("\n", log.Entries.Select(entry => entry.Message).Concat(host.ErrorLines)));
}
