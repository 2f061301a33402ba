namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Every change of the task goes through here: sweepers walk more slowly.</summary>
    public static void setUnTask(Battle battle, Unit un, sbyte task)
    {
        sbyte before = un.Task;
        un.Task = task;
        if (task != before && (before == Unit.TASK_MINE_DETECTING || task == Unit.TASK_MINE_DETECTING))
        {
            adjustUnSpeed(battle, un, true);
        }
    }

    /// <summary>Ends the current task. Laying mines has an end of its own, and a patrol just gives way to the next order.</summary>
    public static void clearTask(Battle battle, Unit un)
    {
        switch (un.Task)
        {
            case Unit.TASK_MINE_DETECTING:
                clearMineDetectingTask(battle, un);
                break;
            case Unit.TASK_IMPLOSION:
                clearImplosionTask(battle, un);
                break;
            case Unit.TASK_LOADING:
                clearLoadingTask(battle, un);
                break;
            case Unit.TASK_TRANSPORT_LOAD:
                clearTransportLoadTask(battle, un);
                break;
            case Unit.TASK_TRANSPORT_UNLOAD:
                clearTransportUnLoadTask(battle, un);
                break;
        }
    }

    /// <summary>Ends all that a unit does for its side, before it dies or goes over to another one.</summary>
    internal static void endWork(Battle battle, Unit un)
    {
        if (isMineLayer(un) && un.MineLayingSets != null)
        {
            clearMineLayingTask(battle, un);
        }

        clearTask(battle, un);
    }

    /// <summary>Gives the unit another objective, with or without a target, and frees it from its group.</summary>
    internal static void redirect(Battle battle, Unit un, Dynamic target, int x, int y, sbyte forced, sbyte task)
    {
        un.Forced = forced;
        PathAct.cleanPath(battle, un, -1);
        un.calcObjWithClose(target);
        setUnObjXY(battle, un, x, y);
        setUnTask(battle, un, task);
        removeUnitFromAttack(battle, un);
    }

    internal static void halt(Battle battle, Unit un, sbyte forced)
    {
        un.DestX = -1;
        redirect(battle, un, null, un.X, un.Y, forced, Unit.TASK_WAIT);
    }

    /// <summary>Sends the unit to a cell where it is to work.</summary>
    internal static void sendToWork(Battle battle, Unit un, int x, int y, sbyte task, sbyte visual)
    {
        un.DestX = (short)x;
        un.DestY = (short)y;
        redirect(battle, un, null, x, y, 0, task);
        setUnTaskVisual(battle, un, visual);
    }

    private static void endTask(Battle battle, Unit un)
    {
        setUnTask(battle, un, Unit.TASK_WAIT);
        setUnTaskVisual(battle, un, UnitTaskType.NONE);
        if (battle.AlwaysDefend)
        {
            setDefend(battle, un, un.X, un.Y);
        }
    }

    /// <summary>The unit stops where it is and has no task.</summary>
    private static void halt(Battle battle, Unit un)
    {
        setUnTask(battle, un, Unit.TASK_WAIT);
        PathAct.cleanPath(battle, un, -1);
        setUnObjXY(battle, un, un.X, un.Y);
    }
}
