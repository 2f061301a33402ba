/*
 * Sends the living ground units of one base of a side to a place. execute goes through the side's
 * units once and calls send for those that match, sharing one list among the calls. Ordinary units
 * get the place as their goal and join that list, while units with the lowest type flag are given
 * the list to follow.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopMove : GAICommand
{
    public override int EntityType => 1160;

    public sbyte Base { get; set; }
    public sbyte Forced { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(Forced is 0 or 1, "Invalid forced = ", Forced);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiTroopMove");
        Offset place = placeOf(battle, X, Y);
        var group = new List<Unit>();
        foreach (Unit un in battle.Sides[SideId].Units)
        {
            // Planes are left out even when they belong to the base.
            if (un is { Life: > 0 } && un.Base == Base && !UnitAct.isPlane(un))
            {
                send(battle, un, place, group);
            }
        }

        battle.Profiler.endMethod("gaiTroopMove");
    }

    /// <param name="group">Those who have been sent; escorts follow them, also those still to come.</param>
    private void send(Battle battle, Unit un, Offset place, List<Unit> group)
    {
        un.DestX = (short)place.X;
        un.DestY = (short)place.Y;
        // The old path is dropped so that the unit does not go on along it to its former
        // destination.
        PathAct.cleanPath(battle, un, -1);
        un.Forced = Forced;
        if (Forced == 1)
        {
            // A forced move also clears the unit's current object, by passing null.
            un.calcObjWithClose(null);
        }

        // Tests the lowest bit alone, so Flags of 5 match and 4 do not. Such units stay out of the
        // group, hence they never follow one another.
        if ((un.UnType.Flags & 1) != 0)
        {
            un.UnitsToFollow = group;
        }
        else
        {
            UnitAct.setUnObjXY(battle, un, place.X, place.Y);
            group.Add(un);
            if (battle.AlwaysDefend)
            {
                UnitAct.setDefend(battle, un, place.X, place.Y);
            }
        }

        // An unforced move resets the visual in every case. A forced one keeps HIDE and
        // DONT_SHOOT, so a hiding unit still shows that it hides.
        if (Forced == 0 || un.TaskVisual is not (UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT))
        {
            UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
        }
    }
}
