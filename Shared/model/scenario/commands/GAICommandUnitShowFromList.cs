namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUnitShowFromList : GAICommand
{
    public override int EntityType => 1182;

    public int[] TypeIds { get; set; }
}
