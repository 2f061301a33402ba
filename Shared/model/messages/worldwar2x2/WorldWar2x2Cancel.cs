namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2Cancel : OutgoingMessage
{
    public override int Type => 2636;

    public sbyte Reason { get; set; }
}
