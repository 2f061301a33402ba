namespace Engine;

/// <summary>Lists for one pass over components that may change meanwhile; reused, so that passes allocate nothing.</summary>
internal static class ComponentLists
{
    static readonly Stack<List<SceneComponent>> free = [];

    public static List<SceneComponent> Take() => free.TryPop(out List<SceneComponent>? list) ? list : [];

    public static void GiveBack(List<SceneComponent> list)
    {
        list.Clear();
        free.Push(list);
    }
}
