/*
 * Plays the tutorial mission by waiting for a hint, doing what it asks and waiting for the next
 * one. PlayAs sets up the battle for a fraction and its enemy and hands over to PlayTutorial,
 * whose steps have to keep the order of the mission's hints. In between, ClickAstray makes wrong
 * clicks and checks that they change nothing. The derived walk swaps the fractions and fills
 * AwaitBarracks, the gap between placing the barracks and the hint that they are ready.
 */
namespace Walks;

/// <summary>The first mission, by doing what it shows, with some wrong turns on the way.</summary>
internal class TutorialWalk : Walk
{
    protected override void Play() => PlayAs(Fraction.CONFEDERATION_ID, Fraction.RESISTANCE_ID);

    protected void PlayAs(int fraction, int enemy)
    {
        var setup = new BattleSetup { Map = "salt_bay", Mission = "boot_camp", Seats = [new(fraction, 0), BattleSeat.Opponent(enemy, 1, isScripted: true)] };
        StartDirectBattle(new DirectBattle(0, Seed: 1, IsWatched: false) { Setup = setup });
        PlayTutorial();
    }

    protected void PlayTutorial()
    {
        Find("generalDialog/box");
        Picture("welcome");
        DismissDialog();

        Follow("Drag the ground", "look");
        DragMap(new(500, 250), new(700, 300));

        Follow("Double-click a soldier", "select");
        ClickAstray();
        // The lit place has to stay around the squad.
        Resize(1024, 768);
        SelectAllLike(OwnUnits()[0]);
        Resize(1280, 720);
        Follow("send the squad", "move");
        ClickAstray();
        ClickCell(15, 36);

        Build("needs energy", 2, 15, 42);
        Build("raise your income", 3, 16, 39);
        Build("trained in barracks", 5, 7, 39);
        AwaitBarracks();

        Follow("barracks are ready", "train");
        ClickAnchor("btn_spawn");
        for (var i = 0; i < 3; i++)
            ClickAnchor($"btn_spawnlist_item_{OwnType(30)}");

        Follow("There is their outpost", "outpost");
        DismissDialog();
        Follow("select all your units", "army");
        ClickAnchor("btn_select_all");
        Follow("click its headquarters", "attack");
        ClickOn(ClientBattleContext.Sides[2].Buildings[0]);
        FetchCrate();
        HurryUntil("the outpost falls", () => Shows("The coast is clear"), 200);
        Picture("done");
        Find("battle_final_win");
    }

    /// <summary>
    /// Runs right after the barracks are placed. It can stay empty, because the Follow after it
    /// waits for the hint by itself.
    /// </summary>
    protected virtual void AwaitBarracks()
    {
    }

    /// <summary>The side objective, by a detour.</summary>
    private void FetchCrate()
    {
        ClickOn(ClientBattleContext.BonusBoxes.Values.First());
        HurryUntil("the crate is fetched", () => ClientBattleContext.Battle.Chests.Count == 0, 60);
        // The click on the crate has sent the squad elsewhere, so the attack on the same building
        // is ordered again.
        ClickOn(ClientBattleContext.Sides[2].Buildings[0]);
    }

    /// <summary>The Resistance's types are those of the Confederation, a hundred on.</summary>
    private static int OwnType(int typeId) => BattleEntityUtils.IsConfederation(OwnSide) ? typeId : typeId + 100;

    private void ClickAstray()
    {
        // Mode and selection version are compared as a pair, so a click that changes either one
        // fails the check even if it sends no order.
        var (before, orders) = ((Mode, Selection.Version), 0);
        AICommandHelper.OnAICommandSended += Count;
        Click(OnScreen(OwnSide.Headquarters[0].TransformCache.Position));
        Click(new Vector2(300, 400));
        // The handler stays subscribed during this pause, so an order that comes a little late is
        // counted too.
        Pass(0.5f);
        AICommandHelper.OnAICommandSended -= Count;
        Expect((Mode, Selection.Version) == before && orders == 0, "clicks elsewhere do nothing");

        void Count(AIComm order) => orders++;
    }

    private void Follow(string hint, string picture)
    {
        HurryUntil($"the tutorial says \"{hint}\"", () => Shows(hint), UsualPatience);
        Pass(0.7f);
        Picture(picture);
    }

    /// <summary>
    /// For type 5 the Resistance clicks btn_bldlist_item_105, but the pictures are build-5, list-5,
    /// place-5 and wait-5 for both fractions. It returns while the building is still going up.
    /// </summary>
    private void Build(string hint, int typeId, int x, int y)
    {
        Follow(hint, $"build-{typeId}");
        ClickAstray();
        ClickAnchor("btn_build");
        Follow("Choose the", $"list-{typeId}");
        ClickAstray();
        ClickAnchor($"btn_bldlist_item_{OwnType(typeId)}");
        Follow("confirm with the tick", $"place-{typeId}");
        ClickCell(x, y);
        ClickAnchor("btn_building_ok");
        Follow("going up", $"wait-{typeId}");
    }
}

internal sealed class ResistanceTutorialWalk : TutorialWalk
{
    protected override void Play() => PlayAs(Fraction.RESISTANCE_ID, Fraction.CONFEDERATION_ID);

    /// <summary>The window stands still for so long that the next step begins in the same frame in which this one ends.</summary>
    protected override void AwaitBarracks()
    {
        // If Info.Tick is 500, the wait ends at tick 492.
        WaitUntil("the next step is near", () => ClientBattleContext.Battle.Info.Tick - Tick <= 8);
        StandStill(2);
    }
}
