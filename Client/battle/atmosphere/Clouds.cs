namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>Creates the clouds where the device's quality allows them.</summary>
public sealed class CloudInstantiator : SceneComponent
{
    [FromTemplate] private SceneObject m_prefab = null!;

    public void Refresh()
    {
        EmberUtils.DestroyAllChildren(Transform);
        if (ClientContext.Quality.Clouds)
            SceneObject.Clone(m_prefab, Transform, true);
    }

    protected override void OnCreated() => Refresh();
}

/// <summary>Fades the clouds in as the camera draws back.</summary>
public sealed class CloudAlphaChanger : SceneComponent
{
    [FromTemplate] private UIWidget m_clouds = null!;

    /// <summary>Nearer than this there are none.</summary>
    [FromTemplate] private float m_alphaDistance;

    private float Density => ClientBattleContext.Screen.IsAlive(out var screen) && screen.BattlefieldCamera.Distance > m_alphaDistance
        ? Math.Clamp((screen.BattlefieldCamera.Distance - m_alphaDistance) / (screen.BattlefieldCamera.DistanceMax - m_alphaDistance), 0, 1)
        : 0;

    protected override void OnUpdate()
    {
        m_clouds.Alpha = Density;
        m_clouds.SceneObject.SetActive(Density > 0);
    }
}

/// <summary>Slides the clouds from one place to another, again and again.</summary>
public sealed class CloudPlaneMovement : SceneComponent
{
    [FromTemplate] private Vector2 m_min, m_max;

    /// <summary>Slides in a second.</summary>
    [FromTemplate] private float m_speed = 1;

    protected override void OnUpdate() => Transform.LocalPosition = Util3d.Vector2To3(Vector2.Lerp(m_min, m_max, Clock.Time * m_speed % 1));
}
