/*
 * Checks a launch order step by step, from the side and its missiles to the target cell and the
 * fog, and starts the launch once all of them pass. When several checks would fail, the first one
 * decides the reason that is reported.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Launches a missile at a point, given in hundredths of a cell.</summary>
public partial class AICommNuclearLaunch : AIComm
{
    public const int NUCLEAR_REJECTED_NO_MISSILE = 0;
    public const int NUCLEAR_REJECTED_DARKED = 1;
    public const int NUCLEAR_REJECTED_NO_ENERGY = 2;
    public const int NUCLEAR_REJECTED_NOT_TARGETED = 3;

    public override int Type => 5501;

    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        if (side.Missiles.Count == 0)
        {
            return reject(battle, side, NUCLEAR_REJECTED_NO_MISSILE, ERROR_NC_NUCLEAR_NO_READY);
        }

        // Adding 50 rounds to the nearest cell for the checks: 149 becomes 199 / 100 = 1, and 150
        // becomes 2. The launch itself gets X and Y unrounded.
        int x = (X + 50) / 100;
        int y = (Y + 50) / 100;
        if (!CheckAndCalc.isInside(battle.Map, x, y))
        {
            return reject(battle, side, NUCLEAR_REJECTED_NOT_TARGETED, ERROR_INVALID_COORDINATE);
        }

        // A cell that is set in the alliance's Dark map may be targeted; one that is not set
        // counts as covered.
        if (!FogAct.isSet(battle.Alliances[side.Alliance].Dark, x, y))
        {
            return reject(battle, side, NUCLEAR_REJECTED_DARKED, ERROR_NC_NUCLEAR_FOG_COVERED);
        }

        SideAct.nuclearLaunchStart(battle, side, X, Y);
        return SUCCESS;
    }

    /// <summary>
    /// The result code goes back for whichever side was refused, but the reason is announced just
    /// for the battle's own side.
    /// </summary>
    private static short reject(Battle battle, BattleSide side, int reason, short result)
    {
        if (side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandBuildingNuclearLaunchRejected(reason);
        }

        return result;
    }
}
