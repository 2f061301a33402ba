/*
 * Finds templates by name, builds them at first use and keeps the built trees. The table of
 * sources is filled once from the .view files of the content folder, and registered functions go
 * into the same table. Find looks among the built trees first, then has the source built: a
 * function is run, while text is cut into lines and handed to a TemplateBuilder, which makes the
 * tree and then binds its fields. What the builder had to add by itself is recorded by template
 * and reported once for each field.
 */
using System.IO;

namespace Engine;

/// <summary>Where a template comes from: a stretch of a file, or a function.</summary>
internal sealed record TemplateSource(string Name, string Kind, string File, int FirstLine, string Text, Func<SceneObject>? Build)
{
    /// <summary>
    /// Stays null when the reader throws, so the next use reads the text again and meets the same
    /// mistake. Split lets each text begin with a line without an indent, hence there is a first
    /// root to take.
    /// </summary>
    TemplateLine? root;

    /// <summary>Cut into lines at first use; null for a computed template.</summary>
    public TemplateLine? Root => Build != null ? null : root ??= TemplateReader.Read(File, Text, FirstLine)[0];
}

/// <summary>All templates of the content folder and those that the program registers. Each is built when it is first asked for.</summary>
internal sealed class TemplateSystem(EngineHost host)
{
    readonly Dictionary<string, SceneObject> built = [];
    readonly Dictionary<string, IReadOnlyList<string>> generated = [];
    readonly HashSet<string> reported = [];
    /// <summary>
    /// The lists inside a TemplateLine are compared by reference, so equal shapes written in two
    /// places get a mesh each.
    /// </summary>
    readonly Dictionary<(TemplateLine, float), Mesh> meshes = [];
    Dictionary<string, TemplateSource>? sources;

    public Palette Palette => field ??= new(host.ContentFolder);
    public LayerNames Layers => field ??= new(host.ContentFolder);
    public IReadOnlyList<string> Names => Sources.Keys.Order(StringComparer.Ordinal).ToArray();

    Dictionary<string, TemplateSource> Sources => sources ??= ReadSources();

    public TemplateSource? FindSource(string name) => Sources.GetValueOrDefault(name);

    public SceneObject? Find(string name)
    {
        // A text lists itself in built while it is being built; a computed template is listed
        // here, after its function has returned. An unknown name leaves no entry, so it can still
        // be registered later.
        if (!built.TryGetValue(name, out SceneObject? template) && FindSource(name) is { } source)
            template = source.Build != null ? built[name] = SceneObject.BuildTemplate(source.Build) : Build(source.Root!, name);
        return template;
    }

    public IReadOnlyList<string> GeneratedIn(string name)
    {
        // Called only for its effect: the list exists once the template has been built.
        Find(name);
        return generated.GetValueOrDefault(name, []);
    }

    /// <summary>Builds a template that stands in no list.</summary>
    public SceneObject Read(string text)
    {
        List<TemplateLine> roots = TemplateReader.Read("text", text);
        return Build(roots.Count == 1 ? roots[0] : throw new TemplateException("text", 1, $"expected one template, not {roots.Count}."), null);
    }

    public void Register(string name, Func<SceneObject> build)
    {
        // Takes the place of a template from a file with the same name. Dropping the built tree
        // makes the next Find run the new function; other templates that are built already stay as
        // they are.
        Sources[name] = new(name, "computed", "", 0, "", build);
        built.Remove(name);
    }

    /// <summary>
    /// The function runs only for the first call with these shapes and this height; later callers
    /// get the same mesh object.
    /// </summary>
    public Mesh ShareMesh(TemplateLine shapes, float height, Func<Mesh> build)
    {
        if (!meshes.TryGetValue((shapes, height), out Mesh? mesh))
            meshes[(shapes, height)] = mesh = build();
        return mesh;
    }

    /// <summary>A template may be named by those that it names itself: it is listed before its fields are filled.</summary>
    SceneObject Build(TemplateLine root, string? name) => SceneObject.BuildTemplate(() =>
    {
        var builder = new TemplateBuilder(this);
        SceneObject template = builder.Build(root);
        if (name != null)
            built[name] = template;
        try
        {
            builder.Bind(template);
        }
        catch when (name != null)
        {
            // Without this, the next Find would return a tree whose fields are only partly filled.
            // A template without a name was never listed, so there is nothing to take back.
            built.Remove(name);
            throw;
        }
        generated[name ?? ""] = builder.Generated;
        Report(template.Name, builder.Generated);
        return template;
    });

    void Report(string template, IReadOnlyList<string> fields)
    {
        // Add is true only for fields not seen before, in whatever template. The array is needed
        // because the filter changes the set: run a second time, it would find nothing new.
        string[] unreported = fields.Where(reported.Add).ToArray();
        foreach (string field in unreported)
            EngineLog.Missed?.Invoke("template field", $"{field} in {template}");
        if (unreported.Length > 0)
            EngineLog.Write(LogKind.Warning, $"'{template}' has nothing for {string.Join(", ", unreported)}: plain stand-ins were added.");
    }

    Dictionary<string, TemplateSource> ReadSources()
    {
        var found = new Dictionary<string, TemplateSource>();
        if (!Directory.Exists(host.ContentFolder))
            return found;
        string[] files = Directory.GetFiles(host.ContentFolder, "*.view", SearchOption.AllDirectories);
        // The first of two templates with the same name wins, so a fixed order of files makes that
        // choice the same everywhere.
        Array.Sort(files, StringComparer.Ordinal);
        foreach (string file in files)
            foreach (TemplateSource source in Split(Path.GetRelativePath(host.ContentFolder, file), File.ReadAllText(file)))
                if (!found.TryAdd(source.Name, source))
                    EngineLog.Write(LogKind.Error,
                        $"{source.File}:{source.FirstLine}: there is a template '{source.Name}' in {found[source.Name].File} already.");
        return found;
    }

    /// <summary>Each line without an indent begins a template.</summary>
    static IEnumerable<TemplateSource> Split(string file, string text)
    {
        string[] lines = text.Split('\n');
        // Empty lines, indented lines and comments don't begin a template; the test for \r covers
        // empty lines of files with Windows line ends.
        int[] starts = Enumerable.Range(0, lines.Length).Where(i => lines[i].Length > 0 && lines[i][0] is not (' ' or '\r' or '/')).ToArray();
        for (int i = 0; i < starts.Length; i++)
        {
            string[] words = lines[starts[i]].Split([' ', '\r'], StringSplitOptions.RemoveEmptyEntries);
            int end = i + 1 < starts.Length ? starts[i + 1] : lines.Length;
            if (words.Length > 1)
                yield return new(words[1].Trim('"'), words[0], file, starts[i] + 1, string.Join('\n', lines[starts[i]..end]), null);
            else
                EngineLog.Write(LogKind.Error, $"{file}:{starts[i] + 1}: expected a kind and a name.");
        }
    }
}
