namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandNuclearStrike : GAICommand
{
    public override int EntityType => 1163;

    public int X { get; set; }
    public int Y { get; set; }
}
