/*
 * Creates a flag with its bonuses, texts and model at the script's position, and can give it to a
 * side straight away. verifyVariables limits the position, the bonus values and the Taken switch
 * before execute hands everything to FlagAct. GAICommandFlagJump can later bind a jump to the flag
 * by its cell.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFlag : GAICommand
{
    public override int EntityType => 1122;

    public int Attack { get; set; }
    public int Bonus { get; set; }
    public int BonusRadius { get; set; }
    public int CaptureRadius { get; set; }
    public int CaptureTime { get; set; }
    public int Constr { get; set; }
    public int Cp { get; set; }
    public int Hint { get; set; }
    public int ModelId { get; set; }
    public int NameId { get; set; }
    public sbyte Sight { get; set; }
    public sbyte Taken { get; set; }
    public int Title { get; set; }
    public int Train { get; set; }
    public int X { get; set; }
    public int Xp { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(Cp >= 0, "Invalid cp = ", Cp);
        GAICheck.that(Xp >= 0, "Invalid xp = ", Xp);
        GAICheck.that(Attack >= 0, "Invalid attack = ", Attack);
        GAICheck.that(Train >= 0, "Invalid train = ", Train);
        GAICheck.that(Constr >= 0, "Invalid constr = ", Constr);
        GAICheck.that(Bonus >= 0, "Invalid bonus = ", Bonus);
        GAICheck.that(Taken is 0 or 1, "Invalid taken = ", Taken);
        GAICheck.that(Hint >= 0, "Invalid hint = ", Hint);
        GAICheck.that(Title >= 0, "Invalid title = ", Title);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // For the capture time and the two radii, 0 means the default constant of Flag, so a
        // script can't ask for a real zero. A CaptureRadius of 0 becomes Flag.CAPTURE_RADIUS,
        // while 4 stays 4.
        Flag flag = FlagAct.createFlag(
            battle, X, Y, Bonus, Sight, Cp, Xp, Attack, Train, Constr, Title, Hint, NameId, ModelId,
            CaptureTime == 0 ? Flag.CAPTURE_TIME : CaptureTime,
            CaptureRadius == 0 ? Flag.CAPTURE_RADIUS : CaptureRadius,
            BonusRadius == 0 ? Flag.BONUS_RADIUS : BonusRadius);
        // The capture needs the flag that createFlag returned, so it can't move further up. With
        // Taken 0 the side isn't used at all.
        if (Taken == 1)
        {
            FlagAct.captureFlag(battle, flag, battle.Sides[SideId]);
        }
    }
}
