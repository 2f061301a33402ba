/*
 * Bundles several messages into one, kept in list order.
 */
namespace com.stonecrow.vyr.messages.special;

public partial class ChangeEntityComplex : OutgoingMessage
{
    public override int Type => MessageTypes.CHANGE_AN_ENTITY_COMPLEX;

    [Text(TextKind.Size)] public List<Message> Messages { get; set; }
}
