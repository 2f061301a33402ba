namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitBombersTargeting : GAICommand
{
    public override int EntityType => 1361;
}
