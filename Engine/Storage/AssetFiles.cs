using System.IO;
using System.Threading.Tasks;

namespace Engine;

/// <summary>The files of a folder or bundle that assets are made of. Each is made once, when it is first asked for.</summary>
internal sealed class AssetFiles(Func<string, byte[]> read)
{
    // The order in which an asset of any type is looked for.
    static readonly Type[] kinds = [typeof(SceneObject), typeof(Texture2D), typeof(TextAsset)];

    readonly Dictionary<string, AssetFile> byPath = [];
    readonly Dictionary<(Type Kind, string Name), AssetFile> byName = [];

    /// <summary>All files below a folder but for notes; their paths begin with <paramref name="root"/>.</summary>
    public static AssetFiles OfFolder(string folder, Predicate<string> isAsset, string root = "")
    {
        var files = new AssetFiles(path => File.ReadAllBytes(Path.Combine(folder, path[root.Length..])));
        if (!Directory.Exists(folder))
            return files;
        foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (isAsset(file))
                files.Add(root + Path.GetRelativePath(folder, file).Replace('\\', '/'));
        return files;
    }

    /// <summary>
    /// Pictures that can't be told apart by their last name. Texts may share one, as those of several languages do: then
    /// they are found by their whole path only.
    /// </summary>
    public IEnumerable<(string First, string Second)> DoublePictures =>
        byName.Values.Where(file => file.Double != null && file.Kind == typeof(Texture2D)).Select(file => (file.Path, file.Double!));

    public void Add(string path)
    {
        var file = new AssetFile(path, KindOf(path));
        byPath[path] = file;
        if (!byName.TryAdd((file.Kind, Path.GetFileNameWithoutExtension(path)), file))
            byName[(file.Kind, Path.GetFileNameWithoutExtension(path))].Double = path;
    }

    public bool Has(string path) => byPath.ContainsKey(path);

    public EngineObject? Load(string path, Type type)
    {
        AssetFile? file = Find(path, type);
        if (file == null)
            return null;
        if (file.Asset == null)
            file.Asset = Make(file);
        return file.Asset;
    }

    /// <summary>Begins to draw the picture on another thread, from where <see cref="Load"/> takes it. Null when there is none to draw.</summary>
    public Task? DrawAhead(string path) =>
        Find(path, typeof(Texture2D)) is { } file && file.Asset == null ? file.Drawing ??= Task.Run(() => Draw(file)) : null;

    public void Unload(string path)
    {
        foreach (Type kind in kinds)
            if (Find(path, kind) is { } file)
                Free(file);
    }

    public void UnloadAll()
    {
        foreach (AssetFile file in byPath.Values)
            Free(file);
    }

    public void UnloadUnused()
    {
        foreach (AssetFile file in byPath.Values)
            file.LetGo();
        GC.Collect();
        foreach (AssetFile file in byPath.Values)
            file.TakeBack();
    }

    /// <summary>The last names that a path may mean: a dot needn't begin an extension.</summary>
    public static (string Last, string WithoutExtension) NamesOf(string path) => (Path.GetFileName(path), Path.GetFileNameWithoutExtension(path));

    static Type KindOf(string path) => Path.GetExtension(path).ToLowerInvariant() switch
    {
        ".view" => typeof(SceneObject),
        ".png" or ".jpg" or ".jpeg" or ".gif" or ".webp" or ".svg" => typeof(Texture2D),
        _ => typeof(TextAsset),
    };

    AssetFile? Find(string path, Type type)
    {
        if (byPath.TryGetValue(path, out AssetFile? file) && type.IsAssignableFrom(file.Kind))
            return file;
        (string last, string withoutExtension) = NamesOf(path);
        foreach (Type kind in kinds)
            if (type.IsAssignableFrom(kind) && (byName.TryGetValue((kind, last), out file) || byName.TryGetValue((kind, withoutExtension), out file)))
                return file.Double == null ? file : Refuse(path, file);
        return null;
    }

    static AssetFile? Refuse(string path, AssetFile file)
    {
        EngineLog.Write(LogKind.Error, $"'{path}' may be {file.Path} or {file.Double}: ask for one of them by its whole path.");
        return null;
    }

    EngineObject? Make(AssetFile file)
    {
        try
        {
            if (file.Kind == typeof(SceneObject))
                return Templates.Read(TextAsset.Decode(read(file.Path)));
            if (file.Kind == typeof(TextAsset))
                return new TextAsset(NamesOf(file.Path).WithoutExtension, read(file.Path));
            (Task<Texture2D>? drawing, file.Drawing) = (file.Drawing, null);
            return drawing == null ? Draw(file) : drawing.GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            EngineLog.Write(LogKind.Error, $"{file.Path} can't be loaded: {error.Message}");
            return null;
        }
    }

    /// <summary>On any thread.</summary>
    Texture2D Draw(AssetFile file)
    {
        byte[] bytes = read(file.Path);
        Texture2D? picture = file.Path.EndsWith(".svg") ? SvgPicture.DrawTexture(TextAsset.Decode(bytes)) : Texture2D.Decode(bytes);
        if (picture == null)
            throw new InvalidDataException("this is no picture.");
        picture.Name = NamesOf(file.Path).WithoutExtension;
        return picture;
    }

    static void Free(AssetFile file)
    {
        SceneObject.DestroyNow(file.Asset);
        file.Asset = null;
    }

    sealed class AssetFile(string path, Type kind)
    {
        WeakReference<EngineObject>? lastSeen;

        public string Path => path;
        public Type Kind => kind;

        /// <summary>Another file of the same kind and last name.</summary>
        public string? Double { get; set; }
        public EngineObject? Asset { get; set; }
        public Task<Texture2D>? Drawing { get; set; }

        public void LetGo()
        {
            lastSeen = Asset == null ? null : new(Asset);
            Asset = null;
        }

        /// <summary>If somebody else holds it.</summary>
        public void TakeBack()
        {
            if (lastSeen != null && lastSeen.TryGetTarget(out EngineObject? asset))
                Asset = asset;
            lastSeen = null;
        }
    }
}
