using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>The pulsing, see-through model of a building that is being placed, with the ranges of its weapons.</summary>
internal sealed class BuildingGhost : IDisposable
{
    private const int PlacementLayer = 11;

    /// <summary>
    /// Maps a source material to its copy, so renderers that share a material share the copy too.
    /// Pulse colours these values and Dispose destroys them.
    /// </summary>
    private readonly Dictionary<Material, Material> m_replaceMaterials = new(6);
    private readonly List<WeaponAttackSectorComponent> m_weaponAttackSectors = new(2);
    private readonly Shader m_shader;
    private readonly Collider m_buildingCollider;
    private readonly float m_pingPongAlphaStartTime = Clock.Time;

    public BuildingGhost(BuildingType prototype, Point2i origin, short angle)
    {
        Transform = BattlePrefabHelper.CreateBuilding(prototype, origin, angle, out _);
        Transform.SetParent(Screen.NewBuildingNode, true);
        m_buildingCollider = Transform.GetComponent<Collider>()!;
        m_shader = ClientBuildingHelper.IsWater(prototype) ? Screen.BuildingWaterTransparentShader : Screen.BuildingTransparentShader;
        // Runs before the weapon sectors are created, so their renderers are not made translucent
        // or switched off.
        foreach (var renderer in Transform.GetComponentsInChildren<Renderer>())
            MakeTranslucent(renderer);
        // Matches only a list with at least one weapon; null and empty lists create no sectors.
        if (prototype.Levels[0].Weapons is [_, ..] weapons)
            WeaponAttackSectorComponent.ActionsCreate(m_weaponAttackSectors, weapons, Transform);
    }

    public Transform Transform { get; }

    /// <summary>
    /// Tests this collider alone, so other objects in front of the ghost do not block the tap.
    /// </summary>
    public bool IsHit(Vector2 screenPoint) => m_buildingCollider.Raycast(FieldCamera.CachedCamera.ScreenRay(screenPoint), out _);

    public void Pulse(bool isValid)
    {
        var look = Screen.NewBuildingAppearance;
        // Runs from 0 to 1 and back, so the ghost starts at AlphaMax. With a duration of 2
        // seconds, 3 seconds after the start give 1 / 2 = 0.5, halfway to AlphaMin. The duration
        // must not be zero.
        var swing = MathEx.PingPong(Clock.Time - m_pingPongAlphaStartTime, look.PingPongAlphaDuration) / look.PingPongAlphaDuration;
        var color = (isValid ? look.ValidPlaceColor : look.InvalidPlaceColor).WithAlpha(MathEx.Lerp(look.AlphaMax, look.AlphaMin, swing));
        foreach (var material in m_replaceMaterials.Values)
            material.Color = color;
    }

    /// <summary>The middle of its upper edge, or of its lower one for −1, in pixels.</summary>
    public Vector2 EdgeOnScreen(int side)
    {
        var bounds = m_buildingCollider.Bounds;
        // Starts inside out, so the first corner replaces both limits.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        // Projects the four corners of the top face for 1 or the bottom face for -1. Corners
        // spanning x 100 to 300 and y 50 to 90 give (200, 90) for the top and (200, 50) for the
        // bottom.
        foreach (var corner in (ReadOnlySpan<Vector3>)[new(1, side, 1), new(-1, side, 1), new(-1, side, -1), new(1, side, -1)])
        {
            var point = Screen.CameraTransparentBuilding.WorldToScreen(bounds.Center + bounds.Extents * corner).AsVector2();
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return new Vector2((min.X + max.X) / 2, side > 0 ? max.Y : min.Y);
    }

    public void Dispose()
    {
        WeaponAttackSectorComponent.ActionsDestroy(m_weaponAttackSectors);
        // Bypasses the pool, as this model's layer, renderers and materials have been altered.
        ClientBattleContext.PoolController.DestroyWithoutPool(Transform.SceneObject);
        foreach (var material in m_replaceMaterials.Values)
            SceneObject.Destroy(material);
    }

    private void MakeTranslucent(Renderer renderer)
    {
        // Renderers of other kinds are hidden with their whole scene object instead of getting the
        // placement shader.
        if (renderer is not MeshRenderer)
        {
            renderer.SceneObject.SetActive(false);
            return;
        }
        renderer.CastsShadows = false;
        renderer.SceneObject.Layer = PlacementLayer;
        // ConvertAll keeps the order, so the copies land in the same material slots.
        renderer.SharedMaterials = Array.ConvertAll(renderer.SharedMaterials, TranslucentCopyOf);
    }

    private Material TranslucentCopyOf(Material source)
    {
        if (m_replaceMaterials.TryGetValue(source, out var copy))
            return copy;
        // The shader is changed on a copy because the source may be shared with standing
        // buildings.
        copy = m_replaceMaterials[source] = new Material(source) { Shader = m_shader };
        BattleEmberUtils.InitiateHueRecoloringMaterial(copy, OwnSide.Appearance.BuildingHue);
        return copy;
    }
}
