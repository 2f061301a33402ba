namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerLevelAnswer : ConfirmationMessage
{
    public override int Type => 2026;

    public int Level { get; set; }
}
