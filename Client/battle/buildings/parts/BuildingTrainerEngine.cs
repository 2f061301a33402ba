namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The rig that holds and moves the units that a building trains.</summary>
public sealed class BuildingTrainerEngine : AbstractEntityAnimation
{
    private const float FadeSeconds = 0.5f;

    [FromTemplate(Optional = true)] private Clip? m_clipTrainingStart, m_clipTrainingLoop, m_clipTrainingEnd;

    [field: FromTemplate] public Transform UnitAnchor { get; private set; } = null!;

    public SceneObject UnitAnchorGameObjectCache => UnitAnchor.SceneObject;

    /// <summary>No clip brings the unit out: it leaves by itself from where it stands.</summary>
    public bool IsUnitImplementsTrainingEnd => m_clipTrainingEnd == null;

    public void Initiate()
    {
        BaseInitiate(new ClientDummyRenderable(), FadeSeconds);
        TuneAnimation(m_clipTrainingStart, 0, ClipBlend.Blend, ClipWrap.Once);
        TuneAnimation(m_clipTrainingLoop, 0, ClipBlend.Blend, ClipWrap.Loop);
        TuneAnimation(m_clipTrainingEnd, 0, ClipBlend.Blend, ClipWrap.ClampForever);
        // The player looks for what it moves only once, and the units come and go.
        Animation.AlwaysAnimates = true;
    }

    public void PlayTrainingStart()
    {
        StartQueueAnimations(m_clipTrainingStart, m_clipTrainingLoop);
        Animation.Sample();
    }

    public void PlayTrainingEnd() => StartFadeAnimation(m_clipTrainingEnd);
}
