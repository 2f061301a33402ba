namespace Engine;

/// <summary>Moves a scroll view to a place, fast at first; calls <see cref="Finished"/> once on arrival.</summary>
public sealed class UIScrollSpring : SceneComponent
{
    public Vector3 Target { get; set; }
    public float Strength { get; set; } = 10;
    public Action? Finished { get; set; }

    public static UIScrollSpring Begin(SceneObject panelObject, Vector3 target, float strength) => throw new NotImplementedException();

    public static void Stop(SceneObject panelObject) => throw new NotImplementedException();
}
