using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.billing;

[TextFields(nameof(Goods))]
public partial class RedeemCodeAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.REDEEM_CODE_ANSWER;
    public override int RequestType => MessageTypes.REDEEM_CODE_REQUEST;

    public Goods Goods { get; set; }
    public bool Success { get; set; }
    public string ErrorCode { get; set; }
}
