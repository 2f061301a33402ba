/*
 * Puts up three buildings in one running battle: a barracks, a supply depot and a headquarters.
 * Each step chooses the building from the list, looks at the placement ghost or the cost, and
 * calls Confirm, which presses OK and waits through Stands for a living building in the ghost's
 * cell. The view set in Play serves the first two steps, and the last one moves it.
 */
namespace Walks;

/// <summary>The rarer placements: one that a speaker interrupts, a lost depot's free replacement, and a lost headquarters.</summary>
internal sealed class RebuildingWalk : Walk
{
    private static GHBuildingSet Placement => ClientBattleContext.GestureHandlers.BuildingSet;

    protected override void Play()
    {
        StartRange("ruins", Fraction.RESISTANCE_ID);
        BringIntoView(CenterOf(14, 42), exactly: true);
        BeInterrupted();
        ReplaceDepot();
        RebuildHeadquarters();
    }

    /// <summary>
    /// A record that is null or has no life left doesn't count, so a destroyed building is the same
    /// as none.
    /// </summary>
    private static bool Stands(int type, Point2i cell) =>
        ClientBattleContext.OwnSide.BattleSide.Buildings.Any(building =>
            building is { Life: > 0 } && (building.BuType.Type, building.X, building.Y) == (type, cell.x, cell.y));

    private void BeInterrupted()
    {
        ChooseBuilding("Barracks");
        Click("buttonRotateLeft");
        // Taken after the turn, so that the comparison after the dialog covers the new angle as
        // well as the cell.
        var (cell, angle) = (Placement.LocatedCell, Placement.Angle);
        HurryUntil("somebody speaks", () => Mode == GUIBattleLayoutType.GeneralDialog, 20);
        DismissDialog();
        WaitUntil("the placement goes on", () => Mode == GUIBattleLayoutType.BuildingSet, 1);
        ExpectEqual((cell, angle), (Placement.LocatedCell, Placement.Angle), "the ghost's place");
        Confirm(BuildingType.BU_TYPE_BARRACKS);
    }

    private void ReplaceDepot()
    {
        var depot = OwnBuildings("supply_depot")[0].Prototype;
        var redeploys = ClientBattleContext.OwnSide.BuildingRedeploy;
        HurryUntil("the depot may be replaced", () => redeploys.GetCount(depot) == 1, 30);
        ChooseBuilding("Supply depot");
        var gold = ClientBattleContext.OwnSide.Gold;
        Confirm(depot.Type);
        var placed = Tick;
        // More than ten ticks must pass before gold and count are read, or a charge that arrives
        // late would go unnoticed.
        WaitUntil("the view has heard of the order", () => Tick > placed + 10);
        Expect(ClientBattleContext.OwnSide.Gold >= gold && redeploys.GetCount(depot) == 0, "it costs nothing, once");
    }

    private void RebuildHeadquarters()
    {
        var place = new Point2i(10, 42);
        HurryUntil("the headquarters and the yard are gone", () => !Stands(BuildingType.BU_TYPE_HQ, place) && OwnBuildings("yard").Count == 0, 60);
        // The view leaves the old place at (10, 42), so the camera check below passes only if
        // something brings it back there.
        BringIntoView(CenterOf(20, 52), exactly: true);
        ChooseBuilding("Headquarters");
        Pass(0.5f);
        Picture("headquarters");
        Expect(Placement.LocatedCell == place && Vector3.Distance(FieldCamera.Position, CenterOf(11, 43)) < 2, "ghost and camera go to where it stood");
        Confirm(BuildingType.BU_TYPE_HQ);
    }

    private void Confirm(int type)
    {
        // Read before the click, while the placement is still open; the wait then looks for the
        // building in this cell.
        var cell = Placement.LocatedCell;
        Click("panelBuildingSet/buttonOk");
        WaitUntil("the building has begun", () => Stands(type, cell), 5);
    }
}
