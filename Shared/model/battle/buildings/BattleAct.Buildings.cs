/*
 * Runs the tick of buildings and walls in a battle, and turns the turrets of units and buildings.
 * buildingsThink and wallsThink go through the sides in order and give each building or wall its
 * turn: first what other alliances see of it, then dying, mines, reports and upkeep. Life carries
 * the state: above zero is alive, below zero is dying and zero is gone. Visible holds what each
 * alliance last knew, and the view learns of changes through CommandAdd.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// Ticks between two decisions; air defences and naval turrets decide more often than other
    /// buildings.
    /// </summary>
    private const int ThinkIntervalDefence = 3;
    private const int ThinkInterval = 10;

    /// <summary>Tells the view the life of a building or a wall, unless only others see it now.</summary>
    public static void addCommandBuildingHealthChanged(Battle battle, IBuilding building, int health)
    {
        if (battle.FogReplay == Battle.FOG_REPLAY_OFF
            || building.Visible[battle.OwnSide.Alliance] == Building.VISIBLE_TRUE)
        {
            battle.CommandAdd.addCommandBuildingHealthChanged(building, health);
        }
    }

    /// <summary>Lets every building of every side build, train, shoot and heal.</summary>
    public static void buildingsThink(Battle battle)
    {
        int tick = battle.GlobalTick;
        foreach (BattleSide side in battle.SidesOrdered)
        {
            // The equality makes this happen on one tick only, and tick 0 is left out, so a
            // DeployUntilTick of 0 announces nothing.
            if (side == battle.OwnSide && tick > 0 && tick == side.DeployUntilTick)
            {
                battle.CommandAdd.addCommandSideDeployModeChanged(side, false, 0);
            }

            foreach (Building bu in side.Buildings)
            {
                // Dying buildings, with a life below zero, still get their turn, so that
                // processDying can go on.
                if (bu != null && bu.Life != 0)
                {
                    confirmAlive(side, bu);
                    buildingThink(battle, bu);
                }
            }
        }
    }

    public static void wallsThink(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            List<Wall> walls = side.Walls;
            int count = walls.Count;
            // A removal moves the next wall to index i, so i advances only when the wall stays. As
            // count is taken at the start, walls appended during the pass wait for the next one.
            for (int i = 0; i < count;)
            {
                if (walls[i].Life == 0)
                {
                    walls.RemoveAt(i);
                    count--;
                    continue;
                }

                wallThink(battle, walls[i]);
                i++;
            }
        }
    }

    /// <summary>Turns the turrets of units and buildings towards their targets.</summary>
    public static void weaponsRotate(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            foreach (Unit un in side.Units)
            {
                // A stun includes its last tick: with StunnedUntilTick 50 the turret turns again
                // at 51.
                if (un != null && un.Life >= 1 && un.StunnedUntilTick < battle.GlobalTick && un.Weapons != null)
                {
                    rotateWeapons(battle, un);
                }
            }

            foreach (Building bu in side.Buildings)
            {
                if (bu != null && bu.Life >= 1 && bu.Energy != 0 && bu.StunnedUntilTick < battle.GlobalTick && bu.Weapons != null)
                {
                    rotateWeapons(battle, bu);
                }
            }
        }
    }

    private static void confirmAlive(BattleSide side, Building bu)
    {
        if (side.Alive == BattleAlliance.ALIVE_UNKNOWN)
        {
            side.Alive = BattleAlliance.ALIVE_OK;
        }

        // The result doesn't depend on the order of the buildings: a headquarters sets ALIVE_OK
        // over any value, and others set ALIVE_NO_HQ only over ALIVE_UNKNOWN.
        if (bu.BuType.Type == BuildingType.BU_TYPE_HQ)
        {
            side.AliveBu = BattleAlliance.ALIVE_OK;
        }
        else if (side.AliveBu == BattleAlliance.ALIVE_UNKNOWN)
        {
            side.AliveBu = BattleAlliance.ALIVE_NO_HQ;
        }
    }

    private static void buildingThink(Battle battle, Building bu)
    {
        // Visibility is refreshed on even ticks, ahead of the checks for dying and stun, so that
        // these don't freeze what others see.
        if ((battle.GlobalTick & 1) == 0)
        {
            lookAtBuilding(battle, bu);
        }

        if (bu.Life < 0)
        {
            BuildingAct.processDying(battle, bu);
            return;
        }

        if (!bu.MinesChecked)
        {
            BuildingAct.explodeMines(battle, bu);
        }

        if (bu.StunnedUntilTick >= battle.GlobalTick)
        {
            return;
        }

        // Reports only on ticks that match the id in the bits of ReportPhases, which spreads the
        // reports of different buildings. LifeChanged stays set until then, so several changes go
        // out as one.
        if (bu.LifeChanged && ((battle.GlobalTick ^ bu.Id) & ReportPhases) == 0)
        {
            addCommandBuildingHealthChanged(battle, bu, bu.Life);
            bu.LifeChanged = false;
        }

        if (bu.Queue != null)
        {
            BuildingAct.processUnitMoveOut(battle, bu);
        }

        work(battle, bu);
        if (bu.Active && maintain(battle, bu))
        {
            return;
        }

        // Think is compared with the low byte of the tick, and both wrap alike: at tick 125 it
        // becomes 125 + 10 = 135, stored as -121, which is also (sbyte)135. It moves on only after
        // work, which tests the same equality.
        if (bu.Think == (sbyte)battle.GlobalTick)
        {
            bool defence = bu.BuType.Type is BuildingType.BU_TYPE_AIR_DEFENCE or BuildingType.BU_TYPE_NAVAL_TURRET;
            bu.Think += (sbyte)(defence ? ThinkIntervalDefence : ThinkInterval);
        }
    }

    private static void work(Battle battle, Building bu)
    {
        bool active = bu.State == Building.STATE_ACTIVE;
        if (bu.Energy < 1)
        {
            // Without energy an active building only runs the no-energy step of its weapons;
            // training, firing and warning are left out.
            if (active && bu.Weapons != null)
            {
                BuildingAct.processWeaponsNoEnergy(battle, bu);
            }

            return;
        }

        if (active && bu.Queue != null)
        {
            BuildingAct.processUnitTrain(battle, bu);
        }

        if (active && bu.Weapons != null)
        {
            BuildingAct.processWeapons(battle, bu);
        }

        // Warns on the think ticks of the building, not on each tick after an attack.
        if (bu.Attacked != null && bu.Think == (sbyte)battle.GlobalTick)
        {
            BuildingAct.warnNearbyFriends(battle, bu);
        }
    }

    /// <summary>Repairs, heals and builds on. True for a building that is still being set up, which decides nothing yet.</summary>
    private static bool maintain(Battle battle, Building bu)
    {
        if (bu.Repair != null)
        {
            BuildingAct.processRepair(battle, bu);
        }

        if (bu.Life < bu.BuType.Levels[bu.Upg].Life)
        {
            BuildingAct.regenerate(battle, bu);
        }

        if (bu.State == Building.STATE_BUILDING)
        {
            BuildingAct.processConstruction(battle, bu);
            return true;
        }

        if (bu.State == Building.STATE_UPGRADE)
        {
            BuildingAct.processUpgrade(battle, bu);
        }

        return false;
    }

    private static void lookAtBuilding(Battle battle, Building bu)
    {
        bool watched = battle.CommandAdd.OB;
        for (int i = 0; i < battle.AllianceCount; i++)
        {
            if (i == bu.Alliance)
            {
                continue;
            }

            BattleAlliance alliance = battle.Alliances[i];
            // VisibleUntilTick overrides the fog while it lies ahead of the current tick.
            sbyte seen = bu.VisibleUntilTick[i] > battle.GlobalTick ? Building.VISIBLE_TRUE : look(alliance, bu);
            if (seen == Building.VISIBLE_TRUE)
            {
                // Remembers the level last seen, so an upgrade out of sight stays unknown to that
                // alliance.
                bu.UpgFogged[i] = bu.Upg;
            }

            sbyte before = bu.Visible[i];
            // Two cases keep the old state. Explored ground alone doesn't reveal a building, so
            // fogged after unseen stays unseen; and a dying building changes its state only when
            // it is in view now.
            if ((seen != Building.VISIBLE_FOGGED || before != Building.VISIBLE_FALSE)
                && (seen == Building.VISIBLE_TRUE || bu.Life > 0))
            {
                if (i == battle.OwnSide.Alliance && seen != before && !watched)
                {
                    showBuilding(battle, alliance, bu, before, seen);
                }

                bu.Visible[i] = seen;
            }

            // An observer is told for each alliance on each pass, whether something changed or
            // not.
            if (watched)
            {
                showToObserver(battle, alliance, bu, bu.Visible[i], seen);
            }
        }
    }

    private static sbyte look(BattleAlliance alliance, Building bu)
    {
        // A set bit in Fog means a tile in view now, and one in Dark a tile known from before. One
        // tile in view is enough for the whole building, so a 2 by 2 building with a single
        // visible corner gives VISIBLE_TRUE.
        sbyte seen = Building.VISIBLE_FALSE;
        for (int x = bu.X; x < bu.X + bu.BuType.W; x++)
        {
            for (int y = bu.Y; y < bu.Y + bu.BuType.H; y++)
            {
                if (FogAct.isSet(alliance.Fog, x, y))
                {
                    return Building.VISIBLE_TRUE;
                }

                if (FogAct.isSet(alliance.Dark, x, y))
                {
                    seen = Building.VISIBLE_FOGGED;
                }
            }
        }

        return seen;
    }

    private static void showToObserver(Battle battle, BattleAlliance alliance, Building bu, sbyte before, sbyte seen)
    {
        // Own buildings, those in view and, with GlobalVisible, the rest are reported as fully
        // visible; otherwise the state found goes out.
        bool shown = bu.Alliance == battle.OwnSide.Alliance || seen == Building.VISIBLE_TRUE || battle.CommandAdd.GlobalVisible;
        if (shown)
        {
            showBuilding(battle, alliance, bu, before, Building.VISIBLE_TRUE);
        }
        else
        {
            BuildingAct.addCommandBuildingVisible(battle, bu, seen);
        }
    }

    /// <summary>What comes into view takes the place of what was remembered there.</summary>
    private static void showBuilding(Battle battle, BattleAlliance alliance, IBuilding building, sbyte before, sbyte seen)
    {
        // Clears the remembered buildings before the new one is announced. The cast requires each
        // IBuilding that gets here to be a Dynamic.
        if (seen == Building.VISIBLE_TRUE && before == Building.VISIBLE_FALSE)
        {
            BuildingAct.clearFoggedBuIntersections(battle, alliance, (Dynamic)building);
        }

        BuildingAct.addCommandBuildingVisible(battle, building, seen);
    }

    private static void wallThink(Battle battle, Wall wall)
    {
        if ((battle.GlobalTick & 1) == 0)
        {
            lookAtWall(battle, wall);
        }

        if (wall.Life < 0)
        {
            WallAct.processDying(battle, wall);
            return;
        }

        if (!wall.MinesChecked)
        {
            WallAct.explodeMines(battle, wall);
        }

        if (wall.LifeChanged && ((battle.GlobalTick ^ wall.Id) & ReportPhases) == 0)
        {
            addCommandBuildingHealthChanged(battle, wall, wall.Life);
            wall.LifeChanged = false;
        }

        // A wall without a connection gets no repair, healing or construction, though the steps
        // above still run.
        if (wall.Connected <= 0)
        {
            return;
        }

        if (wall.Repair != null)
        {
            BuildingAct.processRepair(battle, wall);
        }

        if (wall.Life < wall.WallType.Levels[0].Life)
        {
            WallAct.regenerate(battle, wall);
        }

        if (wall.State == Building.STATE_BUILDING)
        {
            WallAct.processConstruction(battle, wall);
        }
    }

    private static void lookAtWall(Battle battle, Wall wall)
    {
        for (int i = 0; i < battle.AllianceCount; i++)
        {
            if (i == wall.Alliance)
            {
                continue;
            }

            BattleAlliance alliance = battle.Alliances[i];
            // A wall is looked up by a single tile, so it needs no loop like the one in look.
            sbyte seen = FogAct.isSet(alliance.Fog, wall.X, wall.Y) ? Building.VISIBLE_TRUE
                : FogAct.isSet(alliance.Dark, wall.X, wall.Y) ? Building.VISIBLE_FOGGED
                : Building.VISIBLE_FALSE;
            sbyte before = wall.Visible[i];
            if (seen == Building.VISIBLE_FOGGED && before == Building.VISIBLE_FALSE)
            {
                continue;
            }

            if (i == battle.OwnSide.Alliance && seen != before)
            {
                showBuilding(battle, alliance, wall, before, seen);
            }

            wall.Visible[i] = seen;
        }
    }

    private static void rotateWeapons(Battle battle, Unit un)
    {
        for (int i = 0; i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            // A parabolic bombarding weapon keeps its OrientDest here. FlagShoot has a bit for
            // each weapon: 5, or 101 in binary, means that weapons 0 and 2 fire.
            if (aims(un.FlagShoot, i, weapon) && weapon.WeType.Type != WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC)
            {
                weapon.OrientDest = CheckAndCalc.calcFireOrient(battle, un, i + 1);
            }

            // Tested apart from firing, so a turret still finishes its turn towards the last
            // OrientDest.
            if (weapon.Orient != weapon.OrientDest)
            {
                UnitAct.rotate(battle, un, i + 1);
            }
        }
    }

    private static void rotateWeapons(Battle battle, Building bu)
    {
        for (int i = 0; i < bu.Weapons.Count; i++)
        {
            Weapon weapon = bu.Weapons[i];
            // Buildings pass the plain index on, whereas the version for units passes i + 1.
            if (aims(bu.FlagShoot, i, weapon))
            {
                weapon.OrientDest = CheckAndCalc.calcFireOrientBu(battle, bu, i);
            }

            if (weapon.Orient != weapon.OrientDest)
            {
                BuildingAct.rotate(battle, bu, i);
            }
        }
    }

    /// <summary>Only a turret that turns full circle follows its target while it fires.</summary>
    private static bool aims(sbyte flagShoot, int index, Weapon weapon) =>
        (flagShoot & (1 << index)) != 0 && weapon.WeType.RotateDiap == 180;
}
