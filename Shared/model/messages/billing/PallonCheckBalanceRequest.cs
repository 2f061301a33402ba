namespace com.stonecrow.vyr.messages.billing;

public partial class PallonCheckBalanceRequest : Message
{
    public override int Type => MessageTypes.PALLON_CHECK_BALANCE_REQUEST;

    public int Amount { get; set; }
    [Text(TextKind.Hidden)] public int Platform { get; set; }
    [Secret] public string Openkey { get; set; }
    [Text(TextKind.Bare)] public string Pf { get; set; }
    [Secret] public string PfKey { get; set; }
}
