namespace Engine;

/// <summary>A bar that takes presses and drags.</summary>
public class UISlider : UIProgressBar
{
    private protected virtual void Grip(float share)
    {
    }

    private protected virtual void MoveTo(float share) => Value = share;

    void OnPress(bool isDown)
    {
        if (!isDown || !Enabled || !FindPointer(out float share))
            return;
        Grip(share);
        MoveTo(share);
    }

    void OnDrag(Vector2 way)
    {
        if (Enabled && FindPointer(out float share))
            MoveTo(share);
    }

    /// <summary>Where the pointer is along the bar; outside of 0 to 1 when it has left it.</summary>
    bool FindPointer(out float share)
    {
        share = 0;
        if (!Track.IsAlive(out UIWidget? track) || !EngineHost.Current.RenderSystem.FindFlatCamera(1 << track.SceneObject.Layer).IsAlive(out Camera? camera))
            return false;
        Vector3 place = track.Transform.ToLocalPoint(camera.ScreenToWorld(new(Pointer.Position, 0)));
        Rect area = track.LocalArea;
        share = Direction == SpriteFill.Vertical ? (place.Y - area.Y) / area.Height : (place.X - area.X) / area.Width;
        return !float.IsNaN(share);
    }
}

/// <summary>Shows which part of its content a scroll view shows, and moves it. Vertical ones begin at the top.</summary>
public sealed class UIScrollBar : UISlider
{
    float grip;

    /// <summary>Moves with the bar.</summary>
    internal UIScrollView? View { get; set; }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float BarSize
    {
        get;
        set
        {
            field = float.IsNaN(value) ? 1 : Math.Clamp(value, 0, 1);
            Show();
        }
    } = 1;

    private protected override void WhenChanged()
    {
        if (View != null)
            View.FollowBars();
    }

    private protected override void Show()
    {
        if (Foreground is not UISprite front || front == null)
            return;
        float size = MathF.Max(BarSize, 0.05f), start = Value * (1 - size);
        front.Mode = SpriteMode.Sliced;
        front.DrawnShare = Direction == SpriteFill.Vertical ? new(0, 1 - start - size, 1, size) : new(start, 0, size, 1);
    }

    /// <summary>A press beside the grip takes its middle there.</summary>
    private protected override void Grip(float share)
    {
        float way = FromStart(share) - Value * (1 - BarSize);
        grip = way >= 0 && way <= BarSize ? way : BarSize / 2;
    }

    private protected override void MoveTo(float share) => Value = BarSize < 1 ? (FromStart(share) - grip) / (1 - BarSize) : 0;

    float FromStart(float share) => Direction == SpriteFill.Vertical ? 1 - share : share;
}
