/*
 * Keeps the unit on show, creates it from a skin and steers the camera. The target is made ready
 * on creation; the first update asks for the configuration, and its callback lists the skins and
 * shows the first. A skin's prefab replaces the current unit, and only then is the texture put on
 * the new one.
 */
namespace com.stonecrow.vyr.tools.unittest;

/// <summary>For those who make models: shows the unit of each skin with all its clips, and lets its weapons aim at a target.</summary>
public partial class GUIUnitTestTool : SceneComponent
{
    private const float ShadowDistance = 8, DegreesPerPixel = 0.25f;

    [FromTemplate] public SceneObject Target = null!;
    [FromTemplate] public int MouseButton = 1;
    [FromTemplate] private AbstractBattlefieldCamera m_battlefieldCamera = null!;
    [FromTemplate] private UnitTestLineRenderer m_lineRenderer = null!;
    private List<SkinMeta> listSkinMetas = [];
    private int m_skinMetaId;
    private TestRotableUnit m_unit = null!;
    private TestTarget m_target = null!;
    /// <summary>
    /// Where the pointer and the camera stood when the drag began; null while the button is up.
    /// </summary>
    private (float PointerX, float RotationY)? m_drag;

    public void CreateUnit(SkinMeta skin)
    {
        // Marks the skin's button in the list as the chosen one.
        m_skinMetaId = skin.id;
        CreateUnit(Assets.Load<SceneObject>(skin.battleSkinModel!)!);
        SetTexture(m_unit.SceneObject, skin);
    }

    public void CreateUnit(SceneObject prefab)
    {
        if (m_unit != null)
            SceneObject.Destroy(m_unit.SceneObject);
        m_unit = SceneObject.Clone(prefab, Transform, false).AddComponent<TestRotableUnit>();
    }

    public static void SetTexture(SceneObject unit, SkinMeta skin)
    {
        // Such a skin keeps the materials of its prefab.
        if (string.IsNullOrEmpty(skin.battleSkinTexture))
            return;
        var renderers = unit.GetComponentsInChildren<Renderer>(true);
        // A copy, so the material shared with the prefab stays unchanged. It is made from the
        // first renderer's material and given to all of them.
        var material = new Material(renderers[0].SharedMaterial!) { MainTexture = Assets.Load<Texture>(skin.battleSkinTexture), Name = skin.battleSkinTexture };
        foreach (var renderer in renderers)
            renderer.SharedMaterial = material;
    }

    protected override void OnCreated()
    {
        RenderSettings.ShadowDistance = ShadowDistance;
        m_target = Target.AddComponent<TestTarget>();
    }

    protected override void OnFirstUpdate() => ConfigManager.InitConfig(() =>
    {
        listSkinMetas = [.. GUIDataUtil.SkinMetas.Values];
        // The callback may come when this component is already gone. With no skins, no unit is
        // made and no panels are drawn.
        if (this != null && listSkinMetas.Count > 0)
            CreateUnit(listSkinMetas[0]);
    });

    protected override void OnUpdate()
    {
        var camera = m_battlefieldCamera;
        // The start is recorded once and kept while the button is held. The turn is reckoned from
        // it, not added up frame by frame: 40 pixels to the right give 10 degrees.
        m_drag = Input.MouseHeld(MouseButton) ? m_drag ?? (Input.MousePosition.X, camera.RotationY) : null;
        var turn = m_drag is { } drag ? drag.RotationY + (Input.MousePosition.X - drag.PointerX) * DegreesPerPixel : camera.RotationY;
        camera.TranslateTo(camera.Position, turn, camera.Distance - Input.Wheel, false);
    }
}
