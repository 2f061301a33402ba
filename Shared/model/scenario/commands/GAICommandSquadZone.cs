/*
 * Defines the zone of one squad type for a side. execute builds a new SquadZone from the
 * properties and stores it in the side's Zones at index Type, so a later command for the same side
 * and type replaces the earlier zone.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSquadZone : GAICommand
{
    public override int EntityType => 1155;

    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Orient { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y, W, H);
        GAICheck.that(Dx >= 0, "Invalid (too few) dx = ", Dx);
        GAICheck.that(Dx < battle.Map.MapW, "Invalid (too much) dx = ", Dx);
        GAICheck.that(Dy >= 0, "Invalid (too few) dy = ", Dy);
        GAICheck.that(Dy <= battle.Map.MapH, "Invalid (too much) dy = ", Dy);
        GAICheck.that(W >= 1, "Invalid w = ", W);
        GAICheck.that(H >= 1, "Invalid h = ", H);
        // Leaves eight directions, 0, 45, 90 and so on up to 315. A value of 360 fails the range
        // and 30 fails the division.
        GAICheck.that(Orient is >= 0 and < 360 && Orient % 45 == 0, "Invalid orient = ", Orient);
        // Type serves as the index into Zones in execute, so it has to stay below
        // SQUAD_TYPE_COUNT.
        GAICheck.that(Type is >= SquadZone.SQUAD_TYPE_LAND and < SquadZone.SQUAD_TYPE_COUNT, "Invalid type = ", Type);
        return -1;
    }

    public override void execute(Battle battle) => battle.Sides[SideId].Zones[Type] = new SquadZone
    {
        X = X,
        Y = Y,
        W = W,
        H = H,
        Dx = Dx,
        Dy = Dy,
        Orient = Orient,
    };
}
