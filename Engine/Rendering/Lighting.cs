/*
 * Fill writes the scene's ambient colours, one sun and a limited number of lamps into the
 * constants of a view, starting from a state without sun or lamps.
 */
namespace Engine;

/// <summary>Sun, lamps and ambient light of the scene, as shaders read them.</summary>
internal static class Lighting
{
    public static void Fill(ref ViewConstants constants, ActiveList<Light> lights)
    {
        constants.AmbientSky = ToVector(RenderSettings.AmbientSky, 1);
        constants.AmbientSides = ToVector(RenderSettings.AmbientSides, 1);
        constants.AmbientGround = ToVector(RenderSettings.AmbientGround, 1);
        // Without a sun the shadow strength stays 0, and DrawList then collects no casters.
        constants.Sun = new(0, 1, 0, 0);
        constants.SunColor = default;
        int lamps = 0;
        foreach (Light light in lights)
        {
            // Lamps take the next free slot. ToVector sets the last component to 1, so even a
            // black sun differs from default and keeps later suns out.
            if (light.Kind == LightKind.Point)
                AddLamp(ref constants, light, ref lamps);
            else if (constants.SunColor == default)
                SetSun(ref constants, light);
        }
        constants.LightCount = new(lamps, 0, 0, 0);
    }

    static void SetSun(ref ViewConstants constants, Light sun)
    {
        float shadows = sun.Shadows switch { LightShadows.None => 0, LightShadows.Hard => 0.99f, _ => 1 };
        // Negated, so it points towards the sun.
        constants.Sun = new(-sun.Transform.Forward, shadows);
        constants.SunColor = ToVector(sun.Color, sun.Intensity);
    }

    static void AddLamp(ref ViewConstants constants, Light lamp, ref int count)
    {
        // Once the slots are full, further lamps are dropped in list order, not by distance or
        // brightness.
        if (count == ViewConstants.MostLights || lamp.Range <= 0)
            return;
        constants.LightPlaces[count] = new(lamp.Transform.Position, lamp.Range);
        constants.LightColors[count] = ToVector(lamp.Color, lamp.Intensity);
        count++;
    }

    static Vector4 ToVector(Color color, float factor) => new(color.R * factor, color.G * factor, color.B * factor, 1);
}
