namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGUILayoutReset : GAICommand
{
    public override int EntityType => 1128;
}
