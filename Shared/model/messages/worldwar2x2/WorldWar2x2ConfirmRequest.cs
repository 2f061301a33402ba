/*
 * Accepts or declines a 2x2 battle through one flag.
 */
namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2ConfirmRequest : Message
{
    public override int Type => MessageTypes.WW_2X2_CONFIRM_REQUEST;

    public bool Confirm { get; set; }
}
