/*
 * Describes a tournament: its dates, its leagues by number, and the medals and prizes for clans.
 * Prizes for players sit in each TourLeagueInfo instead.
 */
namespace com.stonecrow.vyr.entities.tournament;

public partial class TourInfo : Entity
{
    /// <summary>
    /// The constant is TOURNAMENT, not a form of the class name.
    /// </summary>
    public override int EntityType => EntityTypes.TOURNAMENT;

    public DateTime DtOfficial { get; set; }
    public DateTime DtFinish { get; set; }
    public DateTime DtNext { get; set; }
    public int MatchingInterval { get; set; }
    public int Name { get; set; }
    public List<string> Icons { get; set; }
    public int Battles { get; set; }
    public OrderedDictionary<int, TourLeagueInfo> Leagues { get; set; }
    public List<MedalType> ClanMedals { get; set; }
    [Text(TextKind.Size)] public List<TourPrizeInfo> ClanPrizes { get; set; }
}
