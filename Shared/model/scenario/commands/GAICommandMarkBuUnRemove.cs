namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkBuUnRemove : GAICommand
{
    public override int EntityType => 1134;
}
