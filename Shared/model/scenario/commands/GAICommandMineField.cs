namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMineField : GAICommand
{
    public override int EntityType => 1140;

    public int H { get; set; }
    public int TypeId { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
