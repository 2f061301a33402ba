namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

/// <summary>The alerts of one kind. An event near one of them only prolongs it, and only the first after a quiet time is announced.</summary>
internal sealed class MinimapAlerts(int duration, int quietTime, float radius, Func<Vector3, SceneObject> createAction)
{
    private readonly List<ActionInfo> m_infos = [];
    private long m_nextInfoMessageTime;

    /// <summary>True when it is to be announced. An event that may not be shown still breaks the quiet.</summary>
    public bool Report(Vector3 position, long now, bool mayShow)
    {
        var wasQuiet = now >= m_nextInfoMessageTime;
        m_nextInfoMessageTime = now + quietTime;
        return mayShow && CreateEntityAction(position with { Y = 0 }, now) && wasQuiet;
    }

    /// <summary>They end in the order in which they began.</summary>
    public void DestroyOneActionInfo(long now)
    {
        if (m_infos is not [var oldest, ..] || oldest.CompletionTime > now)
            return;
        m_infos.RemoveAt(0);
        SceneObject.Destroy(oldest.Action);
    }

    private bool CreateEntityAction(Vector3 position, long now)
    {
        var isNew = true;
        for (var i = 0; i < m_infos.Count; i++)
            if (Vector3.DistanceSquared(m_infos[i].FirstPosition, position) <= radius * radius)
                (m_infos[i], isNew) = (m_infos[i] with { CompletionTime = now + duration }, false);
        if (isNew)
            m_infos.Add(new(position, now + duration, createAction(position)));
        return isNew;
    }

    private readonly record struct ActionInfo(Vector3 FirstPosition, long CompletionTime, SceneObject Action);
}
