/*
 * Asks to change the Locale; the chat language has its own request.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeLocaleRequest : Message
{
    public override int Type => 700;

    public VyrLocale Locale { get; set; }
}
