namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>
/// The look of a bullet. Its body, which is its meshes, lines and the emitters named so, vanishes at the target; smoke and trails fade
/// after it, and only then the model goes back to the pool.
/// </summary>
public class BulletPrefabSettings : AbstractFlashPrefabSettings
{
    // The body vanishes this near to its goal.
    [FromTemplate] private float m_distanceToHiding;
    [FromTemplate] private ParticleEmitter[] m_bodyBulletPS = [];
    private ParticleEmitter[] m_particleSystems = [];
    private Renderer[] m_body = [];
    private TrailRenderer[] m_trails = [];
    private ClientBullet m_bullet = null!;
    private bool m_bodyIsHidden, m_exploded;
    private float m_fadeTime;

    public override void Create()
    {
        base.Create();
        m_bodyIsHidden = m_exploded = false;
    }

    public void Initiate(ClientBullet bullet)
    {
        m_bullet = bullet;
        Play(m_bodyBulletPS);
        Play(m_particleSystems);
        bullet.SetFogVisible(IsSeenAt(Transform.Position));
        ShowOrHide();
    }

    /// <summary>The engine has moved the bullet.</summary>
    public void Positioning(Vector3 position, Vector3 endPoint)
    {
        if (!m_bodyIsHidden && Vector3.DistanceSquared(position, endPoint) <= m_distanceToHiding * m_distanceToHiding)
            HideBodyBullet();
        if (m_bullet.SetFogVisible(IsSeenAt(position)))
            ShowOrHide();
    }

    public void Explode()
    {
        m_exploded = true;
        HideBodyBullet();
        Stop(m_particleSystems, false);
        if (m_fadeTime > 0)
            StartDelayedDestroy(m_fadeTime);
        else
            FlashDestroy();
    }

    protected override void OnCreated()
    {
        if (Array.Exists(m_bodyBulletPS, emitter => emitter == null))
            SCDebug.ErrorContext($"BulletPrefabSettings::Prefab '{Name}' with null body bullet PS", this);
        m_bodyBulletPS = Array.FindAll(m_bodyBulletPS, emitter => emitter != null);
        m_particleSystems = [.. GetComponentsInChildren<ParticleEmitter>().Except(m_bodyBulletPS)];
        m_body = [.. m_bodyBulletPS, .. GetComponentsInChildren<MeshRenderer>(), .. GetComponentsInChildren<LineRenderer>()];
        m_trails = GetComponentsInChildren<TrailRenderer>();
        m_fadeTime = LimitLifetime(m_trails.Select(trail => trail.Time).Append(LongestLife(m_particleSystems)).Max(), "Bullet");
    }

    /// <summary>A bullet in the air is judged by the ground that the player sees behind it.</summary>
    private bool IsSeenAt(Vector3 position)
    {
        if (m_bullet.VisibleStyle == ClientBulletVisibleStyle.VisibleAlways)
            return true;
        var eye = ClientBattleContext.Screen.BattlefieldCamera.CachedCamera.Transform.Position;
        return BattleMap3DUtils.TryPointOnSurfaceByRay(new Ray(eye, position - eye), out var ground) &&
            BattleMapHelper.IsVisibleCell(BattleMap3DUtils.CellUnderPoint(ground));
    }

    private void HideBodyBullet()
    {
        m_bodyIsHidden = true;
        ShowOrHide();
    }

    private void ShowOrHide()
    {
        var isShown = m_bullet.IsFogVisible;
        SetEmission(m_particleSystems, isShown && !m_exploded);
        EmberUtils.SetEnabledBehaviours(m_trails, isShown);
        EmberUtils.SetEnabledBehaviours(m_body, isShown && !m_bodyIsHidden);
    }
}
