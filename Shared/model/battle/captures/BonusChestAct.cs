/*
 * Runs a chest from creation through search and capture to removal. searchChests marks sides with
 * a unit near a chest as present for one search interval; captureChests then adds a step of
 * progress for a side that no rival alliance contests, and hands the chest over when the time is
 * reached. Removal goes through removeChest, which clears the cell, the list and the view
 * together. processChestsVisible keeps the view in step with the fog and reports late the chests
 * that went out of sight.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Chests with gold on the battlefield. Every chest remembers when which side was near it, now and the time before, so
/// that an order to open it may come a little late.
/// </summary>
public static class BonusChestAct
{
    public static BonusChest createBonusChest(
        Battle battle, int x, int y, sbyte type, sbyte model, sbyte occupation, int amount)
    {
        var chest = new BonusChest
        {
            Id = battle.grantNextDynId(),
            X = (short)x,
            Y = (short)y,
            Type = type,
            Model = model,
            Occupation = occupation,
            Amount = amount,
            Active = CaptureAct.createPresence(battle),
            ActiveFrom = CaptureAct.createPresence(battle),
            ActivePastFrom = CaptureAct.createPresence(battle),
            ActivePastTo = CaptureAct.createPresence(battle),
        };
        CaptureAct.putOnCell(battle, chest, x, y);
        battle.Chests.Add(chest);
        if (battle.GlobalTick == 0)
        {
            // Only chests placed at tick 0 are noted for verification, id and coordinate in step.
            battle.Verify.ChestsId.Add(chest.Id);
            battle.Verify.ChestsCoord.Add(new Coordinate(x, y));
        }

        return chest;
    }

    /// <summary>Shows the view the chests that the own alliance knows, and that others are gone once it sees their place.</summary>
    public static void processChestsVisible(Battle battle)
    {
        CommandAdd add = battle.CommandAdd;
        BattleAlliance own = battle.Alliances[battle.OwnSide.Alliance];
        foreach (BonusChest chest in battle.Chests)
        {
            updateVisible(battle, chest);
        }

        for (int i = 0; i < own.EmptyChests.Count;)
        {
            BonusChest chest = own.EmptyChests[i];
            // A chest that went while fogged stays in the view until the own alliance sees its
            // cell again; with OB set the view is told without that wait.
            if (add.OB || FogAct.isSet(own.Fog, chest.X, chest.Y))
            {
                add.addCommandBonusChestRemove(chest);
                // The next entry slides to index i, so i stays as it is.
                own.EmptyChests.RemoveAt(i);
            }
            else
            {
                i++;
            }
        }
    }

    /// <summary>
    /// Relies on being run every CHEST_SEARCH_INTERVAL ticks: a presence granted at tick T ends at
    /// T plus that interval, and closePresences looks for exactly that tick.
    /// </summary>
    public static void searchChests(Battle battle)
    {
        int radius = battle.SidesOrdered[0].ChestRadius;
        foreach (BonusChest chest in battle.Chests)
        {
            search(battle, chest, radius, UnitsAround.own(battle, 0, chest.X, chest.Y, radius));
            search(battle, chest, radius, UnitsAround.enemies(battle, 0, chest.X, chest.Y, radius));
            // Comes after both searches, since a side found again has by then moved its end past
            // the current tick and is not closed.
            closePresences(battle, chest);
        }
    }

    /// <summary>Whether a side may take the chest now.</summary>
    internal static bool isActive(Battle battle, BonusChest chest, BattleSide side) =>
        side.Id < chest.Active.Length && chest.Active[side.Id] >= battle.GlobalTick;

    /// <summary>The side of the unit counts as present until the next search, if it sees the chest.</summary>
    public static void foundChest(Battle battle, BonusChest chest, Unit un)
    {
        int id = un.Side.Id;
        // Read before extend overwrites it. An end before the current tick means that the side had
        // been away, so a new stay begins; an end equal to it is renewed without a gap, and
        // ActiveFrom keeps its start.
        int previous = chest.Active[id];
        if (CaptureAct.extend(battle, chest.Active, un, chest.X, chest.Y) && previous < battle.GlobalTick)
        {
            chest.ActiveFrom[id] = battle.GlobalTick;
            reportActive(battle, chest, id, true);
        }
    }

    public static void captureChests(Battle battle)
    {
        for (int i = 0; i < battle.Chests.Count;)
        {
            BonusChest chest = battle.Chests[i];
            capture(battle, chest);
            // A captured chest has left the list and the next one has taken its index, so only a
            // chest that remains moves i on.
            if (!chest.Empty)
            {
                i++;
            }
        }
    }

    /// <summary>Gives a chest and its gold to a side.</summary>
    /// <param name="isAuto">By presence, not by an order.</param>
    public static void activateChest(Battle battle, BonusChest chest, BattleSide side, bool isAuto)
    {
        SideAct.grantGold(battle, side, chest.Amount, false);
        side.BonusChestPicked.Add(chest);
        side.BonusChestGold += chest.Amount;
        removeChest(battle, chest, side, isAuto);
        CaptureAct.count(battle, side, GAICommandCounter.COUNTER_CHEST, chest.Type);
    }

    /// <summary>Removes the chests from a place that is built on. Nobody gets them.</summary>
    public static void clearChestsArea(Battle battle, int x, int y, int w, int h)
    {
        // Runs backwards because removeChest takes entries out of the list. The far edges are
        // exclusive: x 10 with w 2 covers columns 10 and 11.
        for (int i = battle.Chests.Count - 1; i >= 0; i--)
        {
            BonusChest chest = battle.Chests[i];
            if (chest.X >= x && chest.X < x + w && chest.Y >= y && chest.Y < y + h)
            {
                removeChest(battle, chest, null, false);
            }
        }
    }

    /// <param name="side">Who took it; may be absent.</param>
    public static void removeChest(Battle battle, BonusChest chest, BattleSide side, bool isAuto)
    {
        CommandAdd add = battle.CommandAdd;
        // A chest taken by the own side gets its own message, one in sight is removed at once, one
        // in the fog waits in EmptyChests, and one never shown needs no message.
        if (side != null && side == battle.OwnSide)
        {
            add.addCommandBonusChestTake(chest, isAuto);
        }
        else if (chest.Visible == Building.VISIBLE_TRUE)
        {
            add.addCommandBonusChestRemove(chest);
        }
        else if (chest.Visible == Building.VISIBLE_FOGGED)
        {
            battle.Alliances[battle.OwnSide.Alliance].EmptyChests.Add(chest);
        }

        if (side != null)
        {
            add.addCommandBonusChestNotice(chest, side.Id);
        }

        chest.Empty = true;
        battle.Map.Cells[chest.Y][chest.X].Dynamic = null;
        battle.Chests.Remove(chest);
    }

    private static void updateVisible(Battle battle, BonusChest chest)
    {
        CommandAdd add = battle.CommandAdd;
        sbyte visible = CaptureAct.look(battle, chest.X, chest.Y, chest.Visible);
        bool neverSeen = chest.Visible == Building.VISIBLE_FALSE;
        // A chest enters the view only when it is really seen; while merely fogged it stays
        // VISIBLE_FALSE and is looked at again in the next call.
        if (visible == chest.Visible || (neverSeen && visible == Building.VISIBLE_FOGGED))
        {
            return;
        }

        if (neverSeen)
        {
            add.addCommandBonusChestCreate(chest);
        }
        else
        {
            add.addCommandBonusChestCaptureAreaVisible(chest, visible == Building.VISIBLE_TRUE);
        }

        chest.Visible = visible;
        if (add.OB && visible != Building.VISIBLE_TRUE)
        {
            add.addCommandBonusChestActive(chest, false);
        }
    }

    private static void search(Battle battle, BonusChest chest, int radius, UnitsAround units)
    {
        foreach (Unit un in units)
        {
            // isOfGround also turns away side ids of 7 and above, which would lie outside the
            // presence arrays that foundChest indexes.
            if (CaptureAct.isInReach(battle, un, chest.X, chest.Y, radius) && CaptureAct.isOfGround(un, chest.Occupation))
            {
                foundChest(battle, chest, un);
            }
        }
    }

    private static void closePresences(Battle battle, BonusChest chest)
    {
        for (int id = 0; id < chest.Active.Length; id++)
        {
            // An end at this tick means that the search did not renew it. One past stay is kept
            // per side, as the next to end overwrites it.
            if (chest.Active[id] == battle.GlobalTick)
            {
                chest.ActivePastFrom[id] = chest.ActiveFrom[id];
                chest.ActivePastTo[id] = battle.GlobalTick;
                reportActive(battle, chest, id, false);
            }
        }
    }

    private static void reportActive(Battle battle, BonusChest chest, int sideId, bool active)
    {
        if (sideId == battle.OwnSide.Id || battle.CommandAdd.GlobalVisible)
        {
            battle.CommandAdd.addCommandBonusChestActive(chest, active);
        }
    }

    private static void capture(Battle battle, BonusChest chest)
    {
        // Of several allies the one with the lowest id is returned, so its arrival can restart the
        // progress of another.
        BattleSide side = CaptureAct.findCapturer(battle, chest.Active);
        if (side == null)
        {
            // With nobody present or rivals contending, progress ebbs by one per call. CaptureSide
            // is set whenever progress is above 0, so the report can rely on it.
            if (chest.CaptureProgress > 0)
            {
                chest.CaptureProgress--;
                reportProgress(battle, chest);
            }

            return;
        }

        // Even an ally starts from the beginning.
        if (side != chest.CaptureSide)
        {
            chest.CaptureProgress = 0;
            chest.CaptureSide = side;
        }

        chest.CaptureProgress++;
        // With a ContainerCaptureTime of 50, steps 1 to 49 report progress and the 50th hands the
        // chest over.
        if (chest.CaptureProgress < side.ContainerCaptureTime)
        {
            reportProgress(battle, chest);
        }
        else
        {
            activateChest(battle, chest, side, true);
        }
    }

    private static void reportProgress(Battle battle, BonusChest chest)
    {
        if (chest.Visible == Building.VISIBLE_TRUE)
        {
            battle.CommandAdd.addCommandBonusChestCaptureProgress(
                chest, chest.CaptureSide, Battle.progress(chest.CaptureProgress, chest.CaptureSide.ContainerCaptureTime));
        }
    }
}
