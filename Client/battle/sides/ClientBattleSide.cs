/*
 * Keeps what the view knows of one side: its identity, prototypes, economy figures, living objects
 * and coloured materials. A fighting side needs its Id set first and then the long Initiate, which
 * ties it to the battle's BattleSide; an observer gets only the short one. Units, buildings and
 * mines come and go through shared Add and Remove helpers, which report a mismatch instead of
 * throwing. Subclasses extend the virtual methods to keep further indexes, and Dispose drops the
 * objects and destroys the material copies.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

public enum BattleDeployMode : byte { Off, On }

public enum CollectionChangeState { Add, Remove }

/// <summary>The view's copy of a side, with its living objects. That of an observer has nothing but an id and a name.</summary>
public class ClientBattleSide : IEntity, IDisposable
{
    private string m_name = "";

    public int Id { get; set; }

    public ClientBattleAlliance Alliance { get; private set; } = null!;

    /// <summary>Counts through all alliances.</summary>
    public int SideIndex { get; private set; }

    /// <summary>
    /// Stays null for a side set up by the short Initiate, so Fraction can't be read there.
    /// </summary>
    public BattleSide BattleSide { get; private set; } = null!;

    /// <summary>The computer has none.</summary>
    public PublicProfile? Profile { get; private set; }

    /// <summary>
    /// The profile's name wins; the stored one serves sides without a profile, and is empty unless
    /// the short Initiate has set it.
    /// </summary>
    public string Name => Profile?.Name ?? m_name;

    public Fraction Fraction => BattleSide.Fract;

    public ClientBattleSideAppearance Appearance { get; private set; } = null!;

    /// <summary>The player has muted this side's voice.</summary>
    public bool CloseChatVoice { get; set; }

    /// <summary>The player has hidden this side's messages.</summary>
    public bool ChatMessageClose => ClientBattleContext.OwnSide.BattleSide.ChatMessageCloseIds?.Contains(Id) == true;

    public OrderedDictionary<int, UnitType> UnitPrototypes { get; private set; } = null!;

    public OrderedDictionary<int, BuildingType> BuildingPrototypes { get; private set; } = null!;

    public OrderedDictionary<int, MineType> MinePrototypes { get; private set; } = null!;

    public List<ClientUnit> Units { get; } = new(200);

    public List<ClientBuilding> Buildings { get; } = new(100);

    public List<ClientMine> Mines { get; } = new(64);

    public BattleDeployMode DeployMode { get; set; }

    public int Gold { get; set; }

    public int Income { get; set; }

    public int IncomeUpkeeped { get; set; }

    public int EnergyDemand { get; set; }

    public int EnergySupply { get; set; }

    public int ControlPoints { get; set; }

    public int ControlPointsMax { get; set; }

    /// <summary>The side's own copy of each material, in its colour; the copies end with the side.</summary>
    public Dictionary<Material, Material> ReplaceMaterials { get; } = [];

    public Dictionary<Material, Material> ReplaceMaterialsRevers { get; } = [];

    /// <summary>The same for the glow of selected buildings.</summary>
    public Dictionary<Material, Material> ReplaceMaterialsSelection { get; } = [];

    public Dictionary<Material, Material> ReplaceMaterialsSelectionRevers { get; } = [];

    public virtual void Initiate(ClientBattleAlliance alliance, BattleSide side, PublicProfile? profile, int sideIndex, int sideColorIndex)
    {
        // Both checks come before the first assignment, so a bad index leaves the side as it was.
        // The messages read Id, which this method doesn't set.
        if (sideIndex < 0)
            throw new ArgumentOutOfRangeException(null, $"Illegal side index (sideId={Id}, sideIndex={sideIndex})");
        if (sideColorIndex < 0)
            throw new ArgumentOutOfRangeException(null, $"Illegal side color index (sideId={Id}, sideColorIndex={sideColorIndex})");
        (Alliance, SideIndex, BattleSide, Profile, CloseChatVoice) = (alliance, sideIndex, side, profile, false);
        // Only a starting value: Gold is a separate number here and doesn't follow the battle's
        // side by itself.
        Gold = side.Gold;
        (UnitPrototypes, BuildingPrototypes, MinePrototypes) = (side.UnTypes, side.BuTypes, side.MineTypes);
        var appearances = ClientBattleContext.Screen.SideAppearancesF1;
        // An index past the end gives null instead of throwing. With 8 appearances, index 8 is
        // reported below and the side goes on without an appearance, so its readers must allow for
        // null.
        Appearance = appearances.ElementAtOrDefault(sideColorIndex)!;
        if (Appearance != null)
            Appearance.Initiate(this, sideColorIndex);
        else
            SCDebug.Error("Illegal side color index", new ClientEventPairList
            {
                { CEParamNameI.FractionId, Fraction.Id }, { CEParamNameI.SideId, Id },
                { CEParamNameI.SideColorIndex, sideColorIndex }, { CEParamNameI.SideAppearancesLength, appearances.Length },
            });
    }

    /// <summary>
    /// Sets nothing but these two; alliance, battle side, appearance and prototypes remain null.
    /// </summary>
    public void Initiate(int sideId, string name) => (Id, m_name) = (sideId, name);

    public virtual void AddUnit(ClientUnit unit) => Add(Units, unit, "unit", CEParamNameS.Unit);

    public virtual void RemoveUnit(ClientUnit unit) => Remove(Units, unit, "unit", CEParamNameS.Unit);

    public virtual void AddBuilding(ClientBuilding building) => Add(Buildings, building, "building", CEParamNameS.Building);

    public virtual void RemoveBuilding(ClientBuilding building) => Remove(Buildings, building, "building", CEParamNameS.Building);

    /// <summary>
    /// Does nothing here, since the plain lists don't depend on a building's level; a subclass that
    /// indexes by level overrides it.
    /// </summary>
    public virtual void UpgradeBuilding(ClientBuilding building, int prevUpgradeLevel)
    {
    }

    public void AddMine(ClientMine mine) => Add(Mines, mine, "mine", CEParamNameS.Mine);

    public void RemoveMine(ClientMine mine) => Remove(Mines, mine, "mine", CEParamNameS.Mine);

    /// <summary>
    /// BattleSide, Profile and Appearance are kept, so the name can still be read afterwards.
    /// </summary>
    public virtual void Dispose()
    {
        (Alliance, UnitPrototypes, BuildingPrototypes, MinePrototypes) = (null!, null!, null!, null!);
        // The objects are only let go of, not disposed.
        Units.Clear();
        Buildings.Clear();
        Mines.Clear();
        // The copies are the values; the keys are the materials they replace and must survive.
        // This has to run before the maps are cleared, as the copies are found through them.
        foreach (var material in ReplaceMaterials.Values.Concat(ReplaceMaterialsSelection.Values))
            SceneObject.DestroyNow(material);
        ReplaceMaterials.Clear();
        ReplaceMaterialsRevers.Clear();
        ReplaceMaterialsSelection.Clear();
        ReplaceMaterialsSelectionRevers.Clear();
    }

    /// <summary>
    /// Tolerates a missing battle side, so that an observer or a side not yet set up can still be
    /// logged.
    /// </summary>
    public override string ToString() => $"ClientBattleSide{{id={Id}, alliance={Alliance}, sideIndex={SideIndex}, fraction={BattleSide?.Fract}}}";

    private static void Add<T>(List<T> list, T entity, string kind, CEParamNameS parameter) where T : ClientEntity
    {
        // Keeps an object from being listed twice. The caller isn't told of a refusal, so an
        // override that calls this goes on with its own work regardless.
        if (list.Contains(entity))
            SCDebug.ErrorContext($"The {kind} is already in the {kind} list", new ClientEventPairList { { parameter, entity } }, entity);
        else
            list.Add(entity);
    }

    private static void Remove<T>(List<T> list, T entity, string kind, CEParamNameS parameter) where T : ClientEntity
    {
        // An object that isn't listed is reported and the list stays unchanged.
        if (!list.Remove(entity))
            SCDebug.ErrorContext($"The {kind} was not removed from {kind} list", new ClientEventPairList { { parameter, entity } }, entity);
    }
}
