/*
 * Asks for a change to the given VyrLocale.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeLocaleRequest : Message
{
    /// <summary>
    /// Declared because the constructor below would otherwise remove the implicit one.
    /// </summary>
    public ChangeLocaleRequest()
    {
    }

    public ChangeLocaleRequest(VyrLocale locale)
    {
        Locale = locale;
    }

    public override int Type => MessageTypes.CHANGE_LOCALE_REQUEST;

    public VyrLocale Locale { get; set; }
}
