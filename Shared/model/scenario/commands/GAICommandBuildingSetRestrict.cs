/*
 * Passes an area that restricts where buildings are set on to battle.CommandAdd, after a check of
 * its first cell and its size.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingSetRestrict : GAICommand
{
    public override int EntityType => 1106;

    public short H { get; set; }
    public short W { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(W >= 1, "Invalid w = ", W);
        // A height of 0 is allowed, as in GAICheck.area, where it stands for a circle; W and H are
        // not compared with the map size.
        GAICheck.that(H >= 0, "Invalid h = ", H);
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandBuildingSetRestrict(X, Y, W, H);
}
