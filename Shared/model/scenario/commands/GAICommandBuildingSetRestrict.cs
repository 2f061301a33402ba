namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingSetRestrict : GAICommand
{
    public override int EntityType => 1106;

    public short H { get; set; }
    public short W { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
