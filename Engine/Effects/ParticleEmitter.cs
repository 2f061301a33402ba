namespace Engine;

/// <summary>Emits particles that live in the world and stay behind when it moves, unless they are carried.</summary>
public sealed partial class ParticleEmitter : Renderer
{
    const float ShortestDuration = 0.01f;

    // What doesn't fall is light: the air brakes it.
    const float AirBrake = 2.5f;

    Particle[] particles = [];
    float time, unborn;
    bool isFresh;
    Vector3 lastPlace;
    float reach;

    public ParticleEmitter() => SharedMaterial = EngineHost.Current.EffectSystem.Material;

    public bool PlaysOnEnable { get; set; } = true;
    public bool Loops { get; set; }

    /// <summary>Off, its time runs on and nothing new appears.</summary>
    [RunTime] public bool Emits { get; set; } = true;

    /// <summary>Until it is stopped, or its time is over and its last particle gone.</summary>
    public bool IsPlaying { get; private set; }
    public int ParticleCount { get; private set; }
    public int MaxParticles { get; set; } = 1000;

    /// <summary>How long it emits; a looping one begins anew then.</summary>
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }
    public float Gravity { get; set; }

    /// <summary>Multiplies size, speed, gravity and shape as they are written here.</summary>
    public float EffectScale { get; set; } = 1;

    /// <summary>Particles at once, at the beginning.</summary>
    public int Burst { get; set; }
    public Color StartColor { get; set; } = Color.White;
    public Vector3 SizeFactor { get; set; } = Vector3.One;
    public FloatRange Lifetime { get; set; } = new(1, 1);
    public FloatRange StartSpeed { get; set; }
    public FloatRange StartSize { get; set; } = new(1, 1);

    /// <summary>In radians.</summary>
    public FloatRange StartRotation { get; set; }

    public override Bounds Bounds => new(Transform.Position, new(reach * 2));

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

    /// <summary>Particles lie on the ground instead of facing the camera.</summary>
    [field: Setting] internal bool IsFlat { get; set; }

    /// <summary>Particles move along with the emitter.</summary>
    [field: Setting] internal bool IsCarried { get; set; }

    float Scale => Transform.WorldScale.X * EffectScale;

    /// <summary>Starts it anew; old particles stay.</summary>
    public void Play(bool withChildren = true)
    {
        IsPlaying = isFresh = true;
        time = -Delay;
        unborn = 0;
        lastPlace = Transform.Position;
        if (withChildren)
            ForChildren(Transform, static emitter => emitter.Play(false));
    }

    /// <summary>Ends the emission; living particles finish.</summary>
    public void Stop(bool withChildren = true)
    {
        IsPlaying = false;
        if (withChildren)
            ForChildren(Transform, static emitter => emitter.Stop(false));
    }

    public void Clear(bool withChildren = true)
    {
        ParticleCount = 0;
        if (withChildren)
            ForChildren(Transform, static emitter => emitter.Clear(false));
    }

    /// <summary>Gives the number of particles read.</summary>
    public int ReadParticles(Span<Particle> into)
    {
        int count = Math.Min(into.Length, ParticleCount);
        particles.AsSpan(0, count).CopyTo(into);
        return count;
    }

    /// <summary>Takes the place of all that are there.</summary>
    public void WriteParticles(ReadOnlySpan<Particle> particles)
    {
        Reserve(particles.Length);
        ParticleCount = Math.Min(particles.Length, this.particles.Length);
        particles[..ParticleCount].CopyTo(this.particles);
    }

    /// <summary>Pools are filled before a battle, and so are the arrays.</summary>
    internal override void WhenCloned(SceneComponent source) =>
        Reserve(Burst + (Rate > 0 ? 2 + (int)(Rate * (Loops ? Lifetime.Max : MathF.Min(Duration, Lifetime.Max))) : 0));

    internal override void WhenEnabled()
    {
        base.WhenEnabled();
        EngineHost.Current.EffectSystem.Emitters.Add(this);
        lastPlace = Transform.Position;
        if (PlaysOnEnable)
            Play(false);
    }

    internal override void WhenDisabled()
    {
        base.WhenDisabled();
        EngineHost.Current.EffectSystem.Emitters.Remove(this);
        Stop(false);
        Clear(false);
    }

    internal void Advance(float delta)
    {
        AgeAll(delta);
        Vector3 place = Transform.Position;
        if (IsCarried)
            CarryTo(place);
        if (IsPlaying)
            Emit(place, delta);
        lastPlace = place;
        FindReach(place);
    }

    static void ForChildren(Transform parent, Action<ParticleEmitter> action)
    {
        foreach (Transform child in parent)
        {
            if (!child.SceneObject.ActiveSelf)
                continue;
            if (child.GetComponent<ParticleEmitter>().IsAlive(out ParticleEmitter? emitter))
                action(emitter);
            ForChildren(child, action);
        }
    }

    static float Pick(FloatRange range) => range.Min + (range.Max - range.Min) * Random.Shared.NextSingle();

    /// <summary>They keep their order, in which they are drawn.</summary>
    void AgeAll(float delta)
    {
        float fall = Gravity * Scale * delta, brake = Gravity > 0 ? 1 : MathF.Exp(-AirBrake * delta);
        int living = 0;
        foreach (ref Particle particle in particles.AsSpan(0, ParticleCount))
        {
            particle.Age += delta;
            if (particle.Age >= particle.Lifetime)
                continue;
            particle.Velocity *= brake;
            particle.Velocity.Y -= fall;
            particle.Position += particle.Velocity * delta;
            particle.Rotation.Z += particle.Spin * delta;
            particles[living++] = particle;
        }
        ParticleCount = living;
    }

    void CarryTo(Vector3 place)
    {
        foreach (ref Particle particle in particles.AsSpan(0, ParticleCount))
            particle.Position += place - lastPlace;
        lastPlace = place;
    }

    void Emit(Vector3 place, float delta)
    {
        float start = time, duration = MathF.Max(Duration, ShortestDuration);
        time += delta;
        if (time < 0)
            return;
        if (isFresh)
            Add(Burst, place, 0);
        isFresh = false;
        while (Loops && time >= duration)
        {
            time -= duration;
            start -= duration;
            Add(Burst, place, 0);
        }
        EmitSteadily(place, Math.Clamp(MathF.Min(time, duration) - MathF.Max(start, 0), 0, delta), delta);
        IsPlaying = Loops || time < duration || ParticleCount > 0;
    }

    /// <summary>Spread over the way that the emitter took in this frame.</summary>
    void EmitSteadily(Vector3 place, float seconds, float delta)
    {
        if (!Emits)
            return;
        unborn += Rate * seconds;
        int count = (int)(unborn + 0.001f);
        unborn -= count;
        for (int i = 0; i < count; i++)
        {
            float share = (i + 1f) / count;
            Add(1, Vector3.Lerp(lastPlace, place, share), (1 - share) * delta);
        }
    }

    void Add(int count, Vector3 place, float age)
    {
        if (!Emits || count <= 0)
            return;
        Reserve(ParticleCount + count);
        float scale = Scale;
        Quaternion turn = Transform.Rotation;
        for (int i = 0; i < count && ParticleCount < particles.Length; i++)
        {
            (Vector3 from, Vector3 way) = EmitterShapes.Pick(Shape, ShapeSize);
            ref Particle particle = ref particles[ParticleCount++];
            particle.Velocity = Vector3.Transform(way, turn) * (Pick(StartSpeed) * scale);
            particle.Position = place + Vector3.Transform(from, turn) * scale + particle.Velocity * age;
            particle.Rotation = new(IsFlat ? 90 : 0, 0, Pick(StartRotation) * (180 / MathF.PI));
            particle.Size = SizeFactor * (Pick(StartSize) * scale);
            particle.Color = StartColor;
            particle.Age = age;
            particle.Lifetime = Pick(Lifetime);
            particle.Spin = Spin * (180 / MathF.PI) * (Random.Shared.NextSingle() * 2 - 1);
        }
    }

    void Reserve(int count)
    {
        count = Math.Min(count, MaxParticles);
        if (count > particles.Length)
            Array.Resize(ref particles, Math.Clamp(Math.Max(count, particles.Length * 2), 0, MaxParticles));
    }

    /// <summary>Seen from its own place, so that the emitters of an effect are always drawn in the same order.</summary>
    void FindReach(Vector3 place)
    {
        reach = 0;
        foreach (ref readonly Particle particle in particles.AsSpan(0, ParticleCount))
            reach = MathF.Max(reach, Vector3.Distance(particle.Position, place) + MathF.Max(particle.Size.X, particle.Size.Y) * MathF.Max(Growth, 1));
    }
}
