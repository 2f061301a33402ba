using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>A selection of units and buildings that quests and loss conditions watch.</summary>
public sealed partial class QuestDynamics : StoneCrowSerializable
{
    public List<Building> Buildings { get; set; } = [];
    public bool Incomplete { get; set; }
    public GAICommandMarkBuUn Mark { get; set; }
    public GAICommandPickUnits Pick { get; set; }
    public List<Unit> Units { get; set; } = [];
}
