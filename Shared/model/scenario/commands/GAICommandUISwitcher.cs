/*
 * Gives a side its set of battle controls: checked for null first, shown if the side is the
 * battle's own, and recorded on the side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUISwitcher : GAICommand
{
    public override int EntityType => 1164;

    public BattleUISwitcher UISwitcher { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandUISwitcher copy = (GAICommandUISwitcher)base.cloneMe();
        // A switcher of its own keeps later changes to the copy away from this command; null stays
        // null.
        copy.UISwitcher = UISwitcher == null ? null : new BattleUISwitcher(UISwitcher);
        return copy;
    }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(UISwitcher != null, "Invalid uiSwitcher. It is null!");
        return -1;
    }

    /// <summary>The side keeps it, so that a restored battle has the same controls.</summary>
    public override void execute(Battle battle)
    {
        if (SideId == battle.OwnSide.Id)
        {
            battle.CommandAdd.addCommandUISwitcher(UISwitcher);
        }

        // Recorded for other sides too, although they get no command above.
        battle.Sides[SideId].UiSwitcherPerformed = this;
    }
}
