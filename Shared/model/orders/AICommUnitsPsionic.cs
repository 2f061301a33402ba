using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends psionic units against whoever is at a cell.</summary>
public partial class AICommUnitsPsionic : AIComm
{
    public override int Type => 5310;

    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, X, Y, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        EmptyTarget target = UnitAct.createGroundPoint(battle, X * 100, Y * 100);
        foreach (Unit un in units)
        {
            if (obeys(un))
            {
                UnitOrders.attack(battle, un, target, UnitTaskType.NONE);
            }
        }

        return SUCCESS;
    }

    /// <summary>One that holds somebody, or is about to catch somebody, goes on with it.</summary>
    private static bool obeys(Unit un) =>
        un.Life >= 1 && un.UnType.Type == UnitType.UNIT_TYPE_PSIONIC
        && un.Energy > un.Side.PsionicAttackEnergy
        && un.UnitsCaught is not { Count: > 0 }
        && (un.Obj == null || un.Distance > un.Undergo);
}
