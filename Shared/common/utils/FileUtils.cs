using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Text;
using System.Threading;

namespace com.stonecrow.common.utils;

/// <summary>Texts of paths and URLs, always written with "/", and a few operations on files.</summary>
public static class FileUtils
{
    public const string PathDelimiter = "/";
    public const char PathDelimiterChar = '/';

    private static readonly TimeSpan PatienceWithOthers = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan RestBetweenAttempts = TimeSpan.FromMilliseconds(10);

    private static readonly char[] pathDelimiterChars = ['\\', '/'];

    // White space of every kind, zero-width ones included.
    private static readonly char[] trimmingPathChars =
        ("\\/.\t\n\v\f\r \u0085\u00A0\u1680\u2000\u2001\u2002\u2003\u2004\u2005\u2006\u2007\u2008\u2009\u200A\u200B\u2028\u2029\u3000\uFEFF").ToCharArray();

    /// <summary>
    /// Joins parts with single delimiters. Delimiters, full stops and blanks at the ends of the parts are
    /// dropped, except at the very begin; a delimiter at the very end stays.
    /// </summary>
    public static string CombinePaths(params ReadOnlySpan<string> paths)
    {
        var result = new StringBuilder();
        for (var i = 0; i < paths.Length; i++)
        {
            var path = paths[i] ?? throw new ArgumentNullException("paths[" + i + "]");
            var kept = path.AsSpan().TrimEnd(trimmingPathChars);
            var endsWithDelimiter = path.AsSpan(kept.Length).IndexOfAny(pathDelimiterChars) >= 0;
            if (i > 0)
                kept = kept.TrimStart(trimmingPathChars);
            if (kept.IsEmpty)
                continue;
            result.Append(kept);
            if (endsWithDelimiter || i < paths.Length - 1)
                result.Append(PathDelimiterChar);
        }
        return result.ToString();
    }

    /// <summary>Joins two parts; nothing but delimiters at the joint changes.</summary>
    public static string CombinePaths(string path1, string path2)
    {
        ArgumentNullException.ThrowIfNull(path1);
        ArgumentNullException.ThrowIfNull(path2);
        return IncludePathDelimiterRight(path1) + ExcludePathDelimiterLeft(path2);
    }

    public static string IncludePathDelimiterRight(string path) => path.EndsWith(PathDelimiterChar) ? path : path + PathDelimiter;

    public static string ExcludePathDelimiterLeft(string path) => path.TrimStart(PathDelimiterChar);

    public static string CorrectPathDelimiter(string path) => path.Replace('\\', PathDelimiterChar);

    public static string GetFileName(string url) => CorrectPathDelimiter(url[(url.LastIndexOf(PathDelimiterChar) + 1)..]);

    public static string GetFileNameWithoutExtension(string filename)
    {
        var end = filename.LastIndexOf('.');
        return end < 0 ? filename : filename[..end];
    }

    public static string GetDirectoryName(string url) => CorrectPathDelimiter(Path.GetDirectoryName(url) ?? "");

    /// <summary>The text before the last delimiter.</summary>
    public static string GetRepositoryName(string url)
    {
        var end = url.LastIndexOfAny(pathDelimiterChars);
        return end < 0 ? url : CorrectPathDelimiter(url[..end]);
    }

    /// <summary>How to reach the first path from the second. Both must start alike.</summary>
    public static string RelativePath(string absolutePath, string relativeTo)
    {
        var target = absolutePath.Split(pathDelimiterChars);
        var origin = relativeTo.Split(pathDelimiterChars);
        var common = 0;
        while (common < Math.Min(target.Length, origin.Length) && target[common] == origin[common])
            common++;
        if (common == 0)
            throw new ArgumentException("Paths do not have a common base (absolutePath = '" + absolutePath + "', relativeTo = '" + relativeTo + "'");

        var result = new StringBuilder();
        for (var i = common; i < origin.Length; i++)
            if (origin[i] != "")
                result.Append("../");
        for (var i = common; i < target.Length - 1; i++)
            result.Append(target[i]).Append(PathDelimiterChar);
        return result.Append(target[^1]).ToString();
    }

    /// <summary>Whether the path starts at a drive or a share.</summary>
    public static bool IsPathAbsolute(string path) =>
        !string.IsNullOrEmpty(path)
        && path.IndexOfAny(Path.GetInvalidPathChars()) < 0
        && Path.IsPathRooted(path)
        && Path.GetPathRoot(path) != Path.DirectorySeparatorChar.ToString();

    /// <summary>Makes every request for the URL a new one, so that no cache answers it.</summary>
    public static string NoCacheUrl(string url) => url + "?nocache=" + DateTime.UtcNow.Ticks.ToString("X", CultureInfo.InvariantCulture);

    /// <summary>Creates the file, with a number in its name when the name is taken, and returns it open.</summary>
    public static FileStream CreateFileWithUniqueName(string folder, string fileName, FileAccess access, FileShare share, int maxAttempts)
    {
        var name = Path.GetFileNameWithoutExtension(fileName);
        var extension = Path.GetExtension(fileName);
        var taken = Directory.GetFiles(folder).ToHashSet();
        for (var i = 0; i < maxAttempts; i++)
        {
            var path = Path.Combine(folder, i == 0 ? fileName : name + " (" + i + ")" + extension);
            if (taken.Contains(path))
                continue;
            try
            {
                return new FileStream(path, FileMode.CreateNew, access, share);
            }
            catch (IOException error) when (error is not (DirectoryNotFoundException or DriveNotFoundException))
            {
                // Another one was faster: the next name may be free.
            }
        }
        throw new IOException("Could not create unique filename in " + maxAttempts + " attempts");
    }

    /// <summary>
    /// What the file holds, or null if there is none: only then may a new one take its place. A file that is out of reach is tried
    /// again for a while, and then this throws.
    /// </summary>
    public static byte[] ReadIfThere(string path)
    {
        byte[] bytes = null;
        WaitForOthers(() =>
        {
            try
            {
                bytes = File.ReadAllBytes(path);
            }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
            {
                // Nothing has ever been kept here.
            }
        });
        return bytes;
    }

    /// <summary>Puts a finished file in the place of another, which may be kept as a third one. Afterwards no power cut takes it back.</summary>
    public static void PutInPlace(string finished, string path, string previous = null)
    {
        WaitForOthers(() =>
        {
            if (previous != null && File.Exists(path))
                Replace(finished, path, previous);
            else
                Move(finished, path);
        });
        // Other systems than Windows write the new name seconds later, unless the file is flushed under it.
        if (!OperatingSystem.IsWindows())
            WaitForOthers(() => Flush(path));
    }

    /// <summary>Adds the files of a folder and of all folders below it, or the path itself when it is no folder.</summary>
    public static void GetAllFiles(string dir, List<string> paths)
    {
        if (!Directory.Exists(dir))
        {
            paths.Add(dir);
            return;
        }
        paths.AddRange(Directory.GetFiles(dir).Where(file => !file.Contains(".meta")));
        foreach (var folder in Directory.GetDirectories(dir))
            GetAllFiles(folder, paths);
    }

    /// <summary>Virus scanners, backups and indexers hold what they read on Windows, so it is tried again for a while.</summary>
    private static void WaitForOthers(Action work)
    {
        for (var clock = Stopwatch.StartNew(); ; Thread.Sleep(RestBetweenAttempts))
        {
            try
            {
                work();
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && !ExceptionUtils.IsDiskFullException(error)
                && clock.Elapsed < PatienceWithOthers)
            {
                // Whoever holds it is about to let go.
            }
        }
    }

    private static void Flush(string path)
    {
        using var file = File.OpenHandle(path);
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>There is a file at the path at every moment: Windows replaces in two steps, and who is killed between them would have none.</summary>
    private static void Replace(string finished, string path, string previous)
    {
        if (!OperatingSystem.IsWindows())
        {
            File.Replace(finished, path, previous);
            return;
        }
        try
        {
            File.Copy(path, previous, overwrite: true);
        }
        catch (IOException error) when (!ExceptionUtils.IsFileInUseException(error) && !ExceptionUtils.IsDiskFullException(error))
        {
            // What the disk can't read any more can't be kept, and mustn't keep its successor out.
        }
        Move(finished, path);
    }

    /// <summary>Of a file that another program holds, Windows says only that something is denied. Opening it fails with its name and the true reason.</summary>
    private static void Move(string finished, string path)
    {
        try
        {
            File.Move(finished, path, overwrite: true);
        }
        catch (Exception error) when (OperatingSystem.IsWindows() && error is IOException or UnauthorizedAccessException)
        {
            foreach (var file in new[] { finished, path }.Where(File.Exists))
                File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose();
            throw;
        }
    }
}
