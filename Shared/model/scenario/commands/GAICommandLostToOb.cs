namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLostToOb : GAICommand
{
    public override int EntityType => 1179;

    public int Amount { get; set; }
    public int Condition { get; set; }
}
