namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed partial class ClientBuilding : ClientEntity, IEntityLivingWeaponOwner, IEntityPrototypical, IEntitySelectable, IClientEntityVictimable, IClientRenderableCoroutinable
{
    Prototype IEntityPrototypical.Prototype => Prototype;
    public const ClientBuildingStates BuildingStatesProcessing = (ClientBuildingStates)101376;
    public const ClientBuildingIndicators BuildingIndicatorsAll = (ClientBuildingIndicators)1012, BuildingIndicatorsAllIcons = (ClientBuildingIndicators)992, BuildingIndicatorsProcess = (ClientBuildingIndicators)160, BuildingIndicatorsProcessIcons = (ClientBuildingIndicators)224, BuildingIndicatorsBySelection = (ClientBuildingIndicators)20;
    public event OnClientBuildingChangedDelegate? OnChanged { add { } remove { } }
    public int Version => throw Unbuilt.Yet;
    public bool IsBadModel => throw Unbuilt.Yet;
    public BuildingAnimation Animation => throw Unbuilt.Yet;
    public BuildingPrefabSettings PrefabSettings => throw Unbuilt.Yet;
    public ClientBattleSide Side => throw Unbuilt.Yet;
    public Collider Collider => throw Unbuilt.Yet;
    public BuildingType Prototype => throw Unbuilt.Yet;
    public BuildingLevelType PrototypeLevel => throw Unbuilt.Yet;
    public BuildingLevelType? PrototypeLevelNext => throw Unbuilt.Yet;
    public BuildingLevelType PrototypeLevelLast => throw Unbuilt.Yet;
    public int UpgradeLevel { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int VisibleUpgradeLevel => throw Unbuilt.Yet;
    public ClientBuildingStates States => throw Unbuilt.Yet;
    public ClientBuildingProcessState ProcessState => throw Unbuilt.Yet;
    public int ProcessDuration => throw Unbuilt.Yet;
    public float Progress => throw Unbuilt.Yet;
    public int DamageLastTick => throw Unbuilt.Yet;
    public int RepairLastTick => throw Unbuilt.Yet;
    public int RepairDuration => throw Unbuilt.Yet;
    public bool IsDead => throw Unbuilt.Yet;
    public bool IsCanBuildingProcess => throw Unbuilt.Yet;
    public bool IsEnoughEnergy => throw Unbuilt.Yet;
    public bool IsConnected => throw Unbuilt.Yet;
    public bool IsRepairing => throw Unbuilt.Yet;
    public int Health { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int MaxHealth => throw Unbuilt.Yet;
    public bool IsHealthMax() => throw Unbuilt.Yet;
    public bool NotFullHealth => throw Unbuilt.Yet;
    public float NormalizedHealth => throw Unbuilt.Yet;
    public Point2i Cell => throw Unbuilt.Yet;
    public Point2i Size => throw Unbuilt.Yet;
    public Vector3 Orientation => throw Unbuilt.Yet;
    public float Angle { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public bool Constructing => throw Unbuilt.Yet;
    public bool Upgrading => throw Unbuilt.Yet;
    public IEntityInfo EntityInfo => throw Unbuilt.Yet;
    public ClientBuildingVisibleState VisibleState => throw Unbuilt.Yet;
    public bool IsVisibleForUser => throw Unbuilt.Yet;
    public bool IsVisible => throw Unbuilt.Yet;
    public bool IsFogVisible => throw Unbuilt.Yet;
    public bool IsCameraVisible => throw Unbuilt.Yet;
    public bool IsFogHidden => throw Unbuilt.Yet;
    public bool IsFogDetected => throw Unbuilt.Yet;
    public bool IsRendererVisible => throw Unbuilt.Yet;
    public Renderer[] Renderers => throw Unbuilt.Yet;
    public int BandSize => throw Unbuilt.Yet;
    public ClientBuildingIndicators Indicators => throw Unbuilt.Yet;
    public bool IsSelected => throw Unbuilt.Yet;
    public bool IsCanSelectable => throw Unbuilt.Yet;
    public bool IsCanClickable => throw Unbuilt.Yet;
    public bool IsHealthBarShowed => throw Unbuilt.Yet;
    public bool IsRallyPointShowed => throw Unbuilt.Yet;
    public void SetIndicators(ClientBuildingIndicators indicators) => throw Unbuilt.Yet;
    public void SetIndicators(ClientBuildingIndicators indicators, bool enable) => throw Unbuilt.Yet;
    public void ShowHealthBar() => throw Unbuilt.Yet;
    public void HideHealthBar() => throw Unbuilt.Yet;
    public void OnSelected() => throw Unbuilt.Yet;
    public void OnDeselected() => throw Unbuilt.Yet;
    public void UpdateLifeColor() => throw Unbuilt.Yet;
    public List<UnitTrainingQueueItem> UnitTrainingQueue => throw Unbuilt.Yet;
    public List<UnitTrainingQueueItem> UnitTryTrainingQueue => throw Unbuilt.Yet;
    public int TrainingQueueIndex => throw Unbuilt.Yet;
    public float UnitTrainingProgress => throw Unbuilt.Yet;
    public BuildingTrainerEngine? TrainerEngine => throw Unbuilt.Yet;
    public bool IsUnitTrainingDisabled => throw Unbuilt.Yet;
    public IUnitTrainingLarva UnitTrainingLarva => throw Unbuilt.Yet;
    public UnitType? TrainedUnit => throw Unbuilt.Yet;
    public bool IsSetRallyPoint => throw Unbuilt.Yet;
    public Point2i RallyPointCell => throw Unbuilt.Yet;
    public Vector3 RallyPoint => throw Unbuilt.Yet;
    public IUnitTrainingLarva? TryDispossessUnit(Transform unitParent) => throw Unbuilt.Yet;
    public void UnitTryTrainingQueuePut(UnitType unitType, int count) => throw Unbuilt.Yet;
    public void UnitTryTrainingQueueRemove(UnitType unitType, int count) => throw Unbuilt.Yet;
    public AbstractClientWeapon?[] Weapons => throw Unbuilt.Yet;
    public bool WeaponEnabled => throw Unbuilt.Yet;
    public bool IsSuperWeaponReady { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public BulletMagnet BulletMagnet => throw Unbuilt.Yet;
    public Vector3 TargetPosition => throw Unbuilt.Yet;
    public bool IsTargetValid => throw Unbuilt.Yet;
    public AbstractEntityHunterList Hunters => throw Unbuilt.Yet;
    public void HunterTargeting(IClientVictimable? target) => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
    public void SetFogVisible(ClientBuildingVisibleState visibleState) => throw Unbuilt.Yet;
}
