namespace com.stonecrow.vyr.entities.gai.gaicomm;

public abstract partial class GAICommand : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public sbyte Configuration { get; set; }
    public sbyte Difficulty { get; set; }
    public sbyte Enabled { get; set; } = 1;
    public sbyte FractSwitch { get; set; }
    public int Delay { get; set; }
    public int SideId { get; set; }
}
