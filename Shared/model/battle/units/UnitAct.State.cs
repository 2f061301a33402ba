namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Sends the unit to a cell. Its reach is known at once, and one that is there already stops.</summary>
    public static void setUnObjXY(Battle battle, Unit un, int x, int y)
    {
        un.ObjX = (short)x;
        un.ObjY = (short)y;
        setUnDistanceAndUndergo(battle, un);
    }

    /// <summary>Makes the unit guard a cell.</summary>
    public static void setDefend(Battle battle, Unit un, int x, int y)
    {
        un.Patrol = un.PatrolDefend;
        Coordinate point = un.Patrol.Points[0];
        point.X = x * 100;
        point.Y = y * 100;
        un.PatrolPos = 0;
    }

    /// <summary>Sets the task that the view shows.</summary>
    public static void setUnTaskVisual(Battle battle, Unit un, sbyte task)
    {
        if (task != un.TaskVisual && (un.Side == battle.OwnSide || battle.CommandAdd.GlobalVisible))
        {
            battle.CommandAdd.addCommandUnitTask(un, task);
        }

        un.TaskVisual = task;
    }

    /// <summary>Brings the speed up to date; with cutPath the rest of the way is planned anew.</summary>
    public static void adjustUnSpeed(Battle battle, Unit un, bool cutPath)
    {
        un.SpeedCurr = calcUnitSpeed(battle, un, un.WalkInForest);
        if (cutPath && un.PathPos < un.PathLen)
        {
            PathAct.cutPath(battle, un, un.PathTick[un.PathPos]);
        }
    }

    private static void setInForest(Unit un, sbyte pass)
    {
        un.InForest = pass == BattleCell.PASS_FOREST;
        un.SniperInForest = un.InForest && un.UnType.Spec == UnitType.SPEC_SNIPER;
    }

    /// <summary>Adapts a ground or water unit to the terrain of the cell it has come to.</summary>
    private static void enterTerrain(Battle battle, Unit un, sbyte pass)
    {
        setInForest(un, pass);
        un.calcSightCurr();
        sbyte occupation = pass == BattleCell.PASS_WATER ? Unit.OCCUPATION_WATER : Unit.OCCUPATION_GROUND;
        if (un.UnType.Spec != UnitType.SPEC_SUBMARINE && un.Occupation != occupation)
        {
            un.Occupation = occupation;
            battle.CommandAdd.addCommandUnitOccupationChanged(un, occupation);
        }
    }
}
