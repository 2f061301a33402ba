namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopEvacuate : GAICommand
{
    public override int EntityType => 1159;

    public int H { get; set; }
    public sbyte OwnData { get; set; }
    public sbyte Remove { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
