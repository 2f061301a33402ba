/*
 * Plays and surrenders a short match, because the replay is opened from its result, and then uses
 * the watcher's controls one after another. ExpectPace measures how many ticks pass at each speed,
 * and ChangeSidesWhilePaused checks that the marks of orders follow the side that is watched.
 * PlayMatch prepares what both need: an order to hold position and enough ticks to watch.
 */
namespace Walks;

/// <summary>A short match against the computer, then its replay with all of a watcher's controls.</summary>
internal sealed class ReplayWalk : Walk
{
    /// <summary>
    /// Holds characters of markup, and the walk looks for the name with all of them, while loading
    /// and in the replay.
    /// </summary>
    private const string MarkedUpName = "[ff00ff][b]Ada#ico_gold";

    protected override void Play()
    {
        PlayMatch();
        Click("watchReplay");
        WaitForBattle();
        WaitForText(MarkedUpName);
        Picture("replay");
        // Taken before any control moves the camera, to be compared after the restart.
        var view = FieldCamera.Place;

        ExpectPace("hud_replay/pause", 0);
        ExpectPace("hud_replay/fourfold", 4);
        ExpectPace("hud_replay/half", 0.5f);
        ExpectPace("hud_replay/normal", 1);

        ChangeSidesWhilePaused();
        // The change of sides ends with the replay paused, so time has to be set going again.
        Click("hud_replay/normal");
        Click("battleAllianceItems1/detailBtn");
        Pass(1);
        Picture("other-side");

        Click("buttonFullScreen");
        Pass(2);
        Picture("from-above");
        Click("hud_replay/buttonExpand");

        var tick = Tick;
        Click("hud_replay/restart");
        WaitUntil("the replay begins anew", () => Tick < tick);
        WaitForBattle();
        ExpectEqual(view, FieldCamera.Place, "the view at the beginning");
        ExpectPace("hud_replay/double", 2);

        // Leaving while paused gives the last check its point: the main screen has to run at
        // normal pace again.
        ExpectPace("hud_replay/pause", 0);
        Click("hud_replay/exit");
        Click("window_dialog/buttonOk");
        WaitForMainScreen();
        ExpectEqual(1f, Clock.Scale, "the pace of time");
    }

    /// <summary>Whoever sees no more than one side does sees only that side's orders.</summary>
    private void ChangeSidesWhilePaused()
    {
        // The order to hold position was given to all units in PlayMatch, so the first one will
        // do.
        var (watched, unit) = (OwnSide.Id, OwnUnits()[0]);
        WaitUntil("its order is marked", () => unit.TaskType == ClientUnitTaskType.HoldPosition);
        Click("hud_replay/pause");
        Click("visibleToggles/own");
        Click("battleAllianceItems1/buttonSelect");
        WaitUntil("the other side is watched", () => ClientBattleContext.CurrentSideId != watched);
        WaitUntil("the mark is gone", () => unit.TaskType == ClientUnitTaskType.None);
        Click("battleAllianceItems0/buttonSelect");
        WaitUntil("the mark is back", () => unit.TaskType == ClientUnitTaskType.HoldPosition);
    }

    private void PlayMatch()
    {
        StartAsNewPlayer();
        SkipGuide();
        // Set before the battle starts, so that the battle and its recording carry the name.
        Server.Do(world => world.Accounts[1].Profile.Name = MarkedUpName);
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForText(MarkedUpName, 120);
        Find("minimap/baseAnchor/baseTemplate", 120);
        Picture("loading");
        WaitForBattle();
        ClickAnchor("btn_select_all");
        Click("02_hold_position");
        HurryUntil("there is something to see again", () => Tick > 600, 90);
        ClickAnchor("btn_objectives");
        Click("objectivesPanel/buttonSurrender");
        Click("window_dialog/buttonOk");
        ReadResult("Defeat");
    }

    /// <summary>
    /// Compares the ticks of 2 seconds with the expected number, a quarter more or less. Fourfold
    /// should bring 8 seconds' worth, so 6 to 10 pass. For a pause both the number and the leeway
    /// are 0, so not a single tick may pass.
    /// </summary>
    private void ExpectPace(string button, float speed)
    {
        const float Seconds = 2;
        Click(button);
        // Lets the new pace take hold before the counting begins.
        Pass(0.5f);
        Find($"{button}/chosen");
        var before = Tick;
        Pass(Seconds);
        var expected = speed * Seconds * LogicThread.LogicTicksPerSecond;
        Expect(Math.Abs(Tick - before - expected) <= expected / 4, $"\"{button}\" lets about {expected} ticks pass, not {Tick - before}");
    }
}
