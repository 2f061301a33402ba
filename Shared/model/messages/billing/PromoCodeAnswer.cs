using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.billing;

public partial class PromoCodeAnswer : ConfirmationMessage
{
    public override int Type => 1248;

    public int Credits { get; set; }
    public int Gold { get; set; }
    public Goods Goods { get; set; }
    public int PromoCode { get; set; }
    public int Tokens { get; set; }
}
