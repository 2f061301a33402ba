namespace Engine;

/// <summary>Moves a scroll view to a place, fast at first; calls <see cref="Finished"/> once on arrival.</summary>
public sealed class UIScrollSpring : SceneComponent
{
    const float Near = 0.1f;

    public Vector3 Target { get; set; }

    /// <summary>The share of the remaining way that it takes in a second.</summary>
    public float Strength { get; set; } = 10;
    public Action? Finished { get; set; }

    public static UIScrollSpring Begin(SceneObject panelObject, Vector3 target, float strength)
    {
        UIScrollSpring? spring = panelObject.GetComponent<UIScrollSpring>();
        if (spring == null)
            spring = panelObject.AddComponent<UIScrollSpring>();
        (spring.Target, spring.Strength, spring.Finished) = (target, strength, null);
        spring.Enabled = true;
        return spring;
    }

    /// <summary>Leaves the content where it is, without a call.</summary>
    public static void Stop(SceneObject panelObject)
    {
        if (panelObject.GetComponent<UIScrollSpring>().IsAlive(out UIScrollSpring? spring))
            spring.Enabled = false;
    }

    protected override void OnLateUpdate()
    {
        Vector3 way = Target - Transform.LocalPosition;
        bool isThere = way.Length() < Near;
        if (!isThere)
            way *= 1 - MathF.Exp(-Strength * Clock.RealDelta);
        if (GetComponent<UIScrollView>().IsAlive(out UIScrollView? view))
            view.MoveRelative(way);
        else
            Transform.LocalPosition += way;
        if (!isThere)
            return;
        Enabled = false;
        Callback.Run(Finished, this);
    }
}
