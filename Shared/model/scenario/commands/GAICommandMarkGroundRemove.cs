namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkGroundRemove : GAICommand
{
    public override int EntityType => 1136;

    public int Id { get; set; }
}
