namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandProgressBarFlags : GAICommand
{
    public override int EntityType => 1161;

    public int Amount { get; set; }
}
