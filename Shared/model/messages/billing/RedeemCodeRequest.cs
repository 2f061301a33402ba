namespace com.stonecrow.vyr.messages.billing;

public partial class RedeemCodeRequest : Message
{
    public override int Type => 6055;

    public string Code { get; set; }
}
