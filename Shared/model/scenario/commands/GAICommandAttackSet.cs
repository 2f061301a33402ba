namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandAttackSet : GAICommand
{
    public override int EntityType => 1101;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte Type { get; set; }
}
