/*
 * Sets the attack interval of a computer base for one kind of attack, or for land and water
 * together. execute picks the slots from Type, and set writes the interval with the current script
 * tick. The base is looked up in battle.Info.Bases whatever SideId says.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandAttackSet : GAICommand
{
    public const sbyte TYPE_LAND_WATER = 0;
    public const sbyte TYPE_LAND = 1;
    public const sbyte TYPE_WATER = 2;
    public const sbyte TYPE_FIGHTER = 3;
    public const sbyte TYPE_BOMBER = 4;
    public const sbyte TYPE_NUCLEAR = 5;

    public override int EntityType => 1101;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte Type { get; set; }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Interval >= -1, "Invalid interval = ", Interval);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return Base;
    }

    public override void execute(Battle battle)
    {
        GAIInfoBase info = findBase(battle, Base);
        // A Type outside 0 to 5 has no effect; past this test the slot index stays within 0 to 4.
        if (info == null || Type is < TYPE_LAND_WATER or > TYPE_NUCLEAR)
        {
            return;
        }

        // TYPE_LAND_WATER has no slot of its own and fills slots 0 and 1. The other types use the
        // slot one below their number, as TYPE_BOMBER (4) uses ATTACK_INTERVAL_BOMBER (3).
        if (Type == TYPE_LAND_WATER)
        {
            set(battle, info, GAIInfoBase.ATTACK_INTERVAL_LAND);
            set(battle, info, GAIInfoBase.ATTACK_INTERVAL_WATER);
        }
        else
        {
            set(battle, info, Type - TYPE_LAND);
        }
    }

    private void set(Battle battle, GAIInfoBase info, int kind)
    {
        info.Attack[kind] = Interval;
        info.TickAttack[kind] = battle.Info.Tick;
    }
}
