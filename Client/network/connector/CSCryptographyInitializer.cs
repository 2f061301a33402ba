namespace com.stonecrow.ember.network;

/// <summary>Gets the key of the connection from the server. What follows is encrypted with it.</summary>
public class CSCryptographyInitializer(Action onRequestCompleted, RequestFailedDelegate onRequestFailed)
    : CSAbstractMessageWaiterEventer<RsaDesPacketAnswer>(onRequestCompleted, onRequestFailed)
{
    /// <summary>The request for a key, with this run's public one.</summary>
    public static RsaDesPacketRequest CreateRequest()
    {
        ClientContext.RSA.GetKey(out var modulus, out var exponent);
        return new RsaDesPacketRequest
        {
            PublicAssimetricKeyModulus = modulus,
            PublicAssimetricKeyExponent = exponent,
            GameSessionId = SCSystemInfo.GameSessionId,
        };
    }

    /// <summary>Puts the key of the answer to use, or says why it can't.</summary>
    public static ConnectorStateErrors Apply(RsaDesPacketAnswer answer, Network network)
    {
        if (!answer.Confirm)
        {
            SCDebug.Error("The server has not confirmed RsaDesPacketRequest (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")");
            return ConnectorStateErrors.Denied;
        }
        try
        {
            network.SetCryptoProvider(new DESNetworkCryptoProvider(ClientContext.RSA.Decrypt(answer.EncodedSimmetricKey)));
            return ConnectorStateErrors.Success;
        }
        catch (Exception error)
        {
            SCDebug.Exception("Error while decryption SimmetricKey", error);
            return ConnectorStateErrors.BadServerAnswer;
        }
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }

    protected override void SendRequest() => SendRequestMessageAsync(CreateRequest(), 0);

    protected override ConnectorStateErrors DoMessageReceived(RsaDesPacketAnswer answer) => Apply(answer, Network);
}
