namespace Engine;

public enum LightKind { Directional, Point }

public enum LightShadows { None, Hard, Soft }

/// <summary>A sun that shines along the object's forward axis, or a lamp. Only the first sun counts.</summary>
public sealed class Light : SceneComponent
{
    public LightKind Kind { get; set; }
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;
    public float Range { get; set; } = 10;
    public LightShadows Shadows { get; set; }

    internal override void WhenEnabled() => EngineHost.Current.RenderSystem.Lights.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.RenderSystem.Lights.Remove(this);
}
