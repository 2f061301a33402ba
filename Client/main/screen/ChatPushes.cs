using com.stonecrow.vyr.messages.chat;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>Bans, new private rooms and what is unread.</summary>
public sealed class ChatPushes : Pushes
{
    public override void Listen(MessageListeners listeners)
    {
    }
}
