/*
 * Applies script settings to side SideId. The win delay goes to the alliance of that side; the
 * per-base arrays are touched only for an open bot that is also battle.Info.Side, and only for a
 * setting equal to ENERGY_CP_BASE_SPLIT.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSettings : GAICommand
{
    public override int EntityType => 1153;

    public sbyte Cp { get; set; }
    public sbyte Energy { get; set; }
    public short WinDelay { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(WinDelay >= 0, "Invalid winDelay = ", WinDelay);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        battle.Alliances[side.Alliance].WinDelay = WinDelay;
        if (side.PlayerType != BattleSide.PLAYER_TYPE_BOT_OPEN || SideId != battle.Info.Side)
        {
            return;
        }

        // A missing building list counts as zero bases, which gives empty arrays below instead of
        // a failure.
        int bases = battle.Gai.Buildings?.Count ?? 0;
        if (Energy == BattleSide.ENERGY_CP_BASE_SPLIT)
        {
            // New arrays must be in place before the two SideAct calls, which work on this side.
            side.EnergySupplyBase = new int[bases];
            side.EnergyDemandBase = new int[bases];
            SideAct.calcEnergySupply(battle, side);
            SideAct.calcEnergyDemand(battle, side);
        }

        if (Cp == BattleSide.ENERGY_CP_BASE_SPLIT)
        {
            side.CpBase = new int[bases];
            SideAct.setHQUnits(battle, side);
        }
    }
}
