namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDamageReduce : GAICommand
{
    public override int EntityType => 1178;

    public Coordinate[] Values { get; set; }
}
