namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingNeutral : GAICommand
{
    public override int EntityType => 1105;

    public short Angle { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
