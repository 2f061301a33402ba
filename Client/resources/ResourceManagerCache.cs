/*
 * Keeps resources as files in one folder and remembers them in an XML index stored as a preference
 * string. The constructor reads the index, then deletes files that have no entry and drops entries
 * that have no file, so later lookups need just the list in memory. Loading finds an entry by name
 * and reads its file; saving replaces the old entry and file. Changes to the list set a flag, and
 * the index reaches the preferences when Save runs, so callers must call it after their changes.
 * File errors after construction are logged and turned into return values, while one during
 * construction throws.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml;
using System.Xml.Linq;

namespace com.stonecrow.common.resources;

/// <summary>A folder of files with an index among the preferences. Opening it brings the two into line.</summary>
public sealed class ResourceManagerCache : IResourceManagerCache
{
    private const int CacheVersion = 1;
    /// <summary>
    /// The limit is inclusive: a file of 4194304 bytes is still read, one of 4194305 is refused and
    /// logged.
    /// </summary>
    private const int MostServedBytes = 4194304;

    /// <summary>
    /// Made absolute because PathOf compares full paths with it and the startup scan compares the
    /// paths found under it with those from PathOf, as plain strings.
    /// </summary>
    private readonly string m_cachePath = Path.GetFullPath(ResourceHelper.GetPersistentDataPath(ResourceHelper.CachedResourcesPath));
    private readonly List<CachedResourceInfo> m_resources;
    /// <summary>
    /// Set when the list and the stored index may differ. Save does nothing while it is false.
    /// </summary>
    private bool m_isModified;

    /// <exception cref="ResourceCacheIgnoreException">The disk is full or forbidden.</exception>
    /// <exception cref="ResourceCacheException">The folder can't be used for another reason.</exception>
    public ResourceManagerCache()
    {
        SCDebug.Debug("ResourceManagerCache.Initiate::cachePath='" + m_cachePath + "'");
        m_resources = ReadIndex(Preferences.GetString(PrefKey));
        try
        {
            OptimizeCache();
        }
        catch (Exception error)
        {
            // An index that could not be matched to the folder is given up as a whole. The files
            // that remain then have no entry, so the next construction that gets through its scan
            // deletes them.
            DropAll("Initiate", RemoveResourceReason.Exception);
            const string Message = "ResourceManagerCache.OptimizeCache::Unable to delete file or subfolder";
            var parameters = new ClientEventPairList { { CEParamNameS.Pathname, m_cachePath } };
            throw IsDeviceCondition(error)
                ? new ResourceCacheIgnoreException(Message, parameters, error)
                : new ResourceCacheException(Message, parameters, error);
        }
        finally
        {
            // Runs on the failing path too, so the emptied index is stored before the exception
            // reaches the caller.
            Save();
        }
    }

    private static string PrefKey => ClientConfiguration.Instance.PrefKeys.CachedResources;

    public bool TryLoadResourceFromCache(ResourceInfo resource, bool compareCrc, [NotNullWhen(true)] out byte[]? buffer)
    {
        buffer = null;
        if (TryGetCachedResource(resource) is not { } entry)
            return false;
        // Compares the crc asked for with the one recorded when the file was saved; the bytes
        // themselves are not hashed. A mismatch deletes entry and file, and buffer stays null, so
        // the caller sees an ordinary miss.
        if (compareCrc && resource.Crc != entry.Crc)
            Remove(entry, RemoveResourceReason.InconsistentCrc);
        else
            buffer = Read(entry);
        return buffer != null;
    }

    public SaveResourceToCacheResult SaveResourceToCache(ResourceInfo resource, byte[] buffer)
    {
        // The old copy goes first, so when the write below fails the cache holds neither the old
        // nor the new version of this resource.
        Remove(resource, RemoveResourceReason.Resave);
        var entry = new CachedResourceInfo(resource.Crc, resource.Filename, resource.Filename);
        if (PathOf(entry) is not { } path)
        {
            const string Message = "ResourceManagerCache.SaveResourceToCache::Unable to get of directory name for the resource file";
            SCDebug.Error(Message + " (filename='" + resource.Filename + "')", Message);
            return SaveResourceToCacheResult.Failed;
        }
        var result = Write(path, buffer);
        if (result != SaveResourceToCacheResult.Success)
            return result;
        // The entry joins the list after the file is written, so a failed write leaves no entry
        // that points to a missing or partial file.
        m_resources.Add(entry);
        m_isModified = true;
        return result;
    }

    public void Remove(ResourceInfo resource, RemoveResourceReason reason)
    {
        if (TryGetCachedResource(resource) is { } entry)
            Remove(entry, reason);
    }

    public void Clear()
    {
        // Empties the list in memory first, so a folder that can't be deleted still serves
        // nothing. The stored index keeps its old content until Save is called.
        DropAll("Clear", RemoveResourceReason.NoLongerNeeded);
        if (!Directory.Exists(m_cachePath))
            return;
        SCDebug.Warning("ResourceManagerCache.Clear::Delete the entire cache directory (reason=" + RemoveResourceReason.NoLongerNeeded + ")");
        Guard("Clear::Unable to delete the directory", m_cachePath, () => Directory.Delete(m_cachePath, true));
    }

    public void Save()
    {
        if (!m_isModified)
            return;
        var resources = m_resources.Select(entry => new XElement(
            "resource", Attribute("crc", entry.Crc), Attribute("resourceFilename", entry.ResourceFilename), Attribute("cacheFilename", entry.CacheFilename)));
        var index = new XElement("cachedResources", new XAttribute("version", CacheVersion), new XElement("resources", resources));
        Guard("Save::Unable to write the index", PrefKey, () => Preferences.SetString(PrefKey, index.ToString(SaveOptions.DisableFormatting)));
        Preferences.Save();
        m_isModified = false;

        // XElement skips null content, so an entry without a crc is written without the attribute,
        // and ReadIndex turns the missing attribute back into null.
        static XAttribute? Attribute(string name, string? value) => value == null ? null : new(name, value);
    }

    /// <summary>
    /// Tells conditions of the user's device from errors of the program. Report logs the former as
    /// warnings, and the constructor wraps them in the exception that may be ignored.
    /// </summary>
    private static bool IsDeviceCondition(Exception error) => error is UnauthorizedAccessException || ExceptionUtils.IsDiskFullException(error);

    private static void Guard(string what, string path, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Report(what, path, error);
        }
    }

    private static void Report(string what, string path, Exception error)
    {
        var parameters = new ClientEventPairList { { CEParamNameS.Filename, path } };
        if (IsDeviceCondition(error))
            SCDebug.Warning("ResourceManagerCache." + what, parameters, error);
        else
            SCDebug.Exception("ResourceManagerCache." + what, parameters, error);
    }

    private static SaveResourceToCacheResult Write(string path, byte[] buffer)
    {
        try
        {
            FileTool.CreateDirectory(path);
            File.WriteAllBytes(path, buffer);
            return SaveResourceToCacheResult.Success;
        }
        catch (Exception error)
        {
            // A failed write can leave a partial file behind. Its deletion is guarded so that a
            // second error is logged and does not hide the result of the first.
            if (File.Exists(path))
                Guard("SaveResourceToCache::Unable to delete of the resource file after a failed writing", path, () => File.Delete(path));
            // A full disk has its own result and is not logged here; other errors are logged and
            // become Failed.
            if (ExceptionUtils.IsDiskFullException(error))
                return SaveResourceToCacheResult.DiskFull;
            Report("SaveResourceToCache::Unable to write in the resource file", path, error);
            return SaveResourceToCacheResult.Failed;
        }
    }

    private List<CachedResourceInfo> ReadIndex(string text)
    {
        try
        {
            return text == "" ? [] : [.. XElement.Parse(text).Elements("resources").Elements("resource").Select(entry => new CachedResourceInfo(
                (string?)entry.Attribute("crc"), (string?)entry.Attribute("resourceFilename") ?? "", (string?)entry.Attribute("cacheFilename") ?? ""))];
        }
        catch (XmlException error)
        {
            const string Message = "An error occurred while parsing cache pref xml";
            SCDebug.Exception(Message + ":\n" + text + "\n", Message, error);
            // Makes the constructor's Save overwrite the unreadable text, so the same parse error
            // does not come back at the next start.
            m_isModified = true;
            return [];
        }
    }

    private void OptimizeCache()
    {
        if (!Directory.Exists(m_cachePath))
        {
            Directory.CreateDirectory(m_cachePath);
            DropAll("OptimizeCache", RemoveResourceReason.DirectoryNotFound);
            return;
        }
        // Must come before the scan: the files of dropped duplicates then belong to no entry and
        // are deleted by the loop below in the same pass.
        DropDuplicates();
        var files = Directory.GetFiles(m_cachePath, "*", SearchOption.AllDirectories);
        foreach (var file in files.Except(m_resources.Select(PathOf)))
        {
            SCDebug.Warning("ResourceManagerCache.OptimizeCache::Delete file (reason=" + RemoveResourceReason.UncachedFile + ", filename='" + file + "')");
            File.Delete(file!);
        }
        // FindAll makes a new list, which lets Drop change m_resources during the loop. An entry
        // whose PathOf is null matches no file and leaves here as well, which is why Read can
        // count on a path.
        foreach (var entry in m_resources.FindAll(entry => !files.Contains(PathOf(entry))))
            Drop("OptimizeCache", entry, RemoveResourceReason.FileNotFound);
    }

    /// <summary>Names that differ in case alone may be one file, so none of them can be trusted.</summary>
    private void DropDuplicates()
    {
        const string Message = "ResourceManagerCache.OptimizeCache::Delete duplicate cached resources";
        // An entry resembles itself, so a count of 1 means it is alone. With a.bin and A.bin each
        // counts 2, and both go.
        var duplicates = m_resources.FindAll(entry => m_resources.Count(entry.Resembles) > 1);
        if (duplicates.Count == 0)
            return;
        m_resources.RemoveAll(duplicates.Contains);
        m_isModified = true;
        SCDebug.Error(Message + ":\n" + string.Join('\n', duplicates), Message);
    }

    private CachedResourceInfo? TryGetCachedResource(ResourceInfo resource) => m_resources.Find(entry => entry.ResourceFilename == resource.Filename);

    /// <summary>Names come from servers: null for one that leads out of the folder.</summary>
    private string? PathOf(CachedResourceInfo entry)
    {
        // Path.GetFullPath throws on a null character, so such a name is turned away before the
        // call.
        if (entry.CacheFilename.Contains('\0'))
            return null;
        var path = Path.GetFullPath(FileUtils.CorrectPathDelimiter(entry.CacheFilename), m_cachePath);
        return path.StartsWith(m_cachePath, StringComparison.Ordinal) && !Path.EndsInDirectorySeparator(path) ? path : null;
    }

    private byte[]? Read(CachedResourceInfo entry)
    {
        var path = PathOf(entry)!;
        try
        {
            // Length throws FileNotFoundException for a missing file, so that case ends in the
            // catch below, and the size is known before memory is taken for the content.
            var size = new FileInfo(path).Length;
            if (size <= MostServedBytes)
                return File.ReadAllBytes(path);
            SCDebug.Error($"Cached file is too large (fileSize={size}, maxBufferSize={MostServedBytes}, cachedResource={entry})", "Cached file is too large");
        }
        catch (Exception error)
        {
            Report("TryLoadResourceFromCache::Unable to open of the resource file", path, error);
            // A missing file can't come back by itself, so its entry goes and the next request is
            // a plain miss. After other errors the entry stays and a later request tries the file
            // again.
            if (error is FileNotFoundException or DirectoryNotFoundException)
                m_resources.Remove(entry);
        }
        return null;
    }

    private void Remove(CachedResourceInfo entry, RemoveResourceReason reason)
    {
        // The entry goes even if the file can't be deleted. A file left over has no entry and is
        // removed by the scan of a later start.
        Drop("Remove", entry, reason);
        if (PathOf(entry) is { } path && File.Exists(path))
            Guard("Remove::Unable to delete of the resource file", path, () => File.Delete(path));
    }

    private void Drop(string operation, CachedResourceInfo entry, RemoveResourceReason reason)
    {
        m_resources.Remove(entry);
        m_isModified = true;
        var message = $"ResourceManagerCache.{operation}::Delete cached resource (reason={reason}, cachedResource={entry})";
        // The sign of the reason sets the log level: negative ones are warnings, the others plain
        // information.
        if (reason < 0)
            SCDebug.Warning(message);
        else
            SCDebug.Info(message);
    }

    private void DropAll(string operation, RemoveResourceReason reason)
    {
        if (m_resources.Count == 0)
            return;
        SCDebug.Warning($"ResourceManagerCache.{operation}::Delete all cached resources (reason={reason})");
        m_resources.Clear();
        m_isModified = true;
    }

    private sealed record CachedResourceInfo(string? Crc, string ResourceFilename, string CacheFilename)
    {
        /// <summary>
        /// One matching name is enough, since two entries could otherwise share a file or answer to
        /// the same resource.
        /// </summary>
        public bool Resembles(CachedResourceInfo other) =>
            CacheFilename.Equals(other.CacheFilename, StringComparison.OrdinalIgnoreCase)
            || ResourceFilename.Equals(other.ResourceFilename, StringComparison.OrdinalIgnoreCase);

        public override string ToString() => $"CachedResourceInfo{{crc={Crc}, resourceFilename={ResourceFilename}, cacheFilename={CacheFilename}}}";
    }
}
