namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The line that tells the player what the field expects of him now.</summary>
public class GUIModeDescriptor : SceneComponent
{
    [FromTemplate] private UILabel m_labelMessage = null!;

    public void Show(string text)
    {
        SceneObject.SetActive(true);
        m_labelMessage.Text = text;
    }

    public void Show(int stringId) => Show(ClientContext.Localization.GetString(stringId));

    public void Hide() => SceneObject.SetActive(false);
}
