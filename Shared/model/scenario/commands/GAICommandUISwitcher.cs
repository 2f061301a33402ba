namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUISwitcher : GAICommand
{
    public override int EntityType => 1164;

    public BattleUISwitcher UISwitcher { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandUISwitcher copy = (GAICommandUISwitcher)base.cloneMe();
        copy.UISwitcher = new BattleUISwitcher(UISwitcher);
        return copy;
    }
}
