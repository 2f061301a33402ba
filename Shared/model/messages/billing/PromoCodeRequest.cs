namespace com.stonecrow.vyr.messages.billing;

public partial class PromoCodeRequest : Message
{
    public override int Type => MessageTypes.PROMO_CODE_REQUEST;

    public int PromoCode { get; set; }
}
