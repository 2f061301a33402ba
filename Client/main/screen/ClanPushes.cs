namespace com.stonecrow.vyr.scenes.main;

public sealed class ClanPushes : Pushes
{
    public override void Listen(MessageListeners listeners)
    {
    }
}
