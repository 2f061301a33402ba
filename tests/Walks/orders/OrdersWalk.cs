/*
 * Gives the usual orders of a battle through the screen, and checks them in the battle's own
 * records rather than by what the client shows. Model, IsAt and HasMine read those records, while
 * ExpectSelected looks at the client's selection. Play runs one long battle, so its steps lean on
 * each other: SelectEveryWay fills the groups, RegroupUnits rearranges them, and LoadAndUnload
 * uses the third. Later steps also rely on where units were left and on the window's size. A step
 * that is moved or left out can therefore break those after it.
 */
namespace Walks;

/// <summary>The camera, every way of selecting and the common orders, each followed into the battle's own records.</summary>
internal sealed partial class OrdersWalk : Walk
{
    protected override void Play()
    {
        StartRange("range", Fraction.RESISTANCE_ID);
        Picture("start");
        SteerWithMouse();
        SteerWithFingers();
        SelectEveryWay();
        RegroupUnits();
        PlayWithOneFinger();
        ScrollAtTheEdge();
        MoveAndPatrol();
        TakePositions();
        LoadAndUnload();
        Bombard();
        LayMines();
        Attack();
        PlaceBuilding();
        PlaceWall();
        RemoveBuilding();
        AskToQuit();
        // Comes last, as it leaves the window at its final size.
        LookAtEverySize();
    }

    /// <summary>
    /// Fetches the record anew by the unit's id. The unit must still exist: for one that may be
    /// gone, as the truck in Attack, ModelOf is asked directly and null is allowed.
    /// </summary>
    private static Unit Model(ClientUnit unit) => ModelOf(unit.Id)!;

    /// <summary>
    /// The slack counts on each axis apart: 0 demands the very cell, 1 accepts the 3 by 3 cells
    /// around it.
    /// </summary>
    private static bool IsAt(ClientUnit unit, int x, int y, int slack = 0) => Math.Abs(Model(unit).X - x) <= slack && Math.Abs(Model(unit).Y - y) <= slack;

    private static bool HasMine(int x, int y)
    {
        var battle = ClientBattleContext.Battle;
        // Mines are kept in buckets by area, and those of one bucket are chained through Next. The
        // bucket may hold mines of other cells, so the chain is followed until the cell matches or
        // the chain ends.
        var mine = battle.MineHash[UnitsAround.bucket(y, battle.Map.HashH)][UnitsAround.bucket(x, battle.Map.HashW)];
        while (mine != null && (mine.X, mine.Y) != (x, y))
            mine = mine.Next;
        return mine != null;
    }

    /// <summary>
    /// Compares as sets: the order doesn't matter, but one unit too many or too few fails. The
    /// message gives just the counts, which can be equal when the wrong units are selected.
    /// </summary>
    private static void ExpectSelected(IEnumerable<ClientUnit> units, string how) =>
        Expect(Selection.SelectedUnits.ToHashSet().SetEquals(units), $"{how} selects {units.Count()} units, not {Selection.SelectedUnits.Count}");

    private void SelectEveryWay()
    {
        var (riflemen, tanks) = (OwnUnits("rifleman"), OwnUnits("light_tank"));
        BringIntoView(CenterOf(12, 29), exactly: true);
        Select(tanks[0]);
        Pass(0.4f);
        Picture("one tank");
        SelectAllLike(riflemen[0]);
        ExpectSelected(riflemen, "a double click");
        // A click on an empty group stores the selection. The same button below, now with the
        // group filled, selects the riflemen again.
        Click("firstGroup/button");

        var corners = tanks.Select(tank => OnScreen(tank.TransformCache.Position)).ToList();
        // The frame goes 50 pixels beyond the outermost tanks on each side, as their positions are
        // points and the tanks are larger.
        DrawFrame(corners.Aggregate(Vector2.Min) - new Vector2(50), corners.Aggregate(Vector2.Max) + new Vector2(50));
        ExpectSelected(tanks, "a frame");
        Click("firstGroup/button");
        ExpectSelected(riflemen, "the group's button");

        Click("panelDeselection");
        Expect(Selection.IsEmpty, "nothing is selected");
        Click("btn_select_132");
        ExpectSelected(tanks, "the button of their kind");
        Click("secondGroup/button");

        Click("buttonSelectionPolygon");
        // The outline is centred on the riflemen's average place and reaches 90 pixels from there
        // on both axes, a square of 180.
        DrawOutline(riflemen.Select(unit => OnScreen(unit.TransformCache.Position)).Aggregate(Vector2.Add) / riflemen.Count, 90);
        ExpectSelected(riflemen, "an outline");
    }

    private void DrawOutline(Vector2 center, float radius)
    {
        Vector2[] corners = [center + new Vector2(-radius, -radius), center + new Vector2(radius, -radius),
            center + new Vector2(radius, radius), center + new Vector2(-radius, radius)];
        Press(corners[0]);
        // Three sides are drawn and the fourth is left open; letting go has to close the outline.
        for (var i = 1; i < corners.Length; i++)
            MoveAlong(corners[i - 1], corners[i]);
        Picture("outline");
        Release();
    }

    private void RegroupUnits()
    {
        var (riflemen, tanks) = (OwnUnits("rifleman"), OwnUnits("light_tank"));
        Drag(Point("firstGroup/button"), Point("secondGroup/button"));
        // Before the drag the first group held the riflemen and the second the tanks. Both the
        // groups' lists and the units' own references must have changed over.
        Expect(Selection.Group1.Units.ToHashSet().SetEquals(tanks) && riflemen.TrueForAll(unit => unit.Group == Selection.Group2),
            "dragging one group onto another swaps them");

        Select(tanks[0]);
        Click("secondGroup/btnAdd");
        // After the swap the second group holds four riflemen, and the tank that joins makes five.
        // The first keeps the other tank alone.
        Expect(Selection.Group1.Units.SequenceEqual([tanks[1]]) && Selection.Group2.Units.Count == 5, "a unit that joins a group leaves its old one");
        SelectAllLike(riflemen[0]);
        // The riflemen are stored here for LoadAndUnload, as the second group now has a tank in it
        // as well.
        Click("thirdGroup/button");
    }

    private void MoveAndPatrol()
    {
        var tank = OwnUnits("light_tank")[0];
        Select(tank);
        ClickCell(19, 27);
        Pass(0.15f);
        Picture("move");
        HurryUntil("the tank has arrived", () => IsAt(tank, 19, 27), 20);

        Click("03_patrol");
        // The long press is to drop the order that was being prepared. If it didn't, the mode
        // would still be that of the patrol.
        Hold(PointAtCell(17, 32), 0.5f);
        ExpectEqual(GUIBattleLayoutType.SelectionUnits, Mode, "the mode after a long press has given up the patrol");
        Click("03_patrol");
        ClickCell(19, 27);
        // The double click sets the last point and finishes the route, whose marks must be gone
        // when the next one is begun.
        DoubleClick(PointAtCell(17, 32));
        Pass(0.3f);
        Picture("patrol");
        Click("03_patrol");
        Expect(SceneObject.FindAll<PatrolLine>().Length == 0, "the next route begins without the last one's marks");
        // Leaves the new route without points; the patrol that was ordered before goes on.
        Key(KeyCode.Escape);
        // The far end has to be waited for first: the tank starts at 19, 27, so the check for its
        // return would otherwise hold at once. One cell of slack will do, as a patrol doesn't stop
        // there for long.
        HurryUntil("it has reached the far end", () => Model(tank).Task == Unit.TASK_PATROL && IsAt(tank, 17, 32, 1), 20);
        HurryUntil("it is back", () => IsAt(tank, 19, 27, 1), 20);
        Click("01_stop");
        WaitUntil("it has stopped", () => Model(tank).Task == Unit.TASK_WAIT);
    }

    private void TakePositions()
    {
        var tanks = OwnUnits("light_tank");
        Pass(1);
        SelectAllLike(tanks[0]);
        Click("28_take_positions");
        ClickCell(17, 33);
        // Two tanks are selected, so one is left after the first cell, and the mode must end by
        // itself after the second.
        WaitForText("1 to go");
        Picture("positions");
        ClickCell(15, 28);
        WaitUntil("the mode ends with the last unit", () => Mode == GUIBattleLayoutType.SelectionUnits, 1);
        // It doesn't matter which tank takes which cell, as long as both cells are taken.
        HurryUntil("both stand on their cells", () => tanks.Exists(tank => IsAt(tank, 17, 33)) && tanks.Exists(tank => IsAt(tank, 15, 28)), 20);
    }

    private void LoadAndUnload()
    {
        var transport = OwnUnits("transport")[0];
        Click("thirdGroup/button");
        Click("22_load_on");
        ClickOn(transport);
        // Without a list the count is null, which doesn't equal 4, so the wait simply goes on.
        HurryUntil("all four have boarded", () => Model(transport).TransferList?.Count == 4, 40);
        Select(transport);
        Picture("loaded");
        Click("21_transport_unload");
        // The pattern holds for a missing list as well as for an empty one. The four riflemen must
        // also be among the player's units again.
        HurryUntil("they are out again", () => Model(transport).TransferList is not [_, ..] && OwnUnits("rifleman").Count == 4, 20);
    }

    private void Bombard()
    {
        var gun = OwnUnits("siege_gun")[0];
        Select(gun);
        Click("06_to_siege");
        // Bombarding is ordered from the dug-in state, so the record has to show it first.
        WaitUntil("the gun is dug in", () => Model(gun).State == Unit.STATE_SPECIAL);
        Click("04_bombard");
        Pass(0.3f);
        Picture("reach");
        ClickCell(21, 22);
        Pass(0.3f);
        Picture("bombard");
        // Shots hold their target in hundredths of a cell: 2150 stands for 21.5. Up to 3 cells of
        // scatter are allowed, and empty entries in the list don't match.
        WaitUntil("its shell is on the way to that place", () => ClientBattleContext.Battle.Shots.Any(shot =>
            shot?.Subj == Model(gun) && Vector2.Distance(new Vector2(shot.TargetX, shot.TargetY) / 100, new Vector2(21, 22)) < 3));
        WaitUntil("the shell is seen", () => ClientBattleContext.Bullets.Count > 0);
        Click("01_stop");
    }

    private void LayMines()
    {
        Select(OwnUnits("mine_layer")[0]);
        Click("15_mine_ground");
        ClickCell(14, 39);
        ClickCell(15, 39);
        // This cell lies under the headquarters, where no mine can go. Three cells are chosen, but
        // two mines are expected at the end.
        ClickCell(11, 43);
        Picture("mines");
        // Three seconds give a layer that started too early the time to be caught.
        Pass(3);
        Expect(!HasMine(14, 39) && !HasMine(15, 39), "no mine lies there before OK");
        Click("miningOk");
        HurryUntil("two mines lie there", () => HasMine(14, 39) && HasMine(15, 39), 60);
        // The records above show that the mines were laid; this waits until the client has them
        // too, and exactly two.
        WaitUntil("they are seen, and none under the headquarters", () => ClientBattleContext.Mines.Count == 2);
    }

    private void Attack()
    {
        var enemy = ClientBattleContext.Sides[2];
        var (truck, depot) = (enemy.Units[0], enemy.Buildings.Single(building => building.Prototype.ModelName.EndsWith("supply_depot")));
        SelectAllLike(OwnUnits("light_tank")[0]);
        // The tanks hold their fire on the way, so that a loss of life counts for the order given
        // below and not for a chance shot.
        Click("26_dont_shoot");
        DoubleClick(PointAtCell(28, 29));
        // Both targets must be ready to be clicked before the orders are given.
        HurryUntil("the enemy is in sight", () => truck.IsVisibleForUser && depot.IsCanClickable, 30);
        Pass(3);

        // The list may have empty entries, hence the question mark. The record is kept, so that
        // its life can be compared before and after.
        var record = enemy.BattleSide.Buildings.Single(building => building?.Id == depot.Id);
        var life = record.Life;
        ClickOn(depot);
        Pass(0.3f);
        Picture("attack");
        HurryUntil("the depot is hit", () => record.Life < life, 20);
        // The id is read beforehand, because the truck may vanish from the battle. No record at
        // all counts as destroyed, just like a life of 0.
        var truckId = truck.Id;
        ClickOn(truck);
        HurryUntil("the truck is destroyed", () => ModelOf(truckId) is not { Life: > 0 }, 90);
    }

    private void PlaceBuilding()
    {
        var placement = ClientBattleContext.GestureHandlers.BuildingSet;
        BringIntoView(CenterOf(16, 40), exactly: true);
        ChooseBuilding("Barracks");
        var angle = placement.Angle;
        Click("buttonRotateLeft");
        // A quarter turn, taken round the circle: from 270 degrees it goes to 0.
        ExpectEqual((angle + 90) % 360, placement.Angle, "the angle");

        // The ghost is grabbed one cell in from its located cell on both axes, and is first
        // carried onto the yard, where there is no room for it.
        var (from, onYard) = (OnScreen(CenterOf(placement.LocatedCell.x + 1, placement.LocatedCell.y + 1)), OnScreen(CenterOf(17, 43)));
        Press(from);
        MoveAlong(from, onYard);
        Picture("no room");
        Release();
        Pass(0.2f);
        Picture("placing");
        CarryGhostToTheEdge();
        // Read after the ghost has settled, as it may have moved to the nearest free place. The
        // barracks must begin on exactly this cell.
        var cell = placement.LocatedCell;
        Click(OnScreen(CenterOf(cell.x + 1, cell.y + 1)));
        WaitUntil("the barracks have begun on the nearest free place", () => OwnBuildings("barracks").Exists(barracks => barracks.Cell == cell), 5);
    }

    /// <summary>And back again.</summary>
    private void CarryGhostToTheEdge()
    {
        var placement = ClientBattleContext.GestureHandlers.BuildingSet;
        var (cell, camera) = (placement.LocatedCell, FieldCamera.Position);
        var (ghost, edge) = (OnScreen(CenterOf(cell.x + 1, cell.y + 1)), new Vector2(Display.Width - 5, 360));
        Press(ghost);
        MoveAlong(ghost, edge);
        // The pointer rests at the edge for half a second. Any movement of the camera in that time
        // comes from sliding and not from the pointer.
        Pass(0.5f);
        var carried = OnScreen(CenterOf(placement.LocatedCell.x + 1, placement.LocatedCell.y + 1));
        Expect(Vector3.Distance(camera, FieldCamera.Position) > 2 && Vector2.Distance(carried, edge) < 80, "the map slides on under the ghost");
        // The old cell's place on the screen is worked out again, as the map has slid under it
        // since; the first place would now be another cell.
        MoveAlong(edge, OnScreen(CenterOf(cell.x + 1, cell.y + 1)));
        Release();
        Pass(0.2f);
    }

    private void PlaceWall()
    {
        ChooseBuilding("Wall");
        ClickCell(17, 39);
        // Each OK sets one segment and leaves the next one ready, so cancel is needed to end the
        // building.
        for (var i = 0; i < 3; i++)
            Click("panelBuildingSet/buttonOk");
        Picture("wall");
        Click(Point("hud_minimap/map") + new Vector2(0, 60));
        Picture("looking elsewhere");
        Point("panelBuildingSet/buttonCancel");
        // The margin and the wider window move the minimap and the buttons, to see them beside a
        // ghost close to it. Both are set back below, as later steps expect 1280 by 720.
        UIRoot.SideMargin = 100;
        Resize(1720, 720);
        Click(Point("hud_minimap/map") + new Vector2(-47, 20));
        Picture("beside the minimap");
        Click("panelBuildingSet/buttonCancel");
        UIRoot.SideMargin = 0;
        Resize(1280, 720);
        // The pattern demands exactly three segments, and equal steps from the first to the second
        // and on to the third, such as 17, 18 and 19 in one row.
        Expect(OwnBuildings("wall") is [var a, var b, var c] && b.Cell - a.Cell == c.Cell - b.Cell, "three segments stand in a line");
    }

    private void RemoveBuilding()
    {
        ClickOn(OwnBuildings("headquarters")[0]);
        // The next place is worked out from the camera's view. If the camera were still moving,
        // the double click would land beside the power station.
        WaitUntil("the camera rests", () => !FieldCamera.IsCameraMoved, 1);
        DoubleClick(PointAt(OwnBuildings("power_station")[0]));
        Click("buttonRemove");
        Picture("remove");
        Click("buttonConfirmOk");
        HurryUntil("it is gone", () => OwnBuildings("power_station").Count == 0, 60);
    }

    private void AskToQuit()
    {
        const string Question = "Close the game?";
        Key(KeyCode.Escape);
        // 3.5 seconds separate the first two presses, too long to count as a pair. The third
        // follows the second at once and so has to bring the question.
        Pass(3.5f);
        Key(KeyCode.Escape);
        Expect(!Shows(Question), "two presses of Escape far apart ask nothing");
        Key(KeyCode.Escape);
        WaitForText(Question, 1);
        Click("window_dialog/buttonCancel");
    }

    private void LookAtEverySize()
    {
        foreach (var (width, height) in new[] { (1024, 768), (1920, 1080) })
        {
            Resize(width, height);
            // These controls must be found at both sizes, one narrower than wide screens are and
            // one larger than the size used so far.
            foreach (var control in new[] { "buttonBuild", "buttonSelectionAll", "fourthGroup/button", "buttonObjectives" })
                Point(control);
            Picture($"{width}x{height}");
        }
    }
}
