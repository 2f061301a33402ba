/*
 * Checks particle emitters and trails by stepping a host with fixed frame times and reading back
 * counts, positions and sizes. Effects are written as short template texts, read and then cloned
 * into the scene. The table of lives drives one test, in which a string of step letters is carried
 * out and the count after each step is compared with the expected row. The last test measures the
 * memory that running frames take.
 */
namespace Engine.Tests;

public class EffectTests
{
    // Living particles and whether it plays, after each step of 0.1 s. Steps: "." waits, "s" stops, "c" clears, "p" plays, "e" switches emission, "o" switches the object.
    static readonly Dictionary<string, (string Emitter, string Steps, string Life)> lives = new()
    {
        ["burst"] = ("burst=3 life=0.25 time=0.1", "....", "3+ 3+ 3+ 0-"),
        ["with delay"] = ("burst=3 life=0.15 time=0.1 delay=0.15", ".....", "0+ 3+ 3+ 0- 0-"),
        ["by rate"] = ("rate=20 life=10 time=0.25", "....", "2+ 4+ 5+ 5+"),
        ["in a loop"] = ("burst=2 life=0.25 time=0.2 loop", ".....", "2+ 4+ 4+ 4+ 2+"),
        ["stopped"] = ("rate=20 life=0.25 loop", "..s..", "2+ 4+ 3- 1- 0-"),
        ["cleared"] = ("burst=3 life=1", ".c.", "3+ 0+ 0+"),
        ["played anew"] = ("burst=3 life=0.25", ".p..", "3+ 6+ 6+ 3+"),
        ["emission off and on"] = ("rate=20 life=10 loop", ".ee", "2+ 2+ 4+"),
        ["not by itself"] = ("burst=3 still", ".p", "0- 3+"),
        ["handed out again"] = ("burst=3 life=1", ".oo", "3+ 0- 3+"),
        ["never too many"] = ("burst=5000 life=1", ".", "1000+"),
    };

    /// <summary>
    /// Hands over the names alone; the test looks up the rest, so a failure is reported under the
    /// case's name.
    /// </summary>
    public static TheoryData<string> Lives => new(lives.Keys);

    [Theory]
    [MemberData(nameof(Lives))]
    public void An_emitters_life(string name)
    {
        using EngineHost host = EngineHost.Headless();
        SceneObject effect = SceneObject.Clone(Templates.Read("effect it\n  emitter smoke " + lives[name].Emitter));
        ParticleEmitter emitter = effect.GetComponentInChildren<ParticleEmitter>()!;
        var life = new List<string>();
        foreach (char step in lives[name].Steps)
        {
            // The letter acts before time passes, so its effect is in the same entry. In
            // "stopped", a rate of 20 gives 2 and then 4 particles. The stop takes away the plus
            // sign at once, while the particles present live out their 0.25 seconds: 3, 1, 0.
            // Without a stop the sign stays until the last particle is gone, as "burst" shows.
            Take(step, emitter, effect);
            host.Step(0.1f);
            life.Add(emitter.ParticleCount + (emitter.IsPlaying ? "+" : "-"));
        }
        Assert.Equal(lives[name].Life, string.Join(' ', life));
    }

    [Fact]
    public void Particles_stay_in_the_world()
    {
        using EngineHost host = EngineHost.Headless();
        ParticleEmitter emitter = SceneObject.Clone(Templates.Read("effect it\n  emitter smoke burst=1 life=1 size=2 speed=3 gravity=10 shape=box"))
            .GetComponentInChildren<ParticleEmitter>()!;
        emitter.EffectScale = 0.5f;
        // Set twice on purpose: the scale replaces the former one. Were it multiplied, the size
        // would be 0.5 and not 1.
        emitter.EffectScale = 0.5f;
        emitter.Transform.Position = new(4, 0, 0);
        host.Step(0.02f);
        var particles = new Particle[4];
        // The particle was born at 4, and moving the emitter away must not take it along.
        emitter.Transform.Position = new(8, 0, 0);
        host.Step(0.1f);
        Assert.Equal(1, emitter.ReadParticles(particles));
        // Scale 0.5 turns size 2 into 1 and speed 3 into 1.5. Gravity is scaled too: 10 * 0.5 over
        // 0.1 seconds takes 0.5 off the upward speed.
        Assert.Equal((1, 1.5f - 0.5f, 4), (particles[0].Size.X, MathF.Round(particles[0].Velocity.Y, 3), MathF.Round(particles[0].Position.X)));
        particles[0].Position.X = 7;
        emitter.WriteParticles(particles.AsSpan(0, 1));
        // With time standing still the particle neither moves nor ages, so the position written
        // above is read back unchanged.
        Clock.Scale = 0;
        host.Step(0.5f);
        Assert.Equal((1, 7), (emitter.ReadParticles(particles), particles[0].Position.X));
    }

    [Fact]
    public void Carried_particles_move_with_their_emitter()
    {
        using EngineHost host = EngineHost.Headless();
        ParticleEmitter emitter =
            SceneObject.Clone(Templates.Read("effect it\n  emitter glow burst=1 life=9 carried")).GetComponentInChildren<ParticleEmitter>()!;
        host.Step(0.02f);
        emitter.Transform.Position = new(8, 0, 0);
        host.Step(0.02f);
        var particles = new Particle[1];
        // With "carried" the particle goes along to 8, where a free one would have stayed at 0.
        Assert.Equal((1, 8), (emitter.ReadParticles(particles), particles[0].Position.X));
    }

    [Fact]
    public void Trails_follow_and_fade()
    {
        using EngineHost host = EngineHost.Headless();
        TrailRenderer trail = SceneObject.Clone(Templates.Read("effect it\n  trail tail time=0.5 width=0.2..0")).GetComponentInChildren<TrailRenderer>()!;
        // Moves the trail for some frames of 0.05 seconds and returns how long it is along x. At
        // speed 0 it just lets time pass.
        float Fly(float speed, int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                trail.Transform.Position += new Vector3(speed * 0.05f, 0, 0);
                host.Step(0.05f);
            }
            return MathF.Round(trail.Bounds.Size.X, 1);
        }
        // Speed 10 for the trail's 0.5 seconds leaves about 5 units, and its width and the frame
        // steps add a little, hence the tolerance.
        Assert.Equal(5.7f, Fly(10, 40), 0.6f);
        // A negative time keeps the trail from fading: after a second at rest it is still longer
        // than 5. With 0.5 again it shrinks to its width of 0.2.
        trail.Time = -0.5f;
        float kept = Fly(0, 20);
        trail.Time = 0.5f;
        Assert.Equal((true, 0.2f), (kept > 5, Fly(0, 20)));
    }

    [Fact]
    public void Nothing_is_allocated_in_a_frame()
    {
        using EngineHost host = EngineHost.Headless();
        new SceneObject("camera").AddComponent<Camera>().Transform.Position = new(0, 0, -10);
        SceneObject.Clone(Templates.Read("effect it\n  emitter a rate=200 life=0.3 loop ramp=fire\n  trail b\n  line c points=0,0,0;1,1,1"));
        long before = 0;
        for (int i = 0; i < 250; i++)
        {
            // The first 200 frames may allocate while buffers grow and code is compiled; the 50
            // after them may not.
            if (i == 200)
                before = GC.GetAllocatedBytesForCurrentThread();
            // Moving the pointer brings the search for what lies under it into the measurement.
            host.PointerMove(new(i, i));
            host.Step();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// A "." has no case here, so nothing but time changes in that step.
    /// </summary>
    static void Take(char step, ParticleEmitter emitter, SceneObject effect)
    {
        switch (step)
        {
            case 's': emitter.Stop(); break;
            case 'c': emitter.Clear(); break;
            case 'p': emitter.Play(); break;
            case 'e': emitter.Emits = !emitter.Emits; break;
            case 'o': effect.SetActive(!effect.ActiveSelf); break;
        }
    }
}
