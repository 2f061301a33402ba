/*
 * Checks how assets are found by name, loaded, shared and freed, from loose files and from
 * bundles. Each test writes its files into a temporary folder, calls Start to run a headless host
 * on it, and then asks the static Assets class or a BundleStore. Files have to be written before
 * Start, because name clashes are reported from there on. Requests move on when the host steps,
 * which Wait does until they end. Problems show up as lines in the host's ErrorLines or as the
 * request's Error.
 */
using System.IO;
using System.IO.Compression;
using System.Text;

namespace Engine.Tests;

public sealed class AssetTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    EngineHost? host;

    /// <summary>
    /// The host goes before the folder it reads from. It is null when a test fails before Start.
    /// </summary>
    public void Dispose()
    {
        host?.Dispose();
        Directory.Delete(folder, true);
    }

    void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    void Write(string path, byte[] content)
    {
        string file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }

    EngineHost Start() => host = new(new HeadlessPlatform(640, 480), folder);

    byte[] Picture(int size)
    {
        var picture = new Texture2D(size, size, new Color32[size * size]);
        return picture.EncodePng();
    }

    /// <summary>
    /// Folder and extension may both be wrong as long as the last name fits:
    /// somewhere/else/tree.bot.lua still finds a/tree.bot.xml. Without a known extension, .bot
    /// counts as part of the name. The picture named tank must not get in the way when a text is
    /// asked for.
    /// </summary>
    [Theory]
    [InlineData("a/tree.bot.xml", "first")]
    [InlineData("somewhere/else/tree.bot.lua", "first")]
    [InlineData("tree.bot", "first")]
    [InlineData("tank.txt", "second")]
    [InlineData("b/tank", "second")]
    [InlineData("nothing", null)]
    public void A_text_is_found_by_its_path_or_its_last_name(string path, string? text)
    {
        Write("a/tree.bot.xml", "first");
        Write("b/tank.txt", "second");
        Write("b/tank.png", Picture(3));
        Start();
        TextAsset? found = Assets.Load<TextAsset>(path);
        Assert.Equal(text, found == null ? null : found.Text);
    }

    [Fact]
    public void Kinds_live_side_by_side_and_stand_ins_come_last()
    {
        Write("b/tank.png", Picture(3));
        Write("b/tank.txt", "text");
        Write("sprites/flag.svg", "<svg width='7' height='5'><rect width='7' height='5' fill='#ff0000'/></svg>");
        // The fourth line can't be read. That costs the model it belongs to, while tank before it
        // still loads, and the error names file and line.
        Write("models.view", "model tank\n  group turret\nmodel broken\n  nonsense");
        Start();
        var standIn = new SceneObject("stand-in");
        // Asked when nothing else fits, with path and type. The same path as a Texture2D gets null
        // from it, and so does the caller.
        Assets.Missing = (path, type) => path == "x/unknown.prefab" && type == typeof(SceneObject) ? standIn : null;

        Assert.Equal(3, Assets.Load<Texture2D>("b/tank.png")!.Width);
        Assert.NotNull(Assets.Load<SceneObject>("Design/Interface/Prefab/tank.prefab")!.Transform.Find("turret"));
        Assert.Equal("water", Assets.Load<Material>("water")!.Name);
        Assert.Equal((7, 5), (Assets.Load<Texture>("flag")!.Width, Assets.Load<SpriteAtlas>("any")!["flag"]!.Height));
        Assert.Same(standIn, Assets.Load<SceneObject>("x/unknown.prefab"));
        Assert.True(Assets.Load<Material>("tank") == null && Assets.Load<Texture2D>("x/unknown.prefab") == null);
        Assert.True(Assets.Load<SceneObject>("broken") == null);
        Assert.Contains("models.view:4", Assert.Single(host!.ErrorLines));
    }

    [Fact]
    public void Names_that_are_not_clear_are_refused()
    {
        Write("a/x.txt", "a");
        Write("b/x.json", "b");
        Write("a/y.png", Picture(1));
        Write("b/y.svg", "<svg/>");
        Start();
        // Two pictures with one name are reported at the start. The two texts named x are not:
        // they become an error when the short name is asked for, and that load gives null.
        Assert.Equal("a/y.png and b/y.svg have the same name: one of them has to change.", Assert.Single(host!.ErrorLines));
        Assert.Equal("b", Assets.Load<TextAsset>("b/x.json")!.Text);
        Assert.True(Assets.Load<TextAsset>("x") == null);
        Assert.Equal("'x' may be a/x.txt or b/x.json: ask for one of them by its whole path.", host.ErrorLines[1]);
    }

    [Fact]
    public void Requests_end_in_a_later_frame_also_when_they_fail()
    {
        Write("a.txt", "text");
        Start();
        var ended = new List<AssetRequest>();
        AssetRequest good = Assets.LoadAsync("a", ended.Add);
        AssetRequest bad = Assets.LoadAsync("b", ended.Add);
        Assert.False(good.IsDone);
        // The callbacks run inside Step, in the order of the requests. A request that fails gets
        // its callback too, with Error set.
        host!.Step();
        host.Step();
        Assert.Equal([good, bad], ended);
        Assert.Equal("text", ((TextAsset)good.Result!).Text);
        Assert.Contains("'b'", bad.Error!.Message);
    }

    [Fact]
    public void What_is_unused_is_freed_and_what_is_used_stays()
    {
        Write("used.png", Picture(2));
        Write("unused.png", Picture(2));
        Start();
        Texture2D used = Assets.Load<Texture2D>("used")!;
        int copy = used.Handle, unused = Use("unused");
        // Reading Handle is what makes the copy in the render system: one for used and three from
        // Use.
        Assert.Equal(4, host!.RenderSystem.Copies.Count);
        Assets.UnloadUnused();
        Assert.Equal((1, copy), (host.RenderSystem.Copies.Count, used.Handle));
        Assert.Same(used, Assets.Load<Texture2D>("used"));
        // Another instance id shows that the file was loaded anew and not taken from memory.
        Assert.NotEqual(unused, Use("unused"));
        Assets.Unload("used.png");
        // The variable still holds the object. An unloaded asset compares equal to null through
        // its own operator, so Assert.Null, which looks at the reference, would fail here.
        Assert.True(used == null);

        // Beside it something painted and something built, as a battle's ground is.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static int Use(string name)
        {
            // The references have to end with this call, or the assets would count as used. That
            // is why it must not be inlined and hands back a number instead of the asset.
            Asset[] assets = [Assets.Load<Texture2D>(name)!, new Texture2D(1, 1), new Mesh()];
            foreach (Asset asset in assets)
                _ = asset.Handle;
            return assets[0].InstanceId;
        }
    }

    [Fact]
    public void Bundles_come_with_what_they_need()
    {
        // ui and base need each other, so loading has to cope with a circle. An entry ending in a
        // slash covers a folder, another one a single file: Lua/one.txt.bak belongs to no bundle.
        // The entry gone has nothing on disk.
        Write("store/manifest.json", """{ "ui": { "Needs": ["base"], "Assets": ["Design/", "Lua/one.txt"] }, "base": { "Needs": ["ui"], "Assets": ["Design/Base/"] }, "gone": {} }""");
        Write("store/ui/Design/page.txt", "page");
        // A bundle may be a folder, as ui is, or one packed file that goes through the store's
        // decoding function.
        Write("store/base", Turn(Zip("Design/Base/x.txt", "packed")));
        Write("other/free.txt", "free");
        Start();
        var store = new BundleStore(Path.Combine(folder, "store/manifest.json"), Path.Combine(folder, "store"), Turn);

        // Design/ of ui fits this path as well, but the longer Design/Base/ wins.
        Assert.True(store.TryMap("Design/Base/x.txt", out string bundle, out string asset) && (bundle, asset) == ("base", "Design/Base/x.txt"));
        Assert.False(store.TryMap("Lua/one.txt.bak", out _, out _));
        BundleRequest both = Wait(store.Load(["ui"]));
        // Bundles lists what was asked for, not base, which came along.
        Assert.Equal("page", both.Bundles.Single().Load<TextAsset>("page")!.Text);
        Assert.Equal("packed", ((TextAsset)Wait(store.LoadAsset("Design/Base/x.txt")).Result!).Text);
        Assert.Equal("free", ((TextAsset)Wait(store.LoadAsset("free")).Result!).Text);
        Assert.IsAssignableFrom<IOException>(Wait(store.Load(["gone"])).Error);
        Assert.Contains("'unknown'", Wait(store.Load(["ui", "unknown"])).Error!.Message);

        AssetBundle ui = both.Bundles[0];
        // A resident bundle outlives Unload: the next load returns the same object. Once that is
        // taken back, Unload ends it and a load makes a new one.
        store.SetResident("ui", true);
        store.Unload("ui");
        Assert.Same(ui, Wait(store.Load(["ui"])).Bundles[0]);
        store.SetResident("ui", false);
        store.Unload("ui");
        Assert.True(ui == null);
        Assert.NotSame(ui, Wait(store.Load(["ui"])).Bundles[0]);
        // Failed requests carry their error themselves and write no error line, unlike Open below.
        Assert.Empty(host!.ErrorLines);
        Assert.True(AssetBundle.Open([1, 2, 3]) == null);
        Assert.Single(host.ErrorLines);
    }

    /// <summary>
    /// Steps up to 1000 frames, with a pause for work on other threads. A failed request is done
    /// too, so callers look at Error themselves.
    /// </summary>
    T Wait<T>(T request) where T : AsyncRequest
    {
        for (int i = 0; i < 1000 && !request.IsDone; i++)
        {
            host!.Step();
            System.Threading.Thread.Sleep(1);
        }
        Assert.True(request.IsDone);
        return request;
    }

    /// <summary>
    /// Flips all bits, so a second call restores the data: 1 becomes 254 and then 1 again. One
    /// function can therefore both pack and unpack.
    /// </summary>
    static byte[] Turn(byte[] data) => data.Select(b => (byte)~b).ToArray();

    static byte[] Zip(string path, string text)
    {
        var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, true))
        using (Stream stream = archive.CreateEntry(path).Open())
            stream.Write(Encoding.UTF8.GetBytes(text));
        // Taken after the archive is closed, since closing writes the zip's directory of entries.
        return file.ToArray();
    }
}
