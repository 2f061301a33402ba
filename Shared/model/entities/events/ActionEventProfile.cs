namespace com.stonecrow.vyr.entities.events;

public partial class ActionEventProfile : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Position { get; set; }
}
