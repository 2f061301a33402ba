using System.IO;
using System.Text.Json;

namespace LocalServer.Storage;

/// <summary>
/// All that the server keeps, as JSON files in one folder that one server at a time may use. What a turn has changed is written
/// as one: several files first go into a journal, from which a server that was killed half way finishes the job.
/// </summary>
internal sealed class Store : IDisposable
{
    private readonly string folder;
    private readonly FileStream folderLock;
    private readonly List<ITable> tables = [];
    private readonly Table<Counters> counters;

    /// <summary>What stands in the journal and hasn't reached its file.</summary>
    private Dictionary<string, byte[]> journaled = [];

    public Store(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(Path.GetDirectoryName(LockPath(folder))!);
        folderLock = TryLock(folder) ?? throw new DataInUseException(folder);
        try
        {
            FinishJournal();
            counters = Open<Counters>("counters");
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public string Folder => folder;

    private string JournalPath => Path.Combine(folder, "journal");

    public static bool IsInUse(string folder)
    {
        using var own = File.Exists(LockPath(folder)) ? TryLock(folder) : Stream.Null;
        return own == null;
    }

    /// <summary>Reads the records in the folder of that name. Once for each name, before the first turn.</summary>
    /// <param name="isVital">Whether the server would rather not start than lose one of them.</param>
    public Table<T> Open<T>(string name, bool isVital = true) where T : StoredRecord
    {
        var table = new Table<T>(Path.Combine(folder, name), isVital);
        tables.Add(table);
        return table;
    }

    /// <summary>A number of this kind that was never given before, from 1 on and above <paramref name="greatestInUse"/>.</summary>
    public int NextId(string kind, int greatestInUse = 0)
    {
        var last = (counters.Find(1) ?? counters.Add(new Counters { Id = 1 })).Last;
        return last[kind] = Math.Max(last.GetValueOrDefault(kind), greatestInUse) + 1;
    }

    /// <summary>Returns when all changes are safely on disk. When it throws none is, and <see cref="TakeBack"/> is due.</summary>
    public void Commit()
    {
        Dictionary<string, byte[]> files = [];
        foreach (var table in tables)
            table.CollectChanges(files);
        if (files.Count == 1 && journaled.Count == 0)
            WriteAll(files);
        else if (files.Count > 0)
            WriteTogether(files);
        foreach (var table in tables)
            table.EndTurn(isCommitted: true);
    }

    public void TakeBack()
    {
        foreach (var table in tables)
            table.EndTurn(isCommitted: false);
    }

    public void Dispose() => folderLock.Dispose();

    private static string LockPath(string folder) => Path.Combine(folder, "accounts", "lock");

    private static FileStream? TryLock(string folder)
    {
        try
        {
            return new FileStream(LockPath(folder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    private void WriteTogether(Dictionary<string, byte[]> files)
    {
        foreach (var (path, bytes) in journaled)
            files.TryAdd(path, bytes);
        var journal = files.ToDictionary(file => Path.GetRelativePath(folder, file.Key), file => file.Value);
        SafeFile.Write(JournalPath, JsonSerializer.SerializeToUtf8Bytes(journal));
        journaled = files;
        try
        {
            EmptyJournal();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("Store::Changes stay in the journal for now", e);
        }
    }

    private void FinishJournal()
    {
        if (!File.Exists(JournalPath))
            return;
        try
        {
            journaled = JsonSerializer.Deserialize<Dictionary<string, byte[]>>(File.ReadAllBytes(JournalPath))!
                .ToDictionary(file => Path.Combine(folder, file.Key), file => file.Value);
        }
        catch (JsonException e)
        {
            throw new IOException($"{JournalPath} can't be used: {e.Message}", e);
        }
        EmptyJournal();
    }

    private void EmptyJournal()
    {
        WriteAll(journaled);
        File.Delete(JournalPath);
        journaled = [];
    }

    private static void WriteAll(Dictionary<string, byte[]> files)
    {
        foreach (var (path, bytes) in files)
            SafeFile.Write(path, bytes, keepsPrevious: true);
    }

    private sealed class Counters : StoredRecord
    {
        public Dictionary<string, int> Last { get; init; } = [];
    }
}
