/*
 * Extends a side with the indexes, stocks and events that the interface reads. Initiate fills the
 * level map and the boost stocks from the battle's side; after that, the overrides for units and
 * buildings first update the base lists, then the indexes here, and raise their events last, so
 * listeners see the finished state. Boost use and activation are kept under an id normalized by
 * KindOf, whichever form of the boost the caller holds. Setters with events stay silent when
 * nothing changes. Dispose empties the object lists and drops all subscribers.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>A side that fights, with what the interface needs to run its economy. Every such side is one, since an observer may take its view.</summary>
public sealed class ClientBattleSideOwn : ClientBattleSide
{
    /// <summary>The battle may keep a side's boost under its id plus the side's id times this.</summary>
    private const int SideBoostIdStep = 1_000_000;
    /// <summary>
    /// Lets a caller tell a boost without a known amount from one whose amount is 0.
    /// </summary>
    private const int NotReported = -1;

    /// <summary>
    /// Keyed by KindOf, so the side's copy of a boost and the game's share one entry.
    /// </summary>
    private readonly Dictionary<int, int> m_boostActivationAmounts = [];
    /// <summary>
    /// Written only in SetProfileBalance, which keeps the pair and its event together.
    /// </summary>
    private int m_profileGold, m_profileCredits;

    public event Action<ClientBuilding, CollectionChangeState>? OnBuildingListChanged, OnTrainedSuperWeaponsChanged;

    public event Action? OnBalanceChanged, OnAvailableUnitPrototypesChanged, OnBoostBonusChanged;

    public event Action<BoostType, bool>? OnBoostEnableChanged;

    /// <summary>The account's money, not that of the battle.</summary>
    public int ProfileGold
    {
        get => m_profileGold;
        // Passes the other half unchanged; to change both with a single event, call
        // SetProfileBalance directly.
        set => SetProfileBalance(value, m_profileCredits);
    }

    public int ProfileCredits
    {
        get => m_profileCredits;
        set => SetProfileBalance(m_profileGold, value);
    }

    public List<ClientBuilding> Headquarters { get; } = [];

    public List<ClientBuilding> ConstructionYards { get; } = [];

    public List<ClientBuilding> TrainedSuperWeapons { get; } = [];

    /// <summary>The one of the highest level; among equals the oldest.</summary>
    public ClientBuilding? SeniorHeadquarter
    {
        get
        {
            // Stays null when there is no headquarter. Only a strictly higher level replaces the
            // candidate: with levels 1, 3, 3 in order of arrival, the second one wins.
            ClientBuilding? senior = null;
            foreach (var building in Headquarters)
                if (senior == null || building.UpgradeLevel > senior.UpgradeLevel)
                    senior = building;
            return senior;
        }
    }

    /// <summary>By the id of a level: the buildings that have reached or passed it. No list is empty.</summary>
    public Dictionary<int, List<ClientBuilding>> BuildingsByLevelPrototype { get; } = [];

    /// <summary>All levels of all building types, by their id.</summary>
    public Dictionary<int, ClientBuildingLevelTypeInfo> BuildingPrototypesMap { get; } = [];

    /// <summary>The living units by their type. No set is empty.</summary>
    public Dictionary<UnitType, HashSet<ClientEntity>> AvailableUnitPrototypes { get; } = [];

    public int HeadquarterRadius { get; private set; }

    public int ConstructionRadius { get; private set; }

    public int RepairDelay { get; private set; }

    /// <summary>
    /// The three limits start out as unlimited, so nothing is restricted until someone sets them.
    /// </summary>
    public int BuildingLimitationsConstrYards { get; set; } = ClientBuildingHelper.BuildingUnlimited;

    public int BuildingLimitationsBarracks { get; set; } = ClientBuildingHelper.BuildingUnlimited;

    public int BuildingLimitationsFactories { get; set; } = ClientBuildingHelper.BuildingUnlimited;

    public BuildingRedeployInfo BuildingRedeploy { get; } = new();

    /// <summary>A copy of the side's stock of every boost that the game knows.</summary>
    public Dictionary<int, Boost> AllBoosts { get; } = [];

    /// <summary>Those of which the side holds some.</summary>
    public Dictionary<int, Boost> Boosts { get; } = [];

    /// <summary>How often each has been used since the battle began, by its id without the side's part.</summary>
    public Dictionary<int, int> BoostUses { get; } = [];

    /// <summary>How many of each the battle itself has handed out.</summary>
    public Dictionary<int, int> GivenLogicBoosts { get; } = [];

    public BoostType? ActiveBoostType { get; set; }

    /// <summary>In percent.</summary>
    public int BoostBonus
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnBoostBonusChanged?.SCSafeInvoke();
        }
    }

    public override void Initiate(ClientBattleAlliance alliance, BattleSide side, PublicProfile? profile, int sideIndex, int sideColorIndex)
    {
        // Must come first, as it rejects bad indexes before anything is filled here. Id must be
        // set by now too, since the boost lookup below uses it.
        base.Initiate(alliance, side, profile, sideIndex, sideColorIndex);
        // The level is the position in the type's list, counted from 0. Add throws on an id that
        // is already there, so level ids must be unique across all types and this can't run twice
        // on an object with building types.
        foreach (var type in side.BuTypes.Values)
            foreach (var (level, levelType) in type.Levels.Index())
                BuildingPrototypesMap.Add(levelType.Id, new(levelType, type, level));
        (HeadquarterRadius, ConstructionRadius, RepairDelay) = (side.HQRadius, side.ConstrRadius, side.RepairDelay);
        // Without a list of known boosts, both stocks stay empty.
        foreach (var (id, type) in ClientContext.Boosts ?? [])
        {
            // The plain id is tried first, then the side's own: for boost 42 and side 3 that is 42
            // + 3 * 1,000,000 = 3000042. If neither is held, the boost still gets an entry in
            // AllBoosts, with a count of 0.
            var held = side.Boosts?.GetValueOrDefault(id) ?? side.Boosts?.GetValueOrDefault(id + Id * SideBoostIdStep);
            var boost = AllBoosts[id] = held != null ? new Boost(held) : new Boost(type, 0, 0);
            if (boost.Count > 0)
                Boosts[boost.Type.Id] = boost;
        }
        // By a player who has come back.
        foreach (var spent in side.BoostsSpent ?? [])
            BoostUses[spent.Type.Id] = spent.Count;
    }

    public void SetProfileBalance(int gold, int credits)
    {
        // Compares both at once, so a repeated balance wakes nobody.
        if ((gold, credits) == (m_profileGold, m_profileCredits))
            return;
        (m_profileGold, m_profileCredits) = (gold, credits);
        // Both fields are already new here, so a listener never sees one fresh and one outdated
        // amount. Lua hears of it after the C# listeners.
        OnBalanceChanged?.SCSafeInvoke();
        LuaManager.Instance.SendMsgToLua("BATTLE_TAC_PROP_USE_BUY", "");
    }

    /// <summary>
    /// A boost not yet used counts as 0, so its first use stores 1.
    /// </summary>
    public void CountUse(BoostType boostType) => BoostUses[KindOf(boostType)] = BoostUses.GetValueOrDefault(KindOf(boostType)) + 1;

    /// <summary>
    /// A boost with no known amount counts as enabled, through the default of 1, although
    /// GetBoostActivationAmount returns -1 for it. Only a stored amount of 0 or less disables it.
    /// </summary>
    public bool IsEnabledBoost(BoostType boostType) => m_boostActivationAmounts.GetValueOrDefault(KindOf(boostType), 1) > 0;

    public int GetBoostActivationAmount(BoostType boostType) => m_boostActivationAmounts.GetValueOrDefault(KindOf(boostType), NotReported);

    /// <summary>
    /// The first amount for a boost raises the event whatever its value; later ones only when they
    /// differ. A step from 3 to 2 raises it as well, with true both times.
    /// </summary>
    public void SetBoostActivationAmount(BoostType boostType, int amount)
    {
        if (m_boostActivationAmounts.TryGetValue(KindOf(boostType), out var known) && known == amount)
            return;
        m_boostActivationAmounts[KindOf(boostType)] = amount;
        OnBoostEnableChanged?.SCSafeInvoke(boostType, amount > 0);
    }

    /// <summary>
    /// Counted afresh on each call, because a building's energy can change without the list
    /// changing.
    /// </summary>
    public int SuperWeaponReadyCount() => TrainedSuperWeapons.Count(static building => building.IsEnoughEnergy);

    /// <summary>
    /// Adding one that is already there is ignored without a report, so callers may repeat it.
    /// </summary>
    public void AddTrainedSuperWeapon(ClientBuilding building)
    {
        if (TrainedSuperWeapons.Contains(building))
            return;
        TrainedSuperWeapons.Add(building);
        OnTrainedSuperWeaponsChanged?.SCSafeInvoke(building, CollectionChangeState.Add);
    }

    /// <summary>
    /// Only a real removal raises the event.
    /// </summary>
    public void RemoveTrainedSuperWeapon(ClientBuilding building)
    {
        if (TrainedSuperWeapons.Remove(building))
            OnTrainedSuperWeaponsChanged?.SCSafeInvoke(building, CollectionChangeState.Remove);
    }

    public override void AddUnit(ClientUnit unit)
    {
        base.AddUnit(unit);
        // The event speaks of types, not units: the second tank of a type joins the set in
        // silence. The set also absorbs a unit that is added twice.
        if (AvailableUnitPrototypes.TryGetValue(unit.Prototype, out var units))
        {
            units.Add(unit);
            return;
        }
        AvailableUnitPrototypes[unit.Prototype] = [unit];
        OnAvailableUnitPrototypesChanged?.SCSafeInvoke();
    }

    public override void RemoveUnit(ClientUnit unit)
    {
        base.RemoveUnit(unit);
        // The unit is looked up by its present prototype, which must therefore be the one it was
        // added under.
        if (!AvailableUnitPrototypes.TryGetValue(unit.Prototype, out var units))
            SCDebug.Error("ClientBattleSideOwn.InternalRemoveUnit::The unit prototype was not found in set",
                new ClientEventPairList { { CEParamNameI.UnitPrototypeId, unit.Prototype.Id }, { CEParamNameI.UnitId, unit.Id }, { CEParamNameS.Unit, unit } });
        else if (units.Remove(unit) && units.Count == 0)
        {
            // Dropping the empty set keeps the rule that a key means at least one living unit, and
            // lets the next unit of the type raise the event again.
            AvailableUnitPrototypes.Remove(unit.Prototype);
            OnAvailableUnitPrototypesChanged?.SCSafeInvoke();
        }
    }

    public override void AddBuilding(ClientBuilding building)
    {
        base.AddBuilding(building);
        var (list, kind) = ListOfKind(building);
        // Kinds without a list of their own give null and pass on. A repeated headquarter or yard
        // stops here, before the levels and the event.
        if (list?.Contains(building) == true)
        {
            Report($"The building is already in the {kind} list", building, building.PrototypeLevel);
            return;
        }
        list?.Add(building);
        // Starts at level 0, so a building that arrives at level 2 is filed under levels 0, 1 and
        // 2.
        AddToLevels(building, 0);
        OnBuildingListChanged?.SCSafeInvoke(building, CollectionChangeState.Add);
    }

    /// <summary>
    /// Needs the building's UpgradeLevel to be the new one already. From level 1 to 3 it adds
    /// levels 2 and 3; the lower ones hold the building from before. It raises no event.
    /// </summary>
    public override void UpgradeBuilding(ClientBuilding building, int prevUpgradeLevel) => AddToLevels(building, prevUpgradeLevel + 1);

    public override void RemoveBuilding(ClientBuilding building)
    {
        base.RemoveBuilding(building);
        var (list, kind) = ListOfKind(building);
        // The comparison with false skips kinds without a list, where the result is null.
        if (list?.Remove(building) == false)
            Report($"The building was not removed from {kind} list", building, building.PrototypeLevel);
        // Mirrors AddToLevels: a building at level 2 leaves the lists of levels 0, 1 and 2. The
        // level must still be the one last filed. The loop runs over the prototype's levels, not
        // the dictionary, so entries can be removed on the way.
        foreach (var level in building.Prototype.Levels.Take(building.UpgradeLevel + 1))
            if (!BuildingsByLevelPrototype.TryGetValue(level.Id, out var reached) || !reached.Remove(building))
                Report("The building is not in the dictionary", building, level);
            else if (reached.Count == 0)
                BuildingsByLevelPrototype.Remove(level.Id);
        // Raised even if something above was reported, so that views let go of the building in any
        // case.
        OnBuildingListChanged?.SCSafeInvoke(building, CollectionChangeState.Remove);
    }

    public override void Dispose()
    {
        base.Dispose();
        Headquarters.Clear();
        ConstructionYards.Clear();
        TrainedSuperWeapons.Clear();
        BuildingsByLevelPrototype.Clear();
        AvailableUnitPrototypes.Clear();
        // Subscribers are released without having to unsubscribe, and clearing the lists above
        // tells them nothing.
        OnBuildingListChanged = OnTrainedSuperWeaponsChanged = null;
        OnBalanceChanged = OnAvailableUnitPrototypesChanged = OnBoostBonusChanged = null;
        OnBoostEnableChanged = null;
    }

    /// <summary>The model names the side's own copy of a boost, the cards the game's.</summary>
    private static int KindOf(BoostType boost) => EntityUtils.NormalizePrototypeId(boost.Id);

    private static void Report(string message, ClientBuilding building, BuildingLevelType level) => SCDebug.Error(message,
        new ClientEventPairList
        {
            { CEParamNameI.BuildingId, building.Id }, { CEParamNameI.BuildingLevelPrototypeId, level.Id }, { CEParamNameS.Building, building },
        });

    /// <summary>
    /// The kind only fills in the reports; it is empty when there is no list.
    /// </summary>
    private (List<ClientBuilding>? List, string Kind) ListOfKind(ClientBuilding building) => building.Prototype.Type switch
    {
        BuildingType.BU_TYPE_HQ => (Headquarters, "headquarter"),
        BuildingType.BU_TYPE_CONSTR_YARD => (ConstructionYards, "construction yard"),
        _ => (null, ""),
    };

    private void AddToLevels(ClientBuilding building, int firstLevel)
    {
        // The range is cut off at the end of the prototype's levels and is empty when the first
        // level lies above the present one.
        foreach (var level in building.Prototype.Levels.Take(firstLevel..(building.UpgradeLevel + 1)))
            if (!BuildingsByLevelPrototype.TryGetValue(level.Id, out var reached))
                BuildingsByLevelPrototype[level.Id] = [building];
            else if (reached.Contains(building))
                Report("The building is already in the list", building, level);
            else
                reached.Add(building);
    }
}
