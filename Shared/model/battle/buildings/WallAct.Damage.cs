namespace com.stonecrow.vyr.entities.battle;

public static partial class WallAct
{
    /// <summary>Damages the wall by a shot or its explosion.</summary>
    /// <param name="perc">The share of the full damage that reaches the wall.</param>
    public static void generateShotDamage(Battle battle, Wall wall, Bullet b, int perc, bool preciseHit)
    {
        if (wall.Life > 0)
        {
            int damage = BuildingAct.calcShotDamage(battle, b, null, wall, perc, preciseHit);
            generateBasicDamage(battle, wall, damage, 0, null, b.Side);
        }
    }

    /// <summary>Damages the wall by the blast of a mine.</summary>
    public static void generateMineDamage(Battle battle, Wall wall, Mine m, int perc)
    {
        if (wall.Life > 0)
        {
            int damage = CheckAndCalc.calcBasicDamage(battle, null, m, null, null, wall, perc);
            generateBasicDamage(battle, wall, damage, 0, null, m.Side);
        }
    }

    /// <summary>Takes life from the wall, which falls at its end.</summary>
    /// <param name="shellType">Has no effect.</param>
    /// <param name="subj">Has no effect.</param>
    /// <param name="side">Who is credited.</param>
    public static void generateBasicDamage(Battle battle, Wall wall, int damage, short shellType, Dynamic subj, BattleSide side)
    {
        BattleSide owner = wall.Side;
        wall.Life = BuildingAct.lifeAfter(battle, wall.Life, damage);
        wall.RegenerateNextTick = battle.GlobalTick + owner.RegenerationDelay;
        wall.RepairDelayTick = battle.GlobalTick + owner.RepairDelay;
        battle.CommandAdd.addCommandBuildingDamage(wall, damage);
        BattleAct.addCommandBuildingHealthChanged(battle, wall, wall.Life);
        if (wall.Life < 1)
        {
            wall.Life = -1;
            destroyWall(battle, wall, false);
            BuildingAct.creditPoints(owner, side, wall.WallType.Levels[0].Score);
        }
    }

    /// <summary>Sets off an enemy mine on which the wall was set, and removes a friendly one.</summary>
    public static void explodeMines(Battle battle, Wall wall)
    {
        Mine m = battle.Map.Cells[wall.Y][wall.X].Mine;
        if (m == null)
        {
            return;
        }

        if (m.Alliance != wall.Alliance)
        {
            generateMineDamage(battle, wall, m, 100);
        }

        BuildingAct.removeMineUnder(battle, wall, m);
    }
}
