namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A page whose content comes by commands. These aren't sent again after a cut, so it asks anew then.</summary>
public abstract class GUIMainAskingWindow : GUIMainAbstractWindow
{
    protected override void OnEnabled()
    {
        Ask();
        ClientMainContext.NetworkConnector.OnSessionEvent += OnSessionEvent;
    }

    protected override void OnDisabled()
    {
        if (ClientMainContext.NetworkConnector != null)
            ClientMainContext.NetworkConnector.OnSessionEvent -= OnSessionEvent;
    }

    protected abstract void Ask();

    private void OnSessionEvent(SessionEventType sessionEvent)
    {
        if (sessionEvent == SessionEventType.SessionRestored)
            Ask();
    }
}
