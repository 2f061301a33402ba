namespace com.stonecrow.vyr.entities.uw;

public partial class UWColor : StoneCrowSerializable
{
    public float TextColorA { get; set; }
    public float TextColorB { get; set; }
    public float TextColorG { get; set; }
    public float TextColorR { get; set; }
}
