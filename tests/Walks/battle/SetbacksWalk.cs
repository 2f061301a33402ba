/*
 * Plays a prepared scenario whose losses come in a fixed order, so the steps of Play can't be
 * exchanged. Prepare changes the battle before it begins: its length, two boosts and the shop. The
 * steps then place, lose and rebuild buildings, buy a boost, set rally points, run into mines and
 * read messages. They act through the interface and wait until the model or a text shows the
 * result.
 */
namespace Walks;

/// <summary>What an ordinary match seldom shows: a mission's marks and bars, rebuilding after losses, a bought boost, mines, time running out.</summary>
internal sealed class SetbacksWalk : Walk
{
    /// <summary>
    /// The first three are types in the list of buildings, the last two in the list of boosts, so 1
    /// and 2 mean something else in each.
    /// </summary>
    private const int Headquarters = 1, PowerStation = 2, SupplyDepot = 3, Redeploy = 1, Armor = 2;
    private const int OfficerText = 19216;

    /// <summary>
    /// One object is used twice: Prepare puts it into the shop of the battle, and BuyBoost hands it
    /// to the card, so type and price agree.
    /// </summary>
    private readonly GoodsBattleBoost offer = new() { GoodsId = 1, CostG = 30 };

    private static GHBuildingSet Placement => ClientBattleContext.GestureHandlers.BuildingSet;

    protected override void Play()
    {
        StartRange("setbacks", Fraction.CONFEDERATION_ID, Prepare);
        Find("infoTimer");
        Find("progressBarSide/bar1");
        Picture("marks");
        PlaceThroughDialog();
        RebuildHeadquarters();
        RedeployDepot();
        HurryUntil("time is running out", () => Shows("In 5 min"), 60);
        Picture("time warning");
        BuyBoost();
        SetRallyPoints();
        MeetMines();
        OpenObjectives();
        ReadMessages();
    }

    private void Prepare(Battle battle)
    {
        (battle.DurationMax, battle.DurationWarn) = (6, [5]);
        // Keyed by the normalised id, so that the constants above find their boosts. Armor is left
        // with a count of 0, which BuyBoost relies on.
        var boosts = battle.Alliances[0].Sides[0].Boosts.Values.ToDictionary(boost => EntityUtils.NormalizePrototypeId(boost.Type.Id));
        (boosts[Redeploy].Type.Act, boosts[Redeploy].Type.Effects) = ([BoostType.ACT_REDEPLOY_SUPPLY, BoostType.ACT_REDEPLOY_ACCELERATE], [[1, 2]]);
        (boosts[Armor].Count, offer.Type) = (0, boosts[Armor].Type);
        battle.Shop = new() { [offer.GoodsId] = offer };
    }

    /// <summary>
    /// Ends with the ghost of the building on the field. Callers may read Placement from then on,
    /// and have to confirm or cancel.
    /// </summary>
    private void Choose(int typeId)
    {
        ClickAnchor("btn_build");
        // The entry of the headquarters has to be scrolled into view before it can be clicked.
        if (typeId == Headquarters)
            Wheel(Point("buildingsReconstructor"), -30);
        ClickAnchor($"btn_bldlist_item_{typeId}");
        WaitUntil("its ghost is there", () => Mode == GUIBattleLayoutType.BuildingSet);
    }

    /// <summary>The open list tells at once what the next depot brings.</summary>
    private void LoseDepot()
    {
        ClickAnchor("btn_build");
        // Read while the depot still stands, as the check below needs the old number to see the
        // change.
        var income = Read("labelResourceAddSpeed");
        HurryUntil("the depot is gone", () => OwnBuildings("supply_depot").Count == 0, 30);
        WaitUntil("the next depot brings more", () => Read("labelResourceAddSpeed") != income, 2);
        ClickAnchor("btn_build_close");
    }

    private void PlaceThroughDialog()
    {
        Choose(PowerStation);
        ClickCell(9, 39);
        ClickAnchor("btn_building_rotate");
        // Taken after the turn, so that the comparison would notice a lost angle as well as a
        // moved cell.
        var place = (Placement.LocatedCell, Placement.Angle);
        DismissDialog();
        WaitUntil("the placement goes on", () => Mode == GUIBattleLayoutType.BuildingSet, 2);
        ExpectEqual(place, (Placement.LocatedCell, Placement.Angle), "the ghost's place");
        Picture("after the dialog");
        ClickAnchor("btn_building_cancel");
    }

    private void RebuildHeadquarters()
    {
        WaitForText("lost a building");
        LoseDepot();
        // The place can be offered only when the ruin no longer holds its cells.
        HurryUntil("the ruin is cleared", () => ClientBattleContext.Map.Cells[37, 5].Building == null, 30);
        Choose(Headquarters);
        ExpectEqual(new Point2i(4, 36), Placement.LocatedCell, "the place that is offered");
        Pass(0.5f);
        Picture("rebuilding");
        ClickAnchor("btn_building_ok");
        // One headquarters is still standing, so the new one makes two.
        WaitUntil("it is begun", () => OwnBuildings("headquarters").Count == 2, 5);
    }

    private void RedeployDepot()
    {
        // With no depot left, a count of 1 below can only be the new one, and with the raiders
        // gone nobody destroys it at once.
        HurryUntil("the raid is over", () => OwnBuildings("supply_depot").Count == 0 && ClientBattleContext.Sides[2].Units.Count == 0, 30);
        ClickAnchor("btn_boost");
        ClickAnchor($"btn_boostlist_item_{Redeploy}");
        Find("buttonBuild/tweenBlink");
        ClickAnchor("btn_build");
        Find("panelRedeploy");
        Picture("redeploy");
        var gold = OwnSide.Gold;
        ClickAnchor($"btn_bldlist_item_{SupplyDepot}");
        PlaceBuildingAt(17, 47);
        WaitUntil("the depot is begun", () => OwnBuildings("supply_depot").Count == 1, 5);
        // Income may come in meanwhile, so the gold may grow but not shrink.
        Expect(OwnSide.Gold >= gold, "a redeploy costs nothing");
    }

    private void BuyBoost()
    {
        ClickAnchor("btn_boost");
        ClickAnchor($"btn_boostlist_item_{Armor}");
        // Nothing is in stock and the card has no offer yet, so the first click brings only this
        // message.
        WaitForText("has been used", 2);
        // No server of ours makes such offers.
        SceneObject.FindAll<GUIBattleBoostTrioButton>().Single(card => card.BoostTrio?.BoostIds == Armor).BoostTrio!.Goods = offer;
        var gold = OwnSide.ProfileGold;
        ClickAnchor($"btn_boostlist_item_{Armor}");
        WaitForText("Buy this boost");
        Pass(0.5f);
        Picture("buying");
        Click("window_dialog/buttonOk");
        WaitUntil("the boost works", () => OwnSide.ActiveBoostType?.Type == offer.Type.Type, 5);
        // This is the gold of the account, not that of the battle, so the price can be checked
        // exactly: 100 would become 70.
        ExpectEqual(gold - offer.CostG, OwnSide.ProfileGold, "the account's gold");
    }

    private void SetRallyPoints()
    {
        var barracks = OwnBuildings("barracks")[0];
        ClickOn(OwnSide.Headquarters[0]);
        ClickAnchor("btn_building_rally_point");
        WaitForText("whole base");
        // The headquarters is selected, so its rally point has to reach the barracks as part of
        // the whole base.
        SetRallyPoint(barracks, 13, 38);
        ClickAnchor("btn_building_close");
        ClickAnchor("btn_spawn");
        Click("rally/infantry");
        // This time the point is set for the infantry from the spawning list. It is another cell,
        // so the first point can't satisfy the wait.
        SetRallyPoint(barracks, 19, 37);
        ClickAnchor("btn_build_close");
    }

    private void SetRallyPoint(ClientBuilding barracks, int x, int y)
    {
        ClickCell(x, y);
        // The flag alone would not do the second time, since it is still set from the first.
        WaitUntil("the barracks have the rally point", () => barracks.IsSetRallyPoint && barracks.RallyPointCell == new Point2i(x, y), 5);
        Pass(0.6f);
        Picture("rally");
    }

    /// <summary>No button of the battle leads to this window.</summary>
    private void OpenObjectives()
    {
        LoomTools.AddChild(BattleControls.GUI2D.SceneObject, Templates.Find("window_battle_objectives")!)!.GetComponent<GUIBattleObjectivesPanel>()!.Show();
        Click("selectAllNoAirForceSetting");
        // The lowest bit is set whether it was there or not: 6 becomes 7, and 7 stays 7.
        ExpectEqual(GUIMainSettingsUtil.GetSelectAllUnitInitValue() | 1, ClientMainContext.SelectAllUnit, "what \"Army\" selects");
        Picture("objectives");
        Click("window_battle_objectives/buttonClose");
        var tick = Tick;
        // A later tick shows that closing the window doesn't leave the battle standing still.
        WaitUntil("the battle goes on", () => Tick > tick, 2);
    }

    /// <summary>Two that come at once are read one after the other, and none closes the menu.</summary>
    private void ReadMessages()
    {
        Click("buttonObjectives");
        // The officer's dialog comes first, and both messages are sent while it and the menu are
        // open.
        BattleControls.Layouts.GeneralDialog.ShowDialog(1, OfficerText);
        foreach (var message in new[] { "The bridge is down", "The fog is lifting" })
            BattleControls.GUI2D.PopupDialog.Show("News", message, false, true);
        // Can be clicked only if the menu is still open, which is what the messages must not
        // change.
        Click("objectivesPanel/buttonClose");
        DismissDialog();
        WaitForText("The bridge is down");
        // Checked as soon as the first is seen, when the second must still be waiting.
        Expect(!Shows("The fog is lifting"), "the second message waits");
        Picture("message");
        WaitForText("The fog is lifting", 20);
        Expect(!Shows("The bridge is down"), "the first message is gone");
        Picture("next message");
    }

    /// <summary>
    /// The tank finds a mine by driving onto it, the engineer by searching, and each brings its own
    /// kind of alert on the minimap.
    /// </summary>
    private void MeetMines()
    {
        Select(OwnUnits("light_tank")[0]);
        ClickCell(13, 24);
        HurryUntil("the tank hits a mine", () => Shows("has hit a mine"), 30);
        Find("minimap_alert_attack");
        Pass(0.4f);
        Picture("mine");
        Select(OwnUnits("engineer")[0]);
        Click("17_demine_ground");
        ClickCell(11, 28);
        HurryUntil("the engineer finds one", () => IsShown("minimap_alert_enemy"), 40);
        Pass(0.3f);
        Picture("mine found");
    }
}
