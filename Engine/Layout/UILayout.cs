namespace Engine;

public enum LayoutSorting { None, ByName }

public enum LayoutDirection { Horizontal, Vertical }

/// <summary>Places the direct children of its object. On the object of a scroll view the first one stands in the corner where the view begins.</summary>
public abstract class UILayout : SceneComponent
{
    static readonly Comparison<Transform> byName = (a, b) => string.CompareOrdinal(a.Name, b.Name);

    readonly List<Transform> children = [];
    int shownChildren;

    public LayoutSorting Sorting { get; set; }

    /// <summary>Inactive children take no place.</summary>
    public bool SkipsInactive { get; set; } = true;

    /// <summary>Labels of the same name in its cells have letters of one size.</summary>
    public bool HasEvenLabels { get; set; }

    /// <summary>Asks for <see cref="Reposition"/> in the next layout step.</summary>
    public bool RepositionNext { get; set; }

    /// <summary>Children that are shown or hidden later move the others by themselves.</summary>
    public bool ClosesUp { get; set; }

    /// <summary>The point of the whole that lies at the object's place.</summary>
    public UIPivot Pivot { get; set; }
    public Action? Repositioned { get; set; }

    /// <summary>The panel of the scroll view on the same object.</summary>
    private protected UIPanel? ScrolledPanel => GetComponent<UIScrollView>() != null ? GetComponent<UIPanel>() : null;

    public virtual void Reposition()
    {
        RepositionNext = false;
        EngineHost.Current.LayoutSystem.SettleBelow(Transform);
        RepositionBelow();
        Place(CollectChildren());
        if (HasEvenLabels)
            LabelRow.Form(children);
        shownChildren = HashShownChildren();
        if (GetComponentInParent<UIScrollView>(true).IsAlive(out UIScrollView? view))
            view.InvalidateBounds();
        Callback.Run(Repositioned, this);
    }

    /// <summary>Those that take a place, in their order.</summary>
    public IReadOnlyList<Transform> GetChildren() => CollectChildren().ToArray();

    internal bool IsDue => RepositionNext || ClosesUp && HashShownChildren() != shownChildren;

    private protected abstract void Place(List<Transform> children);

    protected virtual void Sort(List<Transform> children)
    {
        if (Sorting == LayoutSorting.ByName)
            children.Sort(byName);
    }

    internal override void WhenEnabled() => EngineHost.Current.LayoutSystem.Layouts.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.LayoutSystem.Layouts.Remove(this);

    private protected static void MoveTo(Transform child, float x, float y) => child.LocalPosition = new(x, y, child.LocalPosition.Z);

    /// <summary>What lies within has to have its size first.</summary>
    void RepositionBelow()
    {
        foreach (UILayout inner in SceneObject.GetComponentsInChildren<UILayout>())
            if (inner.RepositionNext && inner != this)
                inner.Reposition();
    }

    List<Transform> CollectChildren()
    {
        children.Clear();
        foreach (Transform child in Transform)
            if (!SkipsInactive || child.SceneObject.ActiveSelf)
                children.Add(child);
        Sort(children);
        return children;
    }

    int HashShownChildren()
    {
        int hash = 0;
        foreach (Transform child in Transform)
            hash = hash * 31 + (child.SceneObject.ActiveSelf ? child.InstanceId : 0);
        return hash;
    }
}
