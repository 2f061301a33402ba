/*
 * Presses the buttons of units and buildings on two ranges, first in Play and then, through a
 * second client, in PlayResistance. A step usually selects a unit, clicks its button and waits
 * until the unit's model or the client's view of it shows the effect. Selections, positions and
 * losses carry over, so the order in Play counts: PatrolAndStop uses the tank that
 * GiveStandingOrders left selected, TakePositions the pair from MoveTogether, and Fly the planes
 * ordered at the start.
 */
namespace Walks;

/// <summary>Every button of the special actions, and the super weapon: each with a unit that has it.</summary>
internal sealed class SpecialActionsWalk : Walk
{
    protected override void Play()
    {
        StartRange("arsenal", Fraction.CONFEDERATION_ID);
        OrderFromBuilding("silo", 1);
        OrderFromBuilding("air_factory", 2, 3);
        SwitchMode("shield_carrier", "08_to_shield", "09_from_shield");
        Bombard();
        GiveStandingOrders();
        PatrolAndStop();
        MoveTogether();
        TakePositions();
        CallAboard();
        Board();
        SweepMines();
        SeizeMind();
        Fly();
        Strike();
        AddClient("resistance").Do(PlayResistance);
    }

    private void PlayResistance()
    {
        StartRange("arsenal_resistance", Fraction.RESISTANCE_ID);
        SwitchMode("fog_truck", "10_to_fog", "11_from_fog");
        SwitchMode("rally_truck", "12_to_buff", "13_from_buff");
        LayMine();
        Defend();
    }

    /// <summary>
    /// Goes from the client's unit to its model by id at each call, so a wait that uses it asks
    /// anew each time. The unit must still have a model.
    /// </summary>
    private static Unit Model(ClientUnit unit) => ModelOf(unit.Id)!;

    /// <summary>
    /// Takes the first unit of that model, so the range must hold at least one: an empty list fails
    /// at the index.
    /// </summary>
    private ClientUnit SelectOne(string model)
    {
        Select(OwnUnits(model)[0]);
        return OwnUnits(model)[0];
    }

    private void LeaveByEscape()
    {
        // Any mode other than this one counts as having left, whichever follows.
        var mode = Mode;
        Key(KeyCode.Escape);
        WaitUntil("the mode is left", () => Mode != mode, 1);
    }

    /// <summary>
    /// The cards are numbers of buttons: 2 and 3 click buttonUnit2 and buttonUnit3 while the
    /// building stays selected. The selection is cleared at the end for the next step.
    /// </summary>
    private void OrderFromBuilding(string model, params int[] cards)
    {
        ClickOn(OwnBuildings(model)[0]);
        foreach (var card in cards)
            Click($"buttonUnit{card}");
        Picture(model);
        Click("panelDeselection");
    }

    private void SwitchMode(string model, string on, string off)
    {
        var unit = SelectOne(model);
        Click(on);
        // Model and panel must both have changed: the button that leads back has to be shown
        // before it can be clicked below.
        WaitUntil($"{model} is in its special mode", () => Model(unit).State == Unit.STATE_SPECIAL && IsShown(off));
        Pass(1);
        Picture(model);
        Click(off);
        WaitUntil($"{model} is back to normal", () => Model(unit).State == Unit.STATE_USUAL && IsShown(on));
    }

    private void Bombard()
    {
        var gun = SelectOne("siege_gun");
        Click("06_to_siege");
        Click("04_bombard");
        // This first click comes while the gun is still changing over, so a notice is expected
        // instead of aiming.
        WaitForText("still digging in", 1);
        Pass(0.3f);
        Picture("digging in");
        // The button itself tells when the order will be taken; only then is the second click
        // followed by a target cell.
        WaitUntil("the gun is ready", () => Find("04_bombard").GetComponent<GUIButton>()!.IsEnabled);
        Click("04_bombard");
        ClickCell(20, 22);
        WaitUntil("a shell is on its way", () => ClientBattleContext.Bullets.Count > 0);
        Click("07_from_siege");
        WaitUntil("the gun has packed up", () => Model(gun).State == Unit.STATE_USUAL && IsShown("06_to_siege"));
    }

    private void GiveStandingOrders()
    {
        var tank = SelectOne("light_tank");
        // Each button is paired with the task it must lead to, and that task is awaited before the
        // next click, or the second order could hide a failure of the first.
        foreach (var (button, task) in new[] { ("02_hold_position", ClientUnitTaskType.HoldPosition), ("26_dont_shoot", ClientUnitTaskType.DontShoot) })
        {
            Click(button);
            WaitUntil($"the battle reports {task}", () => tank.TaskType == task, 5);
        }
        Click("27_can_shoot");
        // Whatever task follows is accepted, as long as it is no longer DontShoot.
        WaitUntil("it may shoot again", () => tank.TaskType != ClientUnitTaskType.DontShoot, 5);
    }

    private void PatrolAndStop()
    {
        // Looked up only to watch its task: the tank is still selected from the standing orders,
        // and the click below relies on that.
        var tank = OwnUnits("light_tank")[0];
        Click("03_patrol");
        ClickCell(10, 23);
        ClickCell(6, 23);
        WaitUntil("the tank patrols", () => tank.TaskType == ClientUnitTaskType.Patrol, 5);
        Click("01_stop");
        // Task and movement are both asked for, so a tank that has the order but is still rolling
        // doesn't pass.
        WaitUntil("it has stopped", () => Model(tank).Task == Unit.TASK_WAIT && !Model(tank).Moving, 5);
    }

    private void MoveTogether()
    {
        // Only the tank is selected here. The engineer is just looked up, and joins the selection
        // through the adding button below.
        var (tank, engineer) = (SelectOne("light_tank"), OwnUnits("engineer")[0]);
        Click("addingSelectionModeController");
        ClickOn(engineer);
        Click("29_same_speed");
        ClickCell(14, 34);
        WaitUntil("the tank keeps the engineer's pace", () => Model(tank).SameSpeed != null, 5);
        ExpectEqual(GUIBattleLayoutType.SelectionUnits, Mode, "the mode after the order");
        HurryUntil("both have arrived", () => !Model(tank).Moving && !Model(engineer).Moving, 30);
    }

    private void TakePositions()
    {
        Click("28_take_positions");
        ClickCell(12, 33);
        ClickCell(16, 34);
        // Two sets are compared, so it doesn't matter which unit takes which cell. If both stood
        // in one cell, the set would have one entry and the wait would go on.
        HurryUntil("each has its cell", () => Selection.SelectedUnits.Select(unit => unit.Cell).ToHashSet().SetEquals([new(12, 33), new(16, 34)]), 20);
    }

    private void CallAboard()
    {
        var transport = SelectOne("transport");
        ClickCell(10, 29);
        Pass(4);
        Click("20_transport_load");
        // The pattern asks for one passenger or more, so the first to board is enough; its
        // negation below holds for an empty list and for null.
        HurryUntil("somebody has boarded", () => Model(transport).TransferList is [_, ..], 30);
        Click("21_transport_unload");
        HurryUntil("all are out again", () => Model(transport).TransferList is not [_, ..], 30);
        Pass(3);
    }

    private void Board()
    {
        // Away from those who have just got out, or the click on it may hit one of them.
        var transport = OwnUnits("transport")[0];
        ClickCell(7, 25);
        HurryUntil("the transport stands apart", () => transport.Cell == new Point2i(7, 25), 20);
        Pass(1);
        SelectOne("engineer");
        Click("22_load_on");
        ClickOn(transport);
        // Here exactly one passenger is expected, since only the engineer got the order.
        HurryUntil("the engineer has boarded", () => Model(transport).TransferList is [_], 30);
        // The engineer was selected for boarding, so the transport has to be selected again before
        // its unload button can be clicked.
        Select(transport);
        Click("21_transport_unload");
        HurryUntil("he is out again", () => Model(transport).TransferList is not [_, ..], 30);
        Pass(3);
    }

    private void LayMine()
    {
        SelectOne("mine_layer");
        Click("15_mine_ground");
        ClickCell(10, 24);
        Picture("mines");
        // The first marking is given up with Escape; the same cell is then marked again and
        // confirmed, so both ways out of the mode are taken.
        LeaveByEscape();
        Click("15_mine_ground");
        ClickCell(10, 24);
        Click("miningOk");
        HurryUntil("the mine lies there", () => ClientBattleContext.Mines.Count == 1, 40);
    }

    /// <summary>Our battles all let units defend their place unasked, and then the button is hidden.</summary>
    private void Defend()
    {
        ClientBattleContext.Battle.AlwaysDefend = false;
        var truck = SelectOne("fog_truck");
        Click("02_hold_position");
        WaitUntil("the truck holds", () => truck.TaskType == ClientUnitTaskType.HoldPosition, 5);
        Click("23_defend");
        WaitUntil("it defends its place", () => truck.TaskType == ClientUnitTaskType.Defend, 5);
    }

    private void SweepMines()
    {
        var engineer = SelectOne("engineer");
        Click("17_demine_ground");
        ClickCell(17, 32);
        // The step ends when the engineer has detected a mine and is still at work on it; it
        // doesn't wait for the clearing.
        HurryUntil("the mine is found", () => Model(engineer).Task == Unit.TASK_MINE_DETECTING && Model(engineer).MineDetected != null, 40);
        Picture("sweeping");
    }

    private void SeizeMind()
    {
        var psion = SelectOne("psion");
        // The target is the first unit of side 2. After the attack it is recognised by a
        // mine_layer among the player's own units.
        var truck = ClientBattleContext.Sides[2].Units[0];
        ClickCell(24, 28);
        HurryUntil("the truck is in sight", () => truck.IsFogVisible, 40);
        Click("14_psi_attack");
        // The cell is read only now, because the truck has to be hit where it stands once it is in
        // sight.
        ClickCell(truck.Cell.x, truck.Cell.y);
        HurryUntil("the truck has changed sides", () => OwnUnits("mine_layer").Count == 1, 40);
        Expect(!psion.IsDead, "the psion lives");
    }

    private void Fly()
    {
        // Cards 2 and 3 were clicked in the air factory at the start of Play; both planes must be
        // there before either is selected.
        HurryUntil("both planes are built", () => OwnUnits("fighter").Count + OwnUnits("bomber").Count == 2, 200);
        Pass(5);
        var fighter = SelectOne("fighter");
        var home = Model(fighter).Airport;
        Click("18_fighter_guard");
        WaitUntil("the fighter is on guard", () => Model(fighter).FlightMap.FlightMode == FlightMap.FLIGHT_MODE_PATROL, 10);
        Click("19_aircraft_rebase");
        // Single demands exactly one airport besides the present base, so the range must hold two.
        ClickOn(OwnBuildings("airport").Single(airport => airport.Id != home.Id));
        HurryUntil("the fighter has another base", () => Model(fighter).Airport != home, 40);

        var depot = ClientBattleContext.Sides[2].Buildings.Single(building => building.Prototype.ModelName.EndsWith("supply_depot"));
        SelectOne("bomber");
        BringIntoView(CenterOf(34, 28), exactly: true);
        Click("05_bomber");
        // The run is drawn from one cell to another, and both ends have to be on the screen, which
        // the centring on (34, 28) provides.
        Drag(OnScreen(CenterOf(32, 28)), OnScreen(CenterOf(37, 28)));
        Picture("bomber run");
        Click("buttonConfirmOk");
        // The client's building and the battle's record are matched by id, and entries of the list
        // may be null. Life is read from the record, so a loss after this point ends the wait.
        var record = ClientBattleContext.Sides[2].BattleSide.Buildings.Single(building => building?.Id == depot.Id);
        var life = record.Life;
        HurryUntil("the bombs hit the depot", () => record.Life < life, 60);
    }

    private void Strike()
    {
        HurryUntil("the super weapon is ready", () => ClientBattleContext.OwnSide.SuperWeaponReadyCount() > 0, 200);
        Click("hud_super_weapon");
        ClickCell(34, 28);
        Picture("aim");
        // Aiming is broken off once and then repeated with a confirmation, so the weapon must
        // still be ready after Escape.
        LeaveByEscape();
        Click("hud_super_weapon");
        ClickCell(34, 28);
        Click("buttonConfirmOk");
        // The depot isn't looked up: the wait ends when side 2 has exactly one living building
        // left. Its buildings on the range must be counted to suit.
        HurryUntil("the depot is gone", () => ClientBattleContext.Sides[2].BattleSide.Buildings.Count(building => building is { Life: > 0 }) == 1, 60);
        Picture("strike");
    }
}
