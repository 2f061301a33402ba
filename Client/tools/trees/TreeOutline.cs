namespace com.stonecrow.vyr.tools.trees;

/// <summary>Stands for one node of a running tree.</summary>
public interface IRefNode
{
    BaseNode? Ref { get; set; }

    void SyncRunningStatus();
}

/// <summary>One line of an outline: a kind of node, what its author says of it, and the lines below.</summary>
public sealed class OutlineTask(string file, int line, string kind) : IRefNode
{
    public string Kind => kind;

    /// <summary>The words without a value: a reference names its outline so.</summary>
    public List<string> Words { get; } = [];

    public Dictionary<string, string> Fields { get; } = [];

    public List<OutlineTask> Children { get; } = [];

    public BaseNode? Ref { get; set; }

    /// <summary>One of <see cref="NodeRunningStatus"/>.</summary>
    public int Status { get; private set; }

    public void SyncRunningStatus() => Status = Ref?.Status ?? 0;

    public ContentException Fail(string expected) => new(file, $"line {line}", expected);
}

/// <summary>
/// A behaviour tree as people write it, a node a line: <c>Wait waitTick=$pause</c>. A name after $ is a variable of the tree, after @
/// one of the side; all else is a value. The line "variables" names those of the tree, numbers unless it says otherwise.
/// </summary>
public sealed class TreeOutline
{
    public const string Ending = ".tree";

    private const string VariablesWord = "variables", Comment = "//";
    private const int Indent = 2;

    private TreeOutline(string path, OutlineTask? variables, OutlineTask root) => (Path, Variables, Root) = (path, variables, root);

    public string Path { get; }

    public OutlineTask? Variables { get; }

    public OutlineTask Root { get; }

    /// <exception cref="ContentException">It is no tree.</exception>
    public static TreeOutline Read(string path)
    {
        var file = System.IO.Path.GetFileName(path);
        if (!File.Exists(path))
            throw new ContentException(file, "", "there is no such outline");
        OutlineTask? variables = null, root = null;
        List<OutlineTask> above = [];
        foreach (var (index, line) in File.ReadLines(path).Index())
        {
            var text = line.Trim();
            if (text == "" || text.StartsWith(Comment, StringComparison.Ordinal))
                continue;
            var task = ReadTask(file, index + 1, text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            var depth = (line.Length - line.TrimStart().Length) / Indent;
            if (depth > above.Count)
                throw task.Fail("expected it one level below the line above at most");
            above.RemoveRange(depth, above.Count - depth);
            if (depth > 0)
                above[^1].Children.Add(task);
            else if (task.Kind == VariablesWord && root == null)
                variables = task;
            else if (root == null)
                root = task;
            else
                throw task.Fail("expected a single root");
            if (task != variables)
                above.Add(task);
        }

        return new(path, variables, root ?? throw new ContentException(file, "", "expected a root"));
    }

    /// <summary>The outline that a reference names, which lies beside this one.</summary>
    public TreeOutline Follow(OutlineTask reference) => reference.Words is [var name]
        ? Read(System.IO.Path.Combine(System.IO.Path.GetDirectoryName(Path)!, name + Ending))
        : throw reference.Fail("SubTree is null!");

    private static OutlineTask ReadTask(string file, int line, string[] words)
    {
        var task = new OutlineTask(file, line, words[0]);
        foreach (var word in words.Skip(1))
        {
            var equals = word.IndexOf('=');
            if (equals < 0)
                task.Words.Add(word);
            else if (!task.Fields.TryAdd(word[..equals], word[(equals + 1)..]))
                throw task.Fail($"expected \"{word[..equals]}\" once");
        }

        return task;
    }
}
