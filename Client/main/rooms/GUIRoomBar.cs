namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The home page's reminder of a room that the player holds, with the ways back to it and out of it.</summary>
public sealed class GUIRoomBar : SceneComponent
{
    private const int RoomText = 46010;

    [FromTemplate] private SceneObject m_content = null!;
    [FromTemplate] private UILabel m_label = null!;

    private GUICustomWindow? m_page;

    public void OnClickReturn() => m_page!.TempLeaveRoom(true);

    public void OnClickLeave() => Module.SendLeaveRoom(m_page!.GetRoomId());

    protected override void OnCreated() => m_content.SetActive(false);

    protected override void OnDestroyed()
    {
        if (m_page != null)
            m_page.Changed -= Show;
    }

    /// <summary>The page is made after the menu.</summary>
    protected override void OnUpdate()
    {
        if (m_page != null || !MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var page))
            return;
        m_page = page;
        page.Changed += Show;
        Show();
    }

    private void Show()
    {
        m_content.SetActive(m_page!.HoldsRoom);
        m_label.Text = Texts.Format(RoomText, m_page.GetRoomPlayerCount(true, false), m_page.Size);
    }
}
