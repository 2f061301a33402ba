using System.IO;

namespace LocalServer.Platform;

/// <summary>A file of the data folder that the operator may write anew at any time. One that can't be read counts as empty.</summary>
internal sealed class OperatorFile<T>(string path, T empty, Func<string, T> parse)
{
    /// <summary>So young a file may be half written: until it can be read, what it held before counts.</summary>
    private static readonly TimeSpan WritingTime = TimeSpan.FromSeconds(2);

    private readonly T empty = empty;
    private DateTime lastRead;
    private T content = empty;

    public T Content
    {
        get
        {
            var written = File.GetLastWriteTimeUtc(path);
            if (written == lastRead)
                return content;
            try
            {
                content = File.Exists(path) ? parse(File.ReadAllText(path)) : empty;
                lastRead = written;
            }
            catch (Exception e) when (DateTime.UtcNow - written >= WritingTime)
            {
                SCDebug.Error($"OperatorFile::{path} can't be used: {e.Message}");
                (content, lastRead) = (empty, written);
            }
            catch (Exception e)
            {
                SCDebug.Info($"OperatorFile::{path} can't be read yet: {e.Message}");
            }
            return content;
        }
    }
}
