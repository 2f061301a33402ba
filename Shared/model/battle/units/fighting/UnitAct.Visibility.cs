/*
 * Works out for one unit which alliances see it and how the player's view shows it. setVisibility
 * first lets lookThroughFog enter a result for each alliance, then corrects it: a fogger wipes it
 * and contact restores part, while forest, camouflage and places off the map are tested against
 * nearby enemies. The methods pass one Sighting along, which writes into the unit's Visible array
 * unless only the view is to be told. reportVisible comes last and sends what differs from the
 * values last sent.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Who sees a unit depends on the fog of war first. Forest and foggers hide it from afar, its own camouflage from
/// whoever has no eye for it.
/// </remarks>
public static partial class UnitAct
{
    /// <summary>
    /// This only bounds the search; each unit found must still reach the place with its own OpenAir
    /// range.
    /// </summary>
    private const int AirSpotterRadius = 8;
    /// <summary>
    /// These two are indexes into the Opens ranges: submarines are looked up under water, all other
    /// units under ground.
    /// </summary>
    private const int OpensGround = 0;
    private const int OpensWater = 2;

    /// <summary>
    /// Decides which alliances see the unit and tells the view what the player sees of it. With cliented only the
    /// view is told.
    /// </summary>
    public static void setVisibility(Battle battle, Unit un, bool cliented)
    {
        // The mark is dropped on each call, and only cover can set it again, so it tells of the
        // latest pass alone.
        un.FoggedOnTick = -1;
        // Sighting is a struct, so it goes to the helpers by reference; a copy would lose the
        // changes they make to View.
        var sighting = new Sighting(battle, un, cliented);
        // An engaged weapon ends the hiding, even though the unit is still in the forest.
        bool hiding = un.InForest && un.FlagShoot == 0;
        // A negative Invisible means no camouflage; from 0 up, an enemy needs a greater Opens
        // value to find the unit.
        bool ordinary = un.stateType().Invisible < 0;
        bool seen = lookThroughFog(battle, un, hiding, ordinary, ref sighting);
        if (isCoveredByFogger(battle, un))
        {
            // Covering must come before the contact check, since it wipes the entries of all
            // enemies, including those next to the unit.
            sighting.cover(seen);
            if (seen)
            {
                revealByContact(battle, un, hiding, ref sighting);
            }
        }
        else if (seen && hiding)
        {
            revealByContact(battle, un, hiding, ref sighting);
            revealFromAir(battle, un, ref sighting);
        }
        else if (seen && (!ordinary || !CheckAndCalc.isInside(battle.Map, un.X, un.Y)))
        {
            // An ordinary unit on the map was settled by the fog already. Off the map there is no
            // fog cell to ask, so the sight ranges of enemies decide.
            revealToUnits(battle, un, ordinary, ref sighting);
            revealToBuildings(battle, un, ordinary, ref sighting);
        }

        reportVisible(battle, un, sighting.View, cliented);
    }

    /// <summary>What the player sees of the unit, as far as its state tells.</summary>
    public static sbyte getVisible(Battle battle, Unit un)
    {
        // Visible only knows yes or no, so a unit that was merely detected also gives VISIBLE_TRUE
        // here.
        if (un.Visible[battle.OwnSide.Alliance])
        {
            return Unit.VISIBLE_TRUE;
        }

        return un.FoggedOnTick >= 0 ? Unit.VISIBLE_HIDDEN : Unit.VISIBLE_FALSE;
    }

    /// <summary>Sets the first view of every alliance; false when none looks at the place of the unit.</summary>
    private static bool lookThroughFog(Battle battle, Unit un, bool hiding, bool ordinary, ref Sighting sighting)
    {
        // This stays only for the player's own alliance, which the loop skips; for an enemy unit
        // it is replaced when the loop comes to the player.
        sighting.View = ordinary && !hiding ? Unit.VISIBLE_TRUE : Unit.VISIBLE_HIDDEN;
        bool onMap = CheckAndCalc.isInside(battle.Map, un.X, un.Y);
        bool seen = false;
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            if (i == un.Alliance)
            {
                sighting.set(i, true);
                continue;
            }

            // The map test stands before the fog, which therefore is never read outside the map. A
            // hiding or off-map unit counts as looked at, so that the later checks get their turn.
            bool looks = hiding || !onMap || FogAct.isSet(battle.Alliances[i].Fog, un.X, un.Y);
            // A camouflaged unit in a cell free of fog gives looks true but visible false: it may
            // be found, but isn't seen yet.
            bool visible = looks && !hiding && onMap && ordinary;
            seen |= looks;
            sighting.set(i, visible);
            if (i == battle.OwnSide.Alliance)
            {
                sighting.View = visible ? Unit.VISIBLE_TRUE : Unit.VISIBLE_FALSE;
            }
        }

        if (sighting.View == Unit.VISIBLE_TRUE && un.InForest)
        {
            // Only a shot gives a unit in the forest away.
            sighting.View = Unit.VISIBLE_DETECTED;
        }

        return seen;
    }

    private static bool isCoveredByFogger(Battle battle, Unit un)
    {
        // Units in the air are never covered, even right above a fogger.
        if (!battle.FogGenerating || Unit.isInAir(un.Occupation))
        {
            return false;
        }

        foreach (Unit fogger in battle.Alliances[un.Alliance].FogGenerators)
        {
            int distance = CheckAndCalc.calcDistance(battle, fogger.XVisual - un.XVisual, fogger.YVisual - un.YVisual);
            // A distance equal to the radius still counts, and the first fogger in reach is
            // enough.
            if (distance <= un.Side.ShieldFogRadius)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>A hidden unit is seen by enemies next to it; in the forest only by other units on the ground.</summary>
    private static void revealByContact(Battle battle, Unit un, bool hiding, ref Sighting sighting)
    {
        BattleMap map = battle.Map;
        // The nine cells include the unit's own; finding itself there does no harm, as reveal
        // ignores its alliance.
        for (int x = un.X - 1; x <= un.X + 1; x++)
        {
            for (int y = un.Y - 1; y <= un.Y + 1; y++)
            {
                if (!CheckAndCalc.isInside(map, x, y))
                {
                    continue;
                }

                BattleCell cell = map.Cells[y][x];
                revealTo(battle, cell.Dynamic, hiding, ref sighting);
                if (battle.FeaturesForPathfinding)
                {
                    revealTo(battle, cell.Crosscell.Dynamic, hiding, ref sighting);
                }

                // Aircraft next to the unit detect it under a fogger but not while it hides in the
                // forest.
                if (!hiding && cell.Air is Unit { Life: >= 1 } aircraft)
                {
                    sighting.reveal(aircraft.Alliance, Unit.VISIBLE_DETECTED);
                }
            }
        }
    }

    private static void revealTo(Battle battle, Dynamic neighbour, bool hiding, ref Sighting sighting)
    {
        // An empty cell gives null, which matches no type and ends as false, so the alliance below
        // is read only from a real neighbour. From SitesDetectNothing on, a building still under
        // construction sees nothing.
        bool sees = neighbour switch
        {
            Unit un => un.Life >= 1,
            Building bu => !hiding && bu.Life >= 1 && (battle.Version < RulesSince.SitesDetectNothing || bu.State != Building.STATE_BUILDING),
            _ => false,
        };
        if (sees)
        {
            sighting.reveal(neighbour.Alliance, Unit.VISIBLE_DETECTED);
        }
    }

    private static void revealFromAir(Battle battle, Unit un, ref Sighting sighting)
    {
        foreach (Unit enemy in UnitsAround.enemies(battle, un.Alliance, un.X, un.Y, AirSpotterRadius))
        {
            int range = enemy.stateType().OpenAir;
            // A range below 1 means that this enemy can't spot from the air at all.
            if (range >= 1 && enemy.Life >= 1
                && CheckAndCalc.calcDistanceSight(battle.MiscData, enemy.X, enemy.Y, un.X, un.Y) <= range)
            {
                sighting.reveal(enemy.Alliance, Unit.VISIBLE_DETECTED);
            }
        }
    }

    private static void revealToUnits(Battle battle, Unit un, bool ordinary, ref Sighting sighting)
    {
        int medium = openMedium(un);
        int invisible = un.stateType().Invisible;
        foreach (Unit enemy in UnitsAround.enemiesInNextBuckets(battle, un.Alliance, un.X, un.Y))
        {
            // Camouflage shortens the reach: Opens 5 against Invisible 2 leaves 3. Opens 2 leaves
            // 0, and the unit isn't found even at distance 0.
            int range = ordinary ? enemy.SightCurr : enemy.stateType().Opens[medium] - invisible;
            if (enemy.Life >= 1 && (ordinary || range > 0)
                && CheckAndCalc.calcDistanceSight(battle.MiscData, enemy.X, enemy.Y, un.X, un.Y) <= range)
            {
                // A unit found through its camouflage is shown as detected, not as plainly
                // visible.
                sighting.reveal(enemy.Alliance, ordinary ? Unit.VISIBLE_TRUE : Unit.VISIBLE_DETECTED);
            }
        }
    }

    private static void revealToBuildings(Battle battle, Unit un, bool ordinary, ref Sighting sighting)
    {
        int medium = openMedium(un);
        int invisible = un.stateType().Invisible;
        foreach (Building bu in EnemyBuildings.inNextBuckets(battle, un.Alliance, un.X, un.Y))
        {
            // Only buildings that are active or being upgraded look out.
            if (bu.Life < 1 || bu.State is not (Building.STATE_ACTIVE or Building.STATE_UPGRADE))
            {
                continue;
            }

            BuildingLevelType level = bu.BuType.Levels[bu.Upg];
            int range = ordinary ? level.Sight : level.Opens[medium] - invisible;
            // Distance is taken from the middle cell, rounded down: a width of 3 or of 2 both give
            // X + 1.
            int x = bu.X + bu.BuType.W / 2;
            int y = bu.Y + bu.BuType.H / 2;
            if ((ordinary || range > 0) && CheckAndCalc.calcDistanceSight(battle.MiscData, x, y, un.X, un.Y) <= range)
            {
                sighting.reveal(bu.Alliance, ordinary ? Unit.VISIBLE_TRUE : Unit.VISIBLE_DETECTED);
            }
        }
    }

    private static int openMedium(Unit un) => un.UnType.Spec == UnitType.SPEC_SUBMARINE ? OpensWater : OpensGround;

    private static void reportVisible(Battle battle, Unit un, sbyte view, bool cliented)
    {
        CommandAdd add = battle.CommandAdd;
        // With cliented the message goes out even when nothing changed; otherwise a view equal to
        // the last one sent is passed over unless OB is set.
        if (cliented || add.OB || view != un.VisibleClient)
        {
            add.addCommandUnitVisible(un, view);
            un.VisibleClient = view;
        }

        if (add.OB || un.InForest != un.InForestClient)
        {
            add.addCommandUnitInForestChanged(un, un.InForest);
            un.InForestClient = un.InForest;
        }

        // Only a fog unit in its special state has a cloud to report, and only a change of its
        // visibility is sent.
        if (un.UnType.Type == UnitType.UNIT_TYPE_FOG && un.State == Unit.STATE_SPECIAL)
        {
            bool cloud = isCloudVisible(battle, un);
            if (cloud != un.VisibleFogger)
            {
                un.VisibleFogger = cloud;
                add.addCommandUnitFoggerVisible(un, cloud);
            }
        }
    }

    /// <summary>Who sees a unit, while it is being found out.</summary>
    private struct Sighting(Battle battle, Unit un, bool cliented)
    {
        /// <summary>
        /// With cliented this is null, which turns all writes to the unit's entries into nothing
        /// while View is still worked out.
        /// </summary>
        private readonly bool[] visible = cliented ? null : un.Visible;
        private readonly int ownAlliance = battle.OwnSide.Alliance;

        /// <summary>What the view shows: one of the VISIBLE constants of a unit.</summary>
        public sbyte View;

        public readonly void set(int alliance, bool sees)
        {
            if (visible != null)
            {
                visible[alliance] = sees;
            }
        }

        public void reveal(int alliance, sbyte view)
        {
            if (alliance == un.Alliance)
            {
                return;
            }

            set(alliance, true);
            // View also changes when an enemy finds one of the player's own units, so the player
            // can tell that it has been discovered.
            if (alliance == ownAlliance || un.Alliance == ownAlliance)
            {
                View = view;
            }
        }

        /// <summary>Hides the unit from all enemies. That the player had it in view is remembered.</summary>
        public void cover(bool seen)
        {
            // The player still gets a covered unit of their own as hidden, while an enemy one
            // vanishes.
            View = un.Alliance == ownAlliance ? Unit.VISIBLE_HIDDEN : Unit.VISIBLE_FALSE;
            // If nobody looked, the entries already hold only the unit's own alliance, and there
            // is no sight to remember.
            if (!seen || visible == null)
            {
                return;
            }

            // The entry has to be read before the loop below wipes it. getVisible later turns the
            // tick into VISIBLE_HIDDEN.
            if (visible[ownAlliance])
            {
                un.FoggedOnTick = battle.GlobalTick;
            }

            for (int i = 0; i < visible.Length; i++)
            {
                visible[i] = i == un.Alliance;
            }
        }
    }
}
