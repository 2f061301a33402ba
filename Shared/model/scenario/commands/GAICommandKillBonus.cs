namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandKillBonus : GAICommand
{
    public override int EntityType => 1180;

    public int KillBonus { get; set; }
}
