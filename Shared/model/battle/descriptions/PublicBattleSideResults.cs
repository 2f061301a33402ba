/*
 * Carries the results of one side as plain data. PublicBattleResults refers to it directly for two
 * players and through PublicAllianceResults for alliances. In the second case AllianceId repeats
 * the id of the group, and whoever fills them must keep both equal.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class PublicBattleSideResults : PlainRecord
{
    public PublicProfile Profile { get; set; }
    public PublicClan Clan { get; set; }
    public ProfileLevel Level { get; set; }
    public ProfileRank Rank { get; set; }
    public int SideId { get; set; }
    public int AllianceId { get; set; }
    public int Xp { get; set; }
    public int Stars { get; set; }
    public int UnitsAmount { get; set; }
    public int EnemyUnitsAmount { get; set; }
    public int BuildingsAmount { get; set; }
    public int EnemyBuildingsAmount { get; set; }
    public int Activity { get; set; }
    public bool Surrender { get; set; }
    public int FractionId { get; set; }
    public bool Mvp { get; set; }
    public string ChaosData { get; set; }
}
