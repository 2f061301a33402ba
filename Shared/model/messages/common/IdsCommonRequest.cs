namespace com.stonecrow.vyr.messages.common;

public partial class IdsCommonRequest : Message
{
    public override int Type => 10000;

    public string Command { get; set; }
    public string Params { get; set; }
}
