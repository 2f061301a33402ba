namespace com.stonecrow.vyr.entities;

public sealed partial class AirportSlot : StoneCrowSerializable
{
    public Building Barracks { get; set; }
    public Building BarracksMoveOut { get; set; }
    public Building Bu { get; set; }
    public short Orient { get; set; }
    public Unit Un { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public bool Free => FreePartially && Barracks == null;

    /// <summary>At most a plane still in training has reserved the slot.</summary>
    public bool FreePartially => Un == null && BarracksMoveOut == null;
}
