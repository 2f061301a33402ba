namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSendAnalyticStep : GAICommand
{
    public override int EntityType => 1175;

    public int StepId { get; set; }
}
