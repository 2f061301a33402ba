/*
 * Opens the key exchange with a public key and a game session id.
 */
namespace com.stonecrow.vyr.messages.special;

[TextFields(nameof(GameSessionId))]
public partial class RsaDesPacketRequest : Message
{
    public override int Type => MessageTypes.RSA_DES_STARTING_PACKET_REQUEST;

    /// <summary>
    /// Exponent and modulus belong together as one key.
    /// </summary>
    public sbyte[] PublicAssimetricKeyExponent { get; set; }
    public sbyte[] PublicAssimetricKeyModulus { get; set; }
    public string GameSessionId { get; set; }
}
