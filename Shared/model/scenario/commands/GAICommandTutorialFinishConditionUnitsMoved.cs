/*
 * Adds a tutorial finish condition for moving the picked units into a rectangle. verifyVariables
 * checks the rectangle against the battle beforehand.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitsMoved : GAICommand
{
    public override int EntityType => 1364;

    public short H { get; set; }
    public short W { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.area(battle, X, Y, W, H);
        return -1;
    }

    public override void execute(Battle battle)
    {
        List<Unit> units = GAIAct.findPickedUnits(battle);
        // Null means that no picked units were found, and then the condition is left out.
        if (units != null)
        {
            battle.CommandAdd.addCommandTutorialFinishConditionUnitsMoved(units, X, Y, W, H);
        }
    }
}
