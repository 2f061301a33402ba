namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandExplosion : GAICommand
{
    public override int EntityType => 1121;

    public int Weapon { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
