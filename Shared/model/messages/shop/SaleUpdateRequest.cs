/*
 * Asks for the sale data SaleUpdateAnswer returns; declares no fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class SaleUpdateRequest : Message
{
    public override int Type => MessageTypes.SALE_UPDATE_REQUEST;
}
