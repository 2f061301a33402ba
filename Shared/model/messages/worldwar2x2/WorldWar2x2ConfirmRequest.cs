namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2ConfirmRequest : Message
{
    public override int Type => 2633;

    public bool Confirm { get; set; }
}
