namespace com.stonecrow.vyr.messages.common;

[TextAlone]
public partial class IdsCommonRequest : Message
{
    public override int Type => MessageTypes.COMMON_REQUEST;

    [Text(TextKind.Bare)] public string Command { get; set; }
    public string Params { get; set; }
}
