namespace com.stonecrow.vyr.messages.common;

public partial class IdsCommonAnswer : ConfirmationMessage
{
    public override int Type => 10001;

    public string Command { get; set; }
    public string ErrorCode { get; set; }
    public LongString LongResult { get; set; }
    public string Result { get; set; }
}
