namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientBattleSideOwn : ClientBattleSide
{
    public event Action<ClientBuilding, CollectionChangeState>? OnBuildingListChanged { add { } remove { } }
    public event Action<ClientBuilding, CollectionChangeState>? OnTrainedSuperWeaponsChanged { add { } remove { } }
    public event Action? OnBalanceChanged { add { } remove { } }
    public event Action? OnAvailableUnitPrototypesChanged { add { } remove { } }
    public event Action<BoostType, bool>? OnBoostEnableChanged { add { } remove { } }
    public event Action? OnBoostBonusChanged { add { } remove { } }
    public int ProfileGold { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int ProfileCredits { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public List<ClientBuilding> Headquarters => throw Unbuilt.Yet;
    public List<ClientBuilding> ConstructionYards => throw Unbuilt.Yet;
    public List<ClientBuilding> TrainedSuperWeapons => throw Unbuilt.Yet;
    public Dictionary<int, List<ClientBuilding>> BuildingsByLevelPrototype => throw Unbuilt.Yet;
    public Dictionary<int, ClientBuildingLevelTypeInfo> BuildingPrototypesMap => throw Unbuilt.Yet;
    public Dictionary<UnitType, HashSet<ClientEntity>> AvailableUnitPrototypes => throw Unbuilt.Yet;
    public int HeadquarterRadius => throw Unbuilt.Yet;
    public int ConstructionRadius => throw Unbuilt.Yet;
    public int RepairDelay => throw Unbuilt.Yet;
    public int BuildingLimitationsConstrYards { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int BuildingLimitationsBarracks { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int BuildingLimitationsFactories { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public BuildingRedeployInfo BuildingRedeploy => throw Unbuilt.Yet;
    public Dictionary<int, Boost> AllBoosts => throw Unbuilt.Yet;
    public Dictionary<int, Boost> Boosts => throw Unbuilt.Yet;
    public Dictionary<int, int> GivenLogicBoosts => throw Unbuilt.Yet;
    public BoostType? ActiveBoostType { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int BoostBonus { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public ClientBuilding? SeniorHeadquarter => throw Unbuilt.Yet;
    public void SetProfileBalance(int gold, int credits) => throw Unbuilt.Yet;
    public int SuperWeaponReadyCount() => throw Unbuilt.Yet;
    public bool IsEnabledBoost(BoostType boostType) => throw Unbuilt.Yet;
    public int GetBoostActivationAmount(BoostType boostType) => throw Unbuilt.Yet;
    public void SetBoostActivationAmount(BoostType boostType, int amount) => throw Unbuilt.Yet;
}
