/*
 * Switches the battle to domination by handing this command to goToDomination, which can read
 * Gomarkup from it. Domination works as a switch: 1 starts the mode and 0 leaves the battle as it
 * is.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDomination : GAICommand
{
    public override int EntityType => 1120;

    public sbyte Domination { get; set; }
    public int Gomarkup { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Domination is 0 or 1, "Invalid domination = ", Domination);
        GAICheck.that(Gomarkup >= 0, "Invalid gomarkup = ", Gomarkup);
        return -1;
    }

    public override void execute(Battle battle)
    {
        if (Domination == 1)
        {
            GAIAct.goToDomination(battle, this);
        }
    }
}
