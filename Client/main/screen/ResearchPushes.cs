namespace com.stonecrow.vyr.scenes.main;

public sealed class ResearchPushes : Pushes
{
    public override void Listen(MessageListeners listeners)
    {
    }
}
