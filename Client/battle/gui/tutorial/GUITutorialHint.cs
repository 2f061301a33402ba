namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The tutorial's text bubble. Its panel lies above the darkening, so it can always be read.</summary>
public class GUITutorialHint : SceneComponent
{
    [FromTemplate] private UILabel m_labelMessage = null!;

    /// <summary>Forward it opens the bubble.</summary>
    [FromTemplate] private Tween m_tween = null!;

    public void Show(int stringId) => Show(Texts.Get(stringId));

    public void Show(string message)
    {
        SceneObject.SetActive(true);
        m_labelMessage.Text = message;
        Hud.GUI2D.TopPanelTable.Reposition();
        m_tween.RemoveFinished(OnTweenAnimationFinished);
        m_tween.Play();
    }

    public void Hide()
    {
        if (!IsActiveAndEnabled)
            return;
        m_tween.AddFinished(OnTweenAnimationFinished, true);
        m_tween.Play(false);
    }

    private void OnTweenAnimationFinished()
    {
        SceneObject.SetActive(false);
        Hud.GUI2D.TopPanelTable.Reposition();
    }
}
