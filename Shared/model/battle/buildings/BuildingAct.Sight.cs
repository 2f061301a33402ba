/*
 * Settles what an alliance still remembers of buildings, walls and chests that are gone. A
 * newcomer ends the memories its footprint overlaps; a null object ends those of buildings and
 * walls with a cell in the alliance's sight. Each match leaves its list before it goes to
 * checkBuDestroyedAndErase. Chests are dropped only for a newcomer, and only in the alliance of
 * OwnSide.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>Tells the view how it is to show a building or wall that it knows.</summary>
    public static void addCommandBuildingVisible(Battle battle, IBuilding bu, sbyte visible)
    {
        if (bu.CreatedOnClient)
        {
            battle.CommandAdd.addCommandBuildingVisible(bu, visible);
        }
    }

    /// <summary>
    /// Ends the memory an alliance has of what is gone: where an object has come into view in its place, or without one
    /// wherever the alliance looks now.
    /// </summary>
    public static void clearFoggedBuIntersections(Battle battle, BattleAlliance alliance, Dynamic obj)
    {
        if (obj != null && obj is not IBuilding)
        {
            return;
        }

        // Null passes the cast and makes forget test sight instead of overlap.
        var newcomer = (IBuilding)obj;
        forget(battle, alliance, alliance.BuEraseFogged, newcomer);
        forget(battle, alliance, alliance.WallEraseFogged, newcomer);
        if (newcomer == null || battle.Alliances[battle.OwnSide.Alliance] != alliance)
        {
            return;
        }

        List<BonusChest> chests = alliance.EmptyChests;
        // Runs backwards, so a removal shifts only chests already checked.
        for (int i = chests.Count - 1; i >= 0; i--)
        {
            BonusChest chest = chests[i];
            if (overlaps(newcomer, chest.X, chest.Y, 1, 1))
            {
                chests.RemoveAt(i);
                battle.CommandAdd.addCommandBonusChestRemove(chest);
            }
        }
    }

    private static void forget<T>(Battle battle, BattleAlliance alliance, List<T> remembered, IBuilding newcomer)
        where T : IBuilding
    {
        // A removal moves the next entry into slot i, so i rises only when an entry stays.
        for (int i = 0; i < remembered.Count;)
        {
            T bu = remembered[i];
            if (newcomer == null ? isInSight(alliance, bu) : overlaps(newcomer, bu.X, bu.Y, bu.BuType.W, bu.BuType.H))
            {
                remembered.RemoveAt(i);
                checkBuDestroyedAndErase(battle, bu);
            }
            else
            {
                i++;
            }
        }
    }

    /// <summary>
    /// Footprints that merely touch don't overlap: with X 4 and W 2 a building covers 4 and 5, and
    /// x 6 fails 6 &lt; 6.
    /// </summary>
    private static bool overlaps(IBuilding bu, int x, int y, int w, int h) =>
        x < bu.X + bu.BuType.W && bu.X < x + w && y < bu.Y + bu.BuType.H && bu.Y < y + h;

    /// <summary>
    /// One visible cell of the footprint is enough.
    /// </summary>
    private static bool isInSight(BattleAlliance alliance, IBuilding bu)
    {
        for (int x = bu.X; x < bu.X + bu.BuType.W; x++)
        {
            for (int y = bu.Y; y < bu.Y + bu.BuType.H; y++)
            {
                if (FogAct.isSet(alliance.Fog, x, y))
                {
                    return true;
                }
            }
        }

        return false;
    }
}
