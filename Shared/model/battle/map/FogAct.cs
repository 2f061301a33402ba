/*
 * Rebuilds the fog bit maps of the alliances from whatever can see: units, buildings, walls, flags
 * and openers. clearFog is the full pass: it wipes Fog, lets the sources set bits in it, merges
 * Fog into Dark, the map of what has ever been seen, and at last brings the view up to date.
 * Between full passes clearFogAir only adds bits for moving aircraft, and clearFogShooting
 * uncovers a shooter to the alliance of its victim. An alliance whose FogClear isn't 0 is left out
 * of wiping, looking and merging.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// What every alliance sees now and has ever seen, as bit maps: cell (x, y) is bit x % 32 of
/// word [x / 32][y]. Bits beyond the right edge may be set; they stand for no cell.
/// </summary>
public static partial class FogAct
{
    /// <summary>
    /// Sight while in STATE_BUILDING; afterwards the level that the building has reached sets it.
    /// </summary>
    private const int BuildingSight = 5;
    private const int WallSight = 1;

    /// <summary>Sees anew for every alliance.</summary>
    public static void clearFog(Battle battle)
    {
        // Wiping needs a loop of its own: while one alliance looks, its shooters set bits in the
        // maps of their victims. Wiped and filled in one loop, alliance 1 would lose the shooters
        // that alliance 0 had just uncovered to it.
        foreach (BattleAlliance alliance in battle.Alliances)
        {
            alliance.FoggedUnits.Clear();
            alliance.FoggedBuilding.Clear();
            if (alliance.FogClear == 0)
            {
                fill(alliance.Fog, 0);
            }
        }

        foreach (BattleAlliance alliance in battle.Alliances)
        {
            foreach (BattleSide side in alliance.Sides)
            {
                lookFromUnits(battle, alliance, side);
                lookFromBuildings(battle, alliance, side);
                lookFromWalls(battle, alliance, side);
            }

            lookFromFlags(battle, alliance);
        }

        lookThroughOpeners(battle);
        // Merging waits until all alliances have looked, since a later one's shooters still set
        // bits in the Fog of an earlier one, and Dark has to hold each bit that Fog holds.
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            BattleAlliance alliance = battle.Alliances[i];
            if (alliance.FogClear == 0)
            {
                remember(alliance);
            }

            // The view hears only of the alliance of OwnSide, or of each one under GlobalVisible.
            // These steps need the finished Fog, which processMineVisibility reads.
            if (i == battle.OwnSide.Alliance || battle.CommandAdd.GlobalVisible)
            {
                BuildingAct.clearFoggedBuIntersections(battle, alliance, null);
                processMineVisibility(battle, alliance);
                battle.CommandAdd.addCommandAllianceFogChanged(alliance);
                FlagAct.processFlagsVisible(battle);
            }
        }
    }

    /// <summary>Adds what fighters and bombers in flight see.</summary>
    public static void clearFogAir(Battle battle)
    {
        sbyte height = battle.Map.HeightMax;
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            BattleAlliance alliance = battle.Alliances[i];
            if (alliance.FogClear != 0)
            {
                continue;
            }

            // While any fog is generated, aircraft uncover nothing between the full passes.
            if (!battle.FogGenerating)
            {
                foreach (BattleSide side in alliance.Sides)
                {
                    foreach (Unit un in side.Units)
                    {
                        if (un != null && un.Life != 0 && un.Moving
                            && un.Occupation is Unit.OCCUPATION_AIR_FIGHTER or Unit.OCCUPATION_AIR_BOMBER)
                        {
                            // Bits are only added here, so what an aircraft uncovers along its way
                            // stays in Fog until clearFog wipes it.
                            clearFogArea(battle, alliance.Fog, height, un.X, un.Y, un.SightCurr, false, true);
                        }
                    }
                }
            }

            remember(alliance);
            if (i == battle.OwnSide.Alliance)
            {
                battle.CommandAdd.addCommandAllianceFogChanged(alliance);
            }
        }
    }

    /// <summary>Shows a shooting unit to the alliance of its victim.</summary>
    public static void clearFogShooting(Battle battle, BattleMap map, Unit unCurr, Dynamic obj)
    {
        BattleAlliance alliance = foggedVictim(battle, obj);
        if (alliance == null)
        {
            return;
        }

        sbyte height = UnitAct.getUnitCell(battle, unCurr).Level;
        // The 3 x 3 cells around the shooter go to Dark only: the victim remembers the ground
        // there, but sees now just the shooter's own cell.
        clearFogRect(battle, alliance.Dark, height, unCurr.X - 1, unCurr.Y - 1, 3, 3, true);
        // C# uses only the low five bits of the shift count, so 1 << X is bit X % 32. X = 37 gives
        // word 1, bit 5.
        alliance.Fog[unCurr.X >> 5][unCurr.Y] |= 1 << unCurr.X;
    }

    /// <summary>Settles which mines the view shows; a mine never found doesn't appear just because its cell is seen.</summary>
    public static void processMineVisibility(Battle battle, BattleAlliance alliance)
    {
        CommandAdd add = battle.CommandAdd;
        bool all = add.GlobalVisible;
        for (int x = 0; x < battle.Map.HashW; x++)
        {
            for (int y = 0; y < battle.Map.HashH; y++)
            {
                for (Mine mine = battle.MineHash[y][x]; mine != null; mine = mine.Next)
                {
                    bool visible = all || isSet(alliance.Fog, mine.X, mine.Y);
                    bool known = all || mine.Shown || mine.Detected;
                    // Skipped are a mine in sight that is neither found nor shown, and one whose
                    // state stays the same. A shown mine whose cell falls back into fog passes: it
                    // is hidden but keeps Shown, and so reappears later without being created
                    // again.
                    if ((visible && !known) || visible == mine.Visible)
                    {
                        continue;
                    }

                    mine.Visible = visible;
                    // The view must have the mine before it can be told to show it; Shown records
                    // that it has.
                    if (visible && !mine.Shown)
                    {
                        add.addCommandMineCreate(mine, true);
                        mine.Shown = true;
                    }

                    add.addCommandMineVisible(mine, visible);
                }
            }
        }
    }

    private static void lookFromUnits(Battle battle, BattleAlliance alliance, BattleSide side)
    {
        sbyte top = battle.Map.HeightMax;
        foreach (Unit un in side.Units)
        {
            if (un == null || un.Life == 0)
            {
                continue;
            }

            if (alliance.FogClear == 0)
            {
                bool air = Unit.isInAir(un.Occupation);
                sbyte height = air ? top : UnitAct.getUnitCell(battle, un).Level;
                bool subwater = un.Occupation == Unit.OCCUPATION_SUBWATER;
                clearFogArea(battle, alliance.Fog, height, un.X, un.Y, un.SightCurr, subwater, true);
                // The test keeps height + 1 within HeightMax. With a top of 4, a unit on level 3
                // gets a second look from 4, while one on level 4 gets none, and neither does an
                // aircraft.
                if (height < top)
                {
                    // Its own surroundings a unit sees as if it stood one level higher.
                    clearFogRect(battle, alliance.Fog, (sbyte)(height + 1), un.X - 1, un.Y - 1, 3, 3, true);
                }
            }

            // This stands outside the FogClear test because the bits go to the victim's alliance,
            // whose fog may count where the shooter's doesn't.
            if (un.Weapons != null
                && un.Occupation is Unit.OCCUPATION_GROUND or Unit.OCCUPATION_WATER or Unit.OCCUPATION_AIR_HELICOPTER)
            {
                showShooter(battle, un);
            }
        }
    }

    private static void showShooter(Battle battle, Unit un)
    {
        for (int k = 0; k < un.Weapons.Count; k++)
        {
            Weapon weapon = un.Weapons[k];
            // Bit k of FlagShoot belongs to weapon k: a value of 5 means weapons 0 and 2. A Tick
            // other than 0 is enough without the bit, but a weapon without a target uncovers
            // nothing.
            if (weapon.Obj != null && (weapon.Tick != 0 || ((un.FlagShoot >> k) & 1) != 0))
            {
                clearFogShooting(battle, battle.Map, un, weapon.Obj);
            }
        }
    }

    private static void lookFromBuildings(Battle battle, BattleAlliance alliance, BattleSide side)
    {
        foreach (Building bu in side.Buildings)
        {
            if (bu == null || bu.Life == 0)
            {
                continue;
            }

            BuildingType type = bu.BuType;
            // The level of the cell at (X, Y) stands for the whole footprint.
            sbyte height = battle.Map.Cells[bu.Y][bu.X].Level;
            if (alliance.FogClear == 0)
            {
                int radius = bu.State == Building.STATE_BUILDING ? BuildingSight : type.Levels[bu.Upg].Sight;
                // The look starts from the middle cell, or with an even size from the one just
                // before the middle: W = 3 and W = 4 both give bu.X + 1.
                clearFogArea(
                    battle, alliance.Fog, height, bu.X + (type.W - 1) / 2, bu.Y + (type.H - 1) / 2, radius, false, true);
            }

            // Only weapon 0 is asked, and Weapons isn't touched unless its bit is set, so a
            // building without the bit needs no weapons.
            BattleAlliance victim = (bu.FlagShoot & 1) != 0 ? foggedVictim(battle, bu.Weapons[0].Obj) : null;
            if (victim != null)
            {
                // As with units, the surroundings go to Dark and only the footprint to Fog: for a
                // 2 x 2 building that is 4 x 4 cells in Dark, starting one cell before it.
                clearFogRect(battle, victim.Dark, height, bu.X - 1, bu.Y - 1, type.W + 2, type.H + 2, true);
                clearFogRect(battle, victim.Fog, height, bu.X, bu.Y, type.W, type.H, true);
            }
        }
    }

    private static void lookFromWalls(Battle battle, BattleAlliance alliance, BattleSide side)
    {
        // Walls uncover no shooters, unlike units and buildings, so without fog there is nothing
        // left to do.
        if (alliance.FogClear != 0)
        {
            return;
        }

        foreach (Wall wall in side.Walls)
        {
            if (wall.Life != 0)
            {
                int radius = wall.State == Building.STATE_BUILDING ? WallSight : wall.WallType.Levels[0].Sight;
                sbyte height = battle.Map.Cells[wall.Y][wall.X].Level;
                clearFogArea(battle, alliance.Fog, height, wall.X, wall.Y, radius, false, true);
            }
        }
    }

    private static void lookFromFlags(Battle battle, BattleAlliance alliance)
    {
        if (alliance.FogClear != 0)
        {
            return;
        }

        // Flags belong to the alliance and not to a side, so they are looked from once, after the
        // loop over the sides.
        foreach (Flag flag in alliance.Flags)
        {
            sbyte height = battle.Map.Cells[flag.Y][flag.X].Level;
            clearFogArea(battle, alliance.Fog, height, flag.X, flag.Y, flag.Sight, false, true);
        }
    }

    /// <summary>The alliance of an object that was shot at, when its fog counts.</summary>
    private static BattleAlliance foggedVictim(Battle battle, Dynamic obj)
    {
        // The negative Alliance has to be ruled out before it serves as an index below. Callers
        // take null as nobody to uncover the shooter to.
        if (obj == null || obj.Alliance < 0
            || obj.DynCategory is not (DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_UNIT or DYNAMIC_CATEGORY_WALL))
        {
            return null;
        }

        BattleAlliance alliance = battle.Alliances[obj.Alliance];
        return alliance.FogClear == 0 ? alliance : null;
    }

    private static void remember(BattleAlliance alliance)
    {
        for (int column = 0; column < alliance.Fog.Length; column++)
        {
            int[] fog = alliance.Fog[column];
            int[] dark = alliance.Dark[column];
            for (int y = 0; y < fog.Length; y++)
            {
                // OR only adds bits, so a cell once in Dark stays there when Fog is wiped: dark
                // 0011 and fog 0110 give 0111. Dark must be at least as large as Fog.
                dark[y] |= fog[y];
            }
        }
    }
}
