namespace Engine;

public static class RenderSettings
{
    /// <summary>Light from above, from all sides and from below, where the sun doesn't count.</summary>
    public static Color AmbientSky { get; set; }
    public static Color AmbientSides { get; set; }
    public static Color AmbientGround { get; set; }

    /// <summary>Shadows end so far from the camera; 0 means none.</summary>
    public static float ShadowDistance { get; set; }
    public static IReadOnlyList<string> QualityNames { get; } = ["20", "25", "30", "Menu"];

    /// <summary>Place in <see cref="QualityNames"/>.</summary>
    public static int Quality { get; set; }

    /// <summary>Edges are smoothed where a graphics card does it.</summary>
    internal static int Samples => Quality switch { 0 => 0, 1 => 2, _ => 4 };

    internal static void Reset()
    {
        AmbientSky = new(0.62f, 0.66f, 0.72f);
        AmbientSides = new(0.5f, 0.5f, 0.5f);
        AmbientGround = new(0.36f, 0.34f, 0.32f);
        ShadowDistance = 80;
        Quality = QualityNames.Count - 1;
    }
}
