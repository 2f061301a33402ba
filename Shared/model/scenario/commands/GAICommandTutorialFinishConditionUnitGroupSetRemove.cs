namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitGroupSetRemove : GAICommand
{
    public override int EntityType => 1371;

    public int GroupIndex { get; set; } = 1;
}
