namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A button that leads to another page. It isn't there while that page is closed to the player.</summary>
public sealed class GUIMainPageLink : SceneComponent
{
    [FromTemplate] private SceneObject m_act = null!;
    [FromTemplate] private string m_link = "";

    public void Follow() => GUIMainWindowHelper.SelectMainMenu(m_link);

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_act.SetActive(GUIMainWindowHelper.IsOpen(m_link));
    }
}
