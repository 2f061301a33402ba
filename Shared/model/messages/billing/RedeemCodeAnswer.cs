using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.billing;

public partial class RedeemCodeAnswer : ConfirmationMessage
{
    public override int Type => 6056;

    public string ErrorCode { get; set; }
    public Goods Goods { get; set; }
    public bool Success { get; set; }
}
