namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionClickIndicator : GAICommand
{
    public override int EntityType => 1357;

    public int Type { get; set; }
}
