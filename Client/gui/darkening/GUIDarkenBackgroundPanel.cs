/*
 * Fades by one tween, forward to show and backward to hide, and deactivates the object only after
 * the backward run.
 */
namespace com.stonecrow.vyr.client.gui;

/// <summary>A dark backdrop that fades in and out.</summary>
public class GUIDarkenBackgroundPanel : SceneComponent
{
    [FromTemplate] private Tween m_tween = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        // Cancels a pending hide, which would otherwise switch the panel off when this run ends.
        m_tween.RemoveFinished(Finished);
        m_tween.Play();
    }

    public void Hide()
    {
        m_tween.AddFinished(Finished, once: true);
        m_tween.Play(false);
    }

    private void Finished() => SceneObject.SetActive(false);
}
