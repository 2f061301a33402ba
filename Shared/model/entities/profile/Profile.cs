/*
 * Extends the public profile with the player's balances, boosts, troops, upgrades, quests and
 * avatar elements. Nothing here fills the collections, so they stay null until they are assigned.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The player's own profile.</summary>
public partial class Profile : PublicProfile
{
    public Profile()
    {
    }

    /// <summary>
    /// Sets the identifier itself through the inherited property, since it runs the parameterless
    /// base constructor.
    /// </summary>
    public Profile(int id)
    {
        Id = id;
    }

    public int Credits { get; set; }
    public int Tokens { get; set; }
    public int Gold { get; set; }
    public int ClanGold { get; set; }
    public int TacticsPower { get; set; }
    public long RecoveryTacticsPowerTime { get; set; }
    public DateTime ClanLeavingDate { get; set; }
    [Text(TextKind.Size)] public OrderedDictionary<BoostType, int> Boosts { get; set; }
    [Text(TextKind.Size)] public OrderedDictionary<TroopType, int> Troops { get; set; }
    [Text(TextKind.Size)] public List<UpgradeLevel> Upgrades { get; set; }
    [Text(TextKind.Size)] public List<AvailableQuest> Quests { get; set; }
    [Text(TextKind.Size)] public List<AvatarElement> AvatarElements { get; set; }
    [Text(TextKind.Size)] public List<NewUpgradeLevel> ActiveUpgrades { get; set; }
    [Text(TextKind.Hidden)] public List<Stub> Invoices { get; set; }
    /// <summary>
    /// Has the type Stub, in spite of its name; upgrades under research are the NewUpgradeLevel
    /// records in ActiveUpgrades.
    /// </summary>
    [Text(TextKind.Hidden)] public Stub NewUpgradeLevel { get; set; }
}
