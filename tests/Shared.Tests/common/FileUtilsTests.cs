/*
 * Checks path handling, file creation and replacement, the recognition of system errors and the
 * reading of command-line arguments. Tests that touch the disk work in a temporary folder, made
 * anew for each test and deleted afterwards with its contents. Some behaviour depends on the
 * system, so two tests skip themselves, wholly or from some point on, where it can't be provoked.
 * Argument errors go to the shared log, hence the "log" collection.
 */
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;

[Collection("log")]
public sealed class FileUtilsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// The expected path comes first because the parts are a params array, which must be last.
    /// Parts are joined by a single slash, and a backslash turns into a slash.
    /// </summary>
    [Theory]
    [InlineData("a/b/c", "a/", "/b/", "c")]
    [InlineData("a/b/", "a", "b\\")]
    [InlineData("b", "/", "b")]
    [InlineData("/a/", "/a", "..", " ")]
    [InlineData("x", "x")]
    public void Joins_paths(string expected, params string[] parts) => Assert.Equal(expected, FileUtils.CombinePaths(parts));

    /// <summary>
    /// From r/b//c the way goes up twice to r, as the double slash counts as one. A path relative
    /// to itself gives its last name, not an empty text.
    /// </summary>
    [Theory]
    [InlineData("r/a/f", "r/a", "f")]
    [InlineData("r/a/f", "r/b//c", "../../a/f")]
    [InlineData("r/a", "r/a", "a")]
    public void Finds_the_way_between_paths(string path, string relativeTo, string expected) =>
        Assert.Equal(expected, FileUtils.RelativePath(path, relativeTo));

    [Fact]
    public void Takes_paths_apart()
    {
        Assert.Equal("a//b", FileUtils.CombinePaths("a//", "b"));
        Assert.Equal("c.d.e", FileUtils.GetFileName("a/b/c.d.e"));
        // Keeps the folders and removes only the last extension.
        Assert.Equal("a/b/c.d", FileUtils.GetFileNameWithoutExtension("a/b/c.d.e"));
        Assert.Equal("a/b", FileUtils.GetRepositoryName("a\\b/c"));
        // The exception names the position of the missing part.
        Assert.Throws<ArgumentNullException>("paths[1]", () => FileUtils.CombinePaths("a", null, "b"));
        Assert.Throws<ArgumentException>(() => FileUtils.RelativePath("a/b", "c/b"));
        Assert.Matches("^u\\?a\\?nocache=[0-9A-F]+$", FileUtils.NoCacheUrl("u?a"));
    }

    [Fact]
    public void Finds_a_free_name_and_lists_files()
    {
        for (var i = 0; i < 3; i++)
            FileUtils.CreateFileWithUniqueName(folder, "a.txt", FileAccess.Write, FileShare.None, 5).Dispose();
        Directory.CreateDirectory(Path.Combine(folder, "sub"));
        File.WriteAllText(Path.Combine(folder, "sub", "b"), "");
        File.WriteAllText(Path.Combine(folder, "c.meta"), "");
        var files = new List<string>();
        FileUtils.GetAllFiles(folder, files);
        // Files in subfolders are included and .meta files left out. The names are sorted here, so
        // the order of the listing doesn't matter.
        Assert.Equal(["a (1).txt", "a (2).txt", "a.txt", "b"], files.Select(Path.GetFileName).Order(StringComparer.Ordinal));
        // The number limits the names tried: with 3, all are taken. Assert.Throws wants the exact
        // type, so the missing folder below must be reported as such and not as a lack of free
        // names.
        Assert.Throws<IOException>(() => FileUtils.CreateFileWithUniqueName(folder, "a.txt", FileAccess.Write, FileShare.None, 3));
        Assert.Throws<DirectoryNotFoundException>(() => FileUtils.CreateFileWithUniqueName(folder + "x", "a", FileAccess.Write, FileShare.None, 3));
    }

    /// <summary>A folder in the place of the file stands for a program that holds it.</summary>
    [Fact]
    public async Task Waits_until_a_file_is_let_go()
    {
        var path = Path.Combine(folder, "held");
        Directory.CreateDirectory(path);
        File.WriteAllText(path + ".next", "new");
        // PutInPlace has to keep trying while the folder is in the way. If the folder is deleted
        // before the task begins, the test passes as well, so it doesn't depend on timing.
        var writing = Task.Run(() => FileUtils.PutInPlace(path + ".next", path), TestContext.Current.CancellationToken);
        Directory.Delete(path);
        await writing;
        Assert.Equal("new", File.ReadAllText(path));
    }

    [Fact]
    public void Names_the_file_that_another_program_holds()
    {
        Assert.SkipUnless(OperatingSystem.IsWindows(), "Other systems replace open files");
        var path = Path.Combine(folder, "held");
        File.WriteAllText(path, "old");
        File.WriteAllText(path + ".next", "new");
        // OpenRead lets others read but not replace the file while this handle is open. The handle
        // closes at the end of the method, before Dispose deletes the folder.
        using var other = File.OpenRead(path);
        var error = Assert.Throws<IOException>(() => FileUtils.PutInPlace(path + ".next", path));
        Assert.True(ExceptionUtils.IsFileInUseException(error));
        Assert.Contains("'" + path + "'", error.Message);
    }

    [Fact]
    public void Recognises_errors()
    {
        // The interruption is found two levels down in the inner exceptions.
        Assert.True(ExceptionUtils.IsThreadAbortException(new Exception("", new Exception("", new ThreadInterruptedException()))));
        Assert.False(ExceptionUtils.IsThreadAbortException(new TimeoutException()));
        Assert.False(ExceptionUtils.IsDiskFullException(new FileNotFoundException()));
        File.WriteAllText(Path.Combine(folder, "a"), "");
        // The folder isn't empty, so deleting it fails with an IOException that has nothing to do
        // with space.
        Assert.False(ExceptionUtils.IsDiskFullException(Assert.ThrowsAny<IOException>(() => Directory.Delete(folder))));
        Assert.Equal("S", ExceptionUtils.GetShortMessageException(new SCException("M", "S")));
        // On Linux each write to this device fails for lack of space. Elsewhere the test stops
        // here, after the checks above have run.
        Assert.SkipUnless(File.Exists("/dev/full"), "No device that is always full");
        var full = Assert.ThrowsAny<IOException>(() => File.WriteAllText("/dev/full", "x"));
        Assert.True(ExceptionUtils.IsDiskFullException(full));
    }

    [Fact]
    public void Reads_arguments()
    {
        using var capture = new LogCapture();
        // The two spaces before 12 are deliberate, and "-last" has no value, so it yields the
        // default.
        var line = new CommandLine("-size  12 -level warning -last");
        Assert.True(line.TryGetArgumentIntValue("-size", true, out var size));
        Assert.Equal(12, size);
        Assert.True(line.TryGetArgumentEnumValue("-level", true, out DebugLevel level));
        // Case doesn't matter for the enum value, but it does for argument names, as "-SIZE"
        // shows.
        Assert.Equal(DebugLevel.Warning, level);
        Assert.Equal("d", line.GetArgumentValue("-last", "d"));
        Assert.False(line.IsArgumentDefined("-SIZE"));
        Assert.False(line.TryGetArgumentIntValue("-level", false, out _));
        Assert.Equal("BatchBuilder: Value of command-line argument '-level' is not valid ('warning')!", capture.Last.Message);
        Assert.False(line.TryGetArgumentStringValue("-none", true, out _));
        Assert.Equal("BatchBuilder: Command-line argument '-none' is not found!", capture.Last.Message);
    }
}
