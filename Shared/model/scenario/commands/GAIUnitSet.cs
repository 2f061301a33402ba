namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAIUnitSet : StoneCrowSerializable
{
    public int Count { get; set; }
    public int Type { get; set; }

    public GAIUnitSet cloneMe() => (GAIUnitSet)MemberwiseClone();
}
