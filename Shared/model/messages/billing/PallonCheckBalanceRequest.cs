namespace com.stonecrow.vyr.messages.billing;

public partial class PallonCheckBalanceRequest : Message
{
    public override int Type => 6050;

    public int Amount { get; set; }
    public string Openkey { get; set; }
    public string Pf { get; set; }
    public string PfKey { get; set; }
    public int Platform { get; set; }
}
