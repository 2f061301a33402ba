/*
 * Brings a loaded battle back to a state that can tick on, and replays to the view, through
 * CommandAdd, what it would otherwise have learned while the battle ran. initSnapshot leads: it
 * prepares map, script and sides first, then sends progress bars, flags, chests and check points
 * as the own alliance sees them, and last builds the helper objects that it makes anew. The
 * restore methods share the visibility scale 0 to 2 and the progress fraction.
 * cleanCRCForSnapshotSend belongs to the saving end and only empties lists in the digests.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    /// <summary>
    /// The three values are ordered by how much the view may show, and they are what chests and
    /// check points keep in their Visible.
    /// </summary>
    private const sbyte Hidden = 0;
    private const sbyte Remembered = 1;
    private const sbyte Seen = 2;

    /// <summary>Prepares a running battle that was read from its saved state, and tells the view all that it shows.</summary>
    public void initSnapshot()
    {
        alignCosines();
        initFeatures();
        Map.initSnapshot(this);
        // The own side's alliance decides what is shown from here on, so its Fog and Dark must be
        // usable before flags, chests and check points are restored.
        BattleAlliance alliance = Alliances[OwnSide.Alliance];
        CommandAdd.addCommandAllianceFogChanged(alliance);
        Gai.init();
        restoreScript();
        initPoints();
        foreach (BattleSide side in SidesOrdered)
        {
            side.initSnapshot(this);
            // Both lists name an objective by the same id, and so have come as one record.
            side.ObjectivesIdeal = side.ObjectivesIdeal?.ConvertAll(
                ideal => new BattleObjective { Id = ideal.Id, Type = ideal.Type, StrId = ideal.StrId, State = BattleObjective.STATE_ACHIEVED });
        }

        // A second loop, so that each side has been through initSnapshot before the first
        // postInitSnapshot runs.
        foreach (BattleSide side in SidesOrdered)
        {
            side.postInitSnapshot(this);
        }

        foreach (BattleSide side in SidesOrdered)
        {
            if (side.Behavior != null)
            {
                // The lists of running nodes are emptied before the behaviour's own initSnapshot,
                // so entries from the saved run are gone when it starts.
                side.Behavior.Board.LastRunningNodes.Clear();
                side.Behavior.Board.CurrRunningNodes.Clear();
                side.Behavior.initSnapshot();
            }
        }

        restoreProgressBars();
        restoreFlags(alliance);
        FlagAct.checkFlagsAreaVisible(this, alliance);
        foreach (BonusChest chest in Chests)
        {
            restoreChest(alliance, chest);
        }

        foreach (CheckPoint point in CheckPoints)
        {
            restoreCheckPoint(alliance, point);
        }

        alliance.initSnapshot(this);
        // Only a warning tick that has passed is made up for here. If it equals GlobalTick or lies
        // ahead, checkTimeLimits sends the warning when that tick is processed; a value of 0 means
        // there is none.
        if (SlowSurrenderWarnTick > 0 && SlowSurrenderWarnTick < GlobalTick)
        {
            // Ticks left until the end, at 600 a minute. With 5 minutes, a warning at tick 6000
            // and the battle at 7500, 3000 + 6000 - 7500 leaves 1500. Adding 300 before the
            // division rounds to the nearest minute, so the view is told 3.
            int left = BattleAct.getSlowSurrenderMinutes(this) * 600 + SlowSurrenderWarnTick - GlobalTick;
            CommandAdd.addCommandWinPvP((left + 300) / 600);
        }

        // The stack is sized by the shots still in flight, so this needs Shots, ShotsFrom and
        // ShotsTo as they were loaded.
        BulletStack = new BulletStack();
        BulletStack.init(countShots());
        // announceLaunches reads this list in each tick without a null test, so it has to exist
        // before the first process call.
        LaunchesDetectTick = new List<NuclearLaunchDetection>(2);
        AllianceCount = (sbyte)Alliances.Length;
        BomberRouteCalculator = new BomberRouteCalculator(this);
    }

    /// <summary>Leaves the single objects out of the digests, which makes the saved state smaller.</summary>
    public void cleanCRCForSnapshotSend()
    {
        foreach (CRCInfo digest in Crcs)
        {
            foreach (CRCInfoSide side in digest.Sides.Values)
            {
                side.Units = [];
                side.Buildings = [];
            }
        }
    }

    /// <summary>The part of a task that is done; a task without a length counts as done.</summary>
    internal static float progress(int done, int length) => length == 0 ? 1 : Math.Clamp((float)done / length, 0, 1);

    /// <summary>
    /// Repeats only the script commands whose effect the view has to be told again: neutral
    /// buildings, and camera settings meant for the own side.
    /// </summary>
    private void restoreScript()
    {
        foreach (GAICommand command in Gai.Commands)
        {
            if (command is GAICommandBuildingNeutral neutral)
            {
                BattleSide side = Sides[neutral.SideId];
                BuildingType type = BattleAct.getEntityOrNull(this, side.BuTypes, neutral.TypeId, side);
                CommandAdd.addCommandBuildingNeutralCreate(type, neutral.X, neutral.Y, neutral.Angle);
            }
            else if (command is GAICommandCameraSet camera && camera.SideId == OwnSide.Id)
            {
                CommandAdd.addCommandSideCameraSet(
                    OwnSide, camera.X, camera.Y, camera.RotationY, camera.Distance, camera.Duration, camera.ShortestRotation);
            }
        }
    }

    private void restoreProgressBars()
    {
        // The bar holds the fixed texts and the amount, while the present value is asked of its
        // counter; the update follows the create because it refers to that bar.
        foreach ((Counter counter, ProgressBar bar) in ProgressBars)
        {
            BattleSide side = Sides[bar.Side];
            CommandAdd.addCommandProgressBarCreate(side, bar.Amount, bar.Header, bar.Hint, bar.ShowValue, bar.ValueHint);
            CommandAdd.addCommandProgressBarUpdate(side, counter.getAmountVersionable(this));
        }

        ProgressBarFlags race = ProgressBarFlags;
        if (race != null)
        {
            // A flag race is between two parties, so the first side of each of the first two
            // alliances stands for its alliance.
            CommandAdd.addCommandProgressBarFlagsCreate(race.Amount, Alliances[0].Sides[0], Alliances[1].Sides[0]);
            CommandAdd.addCommandProgressBarFlagsUpdate(race.Position1, race.Position2, race.Velocity1, race.Velocity2);
        }
    }

    private void restoreFlags(BattleAlliance alliance)
    {
        foreach (Flag flag in Flags)
        {
            CommandAdd.addCommandFlagCreate(flag);
            // Visibility is worked out again from the present fog, and the tests below rely on
            // this new value.
            flag.Visible = FogAct.isSet(alliance.Fog, flag.X, flag.Y);
            CommandAdd.addCommandFlagVisible(flag, flag.Visible);
            // An owned flag is reported as captured whether or not it is in sight. For a flag
            // without owner the progress is sent only if visible, and at progress 0 the own side
            // is named, so CaptureSide is not needed then.
            if (flag.Side != null)
            {
                CommandAdd.addCommandFlagCaptured(flag, flag.Side);
            }
            else if (flag.Visible && flag.CaptureProgress == 0)
            {
                CommandAdd.addCommandFlagCaptureProgress(flag, OwnSide, 0);
            }
            else if (flag.Visible)
            {
                CommandAdd.addCommandFlagCaptureProgress(
                    flag, flag.CaptureSide, progress(flag.CaptureProgress, flag.CaptureTime));
            }
        }
    }

    private void restoreChest(BattleAlliance alliance, BonusChest chest)
    {
        sbyte visible = visibility(alliance, chest.X, chest.Y);
        // The ground is known but out of sight, and by its saved Visible the chest was not shown.
        // Creating it now would reveal something the player has not seen, so it stays hidden.
        if (visible == Remembered && chest.Visible == Hidden)
        {
            return;
        }

        if (visible != Hidden)
        {
            CommandAdd.addCommandBonusChestCreate(chest);
            CommandAdd.addCommandBonusChestCaptureAreaVisible(chest, visible == Seen);
            if (visible == Seen && chest.CaptureSide != null)
            {
                CommandAdd.addCommandBonusChestCaptureProgress(
                    chest, chest.CaptureSide, progress(chest.CaptureProgress, chest.CaptureSide.ContainerCaptureTime));
            }
        }

        if (BonusChestAct.isActive(this, chest, OwnSide))
        {
            CommandAdd.addCommandBonusChestActive(chest, true);
        }

        // Stored last, because the test at the top needs the value from the saved state.
        chest.Visible = visible;
    }

    private void restoreCheckPoint(BattleAlliance alliance, CheckPoint point)
    {
        // Unlike a chest, a check point is not compared with its saved value: on known ground it
        // is created, with its capture area shown only while in sight.
        point.Visible = visibility(alliance, point.X, point.Y);
        if (point.Visible == Hidden)
        {
            return;
        }

        CommandAdd.addCommandCheckPointCreate(point);
        CommandAdd.addCommandCheckPointCaptureAreaVisible(point, point.Visible == Seen);
        if (point.Visible == Seen && point.CaptureSide != null)
        {
            CommandAdd.addCommandCheckPointCaptureProgress(
                point, point.CaptureSide, progress(point.CaptureProgress, point.Time));
        }
    }

    /// <summary>What the view shows of an object that stays where it is: 0 nothing, 1 that it was there, 2 the object itself.</summary>
    internal sbyte visibility(BattleAlliance alliance, int x, int y)
    {
        if (CommandAdd.GlobalVisible)
        {
            return Seen;
        }

        // A set bit in Dark means known ground, a set bit in Fog means ground in sight now. Dark
        // is asked first, so a place that is not known is hidden whatever Fog says.
        return !FogAct.isSet(alliance.Dark, x, y) ? Hidden : FogAct.isSet(alliance.Fog, x, y) ? Seen : Remembered;
    }

    private int countShots()
    {
        int count = 0;
        // Shots is used as a ring, with ShotsTo one past the last entry. With 8 places, from 6 to
        // 1 visits 6, 7 and 0; equal ends count as empty. Null places inside the range are
        // skipped.
        for (int i = ShotsFrom; i != ShotsTo; i = (i + 1) % Shots.Length)
        {
            if (Shots[i] != null)
            {
                count++;
            }
        }

        return count;
    }
}
