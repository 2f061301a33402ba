/*
 * Restarts one clip on each Show and hides the object through a routine once the clip has ended.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Shows its object for as long as one clip plays.</summary>
public class AnimationOnceRunner : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_clip = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        StopAllRoutines();
        m_animation.Stop();
        m_animation.Play(m_clip.Name);
        // Under an inactive parent no routine is started, so hiding is left to a later call.
        if (SceneObject.ActiveInHierarchy)
            StartRoutine(HideWhenPlayed());
    }

    public void Hide() => SceneObject.SetActive(false);

    private IEnumerator HideWhenPlayed()
    {
        while (m_animation.IsPlaying())
            yield return null;
        Hide();
    }
}
