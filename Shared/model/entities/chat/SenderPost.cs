#nullable enable

namespace com.stonecrow.vyr.entities.chat;

/// <summary>A post of a player; null for the server's own.</summary>
public interface SenderPost
{
    PublicProfile? Sender { get; }
}

/// <summary>A post that may name another player.</summary>
public interface ReceiverPost
{
    PublicProfile? Receiver { get; }
}
