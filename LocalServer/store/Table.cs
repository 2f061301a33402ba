using System.Globalization;
using System.IO;
using System.Text.Json;

namespace LocalServer.Storage;

/// <summary>What the store needs of a table.</summary>
internal interface ITable
{
    /// <summary>Adds the files of the records that differ from what is on disk.</summary>
    void CollectChanges(Dictionary<string, byte[]> files);

    /// <summary>Takes the changes as written, or takes them back.</summary>
    void EndTurn(bool isCommitted);
}

/// <summary>
/// The records of one kind. A record that is taken from here is saved at the end of the turn if it has changed, and is replaced
/// by its old state if the turn fails. So keep the number of a record from one turn to the next, never the record.
/// </summary>
internal sealed class Table<T> : ITable where T : StoredRecord
{
    private static readonly JsonSerializerOptions Json = new() { WriteIndented = true, RespectNullableAnnotations = true };

    private readonly string folder;
    private readonly Dictionary<int, Entry> entries = [];
    private readonly HashSet<Entry> touched = [];

    /// <summary>Throws when a vital record has no sound copy: to go on would be to forget it.</summary>
    public Table(string folder, bool isVital)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        foreach (string path in Directory.GetFiles(folder, "*.json"))
        {
            if (int.TryParse(Path.GetFileNameWithoutExtension(path), NumberStyles.None, CultureInfo.InvariantCulture, out int id))
                Load(id, isVital);
        }
    }

    /// <summary>For reading only.</summary>
    public IEnumerable<T> All => entries.Values.Select(entry => entry.Record);

    public T this[int id] => Touch(entries[id]);

    public T? Find(int id) => entries.TryGetValue(id, out var entry) ? Touch(entry) : null;

    public T? Find(Func<T, bool> isWanted) => entries.Values.FirstOrDefault(entry => isWanted(entry.Record)) is { } entry ? Touch(entry) : null;

    public T Add(T record)
    {
        var entry = new Entry(record, null);
        entries.Add(record.Id, entry);
        return Touch(entry);
    }

    public void CollectChanges(Dictionary<string, byte[]> files)
    {
        foreach (var entry in touched)
        {
            entry.Next = JsonSerializer.SerializeToUtf8Bytes(entry.Record, Json);
            if (entry.Saved != null && entry.Next.AsSpan().SequenceEqual(entry.Saved))
                continue;
            if (!entry.Record.IsSound())
                throw new InvalidOperationException($"{typeof(T).Name} {entry.Record.Id} has been given values that it can't have.");
            files[PathOf(entry.Record.Id)] = entry.Next;
        }
    }

    public void EndTurn(bool isCommitted)
    {
        foreach (var entry in touched)
        {
            if (isCommitted)
                entry.Saved = entry.Next;
            else if (entry.Saved == null)
                entries.Remove(entry.Record.Id);
            else
                entry.Record = JsonSerializer.Deserialize<T>(entry.Saved, Json)!;
        }
        touched.Clear();
    }

    private T Touch(Entry entry)
    {
        touched.Add(entry);
        return entry.Record;
    }

    private string PathOf(int id) => Path.Combine(folder, id.ToString(CultureInfo.InvariantCulture) + ".json");

    private void Load(int id, bool isVital)
    {
        string path = PathOf(id);
        var record = Read(path, id, out string fault);
        if (record == null)
        {
            string previous = path + SafeFile.PreviousEnding;
            record = Read(previous, id, out _);
            if (record == null && isVital)
                throw new InvalidDataException($"{path} can't be used and has no sound copy: {fault}");
            if (record == null)
            {
                SCDebug.Error($"Table::{path} can't be used ({fault}) and is set aside");
                File.Move(path, path + ".damaged", overwrite: true);
                return;
            }
            SCDebug.Error($"Table::{path} can't be used ({fault}) and is set aside; its previous state takes its place");
            // The file is never missing: whoever had none would be forgotten by the next start.
            File.Copy(previous, path + ".next", overwrite: true);
            FileUtils.PutInPlace(path + ".next", path, path + ".damaged");
        }
        entries.Add(id, new Entry(record, JsonSerializer.SerializeToUtf8Bytes(record, Json)));
    }

    /// <summary>Null for what makes no sense or what the disk can't read. A file that is only held or denied may be sound, so this throws.</summary>
    private static T? Read(string path, int id, out string fault)
    {
        T? record;
        try
        {
            if (FileUtils.ReadIfThere(path) is not { } bytes)
            {
                fault = "It isn't there.";
                return null;
            }
            if ((JsonNode.Parse(bytes) as JsonObject)?[nameof(StoredRecord.Format)]?.GetValue<int>() > StoredRecord.CurrentFormat)
                throw new InvalidDataException($"{path} was written by a newer server.");
            record = JsonSerializer.Deserialize<T>(bytes, Json);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or ArgumentException
            || e is IOException && !ExceptionUtils.IsFileInUseException(e))
        {
            fault = e.Message;
            return null;
        }
        fault = "It holds values that it can't have.";
        return record?.Id == id && record.IsSound() ? record : null;
    }

    private sealed class Entry(T record, byte[]? saved)
    {
        public T Record { get; set; } = record;

        /// <summary>Null until it is on disk.</summary>
        public byte[]? Saved { get; set; } = saved;

        public byte[]? Next { get; set; }
    }
}
