namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>Its tab is hidden: this server keeps no score of conduct.</summary>
public sealed class HonorScoreTab() : GUIMainProfileTab("信誉积分", CustomEvent.panel_self_profile_baseinfo_event_id, "panel_honor_score_tab_click")
{
    protected override void ShowPart() => Window.HonorScoreWindow.Show(Profile);

    protected override void HidePart() => Window.HonorScoreWindow.Hide();
}

/// <summary>A page with two queries, which scripts bind.</summary>
public sealed class HonorScoreWindow : SceneComponent
{
    [FromTemplate] private GUIButtonClickAction m_jfcx_btn = null!, m_rankcx_btn = null!;

    public void Show(PublicProfile profile)
    {
        SceneObject.SetActive(true);
        m_jfcx_btn.SetActive(profile.Id == MainUI.Player.Id);
        m_rankcx_btn.SetActive(profile.Id == MainUI.Player.Id);
    }

    public void Hide() => SceneObject.SetActive(false);
}
