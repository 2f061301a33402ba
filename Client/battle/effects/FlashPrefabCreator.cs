namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>Shows an effect from the pool below its node while it is enabled. The node's scale is the effect's.</summary>
public class FlashPrefabCreator : StagehandUsageCheckable, IFlashPrefabSettingsDestroyObserver
{
    [FromTemplate(Optional = true)] private SceneObject? m_prefab;

    public AbstractFlashItem? Flash { get; private set; }

    /// <summary>Changes whenever its effect comes or goes.</summary>
    public int Version { get; private set; }

    public void OnFlashDestroy()
    {
        Flash = null;
        Version++;
    }

    protected override void OnCreated()
    {
        if (m_prefab == null)
            SCDebug.ErrorContext("FlashPrefabCreator::Prefab is null",
                new ClientEventPairList { { CEParamNameS.GameObjectName, Name }, { CEParamNameS.PrefabName, Transform.Root.Name } }, this);
    }

    /// <summary>Outside a battle there is no pool, and models stand without their effects.</summary>
    protected override void OnEnabled()
    {
        if (Flash == null && m_prefab != null && ClientBattleContext.PoolController.IsAlive(out var pool))
            TakeFlash(pool, m_prefab);
        if (Flash != null)
            Flash.StartEmission();
    }

    protected override void OnDisabled()
    {
        if (!Flash.IsAlive(out var flash))
            return;
        flash.StopEmission();
        if (!flash.IsRequiresNewInstance)
            return;
        flash.UnsubscribeDestroyObserver();
        Flash = null;
    }

    private void TakeFlash(GameObjectPoolController pool, SceneObject prefab)
    {
        // A model that is being preloaded goes straight into its pool.
        if (pool.State == GameObjectPoolControllerState.Preload)
            return;
        if (pool.State != GameObjectPoolControllerState.Ready)
        {
            SCDebug.ErrorContext("FlashPrefabCreator::Object pool is not ready",
                new ClientEventPairList { { CEParamNameS.GameObjectName, Name }, { CEParamNameS.State, pool.State } }, this);
            return;
        }
        if (!pool.Instantiate(prefab, new InstantiateLocation(Transform, Vector3.Zero, Transform.Rotation)).IsAlive(out var instance))
            return;
        instance.Transform.LocalScale = prefab.Transform.LocalScale;
        Flash = EmberUtils.CheckedGetComponentOnceRequired<AbstractFlashItem>(instance, nameof(FlashPrefabCreator));
        if (Flash != null)
            Flash.Initiate(this);
        Version++;
    }
}

/// <summary>The creators on some nodes and below them, switched together. They begin switched off.</summary>
public readonly struct FlashCreatorGroup
{
    private readonly FlashPrefabCreator[]? m_creators;

    public FlashCreatorGroup(SceneObject[] nodes)
    {
        m_creators = EmberUtils.GetComponentsInGameObjects<FlashPrefabCreator>(nodes);
        Switch(false);
    }

    public void Switch(bool on) => EmberUtils.SetEnabledBehaviours(m_creators, on);
}
