using System.IO;

namespace LocalServer.Storage;

/// <summary>A file that is replaced as a whole, so that it is never half written.</summary>
internal static class SafeFile
{
    public const string PreviousEnding = ".previous";

    /// <summary>Returns when the bytes are safely on disk. When it throws they may be there all the same.</summary>
    public static void Write(string path, byte[] bytes, bool keepsPrevious = false)
    {
        string next = path + ".next";
        using (var file = File.Create(next))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        FileUtils.PutInPlace(next, path, keepsPrevious ? path + PreviousEnding : null);
    }
}
