/*
 * Asks for sale data without parameters; SaleUpdateAnswer brings the result back.
 */
namespace com.stonecrow.vyr.messages;

public partial class SaleUpdateRequest : Message
{
    public override int Type => 1250;
}
