namespace Engine;

public enum PanelClipping { None, Clip, RegionOnly }

/// <summary>Gathers the widgets below it for drawing. Regions are centre x, centre y, width, height.</summary>
public sealed class UIPanel : UIArea
{
    int clipPass = -1;
    ClipEdges clip;

    public override float Alpha { get; set; } = 1;

    /// <summary>Panels of higher depth are drawn later. One within another is never drawn below it.</summary>
    public int Depth
    {
        get;
        set
        {
            if (field != value)
                EngineHost.Current.WidgetSystem.OrderChanged();
            field = value;
        }
    }

    public PanelClipping Clipping { get; set; }

    /// <summary>Where the panel shows its content while nothing is scrolled. Without clipping it is the whole screen.</summary>
    public Vector4 ClipRegion
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            // Lists begin at a corner of the region.
            if (GetComponent<UILayout>().IsAlive(out UILayout? layout))
                layout.RepositionNext = true;
            if (ClipOffset != Vector2.Zero && GetComponent<UIScrollView>().IsAlive(out UIScrollView? view))
                view.WhenResized();
        }
    }

    /// <summary>The region as it is shown now.</summary>
    public Vector4 FinalClipRegion => StartRegion + new Vector4(ClipOffset, 0, 0);

    /// <summary>How far the content was scrolled, seen from the content.</summary>
    public Vector2 ClipOffset
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Callback.Run(ClipMoved, this, this);
        }
    }

    public Vector2 ClipSoftness { get; set; }
    public float Width => FinalClipRegion.Z;
    public float Height => FinalClipRegion.W;
    public Action<UIPanel>? ClipMoved { get; set; }

    /// <summary>The next panel above.</summary>
    internal UIPanel? Outer => Above.IsAlive(out UIArea? above) ? above.Panel : null;

    /// <summary>The depth that counts for drawing and hits.</summary>
    internal int FinalDepth => Outer.IsAlive(out UIPanel? outer) ? Math.Max(Depth, outer.FinalDepth) : Depth;

    internal override Rect LocalArea => ToRect(FinalClipRegion);

    /// <summary>The region while nothing is scrolled.</summary>
    internal Rect StartArea => ToRect(StartRegion);

    /// <summary>The part of the region in which nothing is faded.</summary>
    internal Rect InnerArea => WithoutRim(LocalArea);

    /// <summary>The same while nothing is scrolled.</summary>
    internal Rect InnerStartArea => WithoutRim(StartArea);

    Vector4 StartRegion => Clipping == PanelClipping.None ? EngineHost.Current.LayoutSystem.ScreenAround(Transform) : ClipRegion;

    /// <summary>Whether a place in the world isn't cut off by this panel or one above it.</summary>
    internal bool Shows(Vector3 world)
    {
        for (UIPanel? panel = this; panel != null; panel = panel.Outer)
        {
            Vector3 place = panel.Transform.ToLocalPoint(world);
            if (panel.Clipping == PanelClipping.Clip && !panel.LocalArea.Contains(new(place.X, place.Y)))
                return false;
        }
        return true;
    }

    /// <summary>The region in pixels, cut by those of all panels above; once for each drawing.</summary>
    internal ClipEdges FindClip(int pass, in CameraPixels pixels)
    {
        if (clipPass == pass)
            return clip;
        clipPass = pass;
        clip = Outer.IsAlive(out UIPanel? outer) ? outer.FindClip(pass, pixels) : ClipEdges.None;
        if (Clipping == PanelClipping.Clip && pixels.IsFlat)
            clip = pixels.ToEdges(Transform, LocalArea, ClipSoftness).Within(clip);
        return clip;
    }

    /// <summary>The whole panel moves: its content keeps its place in the region.</summary>
    internal override void TakePlace(Vector4 sides)
    {
        if (Clipping == PanelClipping.None)
            return;
        float z = Transform.LocalPosition.Z;
        AnchoredPlace = Transform.LocalPosition =
            new((sides.X + sides.Z) / 2 - ClipRegion.X - ClipOffset.X, (sides.Y + sides.W) / 2 - ClipRegion.Y - ClipOffset.Y, z);
        ClipRegion = new(ClipRegion.X, ClipRegion.Y, sides.Z - sides.X, sides.W - sides.Y);
    }

    internal override void WhenEnabled()
    {
        EngineHost.Current.WidgetSystem.Panels.Add(this);
        base.WhenEnabled();
    }

    internal override void WhenDisabled()
    {
        EngineHost.Current.WidgetSystem.Panels.Remove(this);
        base.WhenDisabled();
    }

    Rect WithoutRim(Rect area)
    {
        Vector2 rim = Clipping == PanelClipping.Clip ? ClipSoftness : Vector2.Zero;
        return new(area.X + rim.X, area.Y + rim.Y, area.Width - rim.X * 2, area.Height - rim.Y * 2);
    }

    static Rect ToRect(Vector4 region) => new(region.X - region.Z / 2, region.Y - region.W / 2, region.Z, region.W);
}
