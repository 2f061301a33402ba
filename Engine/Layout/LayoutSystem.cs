namespace Engine;

/// <summary>After the late updates: roots, anchors, changed labels, then grids that asked for it.</summary>
internal sealed class LayoutSystem(EngineHost host)
{
    // Areas may hang on others that are settled after them.
    const int MostRounds = 4;

    static readonly Vector2 usualSize = new(1280, 720);

    readonly Vector3[] sides = new Vector3[4];

    public ActiveList<UILayout> Layouts { get; } = new();

    public void Step()
    {
        Camera? camera = host.RenderSystem.InterfaceCamera;
        if (camera != null)
            FitCamera(camera);
        for (int round = 0; round < MostRounds && SettleAll(); round++)
        {
        }
        foreach (UILayout layout in Layouts)
            if (layout.IsDue)
                layout.Reposition();
    }

    /// <summary>Puts an area where its anchors want it, unless it was put there before; whether it was moved.</summary>
    public bool Settle(UIArea area)
    {
        UIAnchors anchors = area.Anchors;
        if (!anchors.AreSet)
            return false;
        Transform? target = null;
        Vector4 place = anchors.ToScreen ? ScreenFor(area) : default;
        Vector4 wanted = new(
            Find(area, anchors.Left, true, ref target, ref place) ?? OwnSides(area).X,
            Find(area, anchors.Bottom, false, ref target, ref place) ?? OwnSides(area).Y,
            Find(area, anchors.Right, true, ref target, ref place) ?? OwnSides(area).Z,
            Find(area, anchors.Top, false, ref target, ref place) ?? OwnSides(area).W);
        if (area.AnchoredSides == wanted)
            return false;
        area.AnchoredSides = wanted;
        area.TakePlace(wanted);
        return true;
    }

    /// <summary>For what is to be measured now: a tree that is new, hidden or resized in this frame hasn't been put in place yet.</summary>
    public void SettleBelow(Transform top)
    {
        for (int round = 0; round < MostRounds && SettleChildren(top); round++)
        {
        }
    }

    /// <summary>The screen as a region in the units of an object.</summary>
    public Vector4 ScreenAround(Transform place)
    {
        Vector4 screen = ScreenIn(place, false);
        return new((screen.X + screen.Z) / 2, (screen.Y + screen.W) / 2, screen.Z - screen.X, screen.W - screen.Y);
    }

    bool SettleAll()
    {
        bool any = false;
        foreach (UIPanel panel in host.WidgetSystem.Panels)
            any |= Settle(panel);
        foreach (UIWidget widget in host.WidgetSystem.Widgets)
            any |= Settle(widget);
        return any;
    }

    bool SettleChildren(Transform parent)
    {
        bool any = false;
        foreach (Transform child in parent)
        {
            if (!child.SceneObject.ActiveSelf)
                continue;
            if (child.GetComponent<UIArea>().IsAlive(out UIArea? area))
                any |= Settle(area);
            any |= SettleChildren(child);
        }
        return any;
    }

    /// <summary>One side; consecutive sides mostly have the same target.</summary>
    static float? Find(UIArea area, UIAnchor anchor, bool isHorizontal, ref Transform? target, ref Vector4 place)
    {
        if (!area.Anchors.ToScreen)
        {
            if (!anchor.IsSet)
                return null;
            if (!ReferenceEquals(anchor.Target, target))
                (target, place) = (anchor.Target, TargetFor(area, anchor.Target!));
        }
        float low = isHorizontal ? place.X : place.Y, high = isHorizontal ? place.Z : place.W;
        return low + (high - low) * anchor.Relative + anchor.Absolute;
    }

    /// <summary>Left, bottom, right and top side in the units of the area's parent. What is no area is a point.</summary>
    static Vector4 TargetFor(UIArea area, Transform target)
    {
        if (target.GetComponent<Camera>() is { Orthographic: true })
            return EngineHost.Current.LayoutSystem.ScreenFor(area);
        Rect rect = target.GetComponent<UIArea>().IsAlive(out UIArea? other) ? other.LocalArea : default;
        Transform? parent = area.Transform.Parent;
        if (ReferenceEquals(target, parent))
        {
            // A panel without a region is the screen. What a list holds is scrolled with it.
            if (other is UIPanel { Clipping: PanelClipping.None } && area.ShowInSafeArea)
                return EngineHost.Current.LayoutSystem.ScreenFor(area);
            if (other is UIPanel panel)
                rect = panel.StartArea;
            return new(rect.X, rect.Y, rect.X + rect.Width, rect.Y + rect.Height);
        }
        Vector3 low = ToUnitsOf(parent, target.ToWorldPoint(new(rect.X, rect.Y, 0)));
        Vector3 high = ToUnitsOf(parent, target.ToWorldPoint(new(rect.X + rect.Width, rect.Y + rect.Height, 0)));
        return new(low.X, low.Y, high.X, high.Y);
    }

    static Vector4 OwnSides(UIArea area)
    {
        Rect rect = area.LocalArea;
        Vector3 place = area.Transform.LocalPosition;
        return new(place.X + rect.X, place.Y + rect.Y, place.X + rect.X + rect.Width, place.Y + rect.Y + rect.Height);
    }

    static Vector3 ToUnitsOf(Transform? parent, Vector3 world) => parent != null ? parent.ToLocalPoint(world) : world;

    Vector4 ScreenFor(UIArea area) => ScreenIn(area.Transform.Parent, area.ShowInSafeArea);

    Vector4 ScreenIn(Transform? place, bool isSafe)
    {
        Camera? camera = host.RenderSystem.InterfaceCamera;
        if (camera == null)
        {
            Vector2 half = host.WidgetSystem.MainRoot.IsAlive(out UIRoot? root) ? new(root.ManualWidth / 2f, root.ActiveHeight / 2) : usualSize / 2;
            return new(-half, half.X, half.Y);
        }
        FitCamera(camera);
        LoomTools.FindSides(camera, 0, place, isSafe, sides);
        return new(sides[0].X, sides[3].Y, sides[2].X, sides[1].Y);
    }

    /// <summary>One unit of the interface is one unit of the world.</summary>
    void FitCamera(Camera camera)
    {
        if (camera.Target == null && host.WidgetSystem.MainRoot.IsAlive(out UIRoot? root))
            camera.OrthographicSize = root.ActiveHeight / 2;
    }
}
