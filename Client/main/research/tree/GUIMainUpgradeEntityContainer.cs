namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>
/// Shows one type's model on a stage of its own, in the middle of its tree. It turns slowly, and further with a drag. The camera
/// keeps it at the same size and place in the interface, whatever shape the window has.
/// </summary>
public sealed class GUIMainUpgradeEntityContainer : SceneComponent
{
    private const float IdleDegrees = -9, DegreesOfScreen = -720;

    // What the diagonal of every model is brought to, so that it stays within its ring while it turns.
    private const float Size = 2.75f;

    private const float UsualHeight = 720, UsualFieldOfView = 30;

    [FromTemplate] private Transform m_turntable = null!;
    [FromTemplate] private Camera m_stageCamera = null!;

    private Prototype? m_prototype;
    private SceneObject? m_rotatingModel;

    public void Initiate(Prototype prototype)
    {
        if (m_prototype == prototype)
            return;
        m_prototype = prototype;
        SceneObject.Destroy(m_rotatingModel);
        var name = UpgradesHelper.IconOf(prototype);
        m_rotatingModel = SceneObject.Clone(Templates.Find(name)!, m_turntable, false);
        StageTroop.Paint(m_rotatingModel, SideColors.Find(name) ?? Color.White);
        Fit(m_rotatingModel);
        PlayAnimation();
    }

    /// <summary>Of a building that looks different at each.</summary>
    public void SetLevel(int level)
    {
        if (m_rotatingModel!.GetComponent<ClientBuildingUpgradeLevelTransformer>().IsAlive(out var levels))
            levels.ToSetLevel(level, true);
    }

    public void Turn(float pixels) => m_turntable.Rotate(new(0, pixels / Display.Width * DegreesOfScreen, 0));

    protected override void OnEnabled()
    {
        Display.Resized += FitCamera;
        FitCamera();
        if (m_rotatingModel != null)
            PlayAnimation();
    }

    protected override void OnDisabled() => Display.Resized -= FitCamera;

    protected override void OnUpdate() => m_turntable.Rotate(new(0, IdleDegrees * Clock.Delta, 0));

    private static void Fit(SceneObject model)
    {
        var meshes = model.GetComponentsInChildren<MeshRenderer>();
        var whole = meshes[0].Bounds;
        Array.ForEach(meshes, mesh => whole.Encapsulate(mesh.Bounds));
        model.Transform.LocalScale *= Size / whole.Size.Length();
    }

    private void PlayAnimation()
    {
        if (m_rotatingModel!.GetComponentInChildren<ClipPlayer>().IsAlive(out var player) && Array.Find(GetAnimation(), clip => clip != null).IsAlive(out var clip))
            player.Play(clip.Name);
    }

    /// <summary>What shows best what the type does, and what every one of the kind has.</summary>
    private Clip?[] GetAnimation() => m_rotatingModel!.GetComponent<UnitAnimation>().IsAlive(out var unit) ? [unit.ClipSpecialTo, unit.ClipIdle1]
        : m_rotatingModel.GetComponent<BuildingAnimation>().IsAlive(out var building) ? [building.ClipIdle2, building.ClipWorkLoop]
        : [];

    private void FitCamera() => m_stageCamera.FieldOfView =
        2 * MathF.Atan(MathF.Tan(UsualFieldOfView / 2 * MathF.PI / 180) * UIRoot.Main!.ActiveHeight / UsualHeight) * 180 / MathF.PI;
}
