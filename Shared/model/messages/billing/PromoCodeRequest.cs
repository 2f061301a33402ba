namespace com.stonecrow.vyr.messages.billing;

public partial class PromoCodeRequest : Message
{
    public override int Type => 1247;

    public int PromoCode { get; set; }
}
