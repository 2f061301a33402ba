namespace com.stonecrow.vyr.entities.gai;

public partial class GAIBuildingsBase : StoneCrowSerializable
{
    /// <summary>Ticks without construction that damage to a building imposes on its base.</summary>
    public const int DAMAGE_DELAY = 400;

    public List<GAIBuilding> Buildings { get; set; }
    public int Delay { get; set; }

    /// <summary>The construction entries of the plan by building id.</summary>
    [SerializationIgnore]
    public Dictionary<int, GAIBuildingConstr> Constrs { get; private set; }

    public void init()
    {
        if (Constrs != null)
        {
            return;
        }

        Constrs = [];
        foreach (GAIBuilding building in Buildings)
        {
            if (building is GAIBuildingConstr constr)
            {
                Constrs[constr.Id] = constr;
            }
        }
    }
}
