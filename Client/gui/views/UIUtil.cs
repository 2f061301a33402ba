namespace com.stonecrow.vyr.gui;

/// <summary>Finds children and components for scripts, which know classes only by name. A parent is an object or one of its components.</summary>
public static class UIUtil
{
    public static Transform? GetChildByName(EngineObject parent, string childName) => TransformOf(parent).Find(childName);

    /// <param name="deep">By its name anywhere in the tree, not by its path.</param>
    public static SceneComponent? GetChildByName(EngineObject parent, string typeName, string childName, bool deep = false) =>
        deep ? GetChildInComponents(GetComponentsInChildren(parent, typeName), childName)
        : GetChildByName(parent, childName).IsAlive(out var child) ? child.SceneObject.GetComponent(typeName) : null;

    public static SceneComponent?[] GetChildrenByName(EngineObject parent, string typeName, string[] names) =>
        Array.ConvertAll(names, name => GetChildByName(parent, typeName, name));

    public static SceneComponent?[] GetChildrenByName(EngineObject parent, string typeName, bool deep, string[] names) =>
        deep ? Array.FindAll(GetComponentsInChildren(parent, typeName), found => names.Contains(found.Name)) : GetChildrenByName(parent, typeName, names);

    public static SceneComponent?[]? GetChildrenByName(EngineObject parent, string typeName, string prefix, int first, int last, bool deep = false)
    {
        if (last >= first)
            return GetChildrenByName(parent, typeName, deep, [.. Enumerable.Range(first, last - first + 1).Select(number => prefix + number)]);
        EngineLog.Write(LogKind.Error, "[UIUtil - GetChildrenByName] minIndex is upper than maxIndex.");
        return null;
    }

    public static SceneComponent[] GetComponents(EngineObject owner, string typeName) => OfType(TransformOf(owner).GetComponents<SceneComponent>(), typeName);

    public static SceneComponent[] GetComponentsInChildren(EngineObject owner, string typeName) =>
        OfType(TransformOf(owner).GetComponentsInChildren<SceneComponent>(true), typeName);

    public static SceneComponent? GetChildInComponents(SceneComponent[] components, string name) => Array.Find(components, component => component.Name == name);

    public static void AddChild(Transform parent, Transform child, int x = 0, int y = 0, int z = 0)
    {
        child.SetParentEx(parent);
        child.SetLocalPositionEx(x, y, z);
    }

    private static Transform TransformOf(EngineObject owner) => owner is SceneObject target ? target.Transform : ((SceneComponent)owner).Transform;

    private static SceneComponent[] OfType(SceneComponent[] components, string typeName) =>
        Array.FindAll(components, component => component.GetType().Name == typeName);
}

/// <summary>Lists by name what scripts may want of a view.</summary>
public class UIHierarchy : SceneComponent
{
    [FromTemplate] public List<ItemInfo> widgets = [];
    [FromTemplate] public List<EffectItemInfo> effects = [];
    [FromTemplate] public List<ItemInfo> externals = [];

    public void SetWidgets(List<ItemInfo> items) => widgets = items.Count > 0 ? [.. items] : widgets;

    public void SetEffects(List<EffectItemInfo> items) => effects = items.Count > 0 ? [.. items] : effects;

    public class ItemInfo
    {
        public string name = "";
        public EngineObject? item;
    }

    public class EffectItemInfo : ItemInfo
    {
        public EngineObject? parent;
    }
}

/// <summary>A view with one panel that can stand in the stack of windows.</summary>
public class UIViewBase : SceneComponent, IGUIManagedWindow
{
    public UIPanel Panel { get; set; } = null!;

    public void OnWindowShow(IGUIManagedWindowHandle windowHandle) => OnOpen();

    public void OnWindowClose(IGUIManagedWindowHandle windowHandle) => OnClose();

    public void OnWindowActivate(IGUIManagedWindowHandle windowHandle) => OnActivate();

    public void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle) => OnDeactivate();

    protected virtual void OnOpen() { }

    protected virtual void OnClose() { }

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }
}
