/*
 * Asks to rewind the crate date and passes no parameters.
 */
namespace com.stonecrow.vyr.messages;

public partial class CrateDateRewindRequest : Message
{
    public override int Type => 2415;
}
