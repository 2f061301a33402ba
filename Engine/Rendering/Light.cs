namespace Engine;

public enum LightKind { Directional, Point }

public enum LightShadows { None, Hard, Soft }

public sealed class Light : SceneComponent
{
    public LightKind Kind { get; set; }
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;
    public float Range { get; set; } = 10;
    public LightShadows Shadows { get; set; }
}
