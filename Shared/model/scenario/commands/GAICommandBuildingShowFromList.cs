namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingShowFromList : GAICommand
{
    public override int EntityType => 1183;

    public int[] TypeIds { get; set; }
}
