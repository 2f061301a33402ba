/*
 * Sends a command name with a parameter string; IdsCommonAnswer replies and has a Command of its
 * own.
 */
namespace com.stonecrow.vyr.messages.common;

[TextAlone]
public partial class IdsCommonRequest : Message
{
    public override int Type => MessageTypes.COMMON_REQUEST;

    [Text(TextKind.Bare)] public string Command { get; set; }

    /// <summary>May hold passwords and phone numbers.</summary>
    [Text(TextKind.Hidden)] public string Params { get; set; }
}
