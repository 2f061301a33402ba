namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitOrdered : GAICommand
{
    public override int EntityType => 1363;

    public int TypeId { get; set; }
}
