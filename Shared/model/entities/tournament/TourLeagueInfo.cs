namespace com.stonecrow.vyr.entities.tournament;

public partial class TourLeagueInfo : StoneCrowSerializable
{
    public string Desc { get; set; }
    public DateTime DtMatching { get; set; }
    public DateTime DtMatchingFinish { get; set; }
    public List<TourPrizeInfo> Prizes { get; set; }
}
