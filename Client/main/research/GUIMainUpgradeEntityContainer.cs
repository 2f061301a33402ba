namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Shows one type's model on a stage of its own. It turns slowly, and further with a drag.</summary>
public sealed class GUIMainUpgradeEntityContainer : SceneComponent
{
    private const float IdleDegrees = -9, DegreesOfScreen = -720;

    /// <summary>What the longest side of every model is brought to.</summary>
    private const float Size = 2.2f;

    [FromTemplate] private Transform m_turntable = null!;

    private Prototype? m_prototype;
    private SceneObject? m_model;

    public void Initiate(Prototype prototype)
    {
        if (m_prototype == prototype)
            return;
        m_prototype = prototype;
        SceneObject.Destroy(m_model);
        var name = UpgradesHelper.IconOf(prototype);
        m_model = SceneObject.Clone(Templates.Find(name)!, m_turntable, false);
        StageTroop.Paint(m_model, SideColors.Find(name) ?? Color.White);
        Fit(m_model);
    }

    /// <summary>Of a building that looks different at each.</summary>
    public void SetLevel(int level)
    {
        if (m_model!.GetComponent<ClientBuildingUpgradeLevelTransformer>().IsAlive(out var levels))
            levels.ToSetLevel(level, true);
    }

    public void Turn(float pixels) => m_turntable.Rotate(new(0, pixels / Display.Width * DegreesOfScreen, 0));

    protected override void OnUpdate() => m_turntable.Rotate(new(0, IdleDegrees * Clock.Delta, 0));

    private static void Fit(SceneObject model)
    {
        var meshes = model.GetComponentsInChildren<MeshRenderer>();
        var whole = meshes[0].Bounds;
        Array.ForEach(meshes, mesh => whole.Encapsulate(mesh.Bounds));
        model.Transform.LocalScale *= Size / MathF.Max(whole.Size.X, MathF.Max(whole.Size.Y, whole.Size.Z));
    }
}
