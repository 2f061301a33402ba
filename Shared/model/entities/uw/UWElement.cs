namespace com.stonecrow.vyr.entities.uw;

/// <summary>Something drawn at a place in a universal window.</summary>
public abstract partial class UWElement : PlainRecord, StoneCrowSynthetic
{
    public abstract int EntityType { get; }

    public int X { get; set; }
    public int Y { get; set; }
    public int Width { get; set; }
    public int Height { get; set; }
    public int Depth { get; set; }
    public UWColor TextColor { get; set; }

    /// <summary>A deep copy, which can be changed without touching this element.</summary>
    public abstract UWElement cloneMe();

    public void copyElement(UWElement target)
    {
        target.X = X;
        target.Y = Y;
        target.Width = Width;
        target.Height = Height;
        target.Depth = Depth;
        target.TextColor = TextColor?.cloneMe();
    }
}
