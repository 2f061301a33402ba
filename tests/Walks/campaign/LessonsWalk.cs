/*
 * Opens four missions in the same game, does in each what its lesson asks, and checks that the
 * lesson then ends. Open, from MissionWalk, replaces the battle and dismisses the briefing, so
 * units, mines and cells have to be read after it. Follow holds back the next click until its hint
 * is shown, and ExpectLessonOver closes each part.
 */
namespace Walks;

/// <summary>The missions that teach something new lead a person through it, and then get out of the way.</summary>
internal sealed class LessonsWalk : MissionWalk
{
    private const int Bridgehead = 2, FrostPass = 205, DryTanks = 8, Countdown = 210;

    protected override void Play()
    {
        Deploy();
        SweepMines();
        Cloak();
        Launch();
    }

    private void Deploy()
    {
        Open(Bridgehead);
        Follow("Open the construction list", "deploy");
        ClickAnchor("btn_build");
        ClickAnchor("btn_bldlist_item_2");
        PlaceBuildingAt(11, 47);
        // Cells takes the row first: the building placed at x 11, y 47 is in Cells[47][11]. Being
        // there isn't enough, it has to be active.
        WaitUntil("the station stands within seconds",
            () => ClientBattleContext.Battle.Map.Cells[47][11].Dynamic is Building { State: Building.STATE_ACTIVE }, 8);
        ExpectLessonOver("deployed");
    }

    private void SweepMines()
    {
        Open(FrostPass);
        Follow("Select the engineer", "engineer");
        ClickOn(OwnUnits("engineer")[0]);
        Follow("clears mines", "sweep");
        ClickAnchor("btn_demine_ground");
        Follow("marked stretch", "field");
        ClickCell(26, 25);
        var mines = ClientBattleContext.Battle.Alliances[1].Mines;
        // Counted before the wait, whose condition reads the same collection again and ends at the
        // first mine that goes.
        var before = mines.Count;
        HurryUntil("a mine is cleared", () => mines.Count < before, UsualPatience);
        ExpectLessonOver("swept");
    }

    private void Cloak()
    {
        Open(DryTanks);
        Follow("Select the saboteurs", "saboteurs");
        SelectAllLike(OwnUnits("saboteur")[0]);
        Follow("switches their cloaks on", "cloak");
        ClickAnchor("btn_to_siege");
        WaitUntil("the deserters are cloaked", () => OwnUnits("saboteur").TrueForAll(unit => unit.IsInSpecialMode));
        ExpectLessonOver("cloaked");
    }

    private void Launch()
    {
        Open(Countdown);
        Expect(OwnBuildings("bunker").Count == 0, "the enemy's missile has levelled the outpost");
        Follow("Our strike is ready", "missile");
        ClickAnchor("btn_super_weapon");
        Follow("Click the launch site", "target");
        ClickCell(77, 60);
        ClickAnchor("btn_confirm_ok");
        // Again row before column: the click at (77, 60) hits what stands in Cells[60][77].
        HurryUntil("their silo is gone", () => ClientBattleContext.Battle.Map.Cells[60][77].Dynamic == null, UsualPatience);
        ExpectLessonOver("struck");
    }

    private void Follow(string hint, string picture)
    {
        WaitForText(hint);
        Pass(1.5f);
        Picture(picture);
    }

    private void ExpectLessonOver(string picture)
    {
        // A running lesson has an id above zero, and zero doesn't count as over here.
        WaitUntil("the lesson is over", () => ClientBattleContext.Battle.TutorialId < 0, 2);
        Picture(picture);
    }
}
