/*
 * Turns the motion lines of a template, namely tweens, clips and their events, into components and
 * data on a scene object. AddTween runs while the tree is being built and reads the node's present
 * state as default values. AddClips runs later from the shared queue, because tracks look up nodes
 * by path and events look up methods of components, and both may come from lines further down.
 * Under it, ReadClip hands child lines to ReadEvent or AddTrack, and ReadKey parses a single key
 * for a track.
 */
namespace Engine;

// Tweens, clips and handlers.
internal sealed partial class TemplateBuilder
{
    /// <summary>
    /// Maps a written name to the first of its targets. AddTrack reaches the others by adding an
    /// offset, so X, Y and Z, and the four numbers of a colour, must follow one another in
    /// ClipTarget. The comparisons with ScaleX, ColorR and Alpha also rest on the order of that
    /// enum, and an error message skips the first three keys here because it spells them out
    /// itself.
    /// </summary>
    static readonly Dictionary<string, ClipTarget> firstTargets = new()
    {
        ["pos"] = ClipTarget.PositionX, ["rot"] = ClipTarget.RotationX, ["scale"] = ClipTarget.ScaleX, ["color"] = ClipTarget.ColorR,
        ["alpha"] = ClipTarget.Alpha, ["fill"] = ClipTarget.Fill, ["active"] = ClipTarget.Active, ["width"] = ClipTarget.Width, ["height"] = ClipTarget.Height,
    };

    void AddTween(SceneObject target, TemplateLine line)
    {
        var attributes = new Attributes(line);
        string? kind = attributes.Name();
        UIArea? area = target.GetComponent<UIArea>();
        var widget = area as UIWidget;
        Tween tween;
        switch (kind)
        {
            case "alpha":
                AlphaTween alpha = target.AddComponent<AlphaTween>();
                // Both ends fall back to the present value, here and in the other cases, so one
                // end is enough: with an area at alpha 1, "to=0" alone fades from 1 to 0. This
                // works because BuildNode places the node before it reads the child lines.
                float now = area != null ? area.Alpha : 1;
                (alpha.From, alpha.To, tween) = (attributes.Get("from", now), attributes.Get("to", now), alpha);
                break;
            case "color":
                ColorTween color = target.AddComponent<ColorTween>();
                Color tint = widget != null ? widget.Color : Color.White;
                (color.From, color.To, tween) = (attributes.Get("from", tint), attributes.Get("to", tint), color);
                break;
            case "move":
                PositionTween move = target.AddComponent<PositionTween>();
                (move.From, move.To, tween) =
                    (attributes.Get("from", target.Transform.LocalPosition), attributes.Get("to", target.Transform.LocalPosition), move);
                break;
            case "turn":
                RotationTween turn = target.AddComponent<RotationTween>();
                (turn.From, turn.To, tween) =
                    (attributes.Get("from", target.Transform.LocalEulerAngles), attributes.Get("to", target.Transform.LocalEulerAngles), turn);
                break;
            case "scale":
                ScaleTween scale = target.AddComponent<ScaleTween>();
                (scale.From, scale.To, tween) = (ReadScale(attributes, "from", target), ReadScale(attributes, "to", target), scale);
                break;
            case "size":
                SizeTween size = target.AddComponent<SizeTween>();
                // A node without a widget has no size to start from, so an end that isn't written
                // becomes zero.
                Vector2 present = widget != null ? new(widget.Width, widget.Height) : Vector2.Zero;
                (size.From, size.To, tween) = (attributes.Get("from", present), attributes.Get("to", present), size);
                break;
            default:
                throw line.Error($"expected alpha, color, move, turn, scale or size after 'tween', not '{kind}'.");
        }
        tween.Duration = attributes.Get("time", tween.Duration);
        tween.Delay = attributes.Get("delay", 0f);
        tween.Group = attributes.Get("group", 0);
        tween.Loop = attributes.Get("loop", TweenLoop.Once);
        tween.Curve = attributes.Choose("curve", Curve.Linear, ("linear", Curve.Linear),
            ("in", Curve.EaseIn), ("out", Curve.EaseOut), ("in-out", Curve.EaseInOut));
        // Without the word "playing" the tween is added switched off and waits for something to
        // enable it.
        tween.Enabled = attributes.Flag("playing");
        AddHandler(tween, attributes, "finish");
        attributes.Finish("a tween");
    }

    static Vector3 ReadScale(Attributes attributes, string name, SceneObject target)
    {
        if (attributes.Text(name) is not { } text)
            return target.Transform.LocalScale;
        return ReadAxes(text) ?? throw attributes.Expected($"one or three numbers for '{name}', not '{text}'");
    }

    /// <summary>One number stands for all three.</summary>
    static Vector3? ReadAxes(string text) => TextValue.ReadNumbers(text) switch
    {
        [var all] => new Vector3(all),
        [var x, var y] => new Vector3(x, y, 0),
        [var x, var y, var z] => new Vector3(x, y, z),
        _ => null,
    };

    void AddHandler(SceneComponent source, Attributes attributes, string name)
    {
        // The attribute is read at once, before the caller's Finish, while the binding waits in
        // the queue until Settle, when the tree stands and the named method can be looked for.
        if (attributes.Text(name) is { } method)
            later.Enqueue(() => Binder.AddHandler(source, name, method, attributes.Line));
    }

    static void AddClips(SceneObject target, List<TemplateLine> lines)
    {
        // A player that is already there, for instance in a cloned template, is kept, and its
        // clips count in the check for double names below.
        ClipPlayer? player = target.GetComponent<ClipPlayer>();
        if (player == null)
            player = target.AddComponent<ClipPlayer>();
        var clips = new List<(string, Clip)>();
        foreach (TemplateLine line in lines)
        {
            Clip clip = ReadClip(line, target.Transform, out bool isDefault);
            // Two places have to be searched, since the clips of this call reach the player
            // together after the loop: the list holds those just read, the player those it had
            // before.
            if (clips.Exists(other => other.Item1 == clip.Name) || player[clip.Name] != null)
                throw line.Error($"there is a clip '{clip.Name}' already.");
            clips.Add((clip.Name, clip));
            // If several lines say "default", the last one wins.
            if (isDefault)
                player.DefaultClip = clip;
        }
        player.AddClips(clips.ToArray());
    }

    /// <summary>
    /// Reads a line such as "clip open 0.5 hold default" as the name "open", 0.5 seconds,
    /// ClampForever and isDefault true. The words after the seconds may stand in any order, and of
    /// several wrap words the last one counts. A length of zero is accepted, a negative one is not.
    /// </summary>
    static Clip ReadClip(TemplateLine line, Transform root, out bool isDefault)
    {
        const string form = "a name, seconds and once, loop, pingpong or hold after 'clip'";
        isDefault = false;
        if (line.Words.Count < 2 || !TextValue.TryNumber(line.Words[1].Name, out float length) || length < 0)
            throw line.Error($"expected {form}.");
        ClipWrap wrap = ClipWrap.Once;
        foreach (TemplateWord word in line.Words.Skip(2))
            switch (word.Name)
            {
                case "once": wrap = ClipWrap.Once; break;
                case "loop": wrap = ClipWrap.Loop; break;
                case "pingpong": wrap = ClipWrap.PingPong; break;
                case "hold": wrap = ClipWrap.ClampForever; break;
                case "default": isDefault = true; break;
                default: throw line.Error($"expected {form}, not '{word.Name}'.");
            }
        var clip = new Clip(line.Words[0].Name, length, wrap);
        foreach (TemplateLine part in line.Children)
            if (part.Head == "event")
                clip.EventList.Add(ReadEvent(part, length, root.SceneObject));
            else
                AddTrack(clip, part, root);
        return clip;
    }

    static ClipEvent ReadEvent(TemplateLine line, float length, SceneObject receiver)
    {
        if (line.Words.Count != 2 || !TextValue.TryNumber(line.Words[0].Name, out float time) || time < 0 || time > length)
            throw line.Error($"expected a time from 0 to {length} and a method after 'event'.");
        string method = line.Words[1].Name;
        // The search covers the components of the clip's root object and not those of nodes below
        // it. A misspelt method thus stops the build instead of showing up when the clip plays.
        if (!receiver.Components.Exists(component => TemplateBinder.HasMethod(component.GetType(), method)))
            throw line.Error($"no component of '{receiver.Name}' has a method '{method}'.");
        return new(time, method);
    }

    /// <summary>A vector or a colour becomes a track for each of its numbers.</summary>
    static void AddTrack(Clip clip, TemplateLine line, Transform root)
    {
        // Splits the head into path, property and axis. "door.hinge.rot.y" gives axis 1, end 2 for
        // "rot" and the path "door.hinge"; "color" gives axis -1, end 0 and an empty path, which
        // means the root itself. The test for more than one part keeps a lone "x" from being taken
        // as an axis with no property before it.
        string[] parts = line.Head.Split('.');
        int axis = parts[^1] is "x" or "y" or "z" && parts.Length > 1 ? parts[^1][0] - 'x' : -1;
        int end = axis < 0 ? parts.Length - 1 : parts.Length - 2;
        // An axis fits pos, rot and scale, the targets up to ScaleX; something like "alpha.x" is
        // refused here.
        if (!firstTargets.TryGetValue(parts[end], out ClipTarget target) || (axis >= 0 && target > ClipTarget.ScaleX))
            throw line.Error($"expected pos, rot, scale (also with .x, .y or .z), {string.Join(", ", firstTargets.Keys.Skip(3))} at the end of '{line.Head}'.");
        string path = string.Join('.', parts[..end]);
        Transform? node = path == "" ? root : root.Find(path);
        if (node == null)
            throw line.Error($"there is no node '{path}' below '{root.Name}'.");
        if (!CanMove(node, target))
            throw line.Error($"'{node.Name}' has no {parts[end]}: expected a widget, which a group becomes by a size{(target <= ClipTarget.Alpha ? ", or meshes and lines" : "")}.");
        (float Time, float[] Values)[] keys = line.Words.Select(word => ReadKey(word, line, target, axis >= 0, clip.Length)).ToArray();
        if (keys.Length == 0)
            throw line.Error("expected keys like 0:0 0.5:1.");
        // Times must rise strictly, so two keys at the same time are an error too.
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].Time <= keys[i - 1].Time)
                throw line.Error("expected keys with rising times.");
        // One track per number. Reading with the same target and axis flag gives each key the same
        // count of values, so the first key can set the bound. "pos" fills offsets 0, 1 and 2 from
        // PositionX, while "pos.y" has one value and lands on offset 1. Active gets a stepped
        // curve, as there is nothing between on and off.
        for (int i = 0; i < keys[0].Values.Length; i++)
        {
            (float, float)[] points = Array.ConvertAll(keys, key => (key.Time, key.Values[i]));
            clip.Tracks.Add(new(path, target + Math.Max(axis, 0) + i, target == ClipTarget.Active ? Curve.Steps(points) : new(points)));
        }
    }

    /// <summary>
    /// Position, rotation, scale and the active state exist on any node. The rest need a UIArea on
    /// the node itself, except that targets up to Alpha also accept a renderer on it or below it.
    /// </summary>
    static bool CanMove(Transform node, ClipTarget target) =>
        target is < ClipTarget.ColorR or ClipTarget.Active || node.GetComponent<UIArea>() != null
            || (target <= ClipTarget.Alpha && node.GetComponentInChildren<Renderer>(true) != null);

    /// <summary>
    /// Splits at the first colon: "0.5:1" is time 0.5 and value 1. The count of values depends on
    /// the target: four for a colour, three for pos, rot or scale without an axis, otherwise one. A
    /// single number for a whole vector is spread, so "0:2" on "scale" gives 2, 2, 2. Both 0 and
    /// the clip's length are valid times.
    /// </summary>
    static (float, float[]) ReadKey(TemplateWord word, TemplateLine line, ClipTarget target, bool hasAxis, float length)
    {
        int colon = word.Name.IndexOf(':');
        if (word.Value != null || colon < 0 || !TextValue.TryNumber(word.Name.AsSpan(0, colon), out float time) || time < 0 || time > length)
            throw line.Error($"expected a key like 0.5:1 with a time from 0 to {length}, not '{word.Name}'.");
        string text = word.Name[(colon + 1)..];
        float[]? values = null;
        if (target == ClipTarget.ColorR)
            values = TextValue.ReadColor(text) is { } color ? [color.R, color.G, color.B, color.A] : null;
        else if (target <= ClipTarget.ScaleX && !hasAxis)
            values = ReadAxes(text) is { } axes ? [axes.X, axes.Y, axes.Z] : null;
        else if (TextValue.TryNumber(text, out float number))
            values = [number];
        return (time, values ?? throw line.Error(
            $"expected {(target == ClipTarget.ColorR ? "a colour" : "a number")} after '{word.Name[..(colon + 1)]}', not '{text}'."));
    }
}
