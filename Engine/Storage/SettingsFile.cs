/*
 * Keeps settings in memory and stores them as one JSON object of numbers and texts. The
 * constructor reads the file once; after that Find, Set, Remove and Clear touch only the
 * dictionary and note in isChanged whether there is something to save. Save writes a second file
 * and moves it over the first. Reading and moving both go through WaitForOthers, which tries again
 * while another program holds the file.
 */
using System.IO;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts by name. The file is replaced as a whole, so that a crash leaves the old one.</summary>
internal sealed class SettingsFile
{
    static readonly JsonWriterOptions format = new() { Indented = true };

    readonly string path;
    /// <summary>
    /// Each value must be a double or a string: Write unboxes whatever isn't a string as double, so
    /// a boxed int would throw there.
    /// </summary>
    readonly Dictionary<string, object> values = [];
    /// <summary>
    /// True when a broken file could be neither read nor moved; Save then does nothing, so that the
    /// file isn't overwritten.
    /// </summary>
    readonly bool isOutOfReach;
    bool isChanged;
    bool hasFailed;

    /// <summary>A file that can't be read is put aside, and all begins anew. If that fails, too, somebody holds it, and it stays as it is.</summary>
    public SettingsFile(string path)
    {
        this.path = path;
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
        catch (Exception error) when (error is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            // Read may have thrown halfway, with some entries already added.
            values.Clear();
            isOutOfReach = !PutAside(error);
        }
    }

    public object? Find(string key) => values.GetValueOrDefault(key);

    public void Set(string key, object value)
    {
        // Setting an equal value again leaves isChanged alone and so spares a write.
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
        if (!isChanged || isOutOfReach)
            return;
        string next = path + ".new";
        try
        {
            using (FileStream stream = File.Create(next))
            {
                // Write disposes its JSON writer, which empties it into the stream; only then can
                // Flush(true) bring all of it to the disk before the move.
                Write(stream);
                stream.Flush(true);
            }
            WaitForOthers(() => File.Move(next, path, true));
            isChanged = hasFailed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // isChanged stays true, so the next Save tries again, but without the long wait.
            hasFailed = true;
            EngineLog.Write(LogKind.Error, $"The settings can't be saved to {path}: {error.Message}");
        }
    }

    static bool IsMissing(Exception error) => error is FileNotFoundException or DirectoryNotFoundException;

    /// <summary>Virus scanners hold what they read on Windows, but not for long. The game stands still meanwhile, so it waits in vain only once.</summary>
    void WaitForOthers(Action work)
    {
        // At most 99 rests of 20 ms, so about two seconds before the last error goes to the
        // caller. A missing file is passed on at once.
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

    void Read(byte[] bytes)
    {
        using JsonDocument document = JsonDocument.Parse(bytes);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("Expected names with values.");
        // A name that occurs twice keeps its last value. Whatever isn't a number becomes text, so
        // true is read as "True".
        foreach (JsonProperty entry in document.RootElement.EnumerateObject())
            values[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetDouble() : entry.Value.ToString();
    }

    void Write(FileStream stream)
    {
        using var writer = new Utf8JsonWriter(stream, format);
        writer.WriteStartObject();
        foreach ((string key, object value) in values)
        {
            // JSON has no NaN or infinity and the writer would throw on them, so such a value is
            // left out and is missing at the next start.
            if (value is string text)
                writer.WriteString(key, text);
            else if (double.IsFinite((double)value))
                writer.WriteNumber(key, (double)value);
        }
        writer.WriteEndObject();
    }

    bool PutAside(Exception reason)
    {
        string aside = path + ".broken";
        try
        {
            File.Move(path, aside, true);
            EngineLog.Write(LogKind.Error, $"The settings can't be read and begin anew; the old file is {aside}: {reason.Message}");
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogKind.Error, $"The settings in {path} can't be read, and won't be saved until the next start: {reason.Message}");
            return false;
        }
    }
}
