/*
 * Moves a pooled effect to a given pose and starts the emitters gathered below it at creation,
 * along with its optional sound.
 */
namespace com.stonecrow.common.objectpool;

/// <summary>Marks an effect for the <see cref="ParticleManager"/>: all its emitters and its sound start together.</summary>
public class ParticlePlayer : SceneComponent
{
    [FromTemplate(Optional = true)] private AudioGroups? m_audioGroups;
    private ParticleEmitter[] m_particleSystems = [];

    public void Play(Vector3 position, Quaternion rotation, Transform? parent)
    {
        (Transform.Position, Transform.Rotation) = (position, rotation);
        // Position counts in the world, so an unchanged parent needs no call and leaves the pose
        // just set.
        if (Transform.Parent != parent)
            Transform.SetParent(parent, true);
        foreach (var emitter in m_particleSystems)
            emitter.Play(false);
        if (m_audioGroups != null)
            m_audioGroups.Play(position);
    }

    protected override void OnCreated() => m_particleSystems = GetComponentsInChildren<ParticleEmitter>();
}
