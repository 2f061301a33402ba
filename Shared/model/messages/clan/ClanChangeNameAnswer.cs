namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeNameAnswer : ConfirmationMessage
{
    public override int Type => 2065;

    public string Name { get; set; }
}
