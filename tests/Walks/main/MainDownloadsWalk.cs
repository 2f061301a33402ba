/*
 * Offers a signed script before the logon and then serves asset bundles from a small HTTP server
 * of its own. Offer fills the files that Answer hands out, and Answer counts the requests for
 * "maps". The steps build on that count: MeetBadBundles causes the first download,
 * CancelTheDownload waits for the second, and Play ends with the third, which succeeds.
 */
using System.IO;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;
using LocalServer.Web;

namespace Walks;

/// <summary>What an operator hands out after the game has shipped: a hot fix at the logon, and bundles before a battle.</summary>
internal sealed class MainDownloadsWalk : Walk
{
    private const string HotFix = """
        function GameMain.OpenLuaView(key) GameMain.ShowTip("Mended view " .. key) end
        CommonAnswer.RegisterNewCommand("TIPS", function(result) GameMain.ShowTip("Mended tip " .. result) end)
        function GameMain.CheckSystemIsOpen() return nothing.here end
        """;

    /// <summary>
    /// 3 &lt;&lt; 20 is 3,145,728 bytes, which the download window shows as "3.0 MB".
    /// </summary>
    private static readonly byte[] bundle = new byte[3 << 20];

    /// <summary>
    /// Shared between the walk and the HTTP server's handler, so both take the lock on it.
    /// </summary>
    private readonly Dictionary<string, Task<HttpReply>> files = [];
    /// <summary>
    /// Answer raises it under the lock, while the walk polls it without one; volatile lets the walk
    /// see the new value.
    /// </summary>
    private volatile int downloads;

    protected override void Play()
    {
        // Must come before the logon, which is when the client gets the script and checks it
        // against the key.
        OfferHotFix();
        StartAsNewPlayer();
        SkipGuide();
        SeeTheHotFix();

        using var repository = new HttpServer(Server.Address.Port + 20);
        repository.Serve(Answer);
        ClientConfiguration.UsesExternalAssets = true;
        ClientContext.ResourceManager!.IsRemoteServer = true;
        ClientContext.AssetBundlesRepositories = [Server.Address + "none", repository.Address.AbsoluteUri];
        Click("tabBattle");
        MeetBadBundles();
        CancelTheDownload();
        Offer("maps", Task.FromResult(HttpReply.File(bundle)));
        Click("missionInfo/startInitialButton");
        WaitForBattle();
        ExpectEqual(3, downloads, "the downloads of the bundle");
        ExpectEqual(UseAssetSource.Cache, AssetBundleLoader.GetAssetInfo("maps").Source, "where the bundle is taken from");
    }

    /// <summary>
    /// Makes a fresh key pair for each run, gives the client the public half and signs the UTF-8
    /// bytes of HotFix alone. A change to the text after signing would make the signature fail.
    /// </summary>
    private void OfferHotFix()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        ClientConfiguration.HotfixPublicKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        var signature = Convert.ToBase64String(key.SignData(
            Encoding.UTF8.GetBytes(HotFix), HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence));
        Server.Write("hotfix.lua", HotfixSignature.Prefix + signature + "\n" + HotFix);
    }

    /// <summary>Its last function is broken, and the game goes on all the same.</summary>
    private void SeeTheHotFix()
    {
        Click("btnAddPoint");
        WaitForText("Mended view 1013");
        Server.Do(world => world.PlayerOf(1)!.Push("TIPS", 7));
        WaitForText("Mended tip 7");
        ExpectError("chunk:4");
        Click("tabModes");
        Click("BtnBack");
        Expect(LogText.Contains("chunk:4"), "the log names the line");
    }

    /// <summary>
    /// Goes from no manifest at all, to a name that climbs out of its folder, to three bytes that
    /// match neither the listed size nor the hash. The first case works because nothing has been
    /// offered yet and Answer replies NotFound.
    /// </summary>
    private void MeetBadBundles()
    {
        ExpectError("EnsureCacheStuffing::result=");
        ExpectError("Downloading of the web resource was failed");
        ExpectError("Invalid loaded remote resource");
        ExpectError("Downloading of the resource was failed");
        ExpectError("leads out of its folder");
        BeRefused(AssetBundlesCachingResult.RemoteManifestNotFound);
        Offer("../../escaped", Task.FromResult(HttpReply.File(bundle)));
        BeRefused(AssetBundlesCachingResult.LoadRemoteResourceFailed);
        Offer("maps", Task.FromResult(HttpReply.File([1, 2, 3])));
        BeRefused(AssetBundlesCachingResult.InvalidLoadedRemoteResource);
    }

    private void BeRefused(AssetBundlesCachingResult result)
    {
        Click("missionInfo/startInitialButton");
        WaitForText("could not be downloaded");
        ClickText("OK");
        // The three callers expect three different results, so an entry left by an earlier refusal
        // can't satisfy this search.
        Expect(LogText.Contains("result=" + result), "the result is " + result);
    }

    private void CancelTheDownload()
    {
        // The reply stays open until the last line, so the download is sure to be still running
        // when it is cancelled. Setting the result afterwards releases the waiting request.
        var stalled = new TaskCompletionSource<HttpReply>();
        Offer("maps", stalled.Task);
        Click("missionInfo/startInitialButton");
        WaitForText("3.0 MB");
        WaitUntil("the download has begun", () => downloads == 2);
        Point("window_resource_loading/buttonCancel");
        Picture("download");
        Click("window_resource_loading/buttonCancel");
        WaitUntil("the run is over", () => LogText.Contains("result=UserAborted"));
        stalled.SetResult(HttpReply.NotFound);
    }

    /// <summary>A list that names only this bundle, and whatever the repository gives in its place.</summary>
    private void Offer(string name, Task<HttpReply> download)
    {
        // Size and hash are those of the full bundle whatever download is passed, which is how a
        // wrong reply gets found out.
        var list = $"""
            <resourcesManifest><resources>
              <resource filename="{name}" filesize="{bundle.Length}" crc="{AssetBundleUtils.ComputeHashSha256(bundle)}" />
            </resources></resourcesManifest>
            """;
        // One lock around all three entries keeps a request from meeting a new manifest beside an
        // old bundle.
        lock (files)
        {
            files[AssetBundleUtils.ResourcesManifestHashFilename] = Task.FromResult(new HttpReply(name));
            files[AssetBundleUtils.ResourcesManifestFilename] = Task.FromResult(new HttpReply(list));
            // Answer looks files up by the last part of the address, so "../../escaped" is stored
            // as "escaped".
            files[Path.GetFileName(name)] = download;
        }
    }

    private Task<HttpReply> Answer(HttpRequest request)
    {
        var name = Path.GetFileName(request.Url.AbsolutePath);
        lock (files)
        {
            downloads += name == "maps" ? 1 : 0;
            return files.GetValueOrDefault(name) ?? Task.FromResult(HttpReply.NotFound);
        }
    }
}
