/*
 * Takes check points from creation to capture. searchCheckPoints renews the presence of sides with
 * fitting units near, captureCheckPoints turns presence into progress, and activateCheckPoint
 * removes the finished point, counts it and may move the script. These calls are linked only
 * through the Active and CaptureProgress of the point, so what one search finds feeds the captures
 * until the next.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Points of a mission that the first side to hold them takes for good.</summary>
public static class CheckPointAct
{
    /// <param name="baseNo">Of the units that can take it; 0 for all.</param>
    /// <param name="unState">Of the units that can take it; 0 for all.</param>
    /// <param name="jumps">By side the markup that the script goes to when that side takes it.</param>
    public static CheckPoint createCheckPoint(
        Battle battle, int x, int y, sbyte type, sbyte model, sbyte occupation, int time, sbyte baseNo, sbyte unState,
        OrderedDictionary<int, int> jumps)
    {
        var point = new CheckPoint
        {
            Id = battle.grantNextDynId(),
            X = (short)x,
            Y = (short)y,
            Type = type,
            Model = model,
            Occupation = occupation,
            Time = time,
            Base = baseNo,
            UnState = unState,
            Active = CaptureAct.createPresence(battle),
            CaptureJumps = jumps,
        };
        // Needs Type, so it follows the initialiser. A point of type 0 leaves whatever is on the
        // cell in place.
        if (standsOnCell(point))
        {
            CaptureAct.putOnCell(battle, point, x, y);
        }

        battle.CheckPoints.Add(point);
        return point;
    }

    /// <summary>Shows the view the check points that the own alliance knows.</summary>
    public static void processCheckPointVisible(Battle battle)
    {
        foreach (CheckPoint point in battle.CheckPoints)
        {
            sbyte visible = CaptureAct.look(battle, point.X, point.Y, point.Visible);
            if (visible == point.Visible)
            {
                continue;
            }

            // Fog is enough for the first showing here, unlike with chests: any result of look but
            // VISIBLE_FALSE creates the point.
            if (point.Visible == Building.VISIBLE_FALSE)
            {
                battle.CommandAdd.addCommandCheckPointCreate(point);
            }
            else
            {
                battle.CommandAdd.addCommandCheckPointCaptureAreaVisible(point, visible == Building.VISIBLE_TRUE);
            }

            point.Visible = visible;
        }
    }

    /// <summary>
    /// No step closes a presence here; it lapses by itself when the tick reaches the stored end, as
    /// findCapturer accepts only later ends.
    /// </summary>
    public static void searchCheckPoints(Battle battle)
    {
        int radius = battle.SidesOrdered[0].ChestRadius;
        foreach (CheckPoint point in battle.CheckPoints)
        {
            search(battle, point, radius, UnitsAround.own(battle, 0, point.X, point.Y, radius));
            search(battle, point, radius, UnitsAround.enemies(battle, 0, point.X, point.Y, radius));
        }
    }

    /// <summary>The side of the unit counts as present until the next search, if it sees the check point.</summary>
    public static void foundCheckPoint(Battle battle, CheckPoint point, Unit un) =>
        CaptureAct.extend(battle, point.Active, un, point.X, point.Y);

    public static void captureCheckPoints(Battle battle)
    {
        for (int i = 0; i < battle.CheckPoints.Count;)
        {
            CheckPoint point = battle.CheckPoints[i];
            capture(battle, point);
            // Taking a point also runs script and behaviour code, so identity decides whether this
            // one is still at index i. If it is gone, i stays and the entry now there comes next.
            if (i < battle.CheckPoints.Count && battle.CheckPoints[i] == point)
            {
                i++;
            }
        }
    }

    /// <summary>Gives a check point to a side, and the script goes on where that leads.</summary>
    public static void activateCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
        side.CheckPointsPicked.Add(point);
        // Done before the script and BehaviorAct run, so that they find the list and the cell
        // already without the point.
        removeCheckPoint(battle, point, side);
        CaptureAct.count(battle, side, GAICommandCounter.COUNTER_CHECKPOINT, point.Type);
        // A side without an entry gives 0, and the script stays where it is.
        int markup = point.CaptureJumps.GetValueOrDefault(side.Id);
        if (markup > 0 && BattleAct.gotoSequenceCheck(battle, markup))
        {
            GAIAct.goTo(battle, markup, 1);
            // Set after goTo, so that it lands on the markup info that is current after the jump.
            BattleAct.getMarkupInfoCurr(battle).Coord = new Coordinate(point.X, point.Y);
        }

        BehaviorAct.activateCheckPoint(battle, point, side);
    }

    public static void removeCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
        // A fogged point is reported at once too; only one never shown is left out.
        if (point.Visible != Building.VISIBLE_FALSE)
        {
            battle.CommandAdd.addCommandCheckPointTake(point, side);
        }

        // A point that never stood on its cell must not clear it, or another object there would
        // lose its place.
        if (standsOnCell(point))
        {
            battle.Map.Cells[point.Y][point.X].Dynamic = null;
        }

        battle.CheckPoints.Remove(point);
    }

    private static bool standsOnCell(CheckPoint point) => ((CheckPoint.PLACE_ON_MAP >> point.Type) & 1) != 0;

    private static void search(Battle battle, CheckPoint point, int radius, UnitsAround units)
    {
        foreach (Unit un in units)
        {
            if (CaptureAct.isInReach(battle, un, point.X, point.Y, radius)
                && CaptureAct.isOfGround(un, point.Occupation)
                && (point.Base == 0 || un.Base == point.Base)
                && (point.UnState == 0 || un.State == point.UnState))
            {
                foundCheckPoint(battle, point, un);
            }
        }
    }

    private static void capture(Battle battle, CheckPoint point)
    {
        BattleSide side = CaptureAct.findCapturer(battle, point.Active);
        if (side == null)
        {
            // Progress ebbs by one per call while nobody is present or rivals contend. It rises
            // only together with a set CaptureSide, so the report has a side to name.
            if (point.CaptureProgress > 0)
            {
                point.CaptureProgress--;
                reportProgress(battle, point);
            }

            return;
        }

        // Allies go on where the other one stopped.
        if (point.CaptureSide == null || point.CaptureSide.Alliance != side.Alliance)
        {
            // Progress of 60 goes on at 61 for an ally, but a rival starts again at 1.
            point.CaptureProgress = 0;
        }

        point.CaptureSide = side;
        point.CaptureProgress++;
        // The step that reaches Time takes the point; with a Time of 0 or 1 that is the first.
        if (point.CaptureProgress < point.Time)
        {
            reportProgress(battle, point);
        }
        else
        {
            activateCheckPoint(battle, point, side);
        }
    }

    private static void reportProgress(Battle battle, CheckPoint point)
    {
        if (point.Visible == Building.VISIBLE_TRUE)
        {
            battle.CommandAdd.addCommandCheckPointCaptureProgress(
                point, point.CaptureSide, Battle.progress(point.CaptureProgress, point.Time));
        }
    }
}
