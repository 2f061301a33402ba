using System.IO;
using System.IO.Compression;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Assets in a zip file, or in a folder of the same name during development.</summary>
public sealed class AssetBundle : Asset
{
    readonly AssetFiles files;
    readonly ZipArchive? archive;
    Func<string, EngineObject?>? make;

    AssetBundle(string name, AssetFiles files, ZipArchive? archive)
    {
        Name = name;
        this.files = files;
        this.archive = archive;
    }

    /// <summary>Null, and a line in the log, when there is no such bundle.</summary>
    public static AssetBundle? Open(string file) => Try(file, () => Open(file, null));

    public static AssetBundle? Open(byte[] data, Func<byte[], byte[]>? decrypt = null) =>
        Try("the data", () => new AssetBundle("", ReadArchive(decrypt == null ? data : decrypt(data), out ZipArchive archive), archive));

    /// <summary>A bundle without files, whose assets the program makes when they are asked for.</summary>
    public static AssetBundle Computed(string name, Func<string, EngineObject?> make) => new(name, new(_ => []), null) { make = make };

    public T? Load<T>(string name) where T : EngineObject => Load(name, typeof(T)) as T;

    /// <summary>The bundle gives nothing more and counts as destroyed; what it gave stays unless told otherwise.</summary>
    public void Unload(bool withLoadedAssets)
    {
        if (withLoadedAssets)
            files.UnloadAll();
        SceneObject.DestroyNow(this);
    }

    internal static AssetBundle Open(string file, Func<byte[], byte[]>? decrypt, string root = "")
    {
        string name = Path.GetFileNameWithoutExtension(file);
        if (Directory.Exists(file))
            return new(name, AssetFiles.OfFolder(file, _ => true, root), null);
        byte[] data = File.ReadAllBytes(file);
        return new(name, ReadArchive(decrypt == null ? data : decrypt(data), out ZipArchive archive), archive);
    }

    internal EngineObject? Load(string name, Type type) => IsGone ? null : make != null ? make(name) : files.Load(name, type);

    internal override void WhenDestroyed()
    {
        archive?.Dispose();
        base.WhenDestroyed();
    }

    static AssetFiles ReadArchive(byte[] data, out ZipArchive archive)
    {
        ZipArchive opened = archive = new(new MemoryStream(data));
        var files = new AssetFiles(path =>
        {
            using Stream stream = opened.GetEntry(path)!.Open();
            var content = new MemoryStream();
            stream.CopyTo(content);
            return content.ToArray();
        });
        foreach (ZipArchiveEntry entry in opened.Entries)
            if (!entry.FullName.EndsWith('/'))
                files.Add(entry.FullName);
        return files;
    }

    static AssetBundle? Try(string what, Func<AssetBundle> open)
    {
        try
        {
            return open();
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or CryptographicException)
        {
            EngineLog.Write(LogKind.Error, $"{what} can't be opened as a bundle: {error.Message}");
            return null;
        }
    }
}
