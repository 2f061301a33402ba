namespace com.stonecrow.vyr.entities.gai;

public abstract partial class GAIBuilding : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public int Id { get; set; }
    public int Tick { get; set; }
    public sbyte Level { get; set; }
}
