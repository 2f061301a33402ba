/*
 * Grows one box, in the local space of relativeTo, around the corners of widgets and clipping
 * panels. Adding a transform, or just its children, walks down the tree; each area found gives
 * four corners, and Result turns the running minimum and maximum into a centre and a size.
 */
namespace Engine;

/// <summary>Gathers the corners of widgets.</summary>
internal struct WidgetBounds(Transform relativeTo)
{
    /// <summary>
    /// The limits start inverted, so the first point replaces both, and min.X &gt; max.X tells
    /// Result that nothing was added.
    /// </summary>
    Vector3 min = new(float.PositiveInfinity), max = new(float.NegativeInfinity);

    /// <summary>Without any widget a point at the origin.</summary>
    public readonly Bounds Result => min.X > max.X ? default : new((min + max) / 2, max - min);

    public void Add(Transform content, bool includeInactive)
    {
        // A clipping panel counts with its own area and ends the walk, so content scrolled out of
        // it doesn't widen the box.
        if (content.GetComponent<UIPanel>() is { Clipping: PanelClipping.Clip } panel)
        {
            Add(panel);
            return;
        }
        if (content.GetComponent<UIWidget>() is { Enabled: true } widget)
            Add(widget);
        AddChildren(content, includeInactive);
    }

    public void AddChildren(Transform content, bool includeInactive)
    {
        foreach (Transform child in content)
            if (includeInactive || child.SceneObject.ActiveSelf)
                Add(child, includeInactive);
    }

    void Add(UIArea area)
    {
        Rect rect = area.LocalArea;
        Transform place = area.Transform;
        Add(place, rect.X, rect.Y);
        Add(place, rect.X, rect.Y + rect.Height);
        Add(place, rect.X + rect.Width, rect.Y);
        Add(place, rect.X + rect.Width, rect.Y + rect.Height);
    }

    void Add(Transform place, float x, float y)
    {
        var point = new Vector3(x, y, 0);
        if (!ReferenceEquals(place, relativeTo))
            point = relativeTo.ToLocalPoint(place.ToWorldPoint(point));
        min = Vector3.Min(min, point);
        max = Vector3.Max(max, point);
    }
}
