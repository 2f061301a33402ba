namespace Engine;

/// <summary>Children side by side and in rows by their true sizes; what is inactive within them doesn't count.</summary>
public class UITable : UILayout
{
    readonly List<Bounds> sizes = [];
    float[] widths = [], heights = [];

    /// <summary>Children a row; 0 for one endless row.</summary>
    public int Columns { get; set; }

    /// <summary>Free space at each side of each child.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Later rows stand above earlier ones, and the pivot counts upside down.</summary>
    public bool GrowsUp { get; set; }

    private protected override void Place(List<Transform> children)
    {
        int columns = Columns > 0 ? Columns : Math.Max(children.Count, 1);
        Measure(children, columns, (children.Count + columns - 1) / columns);
        Vector2 start = FindStart(widths.Sum(), heights.Sum());
        float y = start.Y;
        for (int row = 0, i = 0; row < heights.Length; row++)
        {
            float x = start.X;
            float middle = GrowsUp ? y + heights[row] / 2 : y - heights[row] / 2;
            for (int column = 0; column < columns && i < children.Count; column++, i++)
            {
                Vector3 place = children[i].LocalPosition;
                MoveTo(children[i], x + Padding.X + place.X - sizes[i].Min.X, middle + place.Y - sizes[i].Center.Y);
                x += widths[column];
            }
            y += GrowsUp ? heights[row] : -heights[row];
        }
    }

    void Measure(List<Transform> children, int columns, int rows)
    {
        sizes.Clear();
        Clear(ref widths, columns);
        Clear(ref heights, rows);
        for (int i = 0; i < children.Count; i++)
        {
            Bounds size = UIWidget.RelativeBounds(Transform, children[i]);
            sizes.Add(size);
            widths[i % columns] = MathF.Max(widths[i % columns], size.Size.X + Padding.X * 2);
            heights[i / columns] = MathF.Max(heights[i / columns], size.Size.Y + Padding.Y * 2);
        }
    }

    /// <summary>The corner at which the first row begins.</summary>
    Vector2 FindStart(float width, float height)
    {
        if (ScrolledPanel.IsAlive(out UIPanel? panel))
        {
            Rect region = panel.InnerStartArea;
            return new(region.X, GrowsUp ? region.Y : region.Y + region.Height);
        }
        Vector2 share = UIWidget.ShareOf(Pivot);
        float free = height * (1 - share.Y);
        return new(-width * share.X, GrowsUp ? -free : free);
    }

    static void Clear(ref float[] values, int count)
    {
        if (values.Length != count)
            values = new float[count];
        Array.Clear(values);
    }
}
