/*
 * Draws a smoke cloud without keeping any particle state: WriteQuads works out each puff's age,
 * place, size and colour from the clock and its index. The clouds share one puff picture, drawn
 * once into the atlas.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Ten facing quads that rise and swell.</summary>
internal sealed class BenchCloud : Renderer
{
    private const int Puffs = 10;

    private static readonly AtlasPlace picture = PictureAtlas.Shared.Add(32, 32, DrawPuff());

    public override Bounds Bounds => new(Transform.Position + Axis.Up, new(2));

    internal override void WriteQuads(QuadBuffer quads, DrawView view)
    {
        quads.Texture = picture.Page;
        for (var i = 0; i < Puffs; i++)
        {
            // A life lasts two seconds, and the puffs are spread evenly over it. At time 3, puff 4
            // has the age (1.5 + 0.4) % 1 = 0.9.
            var age = (Clock.Time * 0.5f + i / (float)Puffs) % 1;
            var middle = Transform.Position + new Vector3(0.2f * MathF.Sin(i), age * 1.5f, 0.2f * MathF.Cos(i));
            // The colour has faded out by age 1, which hides the jump back to the ground.
            var color = QuadBuffer.Premultiply(new(90, 85, 80, 160), 1 - age);
            Vector3 right = view.Right * (0.15f + age * 0.3f), up = view.Up * (0.15f + age * 0.3f);
            var quad = quads.Add();
            for (var corner = 0; corner < 4; corner++)
            {
                // Corners go round the quad as (0, 0), (0, 1), (1, 1), (1, 0); position and UV use
                // the same pair, so the picture stays upright.
                int x = corner < 2 ? 0 : 1, y = corner is 0 or 3 ? 0 : 1;
                quad[corner].Position = middle + right * (x * 2 - 1) + up * (y * 2 - 1);
                quad[corner].UV = new(picture.UV.X + x * picture.UV.Width, picture.UV.Y + y * picture.UV.Height);
                quad[corner].Color = color;
            }
        }
    }

    private static Color32[] DrawPuff() =>
        [.. Enumerable.Range(0, 32 * 32).Select(i => Math.Clamp(1.2f - new Vector2(i % 32 - 15.5f, i / 32 - 15.5f).Length() / 14, 0, 1)).Select(a => QuadBuffer.Premultiply(new(255, 255, 255), a))];
}
