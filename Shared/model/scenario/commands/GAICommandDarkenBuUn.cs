namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDarkenBuUn : GAICommand
{
    public override int EntityType => 1115;
}
