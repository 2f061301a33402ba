/*
 * Holds four independent components driven by the hooks of their object: a random choice of clip,
 * test buttons for particles, a follower of positions, and a remover of children. They share no
 * state, and the first and last can destroy themselves while their object stays.
 */
namespace com.stonecrow.ember;

/// <summary>Draws the default clip anew whenever the object is shown.</summary>
public sealed class AnimationRandomizer : SceneComponent
{
    private ClipPlayer m_animation = null!;

    protected override void OnCreated()
    {
        m_animation = GetComponent<ClipPlayer>()!;
        if (m_animation != null)
            return;
        SCDebug.Error("AnimationRandomizer::Animation component not found");
        SceneObject.Destroy(this);
    }

    protected override void OnEnabled()
    {
        // Next excludes its upper bound, so three states give index 0 to 2. The same clip may be
        // drawn twice in a row, and without states the default is cleared.
        var states = m_animation.States;
        m_animation.DefaultClip = states.Count == 0 ? null : states[Random.Shared.Next(states.Count)].Clip;
    }
}

/// <summary>Two buttons for trying an effect out.</summary>
public sealed class ParticleSystemsStarter : SceneComponent
{
    public void Play()
    {
        foreach (var emitter in GetComponentsInChildren<ParticleEmitter>())
            emitter.Play(false);
    }

    public void Stop()
    {
        foreach (var emitter in GetComponentsInChildren<ParticleEmitter>())
        {
            emitter.Clear(false);
            emitter.Stop(false);
        }
    }

    protected override void OnDebugGui()
    {
        // A button height of 24 plus a margin of 10: at a display height of 600 the buttons span
        // 566 to 590.
        var top = Display.Height - 34;
        if (DebugGui.Button(new Rect(10, top, 60, 24), "Play"))
            Play();
        if (DebugGui.Button(new Rect(74, top, 60, 24), "Stop"))
            Stop();
    }
}

/// <summary>Follows the place of another object, but not its turn or size.</summary>
public sealed class PositionOnSubject : SceneComponent
{
    [FromTemplate(Optional = true)] private Transform? m_subject;

    public Transform? Subject
    {
        get => m_subject;
        set
        {
            m_subject = value;
            // Switched off without a subject, so that OnLateUpdate has no null to read.
            Enabled = value != null;
        }
    }

    /// <summary>
    /// A subject filled in from the template does not pass through the setter, so Enabled is
    /// matched to it here.
    /// </summary>
    protected override void OnCreated() => Enabled = m_subject != null;

    protected override void OnLateUpdate()
    {
        SCDebug.Assert(m_subject != null);
        Transform.Position = m_subject!.Position;
    }
}

/// <summary>Clears away the samples that a template holds below its object.</summary>
public sealed class ChildrenDestroyer : SceneComponent
{
    protected override void OnCreated()
    {
        EmberUtils.DestroyAllChildren(Transform);
        SceneObject.Destroy(this);
    }
}
