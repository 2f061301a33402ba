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

    /// <summary>What hasn't reached its file and so stands in the journal. Null when there is surely no journal.</summary>
    private Dictionary<string, byte[]>? journaled;

    public Store(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(Path.GetDirectoryName(LockPath(folder))!);
        folderLock = Lock(folder);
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
        try
        {
            using var own = File.Exists(LockPath(folder)) ? Lock(folder) : null;
            return false;
        }
        catch (IOException e) when (ExceptionUtils.IsFileInUseException(e))
        {
            return true;
        }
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

    /// <summary>Returns when all changes are safely on disk. When it throws none of them counts, and <see cref="TakeBack"/> is due.</summary>
    public void Commit()
    {
        Dictionary<string, byte[]> files = [];
        foreach (var table in tables)
            table.CollectChanges(files);
        if (files.Count == 1 && journaled == null)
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

    private static FileStream Lock(string folder) => new(LockPath(folder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

    private void WriteTogether(Dictionary<string, byte[]> files)
    {
        // Even if its writing fails there may be a journal afterwards. The next turn replaces it, or it would come back at the next start.
        journaled ??= [];
        foreach (var (path, bytes) in journaled)
            files.TryAdd(path, bytes);
        var journal = files.ToDictionary(file => Path.GetRelativePath(folder, file.Key), file => file.Value);
        SafeFile.Write(JournalPath, JsonSerializer.SerializeToUtf8Bytes(journal));
        journaled = files;
        try
        {
            EmptyJournal(files);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("Store::Changes stay in the journal for now", e);
        }
    }

    private void FinishJournal()
    {
        if (FileUtils.ReadIfThere(JournalPath) is not { } journal)
            return;
        try
        {
            EmptyJournal(JsonSerializer.Deserialize<Dictionary<string, byte[]>>(journal)!
                .ToDictionary(file => Path.Combine(folder, file.Key), file => file.Value));
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{JournalPath} can't be used: {e.Message}", e);
        }
    }

    private void EmptyJournal(Dictionary<string, byte[]> files)
    {
        WriteAll(files);
        File.Delete(JournalPath);
        journaled = null;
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
