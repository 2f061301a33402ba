namespace Engine;

public enum LayoutSorting { None, ByName }

public enum LayoutDirection { Horizontal, Vertical }

/// <summary>Places the direct children of its object.</summary>
public abstract class UILayout : SceneComponent
{
    public LayoutSorting Sorting { get; set; }
    public bool SkipsInactive { get; set; } = true;

    /// <summary>Asks for <see cref="Reposition"/> in the next layout step.</summary>
    public bool RepositionNext { get; set; }

    public UIPivot Pivot { get; set; }
    public Action? Repositioned { get; set; }

    public abstract void Reposition();

    public IReadOnlyList<Transform> GetChildren() => throw new NotImplementedException();

    protected virtual void Sort(List<Transform> children) => throw new NotImplementedException();
}

public class UIGrid : UILayout
{
    public float CellWidth { get; set; } = 200;
    public float CellHeight { get; set; } = 200;
    public int MaxPerLine { get; set; }
    public LayoutDirection Direction { get; set; }

    public override void Reposition() => throw new NotImplementedException();
}

public class UITable : UILayout
{
    public int Columns { get; set; }
    public Vector2 Padding { get; set; }
    public bool GrowsUp { get; set; }

    public override void Reposition() => throw new NotImplementedException();
}
