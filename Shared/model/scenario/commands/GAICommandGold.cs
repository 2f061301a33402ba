namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGold : GAICommand
{
    public override int EntityType => 1127;

    public int Gold { get; set; }
}
