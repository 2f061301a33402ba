namespace com.stonecrow.vyr.messages.billing;

public partial class PallonPayRequest : Message
{
    public override int Type => MessageTypes.PALLON_PAY_REQUEST;

    public int Amt { get; set; }
    public string Billno { get; set; }
    [Text(TextKind.Hidden)] public int Platform { get; set; }
    [Secret] public string Openkey { get; set; }
    [Text(TextKind.Bare)] public string Pf { get; set; }
    [Secret] public string PfKey { get; set; }
}
