namespace com.stonecrow.vyr.messages.billing;

public partial class RedeemCodeRequest : Message
{
    public override int Type => MessageTypes.REDEEM_CODE_REQUEST;

    [Text(TextKind.Bare)] public string Code { get; set; }
}
