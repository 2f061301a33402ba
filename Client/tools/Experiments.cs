using System.Text;

namespace com.stonecrow.vyr.tools;

// What developers put into a scene for a while. None of the game's scenes has any of it.

/// <summary>Holds up every frame, as a slow machine would.</summary>
public class Delayer : SceneComponent
{
    /// <summary>In milliseconds.</summary>
    [FromTemplate] public int DelayTime;

    protected override void OnUpdate()
    {
        long end = Utils.GetMilliTicks() + DelayTime;
        SpinWait.SpinUntil(() => Utils.GetMilliTicks() >= end, DelayTime);
    }
}

/// <summary>After a few seconds its object drifts up and forward.</summary>
public class MovementScript : SceneComponent
{
    private const int RestMilliseconds = 4000;
    private const float Speed = 0.5f;

    private long startTime;

    protected override void OnFirstUpdate() => startTime = Utils.GetMilliTicks();

    protected override void OnUpdate()
    {
        if (Utils.GetMilliTicks() - startTime > RestMilliseconds)
            Transform.Position += (Transform.Up + Transform.Forward) * (Speed * Clock.Delta);
    }
}

/// <summary>Gives all meshes below it one material.</summary>
public class TreeMaterialSetup : SceneComponent
{
    [FromTemplate] private Material m_treeMaterial = null!;

    protected override void OnCreated()
    {
        foreach (var mesh in GetComponentsInChildren<MeshRenderer>())
            mesh.SharedMaterial = m_treeMaterial;
    }
}

/// <summary>Names the parts that a <see cref="PrefabExperiment"/> takes out of a template.</summary>
public class PrefabPreparer : SceneComponent
{
    [FromTemplate] public SceneObject[] Objects = [];
}

/// <summary>Strips a template for the rest of the run, logs it before and after, and puts a copy on the battlefield.</summary>
public class PrefabExperiment : SceneComponent
{
    private static readonly Vector3 place = new(52, 0, 38);

    [FromTemplate] private string m_path = "f1/f1_bld_avia_exp";

    public static string ExpandHierarchy(Transform root, string indent)
    {
        var text = new StringBuilder($"{indent}- {Tick(root.SceneObject.ActiveSelf)}{root.Name}\n");
        foreach (var component in root.GetComponents<SceneComponent>())
            text.Append($"{indent}\t{(component is Transform ? "" : Tick(component.Enabled))}{component.GetType().Name}\n");
        foreach (var child in root)
            text.Append(ExpandHierarchy(child, indent + "\t"));
        return text.ToString();
    }

    protected override void OnFirstUpdate()
    {
        var template = Assets.Load<SceneObject>(m_path)!;
        EngineLog.Write(LogKind.Info, ExpandHierarchy(template.Transform, ""));
        Array.ForEach(template.GetComponent<PrefabPreparer>()!.Objects, SceneObject.DestroyNow);
        EngineLog.Write(LogKind.Info, ExpandHierarchy(template.Transform, ""));
        SceneObject.Clone(template, place, Quaternion.Identity, ClientBattleContext.Screen.BuildingsNode.Transform);
    }

    private static string Tick(bool isOn) => isOn ? "[X] " : "[ ] ";
}
