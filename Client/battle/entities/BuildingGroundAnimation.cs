/*
 * Plays the building stages of a construction ground and fades its model out at the end. Initiate
 * has to run before the Play methods, since it tunes the clips and picks the fast or normal set.
 * The opening leads into the waiting clip, the loop replaces that, and the end clip fades in over
 * whatever plays. BuildingGroundFader works on its own and handles only the last stage.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The clips of a construction ground. While the own side deploys, it opens and closes with the fast ones.</summary>
public class BuildingGroundAnimation : AbstractEntityAnimation
{
    private const float FadeLength = 1;

    [FromTemplate(Optional = true)]
    private Clip? m_clipBuildStart, m_clipBuildStartFast, m_clipBuildWait, m_clipBuildLoop, m_clipBuildEnd, m_clipBuildEndFast;

    /// <summary>
    /// Read once in Initiate, so a change of deploy mode in mid-build does not mix the two sets.
    /// </summary>
    private bool m_isFastAnimation;

    public Clip? ClipBuildStart => m_clipBuildStart;
    public Clip? ClipBuildStartFast => m_clipBuildStartFast;
    public Clip? ClipBuildWait => m_clipBuildWait;
    public Clip? ClipBuildLoop => m_clipBuildLoop;
    public Clip? ClipBuildEnd => m_clipBuildEnd;
    public Clip? ClipBuildEndFast => m_clipBuildEndFast;

    /// <summary>
    /// Shared by start and loop, so that the loop waits for the very clip that was started.
    /// </summary>
    private Clip? Opening => m_isFastAnimation ? m_clipBuildStartFast : m_clipBuildStart;

    public void Initiate(ClientBuildingGround buildingGround)
    {
        BaseInitiate(buildingGround, FadeLength);
        m_isFastAnimation = ClientBattleContext.OwnSide.DeployMode == BattleDeployMode.On;
        // Openings play once, so that they end and let the queued clip in; the end clips are
        // clamped and hold their last pose.
        TuneAnimation(m_clipBuildStart, 0, ClipBlend.Blend, ClipWrap.Once);
        TuneAnimation(m_clipBuildStartFast, 0, ClipBlend.Blend, ClipWrap.Once);
        TuneAnimation(m_clipBuildWait, 0, ClipBlend.Blend, ClipWrap.Loop);
        TuneAnimation(m_clipBuildLoop, 0, ClipBlend.Blend, ClipWrap.Loop);
        TuneAnimation(m_clipBuildEnd, 0, ClipBlend.Blend, ClipWrap.ClampForever);
        TuneAnimation(m_clipBuildEndFast, 0, ClipBlend.Blend, ClipWrap.ClampForever);
    }

    public void PlayBuildStart() => StartQueueFadeAnimations(Opening, m_clipBuildWait);

    public void PlayBuildLoop()
    {
        // If the waiting clip is still queued behind the opening, this takes it out, and the loop
        // takes its place. Once the opening is over, the loop fades in at once.
        StopAnimation(m_clipBuildWait);
        StartFadeAnimationQueued(m_clipBuildLoop, Opening);
    }

    public void PlayBuildEnd() => StartFadeAnimation(m_isFastAnimation ? m_clipBuildEndFast : m_clipBuildEnd);
}

/// <summary>Lets a construction ground fade away at its end.</summary>
public class BuildingGroundFader : SceneComponent, IBuildingGroundWorkable
{
    private const float FadeTime = 0.25f;

    public void ToBuildStart()
    {
    }

    public void ToBuildWait()
    {
    }

    public void ToBuildLoop()
    {
    }

    public void ToBuildEnd()
    {
    }

    public void ToBuildFade() =>
        EmberUtils.CheckedGetComponentOnce<RendererAlphaFade>(SceneObject, GetterComponentOption.StrictlyRequired, "unitFade")!.Hide(FadeTime);
}
