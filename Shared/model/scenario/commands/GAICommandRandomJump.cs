namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandRandomJump : GAICommand
{
    public override int EntityType => 1150;

    public int IdFrom { get; set; }
    public int IdTo { get; set; }
}
