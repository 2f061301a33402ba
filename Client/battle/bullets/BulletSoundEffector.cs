/*
 * Plays one sound that starts when the bullet becomes visible, moves with the model on each update
 * and stops when the bullet is hidden or destroyed.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>The sound of a bullet's flight, which follows it while the player sees it.</summary>
public sealed class BulletSoundEffector : AbstractBulletComponent, IBulletVisable
{
    [FromTemplate] private AudioGroups.SoundGroups m_moveSound;

    private PlayingSound? m_audioObject;

    public override void Destroy()
    {
        BecameInvisible();
        base.Destroy();
    }

    public void BecameVisible()
    {
        // Visibility can be announced without a change, as ClientBullet.Initiate sends it
        // unconditionally; the null test keeps a playing sound instead of starting another.
        if (m_audioObject == null && BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled(Bullet))
            m_audioObject = AudioHelper.PlayLimitedSound(m_moveSound, Transform.Position);
    }

    public void BecameInvisible()
    {
        if (m_audioObject != null)
            m_audioObject.Stop();
        m_audioObject = null;
    }

    protected override void OnUpdate()
    {
        if (m_audioObject != null)
            m_audioObject.Transform.Position = Transform.Position;
    }
}
