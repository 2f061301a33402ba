/*
 * Turns an SVG sketch into a shaded relief map. The constructor draws groups of the sketch one at
 * a time and makes them into layers, roughened with noise: land, two blurred coasts, rivers,
 * woods, heights and climate colours. Paint then works out each pixel from these layers alone,
 * blending sea with lit ground by the share of land and laying the ink on top. As the layers no
 * longer change by then, the pixels can be painted in parallel.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace Game;

/// <summary>Paints the strategic map from its sketch, as a land seen from high above with the sun in the north-west.</summary>
internal sealed class ReliefMap
{
    /// <summary>Of the highest peaks, in pixels.</summary>
    private const float PeakHeight = 46;

    private static readonly Vector3 Sun = Vector3.Normalize(new(-0.6f, -0.62f, 0.62f));
    private static readonly Vector3 Deep = Rgb(0x0d2230), Shelf = Rgb(0x17475e), Shallow = Rgb(0x3f93a0), Foam = Rgb(0xcfeaea), River = Rgb(0x3f86a8);
    private static readonly Vector3 Sand = Rgb(0xdccb98), Wood = Rgb(0x35602f), Rock = Rgb(0x8a7d6e), Snow = Rgb(0xf4f7fa);
    private static readonly Vector3 Sunlight = new(0.86f, 0.8f, 0.68f), Skylight = new(0.36f, 0.42f, 0.54f);

    private readonly XElement sketch;
    private readonly Layer land, shore, offshore, rivers, woods, heights;
    private readonly Layer[] climate;

    public ReliefMap(string sketchText)
    {
        sketch = XElement.Parse(sketchText);
        Layer mainland = Mask("land"), isles = Mask("isles").Blur(8), streams = Mask("rivers"), forests = Mask("woods").Blur(40);
        // The blur leaves a soft edge around the isles, which the narrow ramp makes crisp again:
        // 0.46 or less is sea, 0.5 is half land, 0.54 or more is land.
        land = mainland.Map(at => MathF.Max(mainland[Noise.Stray(at, 14, 5)], Ramp(isles[Noise.Stray(at, 36, 40)], 0.46f, 0.54f)));
        (shore, offshore) = (land.Blur(9), land.Blur(52));
        rivers = streams.Map(at => streams[Noise.Stray(at, 56, 30)]);
        woods = forests.Map(at => Ramp(forests[at] * 0.62f + Noise.Clouds(at, 60, 5) * 0.7f + Noise.Clouds(at, 5, 1) * 0.16f, 0.3f, 0.4f));
        // Raise also reads the shore, so that has to be set before this.
        heights = Raise(Mask("ranges").Blur(30), rivers.Blur(12));
        var colors = Draw("climate");
        climate = [Layer.Of(colors, color => color.R).Blur(50), Layer.Of(colors, color => color.G).Blur(50), Layer.Of(colors, color => color.B).Blur(50)];
    }

    public Texture2D Paint()
    {
        var pixels = Draw("ink").ReadPixels().ToArray();
        Parallel.For(0, pixels.Length, index =>
        {
            var (at, ink) = (new Vector2(index % land.Width, index / land.Width), pixels[index]);
            var color = land[at] == 0 ? SeaAt(at) : Vector3.Lerp(SeaAt(at), GroundAt(at) * LightAt(at), land[at]);
            // Ink holds colours already multiplied by its alpha, from 0 to 255, so the ground only
            // fills what alpha leaves. Light can lift a colour above 1: without ink, 1.2 becomes
            // 306 and is cut to 255, which keeps the cast to a byte in range.
            color = Vector3.Min(color * (255 - ink.A) + new Vector3(ink.R, ink.G, ink.B), new(255));
            pixels[index] = new((byte)color.X, (byte)color.Y, (byte)color.Z, 255);
        });
        return new(land.Width, land.Height, pixels);
    }

    private static Vector3 Rgb(int hex) => new Vector3(hex >> 16, hex >> 8 & 255, hex & 255) / 255;

    /// <summary>
    /// Rises evenly from 0 to 1 between the bounds, which must differ: 0.48 between 0.46 and 0.54
    /// gives 0.25.
    /// </summary>
    private static float Ramp(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);

    /// <summary>
    /// The copy keeps the root's attributes, and so its size, with just one group inside. Single
    /// throws unless exactly one group directly below the root has this id.
    /// </summary>
    private Texture2D Draw(string layer) =>
        Texture2D.FromSvg(new XElement(sketch.Name, sketch.Attributes(), sketch.Elements().Single(group => group.Attribute("id")?.Value == layer)).ToString());

    private Layer Mask(string layer) => Layer.Of(Draw(layer), color => color.A);

    private Layer Raise(Layer ranges, Layer valleys) => ranges.Map(at =>
    {
        float mountains = ranges[Noise.Stray(at, 110, 60)] * (0.22f + Noise.Ridges(at, 84));
        float hills = 0.17f * Noise.Ridges(at + new Vector2(900), 120) * Ramp(Noise.Clouds(at, 260, 2), -0.35f, 0.3f) + 0.035f * Noise.Clouds(at, 34, 3);
        // The shore's ramp brings the land down to nothing at the coast. Rivers take away up to
        // four fifths of the relief but not the base: a sum of 1 far inland gives 1.07, and 0.27
        // in a river.
        return Ramp(shore[at], 0.4f, 1) * (0.07f + (mountains + hills) * (1 - 0.8f * Ramp(valleys[at], 0, 0.2f)));
    });

    /// <summary>It darkens to one colour at the picture's edges, where the page's background goes on.</summary>
    private Vector3 SeaAt(Vector2 at)
    {
        float fromEdge = MathF.Min(MathF.Min(at.X, land.Width - at.X), MathF.Min(at.Y, land.Height - at.Y));
        float near = offshore[Noise.Stray(at, 90, 46)];
        var color = Vector3.Lerp(Deep, Shelf, Ramp(MathF.Sqrt(near) * 1.5f + Noise.Clouds(at, 240, 5) * 0.3f + 0.14f, 0, 1));
        color = Vector3.Lerp(color, Shallow, Ramp(near * 0.9f + shore[at] * 1.1f, 0.2f, 1.1f));
        color = Vector3.Lerp(color, Foam, 0.5f * Ramp(shore[at] + Noise.Clouds(at, 9, 2) * 0.2f, 0.3f, 0.52f));
        color *= 1 + 0.07f * Noise.Clouds(at * new Vector2(1, 2.5f), 16, 2);
        // Comes last, so that it covers foam and waves too: 35 pixels from the edge, half of the
        // colour is left.
        return Vector3.Lerp(Deep, color, Ramp(fromEdge, 0, 70));
    }

    private Vector3 GroundAt(Vector2 at)
    {
        var region = Noise.Stray(at, 80, 90);
        float height = heights[at] + Noise.Clouds(at, 12, 2) * 0.06f;
        var color = new Vector3(climate[0][region], climate[1][region], climate[2][region]);
        color *= Vector3.One + Noise.Clouds(at, 46, 5) * new Vector3(0.26f, 0.16f, 0.12f);
        color = Vector3.Lerp(color, Wood * (1 + Noise.Clouds(at, 4, 2) * 0.9f), 0.85f * woods[at] * (1 - Ramp(height, 0.34f, 0.46f)));
        color = Vector3.Lerp(color, Vector3.Lerp(Rock, color, 0.3f), Ramp(height, 0.28f, 0.5f));
        color = Vector3.Lerp(color, Snow, Ramp(height, 0.7f, 0.8f));
        // Later colours cover earlier ones: sand lies over woods, rock and snow near the shore,
        // and rivers run over the sand.
        color = Vector3.Lerp(Sand, color, Ramp(shore[at] + Noise.Clouds(at, 70, 2) * 0.3f, 0.55f, 0.75f));
        return Vector3.Lerp(color, River, rivers[at]);
    }

    private Vector3 LightAt(Vector2 at)
    {
        float TopAt(Vector2 place) => heights[place] * PeakHeight + woods[place] * 0.7f;

        // The neighbours compared are two pixels apart, hence the 2 as the upward part. Level
        // ground gives (0, 0, 1), and a fall of 2 pixels between them leans the normal by 45
        // degrees.
        var normal = Vector3.Normalize(new(TopAt(at - Vector2.UnitX) - TopAt(at + Vector2.UnitX), TopAt(at - Vector2.UnitY) - TopAt(at + Vector2.UnitY), 2));
        float shadow = 0;
        // Walks towards the sun, up to about 37 pixels, and looks for ground above the ray. The
        // factor 0.7 flattens the ray and so lengthens shadows: at way 30 it has risen about 12
        // pixels, and ground 2 pixels above it gives half a shadow, 4 a full one.
        for (int way = 3; way < PeakHeight; way += 3)
            shadow = MathF.Max(shadow, Ramp(TopAt(at + new Vector2(Sun.X, Sun.Y) * way) - TopAt(at) - Sun.Z * way * 0.7f, 0, 4));
        // Level ground in the sun gets about 0.91 of its red, in full shadow 0.61. Slopes turned
        // away from the sun have skylight only.
        return Skylight * (0.75f + 0.25f * normal.Z) + Sunlight * MathF.Max(Vector3.Dot(normal, Sun), 0) * (1.1f - 0.6f * shadow);
    }
}
