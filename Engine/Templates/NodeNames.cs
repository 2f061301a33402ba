namespace Engine;

/// <summary>The nodes of one tree by name, to find the nearest.</summary>
internal sealed class NodeNames
{
    readonly Dictionary<string, List<(Transform Node, int Level)>> nodes = [];

    public NodeNames(Transform root) => Add(root, 0);

    /// <summary>All nodes of that name below another, level by level.</summary>
    public IEnumerable<Transform> FindBelow(Transform above, string name)
    {
        if (!nodes.TryGetValue(name, out List<(Transform Node, int Level)>? found))
            return [];
        return found.Where(entry => entry.Node != above && entry.Node.IsChildOf(above)).OrderBy(entry => entry.Level).Select(entry => entry.Node);
    }

    /// <summary>The nearest below, else around the nearest node above that has one. A path begins there.</summary>
    public Transform? FindNearest(Transform from, string path)
    {
        int slash = path.IndexOf('/');
        string name = TemplateField.Normalize(slash < 0 ? path : path[..slash]);
        for (Transform? above = from; above != null; above = above.Parent)
        {
            IEnumerable<Transform> found = FindBelow(above, name);
            if (TemplateField.Normalize(above.Name) == name)
                found = found.Append(above);
            foreach (Transform node in found)
            {
                Transform? end = slash < 0 ? node : node.Find(path[(slash + 1)..]);
                if (end != null)
                    return end;
            }
        }
        return null;
    }

    void Add(Transform node, int level)
    {
        string name = TemplateField.Normalize(node.Name);
        if (!nodes.TryGetValue(name, out List<(Transform, int)>? same))
            nodes[name] = same = [];
        same.Add((node, level));
        foreach (Transform child in node)
            Add(child, level + 1);
    }
}
