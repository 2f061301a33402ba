namespace Engine;

/// <summary>Base of widgets and panels: a rectangle that anchors can tie to others.</summary>
public abstract class UIArea : SceneComponent
{
    [Setting] readonly UIAnchors anchors = new();
    UIArea? above;
    UIPanel? panel;
    int knownTree = -1;
    int alphaPass = -1;
    float finalAlpha;

    public UIAnchors Anchors => anchors;

    /// <summary>Fades this area and all areas below it.</summary>
    public abstract float Alpha { get; set; }

    /// <summary>When it is anchored to the screen, it keeps clear of the side margins.</summary>
    public bool ShowInSafeArea { get; set; }

    /// <summary>The nearest panel above; for a panel itself.</summary>
    public UIPanel? Panel
    {
        get
        {
            FindAbove();
            return panel;
        }
    }

    /// <summary>From the lower left one clockwise.</summary>
    public Vector3[] LocalCorners
    {
        get
        {
            Rect area = LocalArea;
            float right = area.X + area.Width, top = area.Y + area.Height;
            return [new(area.X, area.Y, 0), new(area.X, top, 0), new(right, top, 0), new(right, area.Y, 0)];
        }
    }

    public Vector3[] WorldCorners => Array.ConvertAll(LocalCorners, Transform.ToWorldPoint);

    /// <summary>The outermost panel above: the window or page to which it belongs.</summary>
    public UIPanel? View
    {
        get
        {
            UIPanel? view = Panel;
            while (view != null && view.Outer.IsAlive(out UIPanel? outer))
                view = outer;
            return view;
        }
    }

    /// <summary>The rectangle in its own units.</summary>
    internal abstract Rect LocalArea { get; }

    /// <summary>The nearest area above, which fades this one too.</summary>
    internal UIArea? Above
    {
        get
        {
            FindAbove();
            return above;
        }
    }

    /// <summary>Where the anchors put it last; what moves it afterwards counts until the target changes.</summary>
    internal Vector4? AnchoredSides { get; set; }

    /// <summary>The place that its anchors gave it last; clips move it from there.</summary>
    internal Vector3? AnchoredPlace { get; private protected set; }

    /// <summary>Puts it where its anchors want it, now.</summary>
    public void UpdateAnchors()
    {
        AnchoredSides = null;
        EngineHost.Current.LayoutSystem.Settle(this);
    }

    /// <summary>Asks for a new layout; drawing needs no asking.</summary>
    public void Invalidate(bool includeChildren = false)
    {
        AnchoredSides = null;
        if (GetComponentInParent<UILayout>(true).IsAlive(out UILayout? layout))
            layout.RepositionNext = true;
        if (!includeChildren)
            return;
        foreach (UIArea area in GetComponentsInChildren<UIArea>(true))
            area.AnchoredSides = null;
        foreach (UILayout below in GetComponentsInChildren<UILayout>(true))
            below.RepositionNext = true;
    }

    /// <summary>Its own alpha times that of all areas above, once for each drawing.</summary>
    internal float FinalAlpha(int pass)
    {
        if (alphaPass == pass)
            return finalAlpha;
        alphaPass = pass;
        return finalAlpha = Alpha * (Above.IsAlive(out UIArea? outer) ? outer.FinalAlpha(pass) : 1);
    }

    /// <summary>Takes the place, given by its left, bottom, right and top side in the parent's units.</summary>
    internal abstract void TakePlace(Vector4 sides);

    internal override void WhenCreated() => EngineHost.Current.LayoutSystem.Settle(this);

    internal override void WhenEnabled()
    {
        EngineHost.Current.WidgetSystem.TreeChanged();
        EngineHost.Current.LayoutSystem.Settle(this);
    }

    internal override void WhenDisabled() => EngineHost.Current.WidgetSystem.TreeChanged();

    internal override void WhenMoved() => EngineHost.Current.WidgetSystem.TreeChanged();

    /// <summary>A panel on the same object comes before its widget; further up the widget is nearer.</summary>
    void FindAbove()
    {
        int tree = EngineHost.Current.WidgetSystem.TreeVersion;
        if (knownTree == tree && !SceneObject.IsTemplate)
            return;
        knownTree = tree;
        above = this is UIPanel ? null : GetComponent<UIPanel>();
        for (Transform? place = Transform.Parent; above == null && place != null; place = place.Parent)
            above = place.GetComponent<UIWidget>().IsAlive(out UIWidget? widget) ? widget : place.GetComponent<UIPanel>();
        panel = this is UIPanel own ? own : above != null ? above.Panel : null;
    }
}
