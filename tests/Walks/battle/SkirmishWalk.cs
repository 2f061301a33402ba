/*
 * Plays a whole battle against an opponent that does nothing, from mending the first building to
 * the victory. The steps of Play build on one another: the base pays for and trains the army, the
 * upgrade comes before the tanks, and the army wins. BuildBase returns the barracks, whose rally
 * point the next step sets. ReadTips and ExpectWarning check tips and refusals on the way, and
 * HurryUntil bridges the long waits for money, building and marching.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Walks;

/// <summary>A base is built, an army raised and the enemy's headquarters destroyed, through the panels alone.</summary>
internal sealed class SkirmishWalk : Walk
{
    /// <summary>
    /// The numbers are part of the names of the cards in the lists: the first six name buildings,
    /// the last two units.
    /// </summary>
    private const int PowerStation = 2, SupplyDepot = 3, Barracks = 5, VehicleFactory = 7, Airport = 10, Shipyard = 11, Rifleman = 30, LightTank = 32;

    /// <summary>
    /// Looked up anew at each use, so it gives whatever building is first in the list at that time.
    /// </summary>
    private static ClientBuilding Headquarters => OwnSide.Headquarters[0];

    protected override void Play()
    {
        // The enemy sits still, and the own buildings need mending.
        StartDirectBattle(new DirectBattle(402)
        {
            Setup = new() { Map = "twin_fords", Seats = [new(1, 0), BattleSeat.Opponent(2, 1, isScripted: true)] },
            Adjust = battle => battle.Gai.Commands.AddRange(
                [new GAICommandPickBuildings { SideId = 1, Base = -1 }, new GAICommandHealth { SideId = 1, Health = 70 }]),
        });
        Picture("start");
        RepairHeadquarters();
        var barracks = BuildBase();
        TrainAtRallyPoint(barracks);
        UpgradeHeadquarters();
        RaiseArmy();
        Attack();
    }

    private void RepairHeadquarters()
    {
        ClickOn(Headquarters);
        ClickAnchor("btn_building_repair");
        WaitUntil("the repair begins", () => Headquarters.IsRepairing);
        Pass(1);
        Picture("repair");
        ClickAnchor("btn_building_close");
        // The battle starts with the own buildings at a health of 70, so there is something to
        // mend.
        HurryUntil("the headquarters is whole", Headquarters.IsHealthMax, 60);
    }

    private ClientBuilding BuildBase()
    {
        ClickAnchor("btn_build");
        ReadTips($"btn_bldlist_item_{Barracks}", "Produces");
        ClickAnchor($"btn_bldlist_item_{SupplyDepot}");
        // Clicking on the headquarters asks for ground that is taken, and the ghost has to settle
        // elsewhere. It is only a trial and is cancelled below.
        ClickOn(Headquarters);
        var taken = new Recti(Headquarters.Cell.x, Headquarters.Cell.y, Headquarters.Size.x, Headquarters.Size.y);
        var ghost = ClientBattleContext.GestureHandlers.BuildingSet.LocatedCell;
        Expect(!taken.Contains(ghost.x, ghost.y), "where there is no room, a building steps aside");
        ClickAnchor("btn_building_cancel");
        Construct(SupplyDepot, 16, 16);
        var barracks = Construct(Barracks, 6, 15);
        Construct(VehicleFactory, 21, 12);

        // There is no water in this base.
        HurryUntil("there is money for a shipyard", () => OwnSide.Gold > 1000, 200);
        ClickAnchor("btn_build");
        ClickAnchor($"btn_bldlist_item_{Shipyard}");
        ExpectWarning("You can't build here", "btn_building_ok");
        ClickAnchor("btn_building_cancel");

        ClickOn(OwnBuildings("power_station")[0]);
        ClickAnchor("btn_building_remove");
        Picture("remove");
        // The buildings put up before need the energy of this station, so its removal has to be
        // refused. The second station therefore comes only afterwards.
        ExpectWarning("Not enough energy", "btn_confirm_ok");
        Construct(PowerStation, 11, 16);
        return barracks;
    }

    private void TrainAtRallyPoint(ClientBuilding barracks)
    {
        ClickOn(barracks);
        ClickAnchor("btn_building_rally_point");
        ClickCell(9, 21);
        Picture("rally");
        WaitUntil("the rally point is set", () => barracks.IsSetRallyPoint);
        // Remembered so that only a unit trained from here on can count as the recruit.
        var before = OwnUnits();
        ClickAnchor($"btn_order_unit_{Rifleman}");
        ClickAnchor("btn_building_close");
        HurryUntil("the recruit is at the rally point", () => OwnUnits().Except(before)
            .Any(unit => Vector3.Distance(unit.TransformCache.Position, CenterOf(9, 21)) < 2), 60);
    }

    private void UpgradeHeadquarters()
    {
        HurryUntil("there is money", () => OwnSide.Gold >= Headquarters.PrototypeLevelNext!.Price, 200);
        ClickAnchor("btn_upgrade");
        ClickAnchor("btn_upglist_item_1");
        WaitUntil("the upgrade begins", () => Headquarters.Upgrading);
        Picture("upgrade");
        ClickAnchor("btn_build_close");
        ClickAnchor("btn_spawn");
        ClickAnchor($"btn_spawnlist_item_{LightTank}");
        ClickAnchor($"btn_spawnlist_item_{Rifleman}");
        ClickAnchor("btn_build_close");
        ClickAnchor("btn_build");
        // The upgrade and two units have just been paid for, which leaves too little for an
        // airport.
        ExpectWarning("Not enough resources", $"btn_bldlist_item_{Airport}");
        ClickAnchor("btn_build_close");
        Construct(SupplyDepot, 20, 18);
        HurryUntil("the headquarters has its next level", () => Headquarters.UpgradeLevel == 1, 100);
    }

    private void RaiseArmy()
    {
        ClickAnchor("btn_spawn");
        ReadTips($"btn_spawnlist_item_{LightTank}", "Cannon");
        // A tank takes 2 control points. At 18 of 20 one more is ordered, at 19 the loop ends, and
        // the warning below has to come. Each round waits for its tank, so the points are up to
        // date when the condition is tested again.
        for (var count = OwnUnits().Count; OwnSide.ControlPoints + 2 <= OwnSide.ControlPointsMax; count++)
        {
            HurryUntil("there is money for a tank", () => OwnSide.Gold > 500, 60);
            ClickAnchor($"btn_spawnlist_item_{LightTank}");
            HurryUntil("a tank is trained", () => OwnUnits().Count > count, 60);
        }
        ExpectWarning("needs more control points", $"btn_spawnlist_item_{LightTank}");
        ClickAnchor("btn_build_close");
    }

    private void Attack()
    {
        ClickAnchor("btn_select_all");
        Click("firstGroup/btnAdd");
        ClickAnchor("btn_deselect");
        ClickAnchor("btn_group_1");
        // The selection was emptied before, so these units can only come from the group that was
        // called up.
        ExpectEqual(OwnUnits().Count, Selection.SelectedUnits.Count, "units in the group");

        ClickAnchor("btn_boost");
        Pass(0.5f);
        Picture("boosts");
        // Any boost will do, so the first one at hand is taken.
        ClickAnchor($"btn_boostlist_item_{ClientContext.Boosts!.Keys.First()}");
        WaitUntil("the boost works", () => OwnSide.ActiveBoostType != null);
        Pass(0.5f);
        Picture("boosted");

        var target = ClientBattleContext.Sides[2].BattleSide.Buildings[0];
        // A cell 3 less in both directions, so that the army gathers beside the building and not
        // on it: 40, 44 becomes 37, 41.
        var (x, y) = (target.X - 3, target.Y - 3);
        Click(Point("hud_minimap") + new Vector2(55, 55));
        // The cell has to be in view before it can be clicked.
        WaitUntil("the camera has jumped", () => Vector3.Distance(FieldCamera.Position, CenterOf(x, y)) < 25);
        ClickCell(x, y);
        // One unit that has arrived is enough, as the attack order goes to the whole selection.
        HurryUntil("the army is there", () => OwnUnits().Exists(unit => Vector3.Distance(unit.TransformCache.Position, CenterOf(x, y)) < 4), 200);
        // The target comes from the model, and its id leads to the building on the field that can
        // be clicked.
        ClickOn(ClientBattleContext.Buildings.GetValue(target.Id));
        Pass(3);
        Picture("attack");
        HurryUntil("the battle is won", () => IsShown("battle_final_win"), 200);
        Pass(1);
        Picture("victory");
    }

    /// <summary>
    /// The tips are read while the card is held down, so Release has to come last or the pointer
    /// would stay pressed for the next steps.
    /// </summary>
    private void ReadTips(string card, string words)
    {
        Press(PointAtAnchor(card));
        WaitForText(words, 2);
        Picture("tips");
        Release();
    }

    /// <summary>
    /// Clicks something that has to be refused, and checks the message and that no gold is spent.
    /// Income may raise the gold meanwhile, hence at least as much as before.
    /// </summary>
    private void ExpectWarning(string message, string button)
    {
        var gold = OwnSide.Gold;
        ClickAnchor(button);
        WaitForText(message, 5);
        Pass(0.5f);
        // The message becomes the title of the picture: "Not enough energy" gives
        // not-enough-energy.
        Picture(message.ToLowerInvariant().Replace(' ', '-'));
        Expect(OwnSide.Gold >= gold, $"\"{message}\" costs nothing");
    }
}
