namespace com.stonecrow.vyr.entities.tournament;

public partial class TourInfo : Entity
{
    public override int EntityType => 55;

    public int Battles { get; set; }
    public List<MedalType> ClanMedals { get; set; }
    public List<TourPrizeInfo> ClanPrizes { get; set; }
    public DateTime DtFinish { get; set; }
    public DateTime DtNext { get; set; }
    public DateTime DtOfficial { get; set; }
    public List<string> Icons { get; set; }
    public OrderedDictionary<int, TourLeagueInfo> Leagues { get; set; }
    public int MatchingInterval { get; set; }
    public int Name { get; set; }
}
