/*
 * Places a building of a side in one of its bases, either active or still being built.
 * verifyVariables tests type, level, place, angle and exit against the battle. execute leaves the
 * placing itself to GAIAct.placeBuilding, within a profiler section.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuilding : GAICommand
{
    public override int EntityType => 1104;

    public short Angle { get; set; }
    public sbyte Base { get; set; }
    public sbyte Level { get; set; }
    public sbyte State { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        BuildingType type = GAICheck.building(battle, battle.Sides[SideId], TypeId, Level, X, Y, Angle);
        // A building for which findExit gives no exit passes; otherwise the exit for this place
        // and angle has to be fit, or units could not get out.
        GAICheck.that(
            BuildingSite.findExit(type, X, Y, Angle) is not { } exit || BuildingSite.isExitFit(battle, type, exit),
            "Nothing can leave the building with angle = ", Angle);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiCommandBuilding");
        // Only State 0 gives an active building; any other value, even a negative one, gives one
        // under construction.
        sbyte state = State == 0 ? Building.STATE_ACTIVE : Building.STATE_BUILDING;
        GAIAct.placeBuilding(battle, battle.Sides[SideId], TypeId, X, Y, Level, Angle, state, Base);
        battle.Profiler.endMethod("gaiCommandBuilding");
    }
}
