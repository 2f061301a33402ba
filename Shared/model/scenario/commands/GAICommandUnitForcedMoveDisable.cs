namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUnitForcedMoveDisable : GAICommand
{
    public override int EntityType => 1165;
}
