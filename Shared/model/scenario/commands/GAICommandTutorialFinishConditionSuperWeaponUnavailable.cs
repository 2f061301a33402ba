namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionSuperWeaponUnavailable : GAICommand
{
    public override int EntityType => 1367;
}
