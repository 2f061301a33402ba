namespace Engine;

/// <summary>Children in cells of one size; each stands in the middle of its cell.</summary>
public class UIGrid : UILayout
{
    public float CellWidth { get; set; } = 200;
    public float CellHeight { get; set; } = 200;

    /// <summary>Cells before the next line begins; 0 for one endless line.</summary>
    public int MaxPerLine { get; set; }

    /// <summary>The way in which a line runs.</summary>
    public LayoutDirection Direction { get; set; }

    private protected override void Place(List<Transform> children)
    {
        int line = MaxPerLine > 0 ? MaxPerLine : Math.Max(children.Count, 1), lines = (children.Count + line - 1) / line;
        Vector2 start = FindStart(Math.Min(line, children.Count), lines, line);
        for (int i = 0; i < children.Count; i++)
        {
            (int column, int row) = Direction == LayoutDirection.Horizontal ? (i % line, i / line) : (i / line, i % line);
            MoveTo(children[i], start.X + column * CellWidth, start.Y - row * CellHeight);
        }
    }

    /// <summary>The middle of the first cell. In a scroll view lines stand in the middle of its width.</summary>
    Vector2 FindStart(int longest, int lines, int line)
    {
        bool isHorizontal = Direction == LayoutDirection.Horizontal;
        if (ScrolledPanel.IsAlive(out UIPanel? panel))
        {
            Rect region = panel.InnerStartArea;
            ScrollMovement movement = GetComponent<UIScrollView>()!.Movement;
            float left = region.X + CellWidth / 2, top = region.Y + region.Height - CellHeight / 2;
            if (movement == ScrollMovement.Vertical && isHorizontal)
                left = region.Center.X - (line - 1) * CellWidth / 2;
            else if (movement == ScrollMovement.Horizontal && !isHorizontal)
                top = region.Center.Y + (line - 1) * CellHeight / 2;
            return new(left, top);
        }
        (int columns, int rows) = isHorizontal ? (longest, lines) : (lines, longest);
        Vector2 share = UIWidget.ShareOf(Pivot);
        return new(-(columns - 1) * CellWidth * share.X, (rows - 1) * CellHeight * (1 - share.Y));
    }
}
