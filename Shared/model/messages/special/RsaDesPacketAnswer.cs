/*
 * Answers the key exchange request with the encoded symmetric key, or with a status saying why
 * there is none.
 */
namespace com.stonecrow.vyr.messages.special;

[TextFields]
public partial class RsaDesPacketAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_VALID_CLIENT_KEY = 1;
    public const sbyte STATUS_CRUCIAL_EXCEPTION = 2;

    public override int Type => MessageTypes.RSA_DES_STARTING_PACKET_ANSWER;
    public override int RequestType => MessageTypes.RSA_DES_STARTING_PACKET_REQUEST;

    [Secret] public sbyte[] EncodedSimmetricKey { get; set; }

    /// <summary>
    /// Status 1 or 2 makes this true, status 0 false.
    /// </summary>
    public override bool Terminal => Status != 0;
}
