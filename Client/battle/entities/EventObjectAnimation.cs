/*
 * Plays a looping idle clip and a collect clip that runs once. Initiate sets both up on the base
 * class, and OnCreated gathers the renderers from which visibility is read.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The clips of a check point or a bonus box: it waits, and it is taken.</summary>
public class EventObjectAnimation : AbstractEntityAnimation
{
    private const float FadeLength = 0.5f, SlowestIdle = 0.9f, LatestIdleStart = 0.2f;

    [FromTemplate] private Clip m_clipIdle = null!, m_clipCollect = null!;
    private Renderer[] m_renderers = [];

    public Clip ClipCollect => m_clipCollect;
    /// <summary>
    /// Before OnCreated, or on a model without renderers, the array is empty and AlwaysAnimates
    /// alone decides.
    /// </summary>
    public bool IsRendererVisible => Animation.AlwaysAnimates || Array.Exists(m_renderers, static renderer => renderer.WasSeen);

    public void Initiate()
    {
        BaseInitiate(new ClientDummyRenderable(), FadeLength);
        TuneAnimation(m_clipIdle, 0, ClipBlend.Blend, ClipWrap.Loop);
        TuneAnimation(m_clipCollect, 0, ClipBlend.Blend, ClipWrap.Once);
    }

    /// <summary>No two objects sway in step.</summary>
    public void PlayIdle()
    {
        if (GetAnimationState(m_clipIdle) is not { } idle)
            return;
        StartFadeAnimation(m_clipIdle);
        // Speed and start are drawn separately: a draw of 0.5 gives speed 0.95, and another 0.5
        // starts the clip at 0.1.
        idle.Speed = MathEx.Lerp(SlowestIdle, 1, Random.Shared.NextSingle());
        idle.Time = Random.Shared.NextSingle() * LatestIdleStart;
    }

    public void PlayCollect() => StartAnimation(m_clipCollect);

    protected override void OnCreated()
    {
        base.OnCreated();
        SCDebug.AssertIsNotNull(m_clipIdle);
        SCDebug.AssertIsNotNull(m_clipCollect);
        m_renderers = GetComponentsInChildren<Renderer>();
    }
}
