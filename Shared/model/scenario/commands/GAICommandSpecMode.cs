namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSpecMode : GAICommand
{
    public override int EntityType => 1154;

    public sbyte Act { get; set; }
}
