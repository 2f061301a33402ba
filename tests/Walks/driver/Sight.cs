/*
 * Works out from the scene graph, the cameras and the widgets what is seen and where, and keeps no
 * state. Named finds candidates, WhyUnseen returns null or the first obstacle, and PlaceOf gives
 * the pixel to point at. Obstacles are phrases without a subject, to be put behind a name;
 * Tidiness tests how one begins, so their wording matters.
 */
namespace Walks;

/// <summary>What a person would see of the scene, and where.</summary>
internal static class Sight
{
    private const float LeastAlpha = 0.05f;

    public static string PathOf(SceneObject thing) =>
        thing.Transform.Parent.IsAlive(out var parent) ? PathOf(parent.SceneObject) + "/" + thing.Name : thing.Name;

    /// <summary>All things of that name, shown or not. "dialog/ok" is an "ok" anywhere below a "dialog".</summary>
    public static IEnumerable<SceneObject> Named(string path)
    {
        // The last name must be the thing's own. The rest go to StandsBelow and are empty for a
        // plain name, which then fits anywhere.
        string[] names = path.Split('/');
        return SceneObject.FindAll<Transform>(includeInactive: true)
            .Where(place => HasName(place, names[^1]) && StandsBelow(place.Parent, names.AsSpan(..^1)))
            .Select(place => place.SceneObject);
    }

    /// <summary>The labels that are seen, each with its words as they are read.</summary>
    public static List<(UILabel Label, string Text)> Texts()
    {
        List<(UILabel, string)> texts = [];
        foreach (var widget in EngineHost.Current.WidgetSystem.Widgets)
        {
            if (widget is UILabel { Text.Length: > 0 } label && WhyUnseen(label) == null)
                texts.Add((label, (label.ReadsMarkup ? TextMarkup.Strip(label.Text) : label.Text).Replace('\n', ' ')));
        }
        return texts;
    }

    /// <summary>Null when it is seen.</summary>
    public static string? WhyUnseen(SceneComponent part) => WhyUnseen(part.SceneObject);

    public static string? WhyUnseen(SceneObject thing)
    {
        for (var place = thing.Transform; place != null; place = place.Parent)
        {
            if (!place.SceneObject.ActiveSelf)
                return $"is hidden, as {place.SceneObject.Name} is off";
            // A faded ancestor hides the thing, but its own areas don't when it has a collider.
            if (Array.Exists(place.SceneObject.GetComponents<UIArea>(), area => area.Alpha < LeastAlpha)
                && (place != thing.Transform || thing.GetComponent<Collider>() == null))
                return $"is hidden, as {place.SceneObject.Name} is faded out";
        }
        if (!CameraOf(thing).IsAlive(out var camera) || (camera.Orthographic && MathF.Abs(thing.Transform.Position.Z) > 5000))
            return "is hidden, as no camera draws it";
        // PlaceOf needs a camera, so this has to stay behind the check for one.
        var at = PlaceOf(thing);
        if (at.X < 0 || at.Y < 0 || at.X >= Display.Width || at.Y >= Display.Height)
            return $"is off the screen, at {at}";
        return thing.GetComponentInParent<UIPanel>().IsAlive(out var panel) && !panel.Shows(CenterOf(thing))
            ? $"is scrolled out of {panel.SceneObject.Name}"
            : null;
    }

    /// <summary>Its middle in pixels, from the lower left.</summary>
    public static Vector2 PlaceOf(SceneObject thing)
    {
        var at = CameraOf(thing)!.WorldToScreen(CenterOf(thing));
        return new Vector2(at.X, at.Y);
    }

    /// <summary>
    /// The collider comes first, so that the pointer goes to the middle of what takes the clicks.
    /// </summary>
    private static Vector3 CenterOf(SceneObject thing) =>
        thing.GetComponent<Collider>().IsAlive(out var collider) ? collider.Bounds.Center
        : thing.GetComponent<UIWidget>().IsAlive(out var widget) ? (widget.WorldCorners[0] + widget.WorldCorners[2]) / 2
        : thing.Transform.Position;

    /// <summary>
    /// Shifting brings the layer's bit to the end: a mask of 32 has layer 5, as 32 &gt;&gt; 5 is 1.
    /// Of several fitting cameras the last counts.
    /// </summary>
    private static Camera? CameraOf(SceneObject thing) =>
        Camera.All.LastOrDefault(camera => camera.Target == null && (camera.CullingMask >> thing.Layer & 1) != 0);

    private static bool HasName(Transform place, string name) => place.SceneObject.Name == name || place.SceneObject.Name == name + " (copy)";

    /// <summary>
    /// Climbs from the innermost name outwards and passes over things in between: for "a/b/ok", an
    /// "ok" in a/x/b fits, one in b/a doesn't.
    /// </summary>
    private static bool StandsBelow(Transform? place, ReadOnlySpan<string> names)
    {
        for (; place != null && !names.IsEmpty; place = place.Parent)
        {
            if (HasName(place, names[^1]))
                names = names[..^1];
        }
        return names.IsEmpty;
    }
}
