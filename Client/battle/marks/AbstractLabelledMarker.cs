namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>A pooled marker that appears with one clip and goes on with another. Its text lies on the ground and stays upright on the screen.</summary>
public abstract class AbstractLabelledMarker : SceneComponent, IReusable
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_clipShow = null!, m_clipLoop = null!;

    [field: FromTemplate] protected UILabel Label { get; private set; } = null!;

    protected bool IsShowed { get; private set; }

    public void Create() => IsShowed = false;

    public abstract void Destroy();

    public virtual void SelfDestroy() => GroundActions.GiveBack(this);

    protected void PlayAnimation()
    {
        IsShowed = true;
        m_animation.Stop();
        m_animation.Play(m_clipShow.Name);
        m_animation.Sample();
        m_animation.Queue(m_clipLoop.Name);
    }

    protected override void OnUpdate()
    {
        if (IsShowed)
            Label.Transform.LocalEulerAngles = new(0, 0, -ClientBattleContext.Screen.BattlefieldCamera.RotationY);
    }
}
