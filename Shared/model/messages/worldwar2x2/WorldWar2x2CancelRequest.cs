/*
 * Asks to cancel a 2x2 battle, without naming it.
 */
namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2CancelRequest : Message
{
    public override int Type => MessageTypes.WW_2X2_CANCEL_REQUEST;
}
