/*
 * Acknowledges an indulge popup, identified by its integer type.
 */
namespace com.stonecrow.vyr.messages.indugle;

public partial class IndulgePopupAckRequest : Message
{
    public override int Type => MessageTypes.INDULGE_POPUP_ACK;

    public int IndugleType { get; set; }
}
