/*
 * Writes the achievement counters as one line of text. ToString goes through the names in Shown in
 * their order, and valueOf turns each into a property name and reads it by reflection. A counter
 * therefore appears only if it is listed in Shown.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleAchievements
{
    // Each is a property in its written form.
    private const string Shown =
        "bat_units_killed bat_infantry_killed bat_vehicles_killed bat_ships_killed bat_aircrafts_killed "
        + "bat_buildings_erased bat_units_trained bat_infantry_trained bat_vehicles_trained bat_navy_trained "
        + "bat_airplanes_trained bat_buildings_constructed bat_bunkers_constructed bat_repairs_made bat_upgrades_made "
        + "bat_walls_placed bat_flags_captured bat_bonus_chests_picked bat_boosts_used bat_boosts_dif_used "
        + "bat_bombers_drops bat_nuclear_launches bat_giftbox_blue bat_giftbox_red bat_giftbox_gold "
        + "bat_checkpoint_special bat_helicopters_destructed_airdef bat_fighters_destructed_cc "
        + "bat_bombers_killed_infantry bat_ilight_killed_iheavy bat_iheavy_killed_vehicles bat_iheavy_killed_artillery "
        + "bat_firebats_snipers_killed bat_fortress_coyote_killed bat_hammer_armadillo_destructed bat_artillery_killed "
        + "bat_helicopters_killed bat_fighters_killed bat_submarines_killed bat_nuclear_killed bat_nuclear_destructed "
        + "bat_nuclear_multidestructed bat_nuclear_multikilled bat_bunkers_killed bat_towers_killed bat_airdef_killed "
        + "bat_torpedos_killed bat_ilight_destructed bat_shield_fog_used bat_amphibians_destructed bat_firebats_jumped "
        + "bat_forest_killed bat_mines_killed_infantry bat_mines_killed_vehicles bat_mine_destroyed bat_mine_sweeped "
        + "bat_mines_killed_ships pve_infantry_killed pve_vehicles_killed pve_ships_killed pve_aircrafts_killed "
        + "pve_buildings_erased pve_transports_killed pve_infantry_trained pve_vehicles_trained pve_navy_trained "
        + "pve_airplanes_trained pve_buildings_constructed pve_bunkers_constructed pve_flags_captured "
        + "pve_bonus_chests_picked pvp_battles pvp_wins pvp_xp pvp_stars pvp_lost_surrender pvp_lost_connect "
        + "champ_battles champ_wins champ_xp champ_stars champ_lost_surrender champ_lost_connect pve_battles pve_wins "
        + "pve_xp pve_stars skirmish_battles skirmish_wins skirmish_stars ai_battles ai_wins cheat_count "
        + "skirmishReceive skirmishSend bat_supply_depot_destructed bat_power_plant_destructed "
        + "bat_constr_yard_destructed bat_barracks_destructed";

    /// <summary>
    /// The names are split at single spaces, so each piece of Shown but the last must end with
    /// exactly one; an empty name would make valueOf fail.
    /// </summary>
    public override string ToString() =>
        $"BattleAchievements{{{string.Join(", ", Shown.Split(' ').Select(name => $"{name}={valueOf(name)}"))}}}";

    private object valueOf(string name)
    {
        // Raises the first letter of each word and keeps the rest: bat_units_killed becomes
        // BatUnitsKilled, and skirmishReceive becomes SkirmishReceive. The invariant form keeps an
        // i from turning into another letter under some cultures.
        IEnumerable<string> words = name.Split('_').Select(word => char.ToUpperInvariant(word[0]) + word[1..]);
        // Finds public properties only. Renaming one without changing Shown still compiles, but
        // GetProperty then returns null and ToString throws.
        return GetType().GetProperty(string.Concat(words)).GetValue(this);
    }
}
