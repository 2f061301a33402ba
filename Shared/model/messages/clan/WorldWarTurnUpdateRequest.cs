namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnUpdateRequest : Message
{
    public override int Type => 2302;

    public int TurnId { get; set; }
}
