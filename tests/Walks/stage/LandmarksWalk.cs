/*
 * Stages one scene after another on a single battlefield and waits for the effects that each
 * should show. A scene usually points the camera with LookAt, puts its pieces down with Build and
 * Drop, gives them orders, and then holds on with Until, See or Watch until the moment has come.
 * The scenes lie on different parts of the map, but buildings and units stay where they are. The
 * sounds are checked at the end, as they gather over all the scenes.
 */
using com.stonecrow.vyr.entities.battle;

namespace Walks;

/// <summary>What stands on the field does its part before the camera: flags, boxes, factories, towers and silos.</summary>
internal sealed class LandmarksWalk : StageWalk
{
    protected override void Play()
    {
        StartStage();
        foreach (var x in new[] { 27, 30, 33, 36 })
            Build(Own, "conf_power_station", x, 2, 1);
        foreach (var x in new[] { 62, 65, 68 })
            Build(Enemy, "res_power_station", x, 2, 1);
        TakeThings();
        DriveOutInFacades();
        LaunchShipAndPlane();
        PassAndBurn();
        // Both sides go through the same scene with their own silo, missile and effects, first at
        // x = 18 and then at x = 79.
        Strike(Own, "conf_silo", "conf_strike", 18, "silo_beam", "space_aim", "boom_space");
        Strike(Enemy, "res_silo", "res_missile", 79, "missile_climb", "missile_dive", "boom_missile");
        // The keys are copied first, so that the commands run in the loop cannot disturb the
        // enumeration.
        foreach (var boost in ClientBattleContext.Battle.BoostTypes.Keys.ToList())
            Run(Own, new GAICommandBoostAdd { BoostId = boost, Activate = 1 });
        Watch("boosts", 0.5f);
        ExpectHeard("ItemBoomSpace", "ItemBoomNuke", "ItemBuilding", "ItemMsg", "ItemUnitsF1FighterUp", "ItemUnitsF1FighterDown");
    }

    private void TakeThings()
    {
        LookAt(10, 21, 20);
        // Lays one box of each model in a row, two cells apart: the model with value 3 lies at X =
        // 8. The type follows the model up to 4 and stays there, so a model of 6 would also have
        // type 4.
        foreach (var model in Enum.GetValues<ClientEventObjectModelType>())
            Run(Own, new GAICommandBonusChest
            {
                X = (short)(2 + 2 * (int)model),
                Y = 16,
                Model = (sbyte)model,
                Type = (sbyte)Math.Min((int)model, 4),
                Amount = 100,
            });
        Run(Own, new GAICommandFlag { X = 5, Y = 23, Cp = 5 }, new GAICommandFlag { X = 11, Y = 23, ModelId = 1, Taken = 1 });
        Run(Own, new GAICommandCheckPoint { X = 15, Y = 23, Time = 100, Type = 1, Model = (sbyte)ClientEventObjectModelType.SignalRocket });
        Watch("things", 0.5f);
        // The riflemen land one cell away from the flag, the signal rocket and the row of boxes,
        // near enough to take them.
        Drop(Own, "conf_rifleman", 5, 24, 2);
        Drop(Own, "conf_rifleman", 15, 24);
        Drop(Own, "conf_rifleman", 3, 17, 2);
        Drop(Own, "conf_rifleman", 13, 17, 2);
        Watch("taking", 3);
        Until("a box sparkles", () => Hud.GUI2D.FullScreenEventObjectEffector.GetComponentsInChildren<UISprite>().Any(sprite => sprite.Name == "star1"));
        Watch("sparkle", 0.4f);
        // Both flags must belong to the own side. One that is still neutral or on its way keeps
        // the count below 2.
        Until("the flag is taken", () => ClientBattleContext.Flags.Values.Count(flag => flag.Side == ClientBattleContext.OwnSide) == 2, 60);
        Watch("taken", 0.8f);
    }

    /// <summary>A tank raises dust on its way out already, and the dust goes on to the next one.</summary>
    private void DriveOutInFacades()
    {
        var tank = TypeOf("conf_light_tank");
        // Filed under the player's profile and the tank's type before the factory gets its orders,
        // so the tanks find the banner when they are made.
        ClientBattleContext.DicFacadeMetas[$"{ClientBattleContext.OwnSide.Profile?.Id}"] =
            [new() { protoIds = $"{EntityUtils.NormalizePrototypeId(tank.Id)}", subPath = "body/turret", path = "facade_banner" }];
        LookAt(30, 36);
        var factory = Build(Own, "conf_vehicle_factory", 28, 36);
        for (var i = 0; i < 3; i++)
            AICommandHelper.SendBuildingBuyUnit(factory, tank);
        HurryUntil("the tanks have driven out", () => OwnUnits("light_tank").Count == 3, 90);
        Watch("facades", 1);
    }

    private void LaunchShipAndPlane()
    {
        LookAt(39, 42);
        Build(Own, "conf_construction_yard", 29, 41);
        AICommandHelper.SendBuildingBuyUnit(Build(Own, "conf_shipyard", 36, 42), TypeOf("conf_gunboat"));
        Watch("shipyard", 5);
        HurryUntil("the ship is launched", () => OwnUnits("gunboat").Count > 0, 90);
        Watch("launch", 0.3f, 1.5f);

        LookAt(26, 40, 20);
        Build(Own, "conf_airport", 24, 40);
        var fighter = Drop(Own, "conf_fighter", 20, 36);
        // The plane is put down away from the airport and has to come in first; an order to move
        // given earlier would leave no landing to watch.
        Until("the plane comes down", () => fighter[0].Transform.Position.Y < 1.5f, 60);
        Watch("landing", 0, 2);
        Move(fighter, 10, 30);
        Watch("take-off", 1.5f, 1);
    }

    private void PassAndBurn()
    {
        LookAt(88, 42);
        var depot = Build(Enemy, "res_supply_depot", 84, 40);
        var headquarters = Build(Enemy, "res_headquarters", 89, 40);
        // The selection comes before the command that acts on it. The one at (83, 39) covers the
        // depot built at (84, 40), as the check below confirms, and leaves the headquarters with
        // the enemy.
        Run(Enemy, new GAICommandWall { X = 88, Y = 45, W = 5, H = 1 }, BuildingsAt(83, 39), new GAICommandPassBuildings { Picked = 1, SideTo = Own });
        ExpectEqual(Own, depot.Side.Id, "the side of the depot");
        Watch("passed", 0.2f);
        Drop(Own, "conf_rifleman", 87, 46, 6);
        Drop(Own, "conf_light_tank", 91, 48, 5);
        // Lowers the health so that the attackers above need not wear down the whole building.
        // Smoke, fire and collapse are then awaited in the order in which they appear.
        Run(Enemy, BuildingsAt(89, 40), new GAICommandHealth { Health = 40 });
        See("building_smoke", 2);
        See("building_fire", 2, 90);
        Until("it falls", () => headquarters.IsDead, 90);
        Watch("blast", 0.3f, 0.7f, 3);
    }

    /// <summary>
    /// The missile is dropped on the silo's own cell to load it, and the strike must wait until the
    /// silo is ready. The camera stays for the launch and only then goes to the target at (22, 62),
    /// where approach and blast are awaited. For x = 18 it first looks at (19, 17).
    /// </summary>
    private void Strike(int side, string silo, string missile, int x, string launch, string approach, string blast)
    {
        LookAt(x + 1, 17, 20);
        var building = Build(side, silo, x, 15);
        Drop(side, missile, x, 15);
        Until("the silo is loaded", () => building.IsSuperWeaponReady);
        Run(side, new GAICommandNuclearStrike { X = 22, Y = 62 });
        Watch(silo, 1);
        See(launch, 0.8f);
        LookAt(22, 62, 22);
        See(approach, 0.3f, 60);
        See(blast, 0.5f);
        Watch(blast, 1, 1.5f);
    }

    /// <summary>
    /// Searches the types of the own side only, by the end of the model's name, and throws if none
    /// fits.
    /// </summary>
    private static UnitType TypeOf(string model) => ClientBattleContext.OwnSide.BattleSide.UnTypes.Values.First(type => type.ModelName.EndsWith(model));
}
