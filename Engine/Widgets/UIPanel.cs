namespace Engine;

public enum PanelClipping { None, Clip, RegionOnly }

/// <summary>Gathers the widgets below it for drawing. Regions are centre x, centre y, width, height.</summary>
public sealed class UIPanel : UIArea
{
    public int Depth { get; set; }
    public PanelClipping Clipping { get; set; }
    public Vector4 ClipRegion { get; set; }
    public Vector4 FinalClipRegion => throw new NotImplementedException();
    public Vector2 ClipOffset { get; set; }
    public Vector2 ClipSoftness { get; set; }
    public float Width => throw new NotImplementedException();
    public float Height => throw new NotImplementedException();
    public Action<UIPanel>? ClipMoved { get; set; }
}
