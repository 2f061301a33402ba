namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A name over that of a clan. Without a clan it stands in the middle.</summary>
public sealed class GUIMainPlayerNames : SceneComponent
{
    [FromTemplate] private UILabel m_labelName = null!, m_labelClan = null!;

    public void Show(string name, PublicClan? clan)
    {
        (m_labelName.Text, m_labelClan.Text) = (name, MainUI.NameOf(clan));
        m_labelClan.SetActive(clan != null);
        GetComponent<UITable>()!.Reposition();
    }
}
