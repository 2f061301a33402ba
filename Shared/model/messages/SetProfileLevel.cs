/*
 * Server message whose level is a ProfileLevel object, not a number.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetProfileLevel : OutgoingMessage
{
    public override int Type => 1000;

    public ProfileLevel Level { get; set; }
}
