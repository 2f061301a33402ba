namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandQuestCancel : GAICommand
{
    public override int EntityType => 1149;

    public int Id { get; set; }
}
