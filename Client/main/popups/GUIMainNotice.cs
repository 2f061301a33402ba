namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>A window for a message of which the server wants to know that it was read. Several of a kind wait for each other.</summary>
public abstract class GUIMainNotice<TMessage> : GUIMainPopup<TMessage>
    where TMessage : Message
{
    public void Show(TMessage message) => Push(message);

    public void Close()
    {
        if (m_activeWindowHandle == null)
            return;
        AudioHelper.StopSounds();
        MainNetworkHelper.AnswerNotification();
        CloseActive();
    }

    protected sealed override void Fill(TMessage message)
    {
        if (m_activeWindowHandle!.ActivationCount > 1)
        {
            Resume(message);
            return;
        }
        VyrVibro.NotifySuccess();
        Begin(message);
        Resume(message);
    }

    /// <summary>Once for each message.</summary>
    protected abstract void Begin(TMessage message);

    /// <summary>Whenever it is seen: what runs in it has stood still while another window covered it.</summary>
    protected virtual void Resume(TMessage message)
    {
    }
}
