namespace com.stonecrow.vyr.scenes.battle.entities;

// What interface, input, effects and weapons may ask of an entity without knowing its class.
public interface IClientEntity : IEntity
{
    SceneObject GameObjectCache { get; }
    Transform TransformCache { get; }
    ClientEntityReference EntityReference { get; }
}

public interface IClientEntityOwnable : IClientEntity
{
    ClientBattleSide Side { get; }
}

/// <summary>What stays known of an entity after it has gone.</summary>
public interface IEntityInfo : IEntity
{
    Prototype Prototype { get; }
}

public interface IClientInformable
{
    IEntityInfo? EntityInfo { get; }
}

public interface IClientKillable
{
    bool IsDead { get; }
}

public interface IClientTargetPosition
{
    bool IsTargetValid { get; }
    Vector3 TargetPosition { get; }
}

public interface IClientVictimable : IClientTargetPosition, IClientKillable, IClientInformable
{
    /// <summary>The weapons that aim at it.</summary>
    AbstractEntityHunterList Hunters { get; }
}

public interface IClientEntityVictimable : IEntityComponent;

public interface IClientRenderable
{
    /// <summary>A camera drew some of it in the last frame.</summary>
    bool IsRendererVisible { get; }
    Renderer[] Renderers { get; }
}

public interface IClientRenderableCoroutinable : IClientRenderable, ISoloCoroutinable;

public interface IEntityCameraVisable : IClientEntity
{
    bool IsCameraVisible { get; }
}

public interface IEntityFogVisable : IClientEntity
{
    bool IsFogVisible { get; }

    /// <summary>Also holds for the own alliance's hidden units.</summary>
    bool IsVisibleForUser { get; }
}

public interface IEntityDetectable : IEntityFogVisable
{
    bool IsFogHidden { get; }
    bool IsFogDetected { get; }
}

public interface IEntityVisable : IEntityCameraVisable, IEntityFogVisable
{
    /// <summary>Neither fog nor the edge of the screen hides it.</summary>
    bool IsVisible { get; }
}

public interface IEntityClickable : IClientEntity
{
    bool IsCanClickable { get; }
}

public interface IEntitySelectable : IEntityClickable
{
    bool IsSelected { get; }
    bool IsCanSelectable { get; }
    bool IsHealthBarShowed { get; }

    void OnSelected();

    void OnDeselected();

    void ShowHealthBar();

    void HideHealthBar();
}

public interface IEntityOrientable : IClientEntity
{
    /// <summary>Where its roof points.</summary>
    Vector3 Orientation { get; }

    /// <summary>Its heading in world degrees.</summary>
    float Angle { get; }
}

public interface IEntityPrototypical : IClientEntity
{
    Prototype Prototype { get; }
}

public interface IEntityLiving : IClientEntityOwnable, IClientVictimable
{
    int Health { get; }
    float NormalizedHealth { get; }
    BulletMagnet BulletMagnet { get; }
}

public interface IEntityWeaponOwner : IEntityVisable, IEntityOrientable, IClientEntityHunterableComponent
{
    bool WeaponEnabled { get; }

    /// <summary>In the order of the model's weapons; a slot may be empty.</summary>
    AbstractClientWeapon?[] Weapons { get; }
}

/// <summary>A unit or a building.</summary>
public interface IEntityLivingWeaponOwner : IEntityLiving, IEntityWeaponOwner, IEntityDetectable;

public interface IClientUnitSpecialModeTransferable : IClientEntity
{
    bool IsMoving { get; }
    bool IsInSpecialMode { get; }
    bool IsInUserSpecialMode { get; }
    bool IsOutlanderMode { get; }
}

public interface IClientUnitAnimable : IEntityWeaponOwner, IClientUnitSpecialModeTransferable, IClientRenderableCoroutinable
{
    UnitAnimation Animation { get; }
}

/// <summary>A unit that is shown in its building while it is trained.</summary>
public interface IUnitTrainingLarva : IClientUnitAnimable
{
    ClientBattleSide Side { get; }
    int Version { get; }
    UnitPrefabSettings PrefabSettings { get; }
    UnitType Prototype { get; }
    Collider Collider { get; }

    void PreInitiate(ClientBattleSide side, UnitType prototype);

    void TrainingInitiate();

    void TrainingCompleted(ClientBuilding trainer);
}

/// <summary>What hurt or killed a unit; the numbers are those of the shells' categories.</summary>
public enum ClientDamageType { SELF_DESTRUCTION = -2, Evacuate, Default, Bullet, Shell, Rocket, Fire, Psionic, Mine, MELEE, RAY }
