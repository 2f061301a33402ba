/*
 * Answers ChangeLocaleRequest with a locale; its two failure codes tell a failed save from a
 * locale that was not found.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeLocaleAnswer : ConfirmationMessage
{
    public const sbyte STATUS_SAVE_LOCALE_ERROR = 1;
    public const sbyte STATUS_NO_LOCALE_FOUND = 2;

    public override int Type => MessageTypes.CHANGE_LOCALE_ANSWER;
    public override int RequestType => MessageTypes.CHANGE_LOCALE_REQUEST;

    public VyrLocale Locale { get; set; }
}
