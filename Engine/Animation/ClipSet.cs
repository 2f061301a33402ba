namespace Engine;

/// <summary>
/// The clips of a player and the values that they move, with the authored pose that these values start from.
/// Never changes, so that all copies of a template share one.
/// </summary>
internal sealed class ClipSet
{
    /// <summary>Objects that are known <paramref name="before"/> keep their authored pose: they may stand elsewhere by now.</summary>
    public ClipSet((string Name, Clip Clip)[] clips, Transform root, ClipSet? before)
    {
        Clips = clips;
        var nodes = new Dictionary<string, ClipNode>();
        if (before != null)
            foreach (ClipNode node in before.Nodes)
                nodes[node.Path] = node;
        foreach (ClipTrack track in clips.SelectMany(clip => clip.Clip.Tracks))
            if (!nodes.ContainsKey(track.Path))
                nodes[track.Path] = new(track.Path, root);
        Nodes = nodes.Values.ToArray();
        Channels = clips.SelectMany(clip => clip.Clip.Tracks).Select(track => new ClipChannel(Array.IndexOf(Nodes, nodes[track.Path]), track.Target))
            .Distinct().OrderBy(channel => channel.Node).ThenBy(channel => channel.Target).ToArray();
        Shows = Array.Exists(Channels, channel => channel.Target == ClipTarget.Active);
        Tracks = Array.ConvertAll(clips, clip => clip.Clip.Tracks.ConvertAll(track =>
            new PlacedTrack(Array.IndexOf(Channels, new(Array.IndexOf(Nodes, nodes[track.Path]), track.Target)), track.Curve)).ToArray());
    }

    public (string Name, Clip Clip)[] Clips { get; }
    public ClipNode[] Nodes { get; }

    /// <summary>All moved values, those of one object side by side.</summary>
    public ClipChannel[] Channels { get; }

    /// <summary>A clip may show what is hidden.</summary>
    public bool Shows { get; }

    /// <summary>Those of each clip.</summary>
    public PlacedTrack[][] Tracks { get; }
}

internal readonly record struct ClipChannel(int Node, ClipTarget Target)
{
    public bool IsOfTransform => Target <= ClipTarget.ScaleZ;
    public bool IsTurn => Target is ClipTarget.RotationX or ClipTarget.RotationY or ClipTarget.RotationZ;
    public bool IsScale => Target is ClipTarget.ScaleX or ClipTarget.ScaleY or ClipTarget.ScaleZ;
}

internal readonly record struct PlacedTrack(int Channel, Curve Curve);

/// <summary>An object that clips move, as it was authored.</summary>
internal sealed class ClipNode
{
    public ClipNode(string path, Transform root)
    {
        Path = path;
        Transform? authored = Find(root);
        if (authored != null)
            (Position, Angles, Scale) = (authored.LocalPosition, authored.LocalEulerAngles, authored.LocalScale);
    }

    public string Path { get; }
    public Vector3 Position { get; }
    public Vector3 Angles { get; }
    public Vector3 Scale { get; } = Vector3.One;

    public Transform? Find(Transform root) => Path == "" ? root : root.Find(Path);
}
