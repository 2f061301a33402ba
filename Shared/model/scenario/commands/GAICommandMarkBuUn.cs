/*
 * Puts a mark of a given type and colour on the living units and buildings of the current pick,
 * provided the command concerns the view. GAICommandMarkBuUnRemove takes such marks off again.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkBuUn : GAICommand
{
    public override int EntityType => 1133;

    public sbyte Color { get; set; }
    public int Id { get; set; }
    public sbyte Type { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    /// <summary>Units that join the pick later get the mark as they come.</summary>
    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick == null || !concernsView(battle))
        {
            return;
        }

        foreach (Unit un in pick.Units)
        {
            if (un.Life > 0)
            {
                battle.CommandAdd.addCommandUnitMarkSet(un, Type, Color);
            }
        }

        foreach (Building bu in pick.Buildings)
        {
            if (bu.Life > 0)
            {
                battle.CommandAdd.addCommandBuildingMarkSet(bu, Type, Color);
            }
        }

        // Keeping the command in the pick leaves its type and colour at hand for later members; a
        // complete pick doesn't need it.
        if (pick.Incomplete)
        {
            pick.Mark = this;
        }
    }
}
