/*
 * Sets the gather area of the battle: a rectangle with a type, a subtype and the side it is meant
 * for. The battle holds a single one, so a later command replaces it, even if it comes from
 * another side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGatherArea : GAICommand
{
    public override int EntityType => 1125;

    public int H { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y, W, H);
        // Both sizes must be at least 1, so an area without extent is refused.
        GAICheck.that(W >= 1, "Invalid w = ", W);
        GAICheck.that(H >= 1, "Invalid h = ", H);
        GAICheck.that(Type >= 0, "Invalid type = ", Type);
        GAICheck.that(Subtype >= 0, "Invalid subtype = ", Subtype);
        return -1;
    }

    public override void execute(Battle battle) => battle.GatherArea = new GatherArea
    {
        X = X,
        Y = Y,
        W = W,
        H = H,
        Type = Type,
        Subtype = Subtype,
        Side = battle.Sides[SideId],
    };
}
