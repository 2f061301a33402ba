/*
 * Wraps file and folder work so that callers can test a result instead of catching exceptions.
 * Most methods with a result run their work through Try, which logs an exception and returns the
 * type's default, while Check logs bad arguments. Moving, copying and renaming whole folders go
 * without Try, so an error stops them halfway and leaves what was already done. FileHelper stores
 * small texts, and both of its writers build their path with Prepare.
 */
using System.Text;

namespace Core;

/// <summary>Files and folders. What has a result logs its failures and tells them by it; the others raise them.</summary>
public static class FileTool
{
    public static readonly Encoding utf8 = new UTF8Encoding(false);

    public static bool IsExistDirectory(string? path) => Directory.Exists(path);

    public static bool IsExistFile(string? path) => File.Exists(path);

    public static bool IsAbsolutePath(string path) => path.Contains("://");

    /// <summary>
    /// A missing file gives false without a log entry.
    /// </summary>
    public static bool DeleteFile(string path) => File.Exists(path) && Try(() => File.Delete(path));

    /// <summary>Its own files go in any case.</summary>
    public static bool DeleteDirectory(string path, bool recursive) => Directory.Exists(path) && Try(() =>
    {
        // Runs before the folder itself is deleted. If that fails, as it does for a folder with
        // subfolders when recursive is false, these files are already gone.
        Array.ForEach(Directory.GetFiles(path), File.Delete);
        Directory.Delete(path, recursive);
    });

    /// <param name="pattern">For a folder one or more patterns between bars; for a file a part of its path.</param>
    public static string[] GetAllFilePaths(string path, string pattern, SearchOption option) => Try<string[]>(() =>
    {
        // The pattern is plain text here, apart from a lone "*": "*.png" isn't treated as a
        // wildcard.
        if (File.Exists(path))
            return pattern == "*" || path.Contains(pattern) ? [path] : [];
        // "*.png|*.jpg" searches once per pattern, so a file that fits two patterns is listed
        // twice.
        return Directory.Exists(path) ? [.. pattern.Split('|').SelectMany(part => Directory.GetFiles(path, part, option))] : [];
    }) ?? [];

    /// <summary>
    /// A path that fails adds nothing and the others are still listed.
    /// </summary>
    public static List<string> GetAllFilePaths(string[] paths, string pattern, SearchOption option) =>
        [.. paths.SelectMany(path => GetAllFilePaths(path, pattern, option))];

    /// <summary>
    /// A missing file still gives an object; null means that the path itself was refused.
    /// </summary>
    public static FileInfo? GetFileInfo(string path) => Try(() => new FileInfo(path));

    /// <summary>
    /// Zero can mean an empty file, a missing one or a failure.
    /// </summary>
    public static long GetFileSize(string path) => Try(() => File.Exists(path) ? new FileInfo(path).Length : 0);

    /// <summary>Makes the folder of a file; null when there was nothing to make.</summary>
    public static DirectoryInfo? CreateDirectory(string filePath) =>
        Path.GetDirectoryName(filePath) is { Length: > 0 } folder && !Directory.Exists(folder) ? Directory.CreateDirectory(folder) : null;

    /// <summary>
    /// An empty array is valid and makes an empty file, or empties the old one unless appending.
    /// </summary>
    public static bool WriteBytesToFile(string? path, byte[]? bytes, bool append) =>
        Check(!string.IsNullOrEmpty(path) && bytes != null, "writeBytesToFile") && Try(() => Write(path!, bytes!, append));

    public static bool WriteAllText(string? path, string? text, bool append, Encoding? encoding = null)
    {
        // Logs only. An empty or null text is still written, as zero bytes, and just an empty path
        // ends in false.
        Check(!string.IsNullOrEmpty(path) && !string.IsNullOrEmpty(text), "WriteAllText");
        return !string.IsNullOrEmpty(path) && Try(() => Write(path!, (encoding ?? utf8).GetBytes(text ?? ""), append));
    }

    /// <summary>
    /// Null for an empty path, a missing file or a failed read, of which the missing file isn't
    /// logged. An empty file gives an empty array.
    /// </summary>
    public static byte[]? ReadBytesFromFile(string? path) =>
        Check(!string.IsNullOrEmpty(path), "readBytesFromFile") && File.Exists(path) ? Try(() => File.ReadAllBytes(path)) : null;

    /// <summary>
    /// A byte order mark in the file overrides the given encoding.
    /// </summary>
    public static string? ReadAllText(string? path, Encoding? encoding = null) =>
        Check(!string.IsNullOrEmpty(path), "readAllText") && File.Exists(path) ? Try(() => File.ReadAllText(path, encoding ?? utf8)) : null;

    public static bool CopyFullPath(string source, string target, bool overwrite) =>
        Try(() => Copy(Path.GetFullPath(source), Path.GetFullPath(target), overwrite));

    /// <summary>False also without the source.</summary>
    public static bool Copy(string source, string target, bool overwrite) => File.Exists(source) && Try(() =>
    {
        // File.Copy doesn't make folders, so the target's folder must exist first.
        CreateDirectory(target);
        File.Copy(source, target, overwrite);
    });

    /// <summary>A file or a folder. False also without the source.</summary>
    public static bool Move(string source, string target) => Path.Exists(source) && Try(() => Directory.Move(source, target));

    /// <summary>Extensions are given without their dot.</summary>
    public static void ReplaceExt(string root, string oldExtension, string newExtension)
    {
        SCDebug.Info(".ToString()FileTool.replaceExt,root=" + root + ",old=" + oldExtension + ",news=" + newExtension);
        // Keeps the dot and swaps what follows: "a.txt" from "txt" to "bytes" becomes "a." +
        // "bytes". A file that already has the new name is overwritten.
        foreach (var file in Directory.GetFiles(root, "*." + oldExtension, SearchOption.AllDirectories))
            if (!file.EndsWith("." + newExtension, StringComparison.Ordinal))
                File.Move(file, file[..^oldExtension.Length] + newExtension, true);
    }

    /// <summary>What is in the way stays as a file with the ending "bak".</summary>
    public static void MoveFolderTo(string source, string target)
    {
        ForEachChild(source, target, MoveFolderTo, (from, to) =>
        {
            // "a.txt" in the target becomes "a.txt.bak" and replaces an earlier one of that name.
            if (File.Exists(to))
                File.Move(to, to + ".bak", true);
            File.Move(from, to);
        });
        // Works only on an empty folder. The files have been moved by now and each subfolder has
        // deleted itself in its own call.
        Directory.Delete(source);
    }

    /// <summary>
    /// File.Copy refuses to overwrite, so the first file already in the target raises an error.
    /// </summary>
    public static void CopyFolderTo(string source, string target) => ForEachChild(source, target, CopyFolderTo, File.Copy);

    /// <summary>
    /// Makes the target first, so empty folders are carried over too. The caller passes itself as
    /// onFolder, which gives the recursion.
    /// </summary>
    private static void ForEachChild(string source, string target, Action<string, string> onFolder, Action<string, string> onFile)
    {
        Directory.CreateDirectory(target);
        foreach (var file in Directory.GetFiles(source))
            onFile(file, Path.Combine(target, Path.GetFileName(file)));
        foreach (var folder in Directory.GetDirectories(source))
            onFolder(folder, Path.Combine(target, Path.GetFileName(folder)));
    }

    private static void Write(string path, byte[] bytes, bool append)
    {
        CreateDirectory(path);
        using var file = File.Open(path, append ? FileMode.Append : FileMode.Create);
        file.Write(bytes);
    }

    /// <summary>
    /// Hands the condition back so that callers can chain it with &amp;&amp;.
    /// </summary>
    private static bool Check(bool isValid, string operation)
    {
        if (!isValid)
            SCDebug.Error(".ToString()FileTool." + operation + "(),args Error");
        return isValid;
    }

    /// <summary>
    /// Turns work without a result into true, leaving false for failure.
    /// </summary>
    private static bool Try(Action action) => Try(() =>
    {
        action();
        return true;
    });

    /// <summary>
    /// The default is false, null or 0, so callers can't tell a failure from a genuine result of
    /// that value.
    /// </summary>
    private static T? Try<T>(Func<T> operation)
    {
        try
        {
            return operation();
        }
        catch (Exception error)
        {
            SCDebug.Error(error.ToString());
            return default;
        }
    }
}

/// <summary>Small texts, kept among the preferences under a path or in real files. What is missing is empty.</summary>
public static class FileHelper
{
    public static void WriteFile(string directory, string filename, string text)
    {
        Preferences.SetString(Prepare(directory, filename), text);
        Preferences.Save();
    }

    /// <summary>
    /// Slashes are unified as in Prepare, so "a\b" finds what was stored under "a/b".
    /// </summary>
    public static string GetFileContent(string path) => Preferences.GetString(path.FormatToEmberPath());

    public static void WriteIOFile(string directory, string filename, string text) => File.WriteAllText(Prepare(directory, filename), text);

    public static string GetIOFileContent(string path) => File.Exists(path) ? File.ReadAllText(path) : "";

    /// <summary>
    /// Makes only the directory given; a subfolder inside the filename must already exist.
    /// </summary>
    private static string Prepare(string directory, string filename)
    {
        Directory.CreateDirectory(directory);
        return Path.Combine(directory, filename).FormatToEmberPath();
    }
}
