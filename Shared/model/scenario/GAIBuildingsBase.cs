namespace com.stonecrow.vyr.entities.gai;

public partial class GAIBuildingsBase : StoneCrowSerializable
{
    public List<GAIBuilding> Buildings { get; set; }
    public int Delay { get; set; }
}
