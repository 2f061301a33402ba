namespace com.stonecrow.vyr.messages.billing;

public partial class PallonPayRequest : Message
{
    public override int Type => 6053;

    public int Amt { get; set; }
    public string Billno { get; set; }
    public string Openkey { get; set; }
    public string Pf { get; set; }
    public string PfKey { get; set; }
    public int Platform { get; set; }
}
