/*
 * Sets where a base gathers, separately for land and water. The kind of the target cell decides
 * which of the two changes, both in the stored base info and in the rally points of the base's
 * buildings.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGatherPoint : GAICommand
{
    public override int EntityType => 1126;

    public sbyte Base { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        // Returns the base itself, where most of the neighbouring commands return -1.
        return Base;
    }

    public override void execute(Battle battle)
    {
        // Rows come first in the cell table, so Y is the outer index.
        bool water = battle.Map.Cells[Y][X].Pass == BattleCell.PASS_WATER;
        if (SideId == battle.Info.Side)
        {
            GAIInfoBase info = battle.Info.Bases[Base];
            info.GatherWater = water ? this : info.GatherWater;
            info.GatherLand = water ? info.GatherLand : this;
        }

        foreach (Building bu in battle.Sides[SideId].Buildings)
        {
            // A water cell moves the rally point of shipyards, a land cell that of the other
            // buildings. Empty places in the list are skipped.
            if (bu != null && bu.Base == Base && (bu.BuType.Type == BuildingType.BU_TYPE_SHIPYARD) == water)
            {
                bu.RallyX = (short)X;
                bu.RallyY = (short)Y;
            }
        }
    }
}
