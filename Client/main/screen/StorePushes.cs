namespace com.stonecrow.vyr.scenes.main;

public sealed class StorePushes : Pushes
{
    public override void Listen(MessageListeners listeners)
    {
    }
}
