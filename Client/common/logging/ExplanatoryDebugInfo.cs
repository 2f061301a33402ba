/*
 * Builds the technical line of an error dialog from two texts, a short one that names the error
 * and a full one that may add details. The factory methods prepare these and hand them to Create,
 * which lets Choose pick the one that the style allows. The picked text is fixed at construction
 * and read through ToString.
 */
namespace com.stonecrow.common.logging;

/// <summary>How much of a technical line players see.</summary>
public enum EDIPInputStyle
{
    Fully,
    ErrorOnly,
    Never,
}

/// <summary>The technical line under the text of an error dialog.</summary>
public class ExplanatoryDebugInfo(string text)
{
    public const string DescriptorException = "Exception: ";
    public const string DescriptorCodeError = "Code: ";
    public const string DescriptorCSCodeError = "CSCode: ";
    public const string DescriptorMessage = "Message: ";
    public const string DescriptorResource = "Resource: ";

    private const string MessageWasNotReceived = "ExpectedServerMessageWasNotReceived";

    public static ExplanatoryDebugInfo Text(EDIPInputStyle style, string text) => Create(style, text, text);

    /// <summary>
    /// ErrorOnly gives "Exception: TimeoutException"; the full text drops that prefix and gives
    /// "TimeoutException: " followed by the short message.
    /// </summary>
    public static ExplanatoryDebugInfo Exception(EDIPInputStyle style, Exception exception)
    {
        var name = exception.GetType().Name;
        return Create(style, DescriptorException + name, name + ": " + ExceptionUtils.GetShortMessageException(exception));
    }

    public static ExplanatoryDebugInfo Error(EDIPInputStyle style, string error) => Create(style, DescriptorCodeError + error);

    /// <param name="error">The code with which a connector ended, shown by its name.</param>
    public static ExplanatoryDebugInfo CSError(EDIPInputStyle style, Enum error) => CSError(style, error.ToString(), "");

    public static ExplanatoryDebugInfo CSMessage(EDIPInputStyle style, Enum error, string messageName) =>
        CSError(style, error.ToString(), "\n" + DescriptorMessage + messageName);

    public static ExplanatoryDebugInfo CSMessage(EDIPInputStyle style, Enum error, Type messageType) => CSMessage(style, error, messageType.Name);

    public static ExplanatoryDebugInfo CSExpectedServerMessageWasNotReceived(EDIPInputStyle style, Type messageType) =>
        CSError(style, MessageWasNotReceived, "\n" + DescriptorMessage + messageType.Name);

    public static ExplanatoryDebugInfo CSResource(EDIPInputStyle style, Enum error, string resourceName) =>
        CSError(style, error.ToString(), "\n" + DescriptorResource + resourceName);

    /// <summary>
    /// The short text is empty, so in production ErrorOnly shows nothing here.
    /// </summary>
    public static ExplanatoryDebugInfo NotConfirmedMessage(EDIPInputStyle style, ConfirmationMessage answer) =>
        Create(style, "", answer.GetType().Name + ".Status: " + DebugMessageHelper.ConfirmationStatusToString(answer));

    public override string ToString() => text;

    /// <summary>
    /// The details bring their own line break: error Lost with message Login reads "CSCode: Lost"
    /// and, on the next line, "Message: Login". ErrorOnly drops the second line.
    /// </summary>
    private static ExplanatoryDebugInfo CSError(EDIPInputStyle style, string error, string details) =>
        Create(style, DescriptorCSCodeError + error, DescriptorCSCodeError + error + details);

    /// <summary>
    /// Outside production the style is ignored and the full text is taken. Without a full text the
    /// short one serves for both; only null counts as missing, not an empty text.
    /// </summary>
    private static ExplanatoryDebugInfo Create(EDIPInputStyle style, string errorOnly, string? full = null) =>
        new(Choose(ApplicationUtils.IsProduction ? style : EDIPInputStyle.Fully, errorOnly, full ?? errorOnly));

    /// <summary>
    /// A value outside the enum falls through to the full text.
    /// </summary>
    internal static string Choose(EDIPInputStyle style, string errorOnly, string full) => style switch
    {
        EDIPInputStyle.ErrorOnly => errorOnly,
        EDIPInputStyle.Never => "",
        _ => full,
    };
}
