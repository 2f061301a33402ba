/*
 * Runs one projectile on a pooled model. Initiate stores the weapon data, picks the engine for the
 * weapon's trajectory, adds the bullet to the battle's list, and then prepares the components, the
 * fog state, the look and lastly the engine. Events reach the components through one executor,
 * which is rebuilt only when the engine differs from that of the previous flight. During flight
 * the prefab settings report fog changes through SetFogVisible, which passes them on to the
 * components that react to visibility. BulletAnimation only holds optional effect objects and can
 * switch one on.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

public enum ClientBulletVisibleStyle : byte { VisibleIfNotFogged, VisibleAlways }

/// <summary>A projectile in flight. Its model may carry an engine for each trajectory; only that of its weapon works.</summary>
public class ClientBullet : ClientEntity, IEntityVisable, IEntityPrototypical
{
    private const int ComponentCapacity = 6;

    private ComponentEventExecutor<IBulletComponent>? m_eventExecutor;

    public WeaponType Prototype { get; private set; } = null!;
    Prototype IEntityPrototypical.Prototype => Prototype;
    public BulletPrefabSettings PrefabSettings { get; private set; } = null!;
    public AbstractBulletEngine BulletEngine { get; private set; } = null!;
    public ClientBulletVisibleStyle VisibleStyle { get; private set; }

    /// <summary>Its place in its salvo.</summary>
    public int ShootIndex { get; private set; }

    public bool IsFogVisible { get; private set; }
    public bool IsVisible => IsFogVisible;
    public bool IsVisibleForUser => IsFogVisible;
    public bool IsCameraVisible => true;

    public override void Destroy()
    {
        // The settings, engine and executor are kept here, so that the next Initiate on this model
        // can reuse them.
        Prototype = null!;
        base.Destroy();
    }

    public void Initiate(int id, IEntityWeaponOwner shooter, WeaponType prototype, ClientBulletVisibleStyle visibleStyle, ClientWeaponMuzzle muzzle,
        bool missed, int shootIndex)
    {
        (Id, Prototype, VisibleStyle, ShootIndex) = (id, prototype, visibleStyle, shootIndex);
        if (PrefabSettings == null)
            PrefabSettings = FindPrefabSettings();
        var lastEngine = BulletEngine;
        // A trajectory value without a case of its own flies with the linear engine.
        BulletEngine = (BulletEngineType)prototype.BulletTrajectoryType switch
        {
            BulletEngineType.SelfDirected => FindEngine<SelfDirectedBulletEngine>(),
            BulletEngineType.Ballistic_High => FindEngine<BallisticHighBulletEngine>(),
            BulletEngineType.Ballistic => FindEngine<BallisticBulletEngine>(),
            _ => FindEngine<LinearBulletEngine>(),
        };
        ClientBattleContext.Bullets.Add(this);
        // On the first flight lastEngine is null, so the executor that the next steps depend on is
        // created here. A later flight with the same engine keeps it.
        if (BulletEngine != lastEngine)
            CollectComponents();
        // Components must know their bullet before the visibility events below, because
        // BulletSoundEffector reads it when it becomes visible.
        m_eventExecutor!.Execute<AbstractBulletComponent, ClientBullet>(this, static (component, bullet) => component.Initiate(bullet));
        // Bypasses the comparison in SetFogVisible, since IsFogVisible may still hold the last
        // flight's value: a model that ended visible and starts again as VisibleAlways would
        // otherwise announce nothing, and its sound would not start.
        DoSetFogVisible(visibleStyle == ClientBulletVisibleStyle.VisibleAlways);
        PrefabSettings.Initiate(this);
        BulletEngine.EngineInitiate(shooter, muzzle, missed);
    }

    /// <summary>Its model goes back to the pool by itself, when its smoke has gone.</summary>
    public void Free() => ClientBattleContext.Bullets.Remove(this);

    /// <summary>Comes to rest when a replay begins anew.</summary>
    public void ForcedReset() => BulletEngine.Stop();

    /// <summary>Whether that is a change.</summary>
    public bool SetFogVisible(bool visible)
    {
        if (visible == IsFogVisible)
            return false;
        DoSetFogVisible(visible);
        return true;
    }

    private void DoSetFogVisible(bool visible)
    {
        IsFogVisible = visible;
        if (visible)
            m_eventExecutor!.Execute<IBulletVisable>(static component => component.BecameVisible());
        else
            m_eventExecutor!.Execute<IBulletVisable>(static component => component.BecameInvisible());
    }

    /// <summary>A pooled model may have flown with another engine, which then hears nothing.</summary>
    private void CollectComponents()
    {
        m_eventExecutor?.Dispose();
        m_eventExecutor = ComponentEventExecutor<IBulletComponent>.Create(this, ClientBattleContext.Pools.ListComponentsPool, ComponentCapacity);
        var components = m_eventExecutor.Components;
        // Runs from the end, so a removal shifts none of the entries still to be checked. A model
        // with a linear and a ballistic engine, fired linearly, loses the ballistic one here but
        // keeps its sound component.
        for (var i = components.Count - 1; i >= 0; i--)
            if (components[i] is AbstractBulletEngine && components[i] != BulletEngine)
                m_eventExecutor.Remove(components[i]);
    }

    private BulletPrefabSettings FindPrefabSettings()
    {
        var (settings, error) = EmberUtils.GetComponentOnce<BulletPrefabSettings>(SceneObject, GetterComponentOption.StrictlyRequired);
        if (error != null)
            SCDebug.ErrorContext($"Bullet prefab::{error.Message} (weaponPrototypeId={Prototype.Id}, bulletName='{Name}', gameObjectName='{error.SceneObject.Name}')",
                "Bullet prefab::Error while getting component", error.SceneObject);
        return settings!;
    }

    /// <summary>
    /// A missing engine is logged and added, so the bullet can still fly; it stays on the model,
    /// where a later search finds it.
    /// </summary>
    private T FindEngine<T>() where T : AbstractBulletEngine
    {
        if (GetComponent<T>().IsAlive(out var engine))
            return engine;
        SCDebug.ErrorContext($"Component {typeof(T).Name} is not found", this);
        return SceneObject.AddComponent<T>();
    }
}

/// <summary>The effects that a bullet's model may bring with it.</summary>
public class BulletAnimation : SceneComponent
{
    [field: FromTemplate(Optional = true)] public TrailRenderer? TrailRenderer { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? Shoot { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToHuman { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToVehicle { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToAircraft { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToShip { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToBuilding { get; private set; }
    [field: FromTemplate(Optional = true)] public SceneObject? HitToGround { get; private set; }

    public static void StartAnimation(SceneObject? effect)
    {
        // Effect slots are optional, so an empty one is skipped.
        if (effect != null)
            effect.SetActive(true);
    }
}
