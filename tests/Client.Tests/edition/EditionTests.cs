/*
 * Tests helpers of the client that stand apart from the battle: the rating of graphics chips, the
 * log file, downloads, file tools, the shared string builder and splitting. Each test gets a new
 * headless engine and a capture of logged errors, which the file test also reads to tell silent
 * failures from reported ones. Downloads come from a local web server and move on only while Run
 * steps the engine.
 */
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.edition;
using Core;
using Engine;
using LocalServer.Web;
using Performance;
using static Performance.DeviceQuality;

namespace Client.Tests.Edition;

[Collection("engine")]
public sealed class EditionTests : IDisposable
{
    /// <summary>
    /// Fields are set up in this order, so errors logged while the engine starts are caught too;
    /// Dispose goes the other way round.
    /// </summary>
    private readonly LogCapture log = new(DebugLevel.Error);
    private readonly EngineHost host = EngineHost.Headless();

    public void Dispose()
    {
        host.Dispose();
        log.Dispose();
    }

    /// <summary>
    /// 1500 is the least memory at which the chip's name counts; at 1499 every chip here is rated
    /// low. The semicolon at the end of the first list adds an empty name, which must be rated low
    /// as well.
    /// </summary>
    [Theory]
    [InlineData(Low, "Adreno (TM) 405;Adreno (TM) 505;Adreno;PowerVR SGX 544;Mali-T880;Mali-400 MP;ARM Mali-G76;NVIDIA Tegra 2;Vivante GC1000;llvmpipe;")]
    [InlineData(Middle, "Adreno (TM) 430;Adreno (TM) 506;PowerVR SGX 544MP;PowerVR SGX 544 MP2;PowerVR SGX 554MP4;PowerVR G6200;NVIDIA Tegra 3;NVIDIA Tegra X1")]
    [InlineData(High, "Adreno (TM) 540;PowerVR Rogue GE8320;PowerVR GE8320;PowerVR G6430;Mali-G76;NVIDIA Tegra 4;NVIDIA Tegra K1")]
    public void Chips_are_rated_by_their_names_when_there_is_memory_enough(DeviceQuality rating, string chips) =>
        Assert.All(chips.Split(';'), chip =>
            Assert.Equal((rating, Low), (DeviceDetector.EvaluateAndroid(1500, chip), DeviceDetector.EvaluateAndroid(1499, chip))));

    [Fact]
    public void Two_starts_in_a_second_keep_both_logs_and_only_forced_lines_get_into_them()
    {
        // Both rounds normally fall within one second, so a file name made from the time alone
        // would let the second log replace or join the first.
        foreach (string line in new[] { "first", "second" })
        {
            LogEmber.Instance.Init();
            LogUtils.LogError("dropped");
            LogUtils.LogFile(line);
        }
        LogEmber.Instance.Close();
        LogUtils.LogFile("too late");

        // Sorting by length puts "first" before "second", whatever the files are called. The
        // pattern covers the whole joined text, so "dropped" or "too late" would break it.
        var logs = Directory.GetFiles(Path.Combine(Folders.Data, "Log")).Select(File.ReadAllText).OrderBy(text => text.Length).ToList();
        Assert.Matches(@"^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d:first\n[-\d :]+:second\n$", string.Concat(logs));
        Assert.Equal(2, logs.Count);
    }

    [Fact]
    public void Four_downloads_run_at_once_and_each_address_is_fetched_until_it_has_come()
    {
        using var web = new HttpServer(25400);
        // Holds back all replies until the number of requests running at once has been checked.
        var gate = new TaskCompletionSource();
        List<string> asked = [], told = [];
        web.Serve(async request =>
        {
            // The server may handle requests on several threads, and List does not bear that by
            // itself.
            lock (asked)
                asked.Add(request.Url.Segments[^1]);
            await gate.Task;
            return request.Url.Segments[^1] == "gone" ? HttpReply.NotFound : new HttpReply(request.Url.Segments[^1]);
        });
        void Tell(DownCache result) => told.Add(result.text);
        void Download(string names) => Array.ForEach(names.Split(' '), name => DownLoadUtil.Download(web.Address + name, Tell));

        Download("gone a a b c d");
        Run(() => asked.Count >= 4);
        // "a" is asked for twice but takes one place, so gone, a, b and c fill the four and d has
        // to wait.
        Assert.DoesNotContain("d", asked);
        gate.SetResult();
        Run(() => told.Count == 4);
        // This "a" has already come, so it is told at once, without a step. It is the second "a"
        // in the text below, as the doubled request before was told only once.
        Download("a");
        Assert.Equal("a a b c d", string.Join(' ', told.Order()));
        // A failed address may be asked for again, so this repeats the request until the server
        // sees a sixth one.
        Run(() =>
        {
            Download("gone");
            return asked.Count > 5;
        });
        DownLoadUtil.RemoveHandle(web.Address + "gone");
        // The first five were gone, a, b, c and d in some order; the sixth must be the failed one,
        // as no other is fetched twice.
        Assert.Equal("gone", asked[5]);
    }

    [Fact]
    public void Folders_are_copied_moved_and_renamed_without_losing_a_file()
    {
        string root = Path.Combine(Folders.Data, "tree");
        string At(string path) => Path.Combine(root, path);
        // Each file holds its own first path, so that the list below shows where its content came
        // from.
        foreach (string file in new[] { "from/a.txt", "from/old.txt/b.txt", "to/a.txt" })
            Assert.True(FileTool.WriteAllText(At(file), file, false));

        FileTool.CopyFolderTo(At("from"), At("copy"));
        // Must follow the copying, as it takes "from" away. The a.txt already in "to" is kept as
        // a.txt.bak.
        FileTool.MoveFolderTo(At("from"), At("to"));
        FileTool.ReplaceExt(At("copy"), "txt", "bytes");

        // The folder old.txt keeps its name although it ends in the replaced extension: only files
        // are renamed.
        Assert.Equal(
            ["copy/a.bytes=from/a.txt", "copy/old.txt/b.bytes=from/old.txt/b.txt",
                "to/a.txt.bak=to/a.txt", "to/a.txt=from/a.txt", "to/old.txt/b.txt=from/old.txt/b.txt"],
            FileTool.GetAllFilePaths(root, "*.bytes|*.txt|*.bak", SearchOption.AllDirectories)
                .Select(file => $"{Path.GetRelativePath(root, file).FormatToEmberPath()}={FileTool.ReadAllText(file)}").Order(StringComparer.Ordinal));
        // "from" is gone by now, so all three fail, and the empty log below shows that they do so
        // silently.
        Assert.False(FileTool.Copy(At("from/a.txt"), At("x"), true)
            || FileTool.CopyFullPath(At("from/a.txt"), At("x"), true) || FileTool.Move(At("from"), At("x")));
        Assert.Empty(log.Entries);
        // An existing target and a folder that is not empty are refused when the flag is false,
        // and each refusal logs one error.
        Assert.False(FileTool.Copy(At("to/a.txt"), At("copy/a.bytes"), false) || FileTool.DeleteDirectory(At("to"), false));
        Assert.Equal(2, log.Entries.Count);
    }

    [Fact]
    public void A_text_that_was_overtaken_in_the_shared_builder_is_not_given_out()
    {
        // The ticket is good only until the builder is used again: StrFormat overtakes it, and Get
        // then answers with a fixed error text instead of the wrong string.
        int ticket = StringCombine.Begin();
        StringCombine.StrCatInMem("x", null, "y");
        Assert.Equal("xy", StringCombine.Get(ticket));
        Assert.Equal("1b", StringCombine.StrFormat("{0}b", 1));
        Assert.Equal("字符串异常", StringCombine.Get(ticket));
    }

    /// <summary>
    /// "a,b,," has four pieces, and trimming drops the last two. ",," has three empty ones, which
    /// all stay despite trimming.
    /// </summary>
    [Theory]
    [InlineData("a,b,,", true, "a|b")]
    [InlineData("a,b,,", false, "a|b||")]
    [InlineData(",,", true, "||")]
    public void Empty_pieces_at_the_end_are_dropped_unless_all_are_empty(string text, bool trim, string pieces) =>
        Assert.Equal(pieces, string.Join('|', StringHelperClass.Split(text, ",", trim)));

    /// <summary>
    /// Steps the engine before each check of the condition, and fails the test if it does not hold
    /// within 20 seconds.
    /// </summary>
    private void Run(Func<bool> until) => Assert.True(SpinWait.SpinUntil(() =>
    {
        host.Step();
        return until();
    }, TimeSpan.FromSeconds(20)));
}
