namespace Engine;

// How particles look.
public sealed partial class ParticleEmitter
{
    // Light comes from the upper left, whichever way a particle is turned.
    const float Shading = 0.22f;

    // Particles are drawn nearer than they are, by this many times their size: so the ground doesn't cut them.
    const float Closeness = 0.7f;

    // What lies on the ground only just clears it, and stays below what stands there.
    const float FlatLift = 0.08f;

    // What shines covers a little too: on bright ground pure light has no colour.
    const float LightCover = 0.4f;

    // In pixels. When software draws, smoke that stays smaller is left out: it is hardly seen, and hundreds of exhausts cost as much as the units.
    const float SmallestSmoke = 6;

    EffectSprite sprite;

    internal override void WriteQuads(QuadBuffer quads, DrawView view)
    {
        if (ParticleCount == 0 || (EngineHost.Current.RenderSystem.IsFrugal && !Adds && IsTiny(view)))
            return;
        sprite.Find(SpriteName);
        if (sprite.Aspect == 0)
            return;
        ColorRamp ramp = EngineHost.Current.EffectSystem.Ramps.Find(Ramp) ?? ColorRamp.White;
        quads.Texture = sprite.Page;
        foreach (ref readonly Particle particle in particles.AsSpan(0, ParticleCount))
            Write(particle, ramp, quads, view);
    }

    bool IsTiny(DrawView view)
    {
        float size = StartSize.Max * Scale * MathF.Max(Growth, 1) * MathF.Max(SizeFactor.X, SizeFactor.Y);
        return size * view.PixelsPerUnit(Transform.Position) < SmallestSmoke;
    }

    void Write(in Particle particle, ColorRamp ramp, QuadBuffer quads, DrawView view)
    {
        float age = particle.Age / particle.Lifetime;
        Vector4 color = ramp.At(age) * new Vector4(particle.Color.R, particle.Color.G, particle.Color.B, particle.Color.A) / 255;
        float alpha = color.W * quads.Alpha;
        if (alpha <= 0)
            return;
        // Fast at first, as things that burst.
        float size = MathEx.LerpUnclamped(1, Growth, age * (2 - age)) / 2;
        FindSides(particle, view, out Vector3 right, out Vector3 up);
        right *= particle.Size.X * size * sprite.Aspect;
        up *= particle.Size.Y * size;
        Vector3 place = view.Approach(particle.Position, IsFlat ? FlatLift : particle.Size.Y * size * 2 * Closeness, out float shrinking);
        right *= shrinking;
        up *= shrinking;
        Span<DrawVertex> quad = quads.Add();
        Rect uv = sprite.UV;
        quad[0].Position = place - right - up;
        quad[1].Position = place - right + up;
        quad[2].Position = place + right + up;
        quad[3].Position = place + right - up;
        quad[0].UV = new(uv.X, uv.Y);
        quad[1].UV = new(uv.X, uv.Y + uv.Height);
        quad[2].UV = new(uv.X + uv.Width, uv.Y + uv.Height);
        quad[3].UV = new(uv.X + uv.Width, uv.Y);
        color = new(color.AsVector3() * alpha, Adds ? alpha * LightCover : alpha);
        bool isShaded = !Adds && particle.Rotation.X == 0;
        Vector3 light = isShaded ? (view.Up - view.Right) * (Shading / MathF.Max(particle.Size.X * size, 1e-6f)) / 2 : default;
        foreach (ref DrawVertex corner in quad)
            corner.Color = ToColor(color, 1 + Vector3.Dot(corner.Position - place, light));
    }

    /// <summary>Long pictures point the way that they fly.</summary>
    void FindSides(in Particle particle, DrawView view, out Vector3 right, out Vector3 up)
    {
        if (particle.Rotation.X != 0 || particle.Rotation.Y != 0)
        {
            Quaternion turn = MathEx.FromEuler(particle.Rotation);
            (right, up) = (Vector3.Transform(Axis.Right, turn), Vector3.Transform(Axis.Up, turn));
            return;
        }
        Vector3 across = sprite.Aspect > 1 ? Vector3.Cross(particle.Velocity, view.LookAt(particle.Position)) : default;
        if (across.LengthSquared() > 1e-9f)
        {
            (right, up) = (Vector3.Normalize(particle.Velocity), Vector3.Normalize(across));
            return;
        }
        (float sine, float cosine) = MathF.SinCos(particle.Rotation.Z * (MathF.PI / 180));
        right = view.Right * cosine + view.Up * sine;
        up = view.Up * cosine - view.Right * sine;
    }

    static Color32 ToColor(Vector4 color, float light)
    {
        Vector4 bytes = Vector4.Clamp(color * new Vector4(light, light, light, 1), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }
}
