namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRemoveAnswer : ConfirmationMessage
{
    public override int Type => 2036;
}
