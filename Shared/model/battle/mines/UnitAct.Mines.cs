namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>A new mine, laid or only planned. Its own alliance sees it at once.</summary>
    internal static Mine createMine(Battle battle, BattleSide side, MineType type, int x, int y, bool laid)
    {
        bool visible = isOwnAlliance(battle, side.Alliance) || battle.CommandAdd.GlobalVisible;
        var mine = new Mine
        {
            Id = battle.grantNextDynId(),
            Type = type,
            Side = side,
            Alliance = side.Alliance,
            Life = type.Life,
            X = x,
            Y = y,
            Visible = visible,
            Shown = visible,
        };
        if (visible)
        {
            battle.CommandAdd.addCommandMineCreate(mine, laid);
        }

        return mine;
    }

    public static void addMineToHash(Battle battle, Mine m)
    {
        if (m.Hashed)
        {
            return;
        }

        ref Mine head = ref mineBucket(battle, m);
        m.Next = head;
        head = m;
        m.Hashed = true;
    }

    public static void eraseMineFromHash(Battle battle, Mine m)
    {
        if (!m.Hashed)
        {
            return;
        }

        m.Hashed = false;
        ref Mine head = ref mineBucket(battle, m);
        if (head == m)
        {
            head = m.Next;
            return;
        }

        Mine before = head;
        while (before != null && before.Next != m)
        {
            before = before.Next;
        }

        if (before != null)
        {
            before.Next = m.Next;
        }
    }

    /// <summary>Takes a laid mine off the battlefield. The view is told by the caller, who knows why.</summary>
    public static void removeMine(Battle battle, Mine mine)
    {
        battle.Map.Cells[mine.Y][mine.X].Mine = null;
        battle.Alliances[mine.Alliance].Mines.Remove(mine);
        eraseMineFromHash(battle, mine);
    }

    /// <summary>Damages a mine by a blast; friendly ones do half. At the end of its life it explodes.</summary>
    public static void damageMine(Battle battle, Mine m, Bullet b, int perc)
    {
        if (m.Life < 1)
        {
            return;
        }

        int damage = perc * b.WeType.DamageMedium / (b.Alliance == m.Alliance ? 200 : 100);
        m.Life = (short)Math.Max(m.Life - damage, 0);
        if (m.Life < 1)
        {
            explode(battle, null, m);
        }
    }

    /// <summary>Sets a mine off.</summary>
    /// <param name="un">Who stepped on it, and may be of a kind that can't set it off; absent when it was shot at.</param>
    public static void explode(Battle battle, Unit un, Mine m)
    {
        if (un != null && !verifyMineDetonation(battle, un, m))
        {
            return;
        }

        ShotAct.generateMineImpact(battle, un, m);
        removeMine(battle, m);
        if (!m.Shown && FogAct.isSet(battle.Alliances[battle.OwnSide.Alliance].Fog, m.X, m.Y))
        {
            battle.CommandAdd.addCommandMineCreate(m, true);
            m.Shown = true;
        }

        if (m.Shown)
        {
            battle.CommandAdd.addCommandMineExplode(m);
        }
    }

    /// <summary>Whether the unit can set the mine off. A sweeper at work doesn't those it sweeps.</summary>
    public static bool verifyMineDetonation(Battle battle, Unit un, Mine m) =>
        un.Alliance != m.Alliance
        && (m.Type.Detonate & (1 << un.UnType.Category)) != 0
        && (un.Task != Unit.TASK_MINE_DETECTING || !isSpared(un, m));

    /// <summary>The mine under a unit between two cells goes off where the unit is nearest to its centre.</summary>
    public static void checkClosestMineForDetonation(Battle battle, Unit un)
    {
        int x = un.XLogic + 50;
        int y = un.YLogic + 50;
        BattleMap map = battle.Map;
        if (x <= -100 || y <= -100 || x / 100 >= map.MapW || y / 100 >= map.MapH)
        {
            return;
        }

        Mine m = map.Cells[y / 100][x / 100].Mine;
        if (m != null && verifyMineDetonation(battle, un, m))
        {
            int distance = CheckAndCalc.calcDistance(battle, m.X * 100 - un.XLogic, m.Y * 100 - un.YLogic);
            if (distance != 0 && (un.MineDistance < 0 || un.MineDistance >= distance))
            {
                un.MineDistance = distance;
                return;
            }

            explode(battle, un, m);
        }

        un.MineDistance = -1;
    }

    private static ref Mine mineBucket(Battle battle, Mine m) =>
        ref battle.MineHash[UnitsAround.bucket(m.Y, battle.Map.HashH)][UnitsAround.bucket(m.X, battle.Map.HashW)];

    private static bool isWaterMine(MineType type) => BattleAct.compareTypeId(type.Id, MineType.MINE_TYPE_WATER, false);

    private static bool isSpared(Unit un, Mine m) => un.UnType.Type switch
    {
        UnitType.UNIT_TYPE_CLAW => true,
        UnitType.UNIT_TYPE_FORTRESS => !isWaterMine(m.Type),
        UnitType.UNIT_TYPE_AMPHIBIAN => isWaterMine(m.Type),
        _ => false,
    };
}
