namespace com.stonecrow.vyr.messages.special;

public partial class RsaDesPacketRequest : Message
{
    public override int Type => 1;

    public string GameSessionId { get; set; }
    public sbyte[] PublicAssimetricKeyExponent { get; set; }
    public sbyte[] PublicAssimetricKeyModulus { get; set; }
}
