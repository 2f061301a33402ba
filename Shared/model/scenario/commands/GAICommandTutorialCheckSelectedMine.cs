namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckSelectedMine : GAICommand
{
    public override int EntityType => 1335;

    public int TypeId { get; set; }
}
