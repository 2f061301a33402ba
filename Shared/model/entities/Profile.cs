/*
 * Extends PublicProfile with a player's balances, boosts, troops, quests and upgrades. Finished
 * and running upgrades use different types: Upgrades holds UpgradeLevel, while ActiveUpgrades
 * wraps it with a finish time.
 */
namespace com.stonecrow.vyr.entities;

public partial class Profile : PublicProfile
{
    public List<NewUpgradeLevel> ActiveUpgrades { get; set; }
    public List<AvatarElement> AvatarElements { get; set; }
    public OrderedDictionary<BoostType, int> Boosts { get; set; }
    public int ClanGold { get; set; }
    public DateTime ClanLeavingDate { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
    public List<Stub> Invoices { get; set; }
    /// <summary>
    /// Typed as Stub, so the upgrade itself has to be read from ActiveUpgrades.
    /// </summary>
    public Stub NewUpgradeLevel { get; set; }
    public List<AvailableQuest> Quests { get; set; }
    public long RecoveryTacticsPowerTime { get; set; }
    public int TacticsPower { get; set; }
    public int Tokens { get; set; }
    public OrderedDictionary<TroopType, int> Troops { get; set; }
    public List<UpgradeLevel> Upgrades { get; set; }
}
