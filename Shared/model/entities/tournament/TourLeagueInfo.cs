/*
 * Gives a tournament league its description, its matching period and its own prizes.
 */
namespace com.stonecrow.vyr.entities.tournament;

public partial class TourLeagueInfo : PlainRecord
{
    public string Desc { get; set; }
    public DateTime DtMatching { get; set; }
    public DateTime DtMatchingFinish { get; set; }
    [Text(TextKind.Size)] public List<TourPrizeInfo> Prizes { get; set; }
}
