namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2InviteAnswer : ConfirmationMessage
{
    public override int Type => 2631;
}
