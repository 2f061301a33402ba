namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBoostApply : GAICommand
{
    public override int EntityType => 1352;

    public int TypeId { get; set; }
}
