/*
 * Tunes and plays the two clips of a mine's placing model: the placing clip runs once and leads
 * into the looping idle clip. Initiate has to come before the play methods.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The clips of a mine that is planned, being laid or just detected.</summary>
public sealed class MinePlacingAnimation : AbstractEntityAnimation
{
    private const float FadeSeconds = 0.5f;

    [FromTemplate] private Clip m_clipPlacing = null!, m_clipIdle = null!;

    public void Initiate()
    {
        BaseInitiate(new ClientDummyRenderable(), FadeSeconds);
        TuneAnimation(m_clipPlacing, 0, ClipBlend.Blend, ClipWrap.Once);
        TuneAnimation(m_clipIdle, 0, ClipBlend.Blend, ClipWrap.Loop);
    }

    public void PlayPlacing() => StartQueueAnimations(m_clipPlacing, m_clipIdle);

    public void PlayIdle() => StartAnimation(m_clipIdle);

    public void StartDelayedDestroingAfterPlacing() => StartRoutine(DestroyAfterPlacing());

    private IEnumerator DestroyAfterPlacing()
    {
        // Waits for the placing clip alone, since the idle clip behind it loops without end.
        // Unless PlayPlacing came first, the model is given back at the first check.
        while (IsPlayingAnimation(m_clipPlacing))
            yield return null;
        GroundActions.GiveBack(this);
    }
}
