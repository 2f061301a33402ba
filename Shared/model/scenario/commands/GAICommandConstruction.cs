/*
 * Enters a building in the construction schedule of a base and, when State is 0, also places it at
 * once as an active building. GAICheck tests type, level, position and angle against the side
 * beforehand.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandConstruction : GAICommand
{
    public override int EntityType => 1111;

    public short Angle { get; set; }
    public sbyte Base { get; set; }
    public sbyte Direction { get; set; }
    public sbyte Level { get; set; }
    public int MinDistance { get; set; }
    public sbyte State { get; set; }
    public int Tick { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.building(battle, battle.Sides[SideId], TypeId, Level, X, Y, Angle);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return -1;
    }

    /// <summary>Adds a copy to the schedule of the base, as its time is changed there.</summary>
    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiCommandBuilding");
        BattleSide side = battle.Sides[SideId];
        // The entry is made whatever State is, so a building placed at once is in the schedule as
        // well.
        GAIAct.getSchedule(side, Base).Schedule.Add((GAICommandConstruction)cloneMe());
        if (State == 0)
        {
            GAIAct.placeBuilding(battle, side, TypeId, X, Y, Level, Angle, Building.STATE_ACTIVE, Base);
        }

        // Has to name the same section as beginMethod above; a return added between the two would
        // leave the section open.
        battle.Profiler.endMethod("gaiCommandBuilding");
    }
}
