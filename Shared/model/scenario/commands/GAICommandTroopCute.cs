/*
 * Starts the staggered arrival of a side's units in an area. execute packs the area, offsets,
 * direction, base and delay into a TroopCute and hands it with the unit sets to SideAct.beginDrop,
 * which takes over from there. Before that, verifyVariables checks the geometry against the map
 * and the unit sets against the side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopCute : GAICommand
{
    public override int EntityType => 1157;

    public sbyte Base { get; set; }
    public sbyte Caravan { get; set; }
    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Innerdelay { get; set; }
    public short Orient { get; set; }
    public GAIUnitSet[] Units { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTroopCute copy = (GAICommandTroopCute)base.cloneMe();
        // The unit sets sit in an array, so the copy needs this step besides the base clone.
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    /// <summary>
    /// Gives callers that hold a plain GAICommand the base this command is meant for.
    /// </summary>
    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y, W, H);
        GAICheck.that(Dx >= 0, "Invalid (too few) dx = ", Dx);
        // Offsets run from 0 to one below the map size: on a map 200 wide, 199 passes and 200 does
        // not. The same holds for Dy and the height.
        GAICheck.that(Dx < battle.Map.MapW, "Invalid (too much) dx = ", Dx);
        GAICheck.that(Dy >= 0, "Invalid (too few) dy = ", Dy);
        GAICheck.that(Dy < battle.Map.MapH, "Invalid (too much) dy = ", Dy);
        GAICheck.that(W >= 1, "Invalid w = ", W);
        GAICheck.that(H >= 1, "Invalid h = ", H);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        // Only the eight multiples of 45 from 0 to 315 pass.
        GAICheck.that(Orient is >= 0 and < 360 && Orient % 45 == 0, "Invalid orient = ", Orient);
        GAICheck.that(Innerdelay >= 0, "Invalid (too few) innerdelay = ", Innerdelay);
        // The null check stands before GAICheck.units, which is given the array to examine.
        GAICheck.present(Units, "Invalid units. They are null!");
        GAICheck.units(battle, battle.Sides[SideId], Units);
        return -1;
    }

    /// <summary>The units come one by one in the following ticks.</summary>
    public override void execute(Battle battle)
    {
        // Caravan turns into a flag here, with any value other than 0 meaning true.
        var drop = new TroopCute
        {
            X = X,
            Y = Y,
            W = W,
            H = H,
            Dx = Dx,
            Dy = Dy,
            Orient = Orient,
            Base = Base,
            Caravaned = Caravan != 0,
            Innerdelay = Innerdelay,
        };
        SideAct.beginDrop(battle, battle.Sides[SideId], drop, Units);
    }
}
