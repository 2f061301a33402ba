namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    private const int WithinCell = 99;

    /// <summary>Lets a unit that is between two cells answer a new order from where it is.</summary>
    internal static void startFastResponse(Battle battle, Unit un)
    {
        bool far = un.Dx is < -WithinCell or > WithinCell || un.Dy is < -WithinCell or > WithinCell;
        if (un.StepCur == 0 || (un.Flag & Unit.FLAG_JUMP) != 0 || un.Distance <= un.Undergo || far)
        {
            return;
        }

        un.FastResponseDx = un.Dx + (un.Slip == null ? 0 : un.Slip.TotalDx);
        un.FastResponseDy = un.Dy + (un.Slip == null ? 0 : un.Slip.TotalDy);
        if (un.AccelStage is AccelerateStage.ACCELERATE or AccelerateStage.TURN)
        {
            roll(battle, un);
        }

        un.FastResponseStage = FastResponse.WAIT_CALC_PATH;
    }

    /// <summary>A unit that starts or brakes needs some more way, the more the faster it is.</summary>
    private static void roll(Battle battle, Unit un)
    {
        int accelerate = un.stateType().Accelerate;
        int stage = un.AccelStage == AccelerateStage.ACCELERATE ? un.AccelPos : accelerate;
        Offset way = CheckAndCalc.calcVector(
            battle.MiscData, IntMath.Div(accelerate * 100, un.SpeedCurr) / 2, un.OrientVisual);
        int part = stage * (stage + 1) / 2;
        int whole = accelerate * (accelerate + 1) / 2;
        un.FastResponseDx = un.TotalDx + IntMath.Div(part * way.X, whole);
        un.FastResponseDy = un.TotalDy + IntMath.Div(part * way.Y, whole);
    }
}
