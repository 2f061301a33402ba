/*
 * Sets out the members through which battle code reads and drives units, their animation, movement
 * and marks, as well as bullets and material creators. Nearly all bodies consist of throwing
 * Unbuilt.Yet, so callers compile against the signatures and get that exception on a call. What a
 * caller can rely on is therefore in the types: which results may be null, which values can be set
 * and which arguments may be left out. The constant, the enum and the forwarding Prototype
 * properties carry content of their own.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

public partial class ClientUnit : ClientEntity, IEntityLivingWeaponOwner, IEntitySelectable, IEntityPrototypical, IUnitTrainingLarva, IClientEntityVictimable
{
    /// <summary>
    /// The complement sets every bit except those of Selected, including bits that no enum member
    /// names, so compare it by masking and not by equality with a list of members.
    /// </summary>
    public const ClientUnitIndicators UnitIndicatorsAll = ~ClientUnitIndicators.Selected;
    /// <summary>
    /// Implemented explicitly because the public property of the same name has the narrower type
    /// UnitType. Code that holds only the interface reaches the same property through this forward.
    /// </summary>
    Prototype IEntityPrototypical.Prototype => Prototype;
    public UnitType Prototype => throw Unbuilt.Yet;
    public UnitStateType PrototypeState => throw Unbuilt.Yet;
    /// <summary>
    /// The only one of these state types that may be null, so a caller has to allow for a unit
    /// without a second state.
    /// </summary>
    public UnitStateType? PrototypeSecondState => throw Unbuilt.Yet;
    public UnitStateType PrototypeNormalState => throw Unbuilt.Yet;
    public UnitStateType PrototypeSpecState => throw Unbuilt.Yet;
    public ClientBattleSide Side => throw Unbuilt.Yet;
    public UnitMoveEngine MoveEngine => throw Unbuilt.Yet;
    public UnitPrefabSettings PrefabSettings => throw Unbuilt.Yet;
    public UnitAnimation Animation => throw Unbuilt.Yet;
    public AbstractEntityHunterList Hunters => throw Unbuilt.Yet;
    public BulletMagnet BulletMagnet => throw Unbuilt.Yet;
    public ComponentEventExecutor<IUnitComponent> EventExecutor => throw Unbuilt.Yet;
    public Collider Collider => throw Unbuilt.Yet;
    public ClientUnitStates States => throw Unbuilt.Yet;
    public ClientUnitProcessState ProcessState => throw Unbuilt.Yet;
    /// <summary>
    /// Null is a valid answer here, so test it before using the group.
    /// </summary>
    public GroupUnits? Group => throw Unbuilt.Yet;
    public ClientUnitIndicators Indicators => throw Unbuilt.Yet;
    public ClientUnitTaskType TaskType { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    /// <summary>
    /// Health and Energy can be set from outside, while MaxHealth and the normalized values below
    /// can only be read.
    /// </summary>
    public int Health { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int Energy { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public Point2i Cell { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public Vector3 Orientation { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public float Angle { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public ClientUnitVisibleState VisibleState => throw Unbuilt.Yet;
    public ClientUnitVisibleType VisibleType => throw Unbuilt.Yet;
    /// <summary>
    /// The array itself is not null but its slots may be, so check each element.
    /// UnitAnimation.PlayShoot does this before it resets the muzzle.
    /// </summary>
    public AbstractClientWeapon?[] Weapons => throw Unbuilt.Yet;
    /// <summary>
    /// This and WeaponForAttackRadius may be null, as a unit need not have a weapon.
    /// </summary>
    public AbstractClientWeapon? DefaultWeapon => throw Unbuilt.Yet;
    public AbstractClientWeapon? WeaponForAttackRadius => throw Unbuilt.Yet;
    public bool WeaponEnabled => throw Unbuilt.Yet;
    public bool IsSelected => throw Unbuilt.Yet;
    /// <summary>
    /// UnitAnimation reads a property of this name through IClientUnitAnimable and takes the
    /// special clips when it or IsOutlanderMode is true.
    /// </summary>
    public bool IsInSpecialMode => throw Unbuilt.Yet;
    public bool IsInUserSpecialMode => throw Unbuilt.Yet;
    public bool IsOutlanderMode => throw Unbuilt.Yet;
    public bool IsInForest { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int Version => throw Unbuilt.Yet;
    public ClientUnitStyles Styles => throw Unbuilt.Yet;
    public bool IsBadModel => throw Unbuilt.Yet;
    public bool IsMoving => throw Unbuilt.Yet;
    public int SurfaceLayer { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int LastDamageTick { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public List<UnitType> TransferList => throw Unbuilt.Yet;
    public Renderer[] Renderers => throw Unbuilt.Yet;
    public bool IsDead => throw Unbuilt.Yet;
    public bool IsTargetValid => throw Unbuilt.Yet;
    public Vector3 TargetPosition => throw Unbuilt.Yet;
    public IEntityInfo EntityInfo => throw Unbuilt.Yet;
    public int MaxHealth => throw Unbuilt.Yet;
    public float NormalizedHealth => throw Unbuilt.Yet;
    public float NormalizedEnergy => throw Unbuilt.Yet;
    public bool IsEnoughEnergy => throw Unbuilt.Yet;
    public bool IsCameraVisible => throw Unbuilt.Yet;
    public bool IsVisible => throw Unbuilt.Yet;
    public bool IsFogVisible => throw Unbuilt.Yet;
    public bool IsVisibleForUser => throw Unbuilt.Yet;
    public bool IsFogHidden => throw Unbuilt.Yet;
    public bool IsFogDetected => throw Unbuilt.Yet;
    public bool IsRendererVisible => throw Unbuilt.Yet;
    public bool IsTopSelection => throw Unbuilt.Yet;
    public bool IsCanSelectable => throw Unbuilt.Yet;
    public bool IsCanClickable => throw Unbuilt.Yet;
    public bool IsHealthBarShowed => throw Unbuilt.Yet;
    public void SetIsBadModel() => throw Unbuilt.Yet;
    public void SetCameraVisible(bool visible) => throw Unbuilt.Yet;
    public void SetFogVisible(ClientUnitVisibleState visibleState) => throw Unbuilt.Yet;
    public void FullShow() => throw Unbuilt.Yet;
    public void Show() => throw Unbuilt.Yet;
    public void Hide() => throw Unbuilt.Yet;
    public void RestoreVisibility() => throw Unbuilt.Yet;
    /// <summary>
    /// Without an argument, force is false; a caller that wants the forced variant has to say so.
    /// </summary>
    public void UpdateVisibleType(bool force = false) => throw Unbuilt.Yet;
    public ClientUnitStateSpecType GetAvailableSpecTypes() => throw Unbuilt.Yet;
    /// <summary>
    /// Null is an accepted target.
    /// </summary>
    public void HunterTargeting(IClientVictimable? target) => throw Unbuilt.Yet;
    public void SetFoggerVisible(bool visible) => throw Unbuilt.Yet;
    /// <summary>
    /// Accepts a null prefab, so callers can pass on an optional one unchecked; scale is 1 unless
    /// given.
    /// </summary>
    public void StartActionEffect(SceneObject? prefab, float scale = 1) => throw Unbuilt.Yet;
    public void UpdateAllyEffect() => throw Unbuilt.Yet;
    public void OnSelected() => throw Unbuilt.Yet;
    public void OnDeselected() => throw Unbuilt.Yet;
    public void OnAddedToGroup(GroupUnits group) => throw Unbuilt.Yet;
    public void OnRemovedFromGroup() => throw Unbuilt.Yet;
    public void ShowHealthBar() => throw Unbuilt.Yet;
    public void HideHealthBar() => throw Unbuilt.Yet;
    public void UpdateLifeColor() => throw Unbuilt.Yet;
    /// <summary>
    /// Takes only side and prototype. Id, health, energy and place come with Initiate.
    /// </summary>
    public void PreInitiate(ClientBattleSide side, UnitType prototype) => throw Unbuilt.Yet;
    public void TrainingInitiate() => throw Unbuilt.Yet;
    /// <summary>
    /// The trainer is required here, whereas Birth accepts null for a unit that no building has
    /// trained.
    /// </summary>
    public void TrainingCompleted(ClientBuilding trainer) => throw Unbuilt.Yet;
    public void Initiate(int id, int health, int energy, Vector3 orientation, float angle, Point2i cell, int surfaceLayer) => throw Unbuilt.Yet;
    /// <summary>
    /// UnitFader shows what the null means for its own ToBirth: without a trainer the unit fades
    /// in, with one it is opaque at once.
    /// </summary>
    public void Birth(ClientBuilding? trainer) => throw Unbuilt.Yet;
    /// <summary>
    /// Takes the same damage type by which UnitAnimation.PlayDie chooses a death clip.
    /// </summary>
    public void Kill(ClientDamageType deathType) => throw Unbuilt.Yet;
    public void Free() => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
    /// <summary>
    /// Takes a prototype along with the new side, the same pair as PreInitiate.
    /// </summary>
    public void TransferToSide(ClientBattleSide toSide, UnitType prototype) => throw Unbuilt.Yet;
}

/// <summary>
/// The clips are nullable because a model may lack them; check before playing one directly.
/// </summary>
public class UnitAnimation : AbstractEntityAnimation
{
    public void InitForShow() => throw Unbuilt.Yet;
    public Clip? ClipIdle1 => throw Unbuilt.Yet;
    public Clip? ClipTraining => throw Unbuilt.Yet;
    public Clip? ClipBirth => throw Unbuilt.Yet;
    public void PlayIdle() => throw Unbuilt.Yet;
}

public class UnitMoveEngine : AbstractUnitComponent
{
    public int Version => throw Unbuilt.Yet;
    public void OnTransformChanged() => throw Unbuilt.Yet;
}

public class UnitPrefabSettings : AbstractUnitComponent
{
    public float SelectionScale => throw Unbuilt.Yet;
    public float BarScale => throw Unbuilt.Yet;
    public float Offset => throw Unbuilt.Yet;
}

/// <summary>
/// Transform and radius are always typed as present, but the collider may be null and needs a
/// check.
/// </summary>
public class BulletMagnet : StagehandUsageCheckable
{
    public Transform MagnetTransform => throw Unbuilt.Yet;
    public float MagnetRadius => throw Unbuilt.Yet;
    public Collider? MagnetCollider => throw Unbuilt.Yet;
    public float MissZoneSize => throw Unbuilt.Yet;
}

public class ClientBullet : ClientEntity, IEntityVisable, IEntityPrototypical
{
    /// <summary>
    /// Forwards as in ClientUnit, but the narrower type is WeaponType: a bullet is described by its
    /// weapon's type.
    /// </summary>
    Prototype IEntityPrototypical.Prototype => Prototype;
    public WeaponType Prototype => throw Unbuilt.Yet;
    public bool IsVisible => throw Unbuilt.Yet;
    public bool IsCameraVisible => throw Unbuilt.Yet;
    public bool IsFogVisible => throw Unbuilt.Yet;
    public bool IsVisibleForUser => throw Unbuilt.Yet;
    public void Free() => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}

public class ObserverSelectedUnits
{
    /// <summary>
    /// The callback may be null for an owner that prefers to compare Version.
    /// </summary>
    public ObserverSelectedUnits(int specTypes, Action? onObservableUnitsChanged) => throw Unbuilt.Yet;
    public IReadOnlyList<ClientUnit> ObservableUnits => throw Unbuilt.Yet;
    public int Version => throw Unbuilt.Yet;
    public void Update() => throw Unbuilt.Yet;
}

public class UnitMarkCreator
{
    public UnitMarkCreator(GAIMarkUnitType type, GAIMarkColorType color) => throw Unbuilt.Yet;
    /// <summary>
    /// Both out values may be null, each on its own, so test them separately.
    /// </summary>
    public void Execute(ClientUnit unit, out Transform? mark0, out Transform? mark1) => throw Unbuilt.Yet;
}

/// <summary>
/// Has no members of its own and cannot be instantiated; it gives the creators below a common type
/// to be passed around as.
/// </summary>
public abstract class EntityMaterialCreator
{
}

public class EntityMaterialCreatorConst : EntityMaterialCreator
{
    public EntityMaterialCreatorConst(Material material) => throw Unbuilt.Yet;
}

public class EntityMaterialCreatorCopyCustomize : EntityMaterialCreator
{
    /// <summary>
    /// The action may be null when the copy needs no further changes.
    /// </summary>
    public EntityMaterialCreatorCopyCustomize(Material copiedMaterial, Action<Material>? customizeMaterial) => throw Unbuilt.Yet;
}

public class BattleSoundEffectController : SceneComponent;

/// <summary>
/// The values follow from the position, from SelectUnit = 0 to FingerDoubleTap = 4. Add new ones at
/// the end, or the numbers of those behind them shift.
/// </summary>
public enum GAIMarkUnitType { SelectUnit, QuestUnit, FingerTap, FingerLongTap, FingerDoubleTap }
