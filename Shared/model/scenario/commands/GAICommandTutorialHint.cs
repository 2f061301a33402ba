namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialHint : GAICommand
{
    public override int EntityType => 1303;

    public int StringId { get; set; }
}
