namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallCountNotification : OutgoingMessage
{
    public override int Type => 2053;

    public int ClanCallCount { get; set; }
}
