namespace com.stonecrow.vyr.entities.uw;

public abstract partial class UWElement : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public int Depth { get; set; }
    public int Height { get; set; }
    public int Width { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
    public UWColor TextColor { get; set; }
}
