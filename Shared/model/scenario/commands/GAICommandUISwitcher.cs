namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUISwitcher : GAICommand
{
    public override int EntityType => 1164;

    public BattleUISwitcher UISwitcher { get; set; }
}
