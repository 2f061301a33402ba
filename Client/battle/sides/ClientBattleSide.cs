namespace com.stonecrow.vyr.scenes.battle.entities;

public enum BattleDeployMode : byte { Off, On }

public enum CollectionChangeState { Add, Remove }

public class ClientBattleSide : IEntity, IDisposable
{
    public int Id { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public ClientBattleAlliance Alliance => throw Unbuilt.Yet;
    public int SideIndex => throw Unbuilt.Yet;
    public BattleSide BattleSide => throw Unbuilt.Yet;
    public PublicProfile? Profile => throw Unbuilt.Yet;
    public bool CloseChatVoice { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public string Name => throw Unbuilt.Yet;
    public Fraction Fraction => throw Unbuilt.Yet;
    public bool ChatMessageClose => throw Unbuilt.Yet;
    public Dictionary<int, UnitType> UnitPrototypes => throw Unbuilt.Yet;
    public Dictionary<int, BuildingType> BuildingPrototypes => throw Unbuilt.Yet;
    public Dictionary<int, MineType> MinePrototypes => throw Unbuilt.Yet;
    public List<ClientUnit> Units => throw Unbuilt.Yet;
    public List<ClientBuilding> Buildings => throw Unbuilt.Yet;
    public List<ClientMine> Mines => throw Unbuilt.Yet;
    public ClientBattleSideAppearance Appearance => throw Unbuilt.Yet;
    public BattleDeployMode DeployMode { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int Gold { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int Income { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int IncomeUpkeeped { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int EnergyDemand { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int EnergySupply { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int ControlPoints { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public int ControlPointsMax { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public Dictionary<Material, Material> ReplaceMaterials => throw Unbuilt.Yet;
    public Dictionary<Material, Material> ReplaceMaterialsRevers => throw Unbuilt.Yet;
    public Dictionary<Material, Material> ReplaceMaterialsSelection => throw Unbuilt.Yet;
    public Dictionary<Material, Material> ReplaceMaterialsSelectionRevers => throw Unbuilt.Yet;
    public void Initiate(ClientBattleAlliance alliance, BattleSide side, PublicProfile? profile, int sideIndex, int sideColorIndex) => throw Unbuilt.Yet;
    public void Initiate(int sideId, string name) => throw Unbuilt.Yet;
    public void AddUnit(ClientUnit unit) => throw Unbuilt.Yet;
    public void RemoveUnit(ClientUnit unit) => throw Unbuilt.Yet;
    public void Dispose() => throw Unbuilt.Yet;
}
