namespace Engine;

public static class RenderSettings
{
    public static Color AmbientSky { get; set; }
    public static Color AmbientSides { get; set; }
    public static Color AmbientGround { get; set; }
    public static float ShadowDistance { get; set; }
    public static IReadOnlyList<string> QualityNames => throw new NotImplementedException();
    public static int Quality { get; set; }
}
