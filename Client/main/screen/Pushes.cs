namespace com.stonecrow.vyr.scenes.main;

/// <summary>Takes what the server says of one feature while none of its pages is open: the data changes here, once, and pages only redraw.</summary>
public abstract class Pushes
{
    public event Action? Changed;

    public abstract void Listen(MessageListeners listeners);

    protected void Announce() => Changed.SCSafeInvoke();
}
