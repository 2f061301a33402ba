using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets artillery fire at a point, given in hundredths of a cell.</summary>
public partial class AICommUnitsBombard : AIComm
{
    /// <summary>How far beyond its reach a gun that can't move is still asked to fire.</summary>
    private const int Tolerance = 200;

    public override int Type => 5307;

    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, (X + 50) / 100, (Y + 50) / 100, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        EmptyTarget common = UnitAct.createGroundPoint(battle, X, Y);
        foreach (Unit un in units)
        {
            bool able = un.Life >= 1 && (un.stateType().Spec & UnitStateSpecType.SPEC_BOMBARD) != 0;
            EmptyTarget target = able ? chooseTarget(battle, un, common) : null;
            if (target != null)
            {
                UnitOrders.attack(battle, un, target, UnitTaskType.BOMBARD);
            }
        }

        return SUCCESS;
    }

    /// <summary>A gun that can't move fires as far towards the point as it reaches; absent when that is too short.</summary>
    private EmptyTarget chooseTarget(Battle battle, Unit un, EmptyTarget common)
    {
        UnitStateType state = un.stateType();
        if (state.Moving)
        {
            return common;
        }

        int x = un.X * 100;
        int y = un.Y * 100;
        int reach = state.UndergoOriginal[0];
        int distance = CheckAndCalc.calcDistance(battle, x - X, y - Y);
        if (distance <= reach)
        {
            return common;
        }

        return distance - reach > Tolerance
            ? null
            : UnitAct.createGroundPoint(
                battle, reach * (X - x) / distance * 99 / 100 + x, reach * (Y - y) / distance * 99 / 100 + y);
    }
}
