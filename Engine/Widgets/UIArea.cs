namespace Engine;

/// <summary>Base of widgets and panels: a rectangle that anchors can tie to others.</summary>
public abstract class UIArea : SceneComponent
{
    [Setting] readonly UIAnchors anchors = new();
    UIPanel? panel;
    bool panelIsKnown;

    public UIAnchors Anchors => anchors;
    public float Alpha { get; set; } = 1;
    public bool ShowInSafeArea { get; set; }

    /// <summary>The nearest panel above; for a panel itself.</summary>
    public UIPanel? Panel
    {
        get
        {
            if (!panelIsKnown)
                panel = GetComponentInParent<UIPanel>(true);
            panelIsKnown = true;
            return panel;
        }
    }

    /// <summary>From the lower left one clockwise.</summary>
    public Vector3[] LocalCorners => throw new NotImplementedException();
    public Vector3[] WorldCorners => throw new NotImplementedException();

    public void UpdateAnchors() => throw new NotImplementedException();

    /// <summary>Asks for a new layout; drawing needs no asking.</summary>
    public void Invalidate(bool includeChildren = false) => throw new NotImplementedException();

    internal override void WhenEnabled() => panelIsKnown = false;

    internal override void WhenMoved() => panelIsKnown = false;
}
