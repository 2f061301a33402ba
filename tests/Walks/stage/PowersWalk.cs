/*
 * Brings units with special powers into situations where they must use them, and waits for the
 * effect or the change of state that proves it. Each scene has its own stretch of the map, and
 * Play runs them in turn on one stage. Some powers come by themselves when an opponent is near;
 * others are ordered, by Run for commands in the name of a side or by AICommandHelper for the
 * player's own units. The sounds are checked last, since they come from all the scenes.
 */
using com.stonecrow.vyr.entities.battle;

namespace Walks;

/// <summary>Each unit that has a power of its own uses it before the camera.</summary>
internal sealed class PowersWalk : StageWalk
{
    private const float Near = 11;

    protected override void Play()
    {
        StartStage();
        BurnAndJump();
        BeamAndSeize();
        SpreadFields();
        Lurk();
        FightAtSea();
        LayAndSweepMines();
        Plough();
        FireBothArmsAndBlind();
        LandAndTakeOff();
        ExpectHeard("ItemFireFlame", "ItemFireSlug", "ItemFireTorpedo", "ItemFireSniper", "ItemBoom", "ItemUnitsF1VehMove", "ItemInf", "ItemMusicBattle");
    }

    private void BurnAndJump()
    {
        LookAt(9, 20);
        Drop(Enemy, "res_rifleman", 12, 20, 3);
        var flamers = Drop(Own, "conf_flamer", 5, 20, 3);
        Move(flamers, 12, 20);
        See("jet_flame", 0.7f);
        See("flame_jet");
        // Only after both flames have been seen do the brawlers come, so they cannot end the
        // flamers' part too early.
        Drop(Enemy, "res_brawler", 11, 22, 3);
        See("blow", 0.05f);
    }

    private void BeamAndSeize()
    {
        LookAt(90, 20);
        Drop(Own, "conf_ray_tank", 86, 20, 2);
        Drop(Enemy, "res_ripper", 93, 20, 2);
        See("ray", 0.1f);
        See("death_vehicle", 0.3f);
        Watch("wreck", 2);
        LookAt(90, 40);
        var gun = Drop(Enemy, "res_siege_gun", 93, 40)[0];
        Run(Enemy, UnitsAt(93, 40), new GAICommandSpecMode { Act = GAICommandSpecMode.ACT_SIEGE_TO });
        // The gun has to be dug in before it is seized, because the check further down is about a
        // gun that changes sides in that state.
        Until("the gun has dug in", () => gun.IsInSpecialMode);
        AICommandHelper.SendUnitsPsiAttack(Drop(Own, "conf_psion", 87, 40), gun.Cell);
        See("mind_grip", 0.3f);
        Until("the gun has changed sides", () => gun.Side.Id == Own);
        // The special mode must outlast the change of sides, and the new owner must be offered the
        // way out of it.
        Expect(gun.GetAvailableSpecTypes().HasFlag(ClientUnitStateSpecType.FromSiege), "its new owner can dig it out");
        Watch("seized", 0.3f);
    }

    private void SpreadFields()
    {
        // The carrier stands at x and three light tanks two cells beside it, so for x = 8 they are
        // at 10, within the field. The same siege command sets up either carrier; only the effect
        // to wait for depends on the side.
        foreach (var (side, carrier, guard, x) in new[]
            { (Own, "conf_shield_carrier", "conf_light_tank", 8), (Enemy, "res_rally_truck", "res_light_tank", 27) })
        {
            LookAt(x, 42);
            Drop(side, carrier, x, 42);
            Drop(side, guard, x + 2, 42, 3);
            Run(side, UnitsAt(x, 42), new GAICommandSpecMode { Act = GAICommandSpecMode.ACT_SIEGE_TO });
            See(side == Own ? "action_unit_special_shield_unit" : "action_unit_special_buff_emit", 1.5f);
        }
        LookAt(73, 42);
        Drop(Enemy, "res_fog_truck", 73, 42);
        Run(Enemy, UnitsAt(73, 42), new GAICommandSpecMode { Act = GAICommandSpecMode.ACT_SIEGE_TO });
        See("action_unit_special_fogger_emit_enemy", 3);
    }

    private void Lurk()
    {
        LookAt(22, 32);
        var hidden = Drop(Own, "conf_rifleman", 22, 33, 4);
        // The first rifleman speaks for all four.
        Until("they hide in the forest", () => hidden[0].VisibleType == ClientUnitVisibleType.HiddenInForest);
        Watch("forest", 1);
        LookAt(22, 62);
        Drop(Enemy, "res_sniper", 25, 62);
        Drop(Enemy, "res_saboteur", 25, 64);
        Pass(5);
        // The transport is driven towards a point between the sniper at (25, 62) and the saboteur
        // at (25, 64), so that both have a target. They were given time before it came.
        Move(Drop(Own, "conf_transport", 16, 62), 23, 63, UnitMoveStyle.Forced);
        See("bullet_long", 0.1f);
        See("charge", 0.1f);
    }

    private void FightAtSea()
    {
        LookAt(64, 33);
        var amphibians = Drop(Own, "conf_amphibian", 68, 33, 2);
        Move(amphibians, 62, 33);
        See("ship_wake", 1);
        LookAt(50, 30);
        Drop(Own, "conf_cruiser", 46, 30);
        var submarines = Drop(Enemy, "res_submarine", 54, 30, 2);
        See("torpedo", 0.6f);
        See("boom_torpedo", 0.25f);
        // The amphibians that left the wake are used again: near the submarines they uncover them.
        Move(amphibians, 53, 30);
        // One submarine is enough, but it must be alive, since the cruiser has been fighting them
        // meanwhile.
        Until("a submarine is found", () => submarines.Exists(submarine => !submarine.IsDead && submarine.VisibleType == ClientUnitVisibleType.Detected));
        Watch("detected", 0.1f, 0.3f);
        See("death_ship", 0.5f, 90);
    }

    private void LayAndSweepMines()
    {
        LookAt(78, 62);
        var layer = Drop(Own, "res_mine_layer", 76, 62);
        AICommandHelper.SendUnitsMining(layer, [new() { CellX = 78, CellY = 62 }, new() { CellX = 78, CellY = 63 }]);
        See("mine_placing", 1);
        Run(Enemy, new GAICommandMineField { X = 81, Y = 60, W = 2, H = 2 });
        AICommandHelper.SendUnitsDemining(Drop(Own, "conf_engineer", 77, 60), new(79, 60));
        See("action_unit_demining_radius", 1);
        // Selects and clicks as a player would, because the line of the move is part of what is to
        // be seen. The goal (82, 61) lies in the enemy's field, which covers 81 to 82 and 60 to
        // 61, so the drive ends on a mine.
        Select(layer[0]);
        ClickCell(82, 61);
        Watch("move-line", 0.3f);
        See("boom_ground");
    }

    private void Plough()
    {
        LookAt(62, 7, Near);
        Run(Enemy, new GAICommandMineField { X = 63, Y = 7, W = 1, H = 1 });
        var fortress = Drop(Own, "conf_fortress", 60, 7);
        // The map is indexed by row first, so this is the cell with X = 63 and Y = 7.
        var cell = ClientBattleContext.Battle.Map.Cells[7][63];
        // Without this check the wait at the end would also pass if no mine had ever been laid.
        Expect(cell.Mine != null, "a mine lies before the fortress");
        // The order names (62, 7), one cell short of the mine, so the clearing has to reach beyond
        // the cell it is sent to.
        AICommandHelper.SendUnitsDemining(fortress, new(62, 7));
        Watch("fortress", 1.5f);
        Until("the mine is cleared", () => cell.Mine == null);
    }

    private void FireBothArmsAndBlind()
    {
        LookAt(39, 7, Near);
        Drop(Own, "conf_marine", 36, 7, 2);
        var grenadiers = Drop(Enemy, "res_grenadier", 41, 7, 3);
        See("rocket", 0.1f);
        // The grenadiers are awaited in their special mode first, and the smoke after that. One of
        // the three is enough.
        Until("a grenadier kneels", () => grenadiers.Exists(grenadier => grenadier.IsInSpecialMode));
        See("smoke_cloud", 0.8f);
        // The list of units can have empty places; for those the comparison gives false. A tick
        // still ahead means that the unit is blind at this moment.
        Expect(ClientBattleContext.Battle.Sides[Own].Units.Any(unit => unit?.BlindUntilTick > Tick), "the smoke has blinded a marine");
    }

    private void LandAndTakeOff()
    {
        LookAt(50, 14, Near);
        var hoppers = Drop(Own, "res_hopper", 47, 14);
        var hopper = hoppers[0];
        // Mode and height are both asked for, because the mode alone does not tell whether the
        // model has reached the ground.
        Until("the hopper has landed", () => hopper.IsInSpecialMode && HeightOf(hopper) < 0.1f);
        Drop(Enemy, "res_mine_layer", 53, 14);
        See("muzzle_large", 0.05f);
        Move(hoppers, 51, 16, UnitMoveStyle.Forced);
        Until("it flies again", () => !hopper.IsInSpecialMode && HeightOf(hopper) > 2);
        Watch("hopper-flies", 0.5f);
        // The cell alone would be reached while still in the air, so the height must be down again
        // as well.
        Until("it has landed at its goal", () => hopper.Cell == new Point2i(51, 16) && HeightOf(hopper) < 0.1f);
        Watch("hopper-landed", 0.5f);
    }

    /// <summary>
    /// Measures from the ground below the unit and not from zero, as the field is not level: at Y =
    /// 5.5 over ground of 3 the height is 2.5, which counts as flying above.
    /// </summary>
    private static float HeightOf(ClientUnit unit)
    {
        var place = unit.Transform.Position;
        return place.Y - BattleMap3DUtils.GetHeightOnSurfaceFast(place.X, place.Z);
    }
}
