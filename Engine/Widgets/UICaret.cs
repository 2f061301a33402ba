namespace Engine;

/// <summary>The blinking line at which typed text appears.</summary>
internal sealed class UICaret : UIWidget
{
    const float BlinkTime = 1.06f;

    float shownSince;

    /// <summary>Stands before a letter of the label, which is its parent.</summary>
    public void Show(UILabel label, int index, bool isShown)
    {
        Enabled = isShown;
        (Width, Height, Pivot, Depth, Color) = (2, label.FontSize, UIPivot.Bottom, label.Depth + 1, label.Color);
        Transform.LocalPosition = new(label.FindPlace(index) - new Vector2(0, label.FontSize * 0.15f), 0);
        shownSince = Clock.RealTime;
    }

    internal override void WriteQuads(QuadBuffer quads, in PixelPlace place)
    {
        if ((Clock.RealTime - shownSince) % BlinkTime > BlinkTime / 2)
            return;
        quads.Texture = null;
        quads.Add(place.Snap(LocalArea), default, Tint);
    }
}
