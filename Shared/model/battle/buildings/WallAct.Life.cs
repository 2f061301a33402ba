namespace com.stonecrow.vyr.entities.battle;

/// <summary>The rules of walls: buildings of one cell that need no power and only stand in the way.</summary>
public static partial class WallAct
{
    private const int Below = 1;
    private const int Left = 2;
    private const int Right = 4;
    private const int Above = 8;

    /// <summary>Puts a wall on the map. Units on its cell are moved as for a building.</summary>
    /// <param name="buType">Only for a side without a wall type of its own.</param>
    /// <param name="state"><c>STATE_BUILDING</c> to have it built.</param>
    /// <param name="preId">The request that the view waits for, or 0.</param>
    public static Wall createWall(
        Battle battle, BattleSide side, BuildingType buType, int x, int y, sbyte state, sbyte baseNo, bool deploy, int preId)
    {
        BuildingType type = wallTypeOf(side) ?? buType;
        BuildingLevelType level = type.Levels[0];
        var wall = new Wall
        {
            Id = battle.grantNextDynId(),
            Side = side,
            Alliance = side.Alliance,
            Base = baseNo,
            WallType = type,
            X = (short)x,
            Y = (short)y,
            State = state,
            Deploy = deploy,
            Connected = 1,
            Life = level.Life,
            Visible = BuildingAct.visibleToOwner(battle, side),
        };
        BuildingAct.setCollider(wall.Collider, type, x, y);
        side.Walls.Add(wall);
        battle.Dynamics[wall.Id] = wall;
        BuildingAct.takeFootprint(battle, wall, x, y, 1, 1);

        bool built = state != Building.STATE_BUILDING;
        BuildingAct.addCommandBuildingCreate(
            battle, wall, preId, BuildingAct.constructionKind(built, deploy), false, false, battle.GlobalTick,
            deploy ? side.DeployConstrTime : BuildingAct.constructionTicks(level, 0), BuildingAct.visibleToOwn(battle, side), 0);
        if (built)
        {
            battle.CommandAdd.addCommandBuildingProcessCompleted(wall);
        }

        battle.CommandAdd.addCommandBuildingOccupationChanged(wall, Unit.OCCUPATION_GROUND);
        return wall;
    }

    public static void processConstruction(Battle battle, Wall wall)
    {
        wall.TickConstr++;
        int duration = wall.Deploy
            ? wall.Side.DeployConstrTime
            : BuildingAct.constructionTicks(wall.WallType.Levels[0], 0);
        battle.CommandAdd.addCommandBuildingProgress(wall, Battle.progress(wall.TickConstr, duration));
        if (wall.TickConstr >= duration)
        {
            wall.State = Building.STATE_ACTIVE;
            battle.CommandAdd.addCommandBuildingProcessCompleted(wall);
        }
    }

    /// <summary>Gives back the life that is due since the last damage.</summary>
    public static void regenerate(Battle battle, Wall wall)
    {
        BuildingLevelType level = wall.WallType.Levels[0];
        int period = BuildingAct.regenerationPeriod(level, wall.Side);

        // The life of a wall has 16 bits, whatever its type promises.
        int full = Math.Min(level.Life, short.MaxValue);
        while (battle.GlobalTick >= wall.RegenerateNextTick && wall.Life < full)
        {
            wall.Life++;
            wall.LifeChanged = true;
            (wall.RegenerateNextTick, wall.RegenerateNextMillitick) =
                UnitAct.advance(wall.RegenerateNextTick, wall.RegenerateNextMillitick, period);
        }
    }

    /// <summary>Lets a wall fall whose life the caller has set to -1.</summary>
    public static void destroyWall(Battle battle, Wall wall, bool manualRemove)
    {
        wall.Destroyed = true;
        battle.CommandAdd.addCommandBuildingDestroy(wall, BuildingAct.destroyKind(manualRemove), null);
    }

    /// <summary>One tick in the ruins of a wall; at their end its cell is free.</summary>
    public static void processDying(Battle battle, Wall wall)
    {
        wall.Life--;
        if (wall.Life >= -Battle.DIE_LENGTH)
        {
            return;
        }

        wall.Life = 0;
        BuildingAct.freeFootprint(battle, wall.X, wall.Y, 1, 1);
        battle.Dynamics.Remove(wall.Id);
        BuildingAct.checkBuDestroyedAndErase(battle, wall);
    }

    /// <summary>Notes on which sides of the wall there are others.</summary>
    public static void setWallNeighbor(Battle battle, Wall wall) =>
        wall.Neighbor = (sbyte)((isWall(battle, wall.X, wall.Y + 1) ? Below : 0)
            | (isWall(battle, wall.X - 1, wall.Y) ? Left : 0)
            | (isWall(battle, wall.X + 1, wall.Y) ? Right : 0)
            | (isWall(battle, wall.X, wall.Y - 1) ? Above : 0));

    private static bool isWall(Battle battle, int x, int y) =>
        CheckAndCalc.isInside(battle.Map, x, y) && battle.Map.Cells[y][x].Dynamic is Wall;

    private static BuildingType wallTypeOf(BattleSide side)
    {
        foreach (BuildingType type in side.BuTypes.Values)
        {
            if (type.Type == BuildingType.BU_TYPE_WALL)
            {
                return type;
            }
        }

        return null;
    }
}
