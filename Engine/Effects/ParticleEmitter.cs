namespace Engine;

public struct Particle
{
    public Vector3 Position, Velocity, Rotation, Size;
    public Color32 Color;
    public float Age, Lifetime;
}

internal enum EmitterShape { Dot, Ball, Dome, Cone, Ring, Box }

/// <summary>Emits particles that live in the world and stay behind when it moves.</summary>
public sealed class ParticleEmitter : Renderer
{
    public bool PlaysOnEnable { get; set; } = true;
    public bool Loops { get; set; }
    public bool Emits { get; set; } = true;
    public bool IsPlaying => throw new NotImplementedException();
    public int ParticleCount => throw new NotImplementedException();
    public int MaxParticles { get; set; } = 1000;
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    public float Rate { get; set; }
    public float Gravity { get; set; }
    public float EffectScale { get; set; } = 1;
    public int Burst { get; set; }
    public Color StartColor { get; set; } = Color.White;
    public Vector3 SizeFactor { get; set; } = Vector3.One;
    public FloatRange Lifetime { get; set; } = new(1, 1);
    public FloatRange StartSpeed { get; set; }
    public FloatRange StartSize { get; set; } = new(1, 1);

    /// <summary>In radians.</summary>
    public FloatRange StartRotation { get; set; }

    /// <summary>Where particles begin, and how large that place is.</summary>
    [field: Setting] internal EmitterShape Shape { get; set; }
    [field: Setting] internal float ShapeSize { get; set; }

    /// <summary>How many times its first size a particle has at its end.</summary>
    [field: Setting] internal float Growth { get; set; } = 1;

    /// <summary>In radians a second, either way round.</summary>
    [field: Setting] internal float Spin { get; set; }
    [field: Setting] internal string SpriteName { get; set; } = "puff";

    /// <summary>Name of the colours that a particle runs through.</summary>
    [field: Setting] internal string Ramp { get; set; } = "";

    /// <summary>Adds its light to what lies behind instead of covering it.</summary>
    [field: Setting] internal bool Adds { get; set; }

    public void Play(bool withChildren = true) => throw new NotImplementedException();

    /// <summary>Ends the emission; living particles finish.</summary>
    public void Stop(bool withChildren = true) => throw new NotImplementedException();

    public void Clear(bool withChildren = true) => throw new NotImplementedException();

    public int ReadParticles(Span<Particle> into) => throw new NotImplementedException();

    public void WriteParticles(ReadOnlySpan<Particle> particles) => throw new NotImplementedException();
}
