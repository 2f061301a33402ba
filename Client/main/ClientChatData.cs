namespace com.stonecrow.vyr.scenes.main;

/// <summary>The chats of one session. So far it is empty.</summary>
public sealed partial class ClientChatData : IDisposable
{
    public void Dispose()
    {
    }
}
