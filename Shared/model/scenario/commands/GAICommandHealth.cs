namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandHealth : GAICommand
{
    public override int EntityType => 1129;

    public sbyte Health { get; set; }
}
