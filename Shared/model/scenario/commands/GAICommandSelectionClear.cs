namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSelectionClear : GAICommand
{
    public override int EntityType => 1152;
}
