namespace com.stonecrow.vyr.messages.clan;

public partial class ClanResourcesSpreadNotification : OutgoingMessage
{
    public override int Type => 2058;

    public int Authority { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
    public int Tokens { get; set; }
}
