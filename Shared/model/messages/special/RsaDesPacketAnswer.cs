namespace com.stonecrow.vyr.messages.special;

public partial class RsaDesPacketAnswer : ConfirmationMessage
{
    public override int Type => 2;

    public sbyte[] EncodedSimmetricKey { get; set; }
}
