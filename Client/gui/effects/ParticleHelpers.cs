namespace com.stonecrow.vyr.gui;

/// <summary>Brings an effect to a size; 1 is the one at which it was made.</summary>
public class MyParticleScaler : SceneComponent
{
    private float m_prevScale = 1;

    public void ScalePaticles(float particleScale, bool alsoScaleGameobject)
    {
        if (!(particleScale > 0) || particleScale == m_prevScale)
            return;
        if (alsoScaleGameobject)
            this.SetLocalScaleVal(particleScale);
        float factor = particleScale / m_prevScale;
        foreach (var emitter in GetComponentsInChildren<ParticleEmitter>())
            emitter.EffectScale *= factor;
        foreach (var trail in GetComponentsInChildren<TrailRenderer>())
            trail.EffectScale *= factor;
        m_prevScale = particleScale;
    }
}

/// <summary>Shrinks the effects below it on screens that are narrower than the one for which they were made.</summary>
public class UIParticleScale : SceneComponent
{
    private const float designWidth = 1280, designHeight = 720;

    protected override void OnFirstUpdate()
    {
        float share = Display.Width / (float)Display.Height / (designWidth / designHeight);
        if (share >= 1)
            return;
        foreach (var emitter in GetComponentsInChildren<ParticleEmitter>(true))
        {
            emitter.Transform.LocalScale *= share;
            // The emitters above it have shrunk its distance from them already.
            for (var above = emitter.Transform.Parent; above != null; above = above.Parent)
                if (above.GetComponent<ParticleEmitter>() != null)
                    emitter.Transform.LocalPosition /= share;
        }
    }
}

/// <summary>Stretches the particles below it, and starts them whenever it is shown.</summary>
public class EffectPlayer : SceneComponent
{
    [FromTemplate] public float StartSizeXMultiplier = 1, StartSizeYMultiplier = 1, StartSizeZMultiplier = 1;

    private ParticleEmitter[] mParticles = [];

    protected override void OnCreated()
    {
        mParticles = GetComponentsInChildren<ParticleEmitter>();
        foreach (var emitter in mParticles)
            emitter.SizeFactor *= new Vector3(StartSizeXMultiplier, StartSizeYMultiplier, StartSizeZMultiplier);
    }

    protected override void OnEnabled()
    {
        foreach (var emitter in mParticles)
            emitter.Play();
    }
}

/// <summary>Gives new particles the places of its list, one after the other.</summary>
public class Waves : SceneComponent
{
    [FromTemplate] public ParticleData[] particleDatas = [];

    private Particle[] m_particles = [];
    private int m_index;
    private float m_lastDelta;

    protected override void OnUpdate()
    {
        // Particles are born after the updates: new are those that are younger than the frame before was long.
        (float newborn, m_lastDelta) = (m_lastDelta, Clock.Delta);
        if (particleDatas.Length == 0)
            return;
        var m_system = GetComponent<ParticleEmitter>()!;
        if (m_particles.Length < m_system.MaxParticles)
            m_particles = new Particle[m_system.MaxParticles];
        var living = m_particles.AsSpan(0, m_system.ReadParticles(m_particles));
        foreach (ref var particle in living)
            if (particle.Age < newborn)
            {
                (particle.Position, particle.Rotation) = (Transform.ToWorldPoint(particleDatas[m_index].position), particleDatas[m_index].rotation3D);
                m_index = (m_index + 1) % particleDatas.Length;
            }
        m_system.WriteParticles(living);
    }

    public class ParticleData
    {
        public Vector3 position, rotation3D;
    }
}

/// <summary>Lets a dead unit sink into the ground.</summary>
public class ClientUnitDeath : SceneComponent, IUnitDying
{
    [FromTemplate] private float m_delay = 3, m_duration = 1, m_yOffset = 0.5f;

    public void ToDeath(ClientDamageType deathType) => StartRoutine(Sink());

    private IEnumerator Sink()
    {
        yield return Yielders.ForSeconds(m_delay);
        var start = Transform.Position;
        for (float time = 0; time < m_duration; time += Clock.Delta)
        {
            Transform.Position = start - Axis.Up * (m_yOffset * time / m_duration);
            yield return null;
        }
    }
}
