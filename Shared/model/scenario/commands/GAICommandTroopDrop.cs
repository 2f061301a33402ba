/*
 * Puts units of a side on the map at one place, all within a single execute call. Each unit set is
 * resolved to a unit type of the side, and as many units as its Count says are created at that
 * place for Base. Nuclear missiles are the exception: they go into the side's silos through
 * loadSilos and never appear as units here.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopDrop : GAICommand
{
    public override int EntityType => 1158;

    public sbyte Base { get; set; }
    public GAIUnitSet[] Units { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTroopDrop copy = (GAICommandTroopDrop)base.cloneMe();
        // Units is an array, so it is handled apart from the base clone.
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    /// <summary>
    /// Tells callers the base for which the units are created, without their knowing the command's
    /// type.
    /// </summary>
    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        // Must come before GAICheck.units, which receives the same array.
        GAICheck.present(Units, "Invalid units. They are null!");
        GAICheck.units(battle, battle.Sides[SideId], Units);
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiTroopDrop");
        Offset place = placeOf(battle, X, Y);
        BattleSide side = battle.Sides[SideId];
        foreach (GAIUnitSet set in Units)
        {
            // The type is looked up among the side's own UnTypes, so the same set can give
            // different units on different sides.
            UnitType type = BattleAct.getEntity(battle, side.UnTypes, set.Type, side);
            if (type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
            {
                // Count plays no part for missiles: a set of 1 and a set of 5 have the same
                // effect.
                loadSilos(battle, side, type);
                continue;
            }

            // A Count of 0 creates nothing, and all units of the set get the same coordinates.
            for (int i = 0; i < set.Count; i++)
            {
                UnitAct.createUnit(battle, null, side, type, place.X, place.Y, true, Base, false, -1, null);
            }
        }

        // Closes the section opened at the top, so an early return added above would have to call
        // it too.
        battle.Profiler.endMethod("gaiTroopDrop");
    }

    /// <summary>One missile is enough for all empty silos.</summary>
    private static void loadSilos(Battle battle, BattleSide side, UnitType missile)
    {
        foreach (Building bu in side.Buildings)
        {
            // The pattern also rejects null entries, so BuType is read only from an existing
            // building. Destroyed and occupied silos are passed over.
            if (bu is { Life: > 0, SiloOccupied: false } && bu.BuType.Type == BuildingType.BU_TYPE_NUCLEAR_SILO)
            {
                BuildingAct.loadMissile(battle, bu, missile);
            }
        }
    }
}
