namespace Engine;

internal enum EmitterShape { Dot, Ball, Dome, Cone, Jet, Ring, Box }

/// <summary>
/// Where particles begin and which way they go, by chance. Cones and the narrow jets open towards x, domes and boxes
/// upwards; rings lie flat.
/// </summary>
internal static class EmitterShapes
{
    // Half the opening, as way sideways for a way of 1.
    const float ConeWidth = 0.35f, JetWidth = 0.08f;

    public static (Vector3 Place, Vector3 Way) Pick(EmitterShape shape, float size)
    {
        switch (shape)
        {
            case EmitterShape.Ring:
                float angle = Random.Shared.NextSingle() * MathF.Tau;
                var side = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
                return (side * size, side);
            case EmitterShape.Cone or EmitterShape.Jet:
                Vector2 disc = MathEx.RandomInDisc();
                Vector2 spread = disc * (shape == EmitterShape.Cone ? ConeWidth : JetWidth);
                return (new Vector3(0, disc.X, disc.Y) * size, Vector3.Normalize(new(1, spread.X, spread.Y)));
            case EmitterShape.Box:
                return (new Vector3(Random.Shared.NextSingle() - 0.5f, Random.Shared.NextSingle() - 0.5f, Random.Shared.NextSingle() - 0.5f) * size * 2,
                    Axis.Up);
            default:
                Vector3 way = PickWay();
                if (shape == EmitterShape.Dome)
                    way.Y = MathF.Abs(way.Y);
                return (way * (size * MathF.Cbrt(Random.Shared.NextSingle())), way);
        }
    }

    /// <summary>All directions are equally likely.</summary>
    static Vector3 PickWay()
    {
        float y = Random.Shared.NextSingle() * 2 - 1, angle = Random.Shared.NextSingle() * MathF.Tau, width = MathF.Sqrt(1 - y * y);
        return new(MathF.Cos(angle) * width, y, MathF.Sin(angle) * width);
    }
}
