namespace com.stonecrow.vyr.gui;

/// <summary>Keeps the client's own views and those of scripts in one order, and does small things to widgets for both.</summary>
public static partial class UIHelper
{
    private const int DeepestView = (int)GUIManagedWindowDepth.Background;
    private const string panelHead = "Design/Interface/Prefab/GUI/";

    private static readonly Dictionary<string, string> viewConfig = new() { ["ChangeNameDialog"] = "ChangeName/change_name_window" };

    /// <summary>Objects of these names count as open views, though no stack knows of them.</summary>
    private static readonly string[] panelNames = ["panel_new_chat", "chat_window", "SVDaySignWindow", "window_level_up"];

    private static int curFixedPanelAddDepth = 10000;

    public static int curPanelDepth { get; private set; }

    private static IEnumerable<Transform> AppointedObjects => panelNames.Select(SceneObject.Find).Where(view => view != null).Select(view => view!.Transform);

    private static SceneComponent? Page => ClientMainContext.Screen != null ? ClientMainContext.Screen.GUIDispatcher.ActiveWindow : null;

    public static void OpenNativeView(string panelName)
    {
        string path = viewConfig.TryGetValue(panelName, out string? template) ? $"{panelHead}{template}.prefab" : panelName;
        if (template == null)
            SCDebug.Error("界面路径未配置, panelName" + panelName);
        ResourceMgr.Instance.LoadAssetAsync(path, loaded =>
        {
            if (loaded is SceneObject view)
                curPanelDepth = MaxDepthOf(SceneObject.Clone(view).Transform);
            else
                SCDebug.Error("界面预制体加载失败，路径：" + path);
        });
    }

    public static void NoticeNativeUpdateDepth(int depth) => curPanelDepth = depth;

    public static void OpenLuaView(int viewKey, Action? action = null) => LuaManager.Instance.OpenLuaView(viewKey, GetCurMaxDepth(), action);

    public static void CloseLuaView(int viewKey) => LuaManager.Instance.CloseLuaView(viewKey);

    public static int GetCurMaxDepth() => Math.Max(GetAppointObjDepth(), Math.Max(GetTabWindowDepth(), GetWindowManagerDepth()));

    public static int GetAppointObjDepth() => AppointedObjects.Select(MaxDepthOf).Append(0).Max();

    public static int GetTabWindowDepth() => MaxDepthOf(Page);

    public static int GetWindowManagerDepth() =>
        ClientMainContext.Screen != null ? MaxDepthOf(ClientMainContext.Screen.WindowManager.ActiveWindow?.Window.Panel) : 0;

    /// <summary>Panels of managed windows don't count.</summary>
    public static void ComputePanelMaxDepth(SceneComponent? view, out int max, out int min)
    {
        max = min = 0;
        var panels = view != null ? view.GetComponentsInChildren<UIPanel>(true) : [];
        for (int i = 0; i < panels.Length; i++)
            if (panels[i].Depth is <= DeepestView and var depth)
                (max, min) = i == 0 ? (depth, depth) : (Math.Max(max, depth), Math.Min(min, depth));
    }

    /// <summary>Puts a view, in its own order, right above the page, the open views and the given depth.</summary>
    public static void ResetPanelDepthWhenOpen(SceneComponent? panel, int curDepth)
    {
        int depth = Math.Max(curDepth, Math.Max(GetTabWindowDepth(), GetAppointObjDepth()));
        foreach (var each in PanelsByDepth(panel))
            each.Depth = ++depth;
    }

    public static void ResetChildPanelDepth(SceneComponent panel)
    {
        if (!panel.GetComponent<UIPanel>().IsAlive(out var root))
            return;
        var panels = PanelsByDepth(panel);
        for (int i = 0; i < panels.Length; i++)
            if (panels[i] != root)
                panels[i].Depth = root.Depth + i + 1;
    }

    /// <summary>The first of as many depths as the view has panels, above all windows and never given out again.</summary>
    public static int GetCurFixedPanelAddDepth(SceneComponent panel)
    {
        int first = curFixedPanelAddDepth;
        curFixedPanelAddDepth += panel.GetComponentsInChildren<UIPanel>(true).Length;
        return first;
    }

    public static float GetObjMinBoxZ(Transform view) => view.GetComponentsInChildren<BoxCollider>().Select(box => box.Center.Z).DefaultIfEmpty().Min();

    /// <summary>Puts a view's colliders, in their own order, before those of all that is open; gives the z of the foremost.</summary>
    public static float ResetBoxColliderZ(SceneComponent? panel, float curZ)
    {
        if (Page.IsAlive(out var page))
            curZ = MathF.Min(curZ, GetObjMinBoxZ(page.Transform));
        float farthest = AppointedObjects.Select(GetObjMinBoxZ).Append(0).Append(curZ).Min() - 2;
        BoxCollider[] boxes = panel != null ? [.. panel.GetComponentsInChildren<BoxCollider>(true).OrderByDescending(box => box.Center.Z)] : [];
        for (int i = 0; i < boxes.Length; i++)
            boxes[i].Center = boxes[i].Center with { Z = farthest - i };
        return farthest - Math.Max(boxes.Length - 1, 0);
    }

    public static void SetBoxColliderZ(SceneComponent component, float z)
    {
        if (component.GetComponent<BoxCollider>().IsAlive(out var box))
            box.Center = box.Center with { Z = z };
    }

    /// <summary>Puts a mask right behind all that the target has to be hit.</summary>
    public static void SetMaskColliderZ(SceneComponent? cur, SceneComponent? target)
    {
        if (cur == null || target == null)
            return;
        var others = target.GetComponentsInChildren<BoxCollider>().Where(box => box.SceneObject != cur.SceneObject);
        if (others.MaxBy(box => box.Center.Z).IsAlive(out var farthest))
            SetBoxColliderZ(cur, farthest.Center.Z + 1);
    }

    public static void SetMainPanelAniType(bool isRank) =>
        ClientMainContext.Screen!.GUIDispatcher.HomeWindow!.SetAnimationType(
            isRank ? AnimationControl.PanelAniType.Main_Panel_right : AnimationControl.PanelAniType.Main_Panel_Normal);

    public static void PlayMainPanelAni(bool isOpen, Action? callback)
    {
        var home = ClientMainContext.Screen!.GUIDispatcher.HomeWindow!;
        if (isOpen)
            home.PlayOpenAni(callback);
        else
            home.PlayCloseAni(callback);
    }

    /// <summary>A panel without a controller doesn't call back.</summary>
    public static void PlayPanelAni(SceneComponent panel, bool isOpen, Action? callback)
    {
        if (!panel.GetComponent<AnimationControl>().IsAlive(out var control))
            return;
        if (isOpen)
            control.PlayOpenAnimation(callback);
        else
            control.PlayCloseAnimation(callback);
    }

    /// <param name="panelType">Counts only for a panel that has no controller yet.</param>
    public static AnimationControl GetPanelAnimationCtrl(SceneComponent panel, int panelType)
    {
        if (panel.GetComponent<AnimationControl>().IsAlive(out var control))
            return control;
        control = panel.SceneObject.AddComponent<AnimationControl>();
        control.AnimationType = (AnimationControl.PanelAniType)panelType;
        return control;
    }

    private static int MaxDepthOf(SceneComponent? view)
    {
        ComputePanelMaxDepth(view, out int max, out _);
        return max;
    }

    private static UIPanel[] PanelsByDepth(SceneComponent? view) =>
        view != null ? [.. view.GetComponentsInChildren<UIPanel>(true).OrderBy(panel => panel.Depth)] : [];
}
