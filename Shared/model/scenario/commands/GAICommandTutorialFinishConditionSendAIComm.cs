namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionSendAIComm : GAICommand
{
    public override int EntityType => 1351;

    public int Type { get; set; }
}
