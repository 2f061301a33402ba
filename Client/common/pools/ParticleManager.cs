namespace com.stonecrow.common.objectpool;

/// <summary>
/// Plays effects that are one burst of particles. An effect object is busy only in the frame of its start: its particles stay where
/// they are when it is moved and played again.
/// </summary>
public class ParticleManager : SceneComponent
{
    private readonly Dictionary<SceneObject, ParticlesPool> m_particlesDictionary = [];

    /// <summary>The location's position counts in the world here.</summary>
    public void Play(SceneObject prefab, InstantiateLocation instantiateLocation)
    {
        if (!m_particlesDictionary.TryGetValue(prefab, out var pool))
            m_particlesDictionary[prefab] = pool = new ParticlesPool(prefab, GetComponent<GameObjectPoolController>()!);
        var player = pool.TakeFree();
        if (player != null)
            player.Play(instantiateLocation.Position, instantiateLocation.Rotation, instantiateLocation.Parent);
    }

    /// <summary>Forgets its effect objects, when somebody else gives them back to the object pool.</summary>
    public void Clear() => m_particlesDictionary.Clear();

    protected override void OnLateUpdate()
    {
        foreach (var pool in m_particlesDictionary.Values)
            pool.ResetUsedPlayers();
    }

    private sealed class ParticlesPool
    {
        private readonly List<ParticlePlayer> m_particlePlayers = [];
        private readonly GameObjectPoolController m_controller;
        private readonly SceneObject m_prefab;
        private readonly bool m_hasPlayer;
        private int m_usedCount;

        public ParticlesPool(SceneObject prefab, GameObjectPoolController controller)
        {
            (m_prefab, m_controller) = (prefab, controller);
            m_hasPlayer = prefab.GetComponent<ParticlePlayer>() != null;
            if (!m_hasPlayer)
                SCDebug.ErrorFmt("ParticleManager::Prefab {0} not contains ParticlePlayer component.", prefab.Name);
        }

        public ParticlePlayer? TakeFree()
        {
            if (!m_hasPlayer)
                return null;
            if (m_usedCount == m_particlePlayers.Count)
                m_particlePlayers.Add(m_controller.InstantiateStrictly(m_prefab, new InstantiateLocation(null)).GetComponent<ParticlePlayer>()!);
            return m_particlePlayers[m_usedCount++];
        }

        public void ResetUsedPlayers() => m_usedCount = 0;
    }
}
