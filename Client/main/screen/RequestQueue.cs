namespace com.stonecrow.vyr.scenes.main;

/// <summary>Asks the server one thing after another, as only one answer can be waited for.</summary>
public sealed class RequestQueue : SceneComponent
{
    private readonly Queue<(SceneComponent Owner, Action Ask)> m_requests = new();

    public static bool IsWanted(SceneComponent owner) => owner != null && owner.SceneObject.ActiveInHierarchy;

    /// <summary>A request is forgotten when its owner is hidden before its turn.</summary>
    public void Add(SceneComponent owner, Action ask)
    {
        m_requests.Enqueue((owner, ask));
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        while (!MainUI.Screen.MessageWaiter.IsWaiting && m_requests.TryDequeue(out var next))
            if (IsWanted(next.Owner))
                next.Ask();
    }
}
