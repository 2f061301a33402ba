using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.billing;

public partial class PromoCodeAnswer : ConfirmationMessage
{
    public const sbyte STATUS_WRONG_PROMO_CODE = 1;
    public const sbyte STATUS_PROMO_CODE_ALREADY_USE = 2;
    public const sbyte STATUS_PROMO_CODE_EXPIRED = 3;

    public override int Type => MessageTypes.PROMO_CODE_ANSWER;
    public override int RequestType => MessageTypes.PROMO_CODE_REQUEST;

    public int PromoCode { get; set; }
    public int Gold { get; set; }
    public int Credits { get; set; }
    public int Tokens { get; set; }
    public Goods Goods { get; set; }
}
