namespace Walks;

// What a player does on the battlefield. He brings a place into view by dragging the map, as he would.
internal abstract partial class Walk
{
    protected static BattlefieldCamera FieldCamera => ClientBattleContext.Screen.BattlefieldCamera;
    protected static UnitSelection Selection => ClientBattleContext.Selection;
    protected static GUIBattleLayoutType? Mode =>
        ClientBattleContext.Screen.GUIBattleDispatcher.ActiveLayout.IsAlive(out var layout) ? layout.LayoutType : null;

    private static Vector2 ScreenSize => new(Display.Width, Display.Height);

    /// <summary>The living ones whose model's name ends so: "rifleman", "light_tank".</summary>
    protected static List<ClientUnit> OwnUnits(string model = "") =>
        [.. ClientBattleContext.OwnSide.Units.Where(unit => !unit.IsDead && unit.Prototype.ModelName.EndsWith(model))];

    protected static List<ClientBuilding> OwnBuildings(string model = "") =>
        [.. ClientBattleContext.OwnSide.Buildings.Where(building => building.Prototype.ModelName.EndsWith(model))];

    /// <summary>The battle's own record of a unit; none when it has left the field.</summary>
    protected static Unit? ModelOf(int unitId) =>
        ClientBattleContext.Sides.Values.SelectMany(side => side.BattleSide.Units).FirstOrDefault(unit => unit?.Id == unitId);

    protected static Vector3 CenterOf(int cellX, int cellY) => ClientBattleContext.Map.CenterCellWorldPoints[cellY, cellX];

    protected static Vector2 OnScreen(Vector3 point) => FieldCamera.CachedCamera.WorldToScreen(point).AsVector2();

    /// <summary>Until the point lies in the middle of the screen, where no panel is. With <paramref name="exactly"/>, at its very centre.</summary>
    protected void BringIntoView(Vector3 point, bool exactly = false)
    {
        const int MostDrags = 40;
        var (middle, reach) = (ScreenSize / 2, ScreenSize * new Vector2(0.22f, 0.16f));
        WaitUntil("the camera rests", () => !FieldCamera.IsCameraMoved);
        for (var i = 0; i < MostDrags; i++)
        {
            var way = OnScreen(MathEx.MoveTowards(FieldCamera.Position, point, FieldCamera.Distance / 2)) - middle;
            var isNear = Vector3.Distance(FieldCamera.Position, point) < FieldCamera.Distance / 2;
            if (isNear && (exactly ? way.Length() < 30 : MathF.Abs(way.X) < reach.X && MathF.Abs(way.Y) < reach.Y))
                return;
            var before = FieldCamera.Position;
            way /= MathF.Max(1, MathF.Max(MathF.Abs(way.X) / reach.X, MathF.Abs(way.Y) / reach.Y) / 2);
            DragMap(middle + way / 2, middle - way / 2);
            // At the map's edge the camera gets no nearer.
            if (FieldCamera.Position == before && isNear)
                return;
        }
        throw new WalkException($"The map can't be dragged to {point}.");
    }

    /// <summary>
    /// The hand takes hold of the ground, not of a button that floats over it, and rests before it lets go, so that the
    /// map doesn't glide on.
    /// </summary>
    protected void DragMap(Vector2 from, Vector2 to)
    {
        var aside = new Vector2(40, 0);
        for (var tries = 0; tries < 5 && CoverAt(from) != null; tries++)
            (from, to) = (from + aside, to + aside);
        Press(from);
        MoveAlong(from, to);
        Pass(0.5f);
        Release();
        WaitUntil("the camera rests", () => !FieldCamera.IsCameraMoved);
    }

    protected Vector2 PointAtCell(int x, int y) => PointAtField(() => CenterOf(x, y));

    protected Vector2 PointAt(ClientEntity entity) => PointAtField(() => entity.TransformCache.Position + new Vector3(0, 0.15f, 0));

    protected void ClickCell(int x, int y) => Click(PointAtCell(x, y));

    /// <summary>A unit, building, box or flag.</summary>
    protected void ClickOn(ClientEntity entity) => Click(PointAt(entity));

    /// <summary>A unit that has moved between aiming and clicking is aimed at again, late enough to be no double click.</summary>
    protected void Select(ClientUnit unit)
    {
        const int Tries = 5;
        if (Selection.SelectedBuilding != null)
            Click("panelDeselection");
        for (var i = 0; i < Tries && !IsSelected(unit); i++)
        {
            Pass(i == 0 ? 0 : 0.6f);
            Click(PointAt(unit));
        }
        Expect(IsSelected(unit), $"a click selects {unit.Name}, which is now at {OnScreen(unit.TransformCache.Position)}, in the mode {Mode}");
    }

    private static bool IsSelected(ClientUnit unit) => Selection.SelectedUnits is [var selected] && selected == unit;

    /// <summary>Those on the screen, by a double click on one of them.</summary>
    protected void SelectAllLike(ClientUnit unit) => DoubleClick(PointAt(unit));

    /// <summary>A long press that goes on as a drag.</summary>
    protected void DrawFrame(Vector2 from, Vector2 to)
    {
        Press(from);
        WaitUntil("the frame opens", () => Mode == GUIBattleLayoutType.SelectRectangle, 1);
        MoveAlong(from, to);
        Release();
    }

    protected void ChooseBuilding(string name)
    {
        Click("buttonBuild");
        for (var i = 0; i < 5 && !Sight.Texts().Exists(label => label.Text == name); i++)
            Drag(new Vector2(1100, 80), new Vector2(500, 80));
        ClickText(name);
        WaitUntil("its ghost is there", () => Mode == GUIBattleLayoutType.BuildingSet, 1);
    }

    /// <summary>Moves the ghost of a running placement to the free place nearest to the cell, and confirms it.</summary>
    protected void PlaceBuildingAt(int x, int y)
    {
        WaitUntil("a building is being placed", () => Mode == GUIBattleLayoutType.BuildingSet);
        ClickCell(x, y);
        if (Mode == GUIBattleLayoutType.BuildingSet)
            Click("panelBuildingSet/buttonOk");
    }

    private SceneObject? CoverAt(Vector2 place)
    {
        Host.PointerMove(place);
        Step();
        return Pointer.Hovered;
    }

    /// <summary>At the map's edge the point may stay below a panel or the screen's border; then the camera is turned until it doesn't.</summary>
    private Vector2 PointAtField(Func<Vector3> point)
    {
        const int MostTurns = 6;
        for (var turns = 0; turns <= MostTurns; turns++)
        {
            BringIntoView(point());
            RestHand();
            if (ScreenUtils.GetScreenRect().Contains(OnScreen(point())) && CoverAt(OnScreen(point())) == null)
                return OnScreen(point());
            Drag(ScreenSize / 2, ScreenSize / 2 + new Vector2(200, 0), RightButton);
        }
        throw new WalkException($"{point()} on the field can't be pointed at, with {(CoverAt(OnScreen(point())).IsAlive(out var cover) ? Sight.PathOf(cover) : "nothing")} above it.");
    }
}
