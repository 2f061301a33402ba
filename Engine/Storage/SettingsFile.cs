using System.IO;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts by name. The file is replaced as a whole, so that a crash leaves the old one.</summary>
internal sealed class SettingsFile
{
    static readonly JsonWriterOptions format = new() { Indented = true };

    readonly string path;
    readonly Dictionary<string, object> values = [];
    bool isRead;
    bool isChanged;
    bool hasFailed;

    /// <summary>A file that makes no sense is put aside, and all begins anew. One that is out of reach is read before it is replaced.</summary>
    public SettingsFile(string path)
    {
        this.path = path;
        isRead = TryRead();
    }

    public object? Find(string key) => values.GetValueOrDefault(key);

    public void Set(string key, object value)
    {
        if (values.TryGetValue(key, out object? old) && old.Equals(value))
            return;
        values[key] = value;
        isChanged = true;
    }

    public void Remove(string key) => isChanged |= values.Remove(key);

    public void Clear()
    {
        isChanged |= values.Count > 0;
        values.Clear();
    }

    public void Save()
    {
        if (!isChanged)
            return;
        isRead = isRead || TryRead() || PutAside("it can't be read");
        if (!isRead)
            return;
        string next = path + ".new";
        try
        {
            using (FileStream stream = File.Create(next))
            {
                Write(stream);
                stream.Flush(true);
            }
            WaitForOthers(() => File.Move(next, path, true));
            isChanged = hasFailed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            hasFailed = true;
            EngineLog.Write(LogKind.Error, $"The settings can't be saved to {path}: {error.Message}");
        }
    }

    static bool IsMissing(Exception error) => error is FileNotFoundException or DirectoryNotFoundException;

    /// <summary>Virus scanners hold what they read on Windows, but not for long. The game stands still meanwhile, so it waits in vain only once.</summary>
    void WaitForOthers(Action work)
    {
        const int Attempts = 100, RestMilliseconds = 20;
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                work();
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && !IsMissing(error) && !hasFailed && attempt < Attempts)
            {
                System.Threading.Thread.Sleep(RestMilliseconds);
            }
        }
    }

    /// <summary>False when the file is out of reach.</summary>
    bool TryRead()
    {
        try
        {
            byte[] bytes = [];
            WaitForOthers(() => bytes = File.ReadAllBytes(path));
            Read(bytes);
        }
        catch (Exception error) when (IsMissing(error))
        {
            // It's the first start.
        }
        catch (JsonException error)
        {
            PutAside(error.Message);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            hasFailed = true;
            EngineLog.Write(LogKind.Error, $"The settings can't be read for now: {error.Message}");
            return false;
        }
        return true;
    }

    /// <summary>What has been set meanwhile stays.</summary>
    void Read(byte[] bytes)
    {
        using JsonDocument document = JsonDocument.Parse(bytes);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("Expected names with values.");
        foreach (JsonProperty entry in document.RootElement.EnumerateObject())
            values.TryAdd(entry.Name, entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetDouble() : entry.Value.ToString());
    }

    void Write(FileStream stream)
    {
        using var writer = new Utf8JsonWriter(stream, format);
        writer.WriteStartObject();
        foreach ((string key, object value) in values)
        {
            if (value is string text)
                writer.WriteString(key, text);
            else if (double.IsFinite((double)value))
                writer.WriteNumber(key, (double)value);
        }
        writer.WriteEndObject();
    }

    bool PutAside(string reason)
    {
        string aside = path + ".broken";
        try
        {
            File.Move(path, aside, true);
            EngineLog.Write(LogKind.Error, $"The settings can't be read and begin anew; the old file is {aside}: {reason}");
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogKind.Error, $"The settings in {path} can't be read: {reason}");
            return false;
        }
    }
}
