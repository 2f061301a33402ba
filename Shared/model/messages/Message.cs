namespace com.stonecrow.vyr.messages;

/// <summary>Everything that travels on its own between client and server.</summary>
[TextFields(nameof(Type), nameof(ServerSequenceNumber), nameof(ClientSequenceNumber))]
public abstract partial class Message
{
    /// <summary>The type of a message outside the catalogue.</summary>
    public const int NOT_ENUMERATED_MESSAGE = -1;

    public abstract int Type { get; }

    /// <summary>Whether the message ends the exchange of its connection.</summary>
    public virtual bool Terminal => false;

    public int ServerSequenceNumber { get; set; } = -1;
    public int ClientSequenceNumber { get; set; } = -1;

    [SerializationIgnore]
    public MessageMeta Meta { get; set; }

    public override string ToString() => TextForm.Of(this);
}
