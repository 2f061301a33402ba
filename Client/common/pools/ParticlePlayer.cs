namespace com.stonecrow.common.objectpool;

/// <summary>Marks an effect for the <see cref="ParticleManager"/>: all its emitters and its sound start together.</summary>
public class ParticlePlayer : SceneComponent
{
    private ParticleEmitter[] m_particleSystems = [];

    public void Play(Vector3 position, Quaternion rotation, Transform? parent) => throw Unbuilt.Yet;

    protected override void OnCreated() => m_particleSystems = GetComponentsInChildren<ParticleEmitter>();
}
