/*
 * Jumps to a random section between IdFrom and IdTo, both included: 5 and 8 give a modulus of 4
 * and ids 5 to 8. The check that IdTo is not below IdFrom keeps the modulus at 1 or more.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandRandomJump : GAICommand
{
    public override int EntityType => 1150;

    public int IdFrom { get; set; }
    public int IdTo { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(IdFrom >= 0, "Invalid (too few) id_from = ", IdFrom);
        GAICheck.that(IdTo >= IdFrom, "Invalid id_to < id_from");
        return -1;
    }

    /// <summary>Draws even when the section can't be entered.</summary>
    public override void execute(Battle battle) =>
        GAIAct.enter(battle, IdFrom + IntMath.Mod(CheckAndCalc.getRandomInt(battle), IdTo - IdFrom + 1));
}
