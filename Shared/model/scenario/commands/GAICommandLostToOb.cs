/*
 * Adds a loss condition to the alliance of the side, next to those already there. It keeps the
 * pick that is current at this moment, so the pick has to be made before.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLostToOb : GAICommand
{
    public override int EntityType => 1179;

    public int Amount { get; set; }
    public int Condition { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Condition >= 0, "Invalid condition = ", Condition);
        GAICheck.that(Amount >= 0, "Invalid amount = ", Amount);
        // Tests the two values as a pair, after each has passed alone.
        GAICheck.condition(Condition, Amount);
        return -1;
    }

    public override void execute(Battle battle) =>
        battle.Alliances[battle.Sides[SideId].Alliance].LossesToOb.Add(
            new Loss { Condition = Condition, Amount = Amount, Objects = battle.QuestDynamics });
}
