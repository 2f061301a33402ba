using com.stonecrow.vyr.entities.tournament;

namespace com.stonecrow.vyr.entities.skirmish;

public partial class SkirmishLeagueInfo : StoneCrowSerializable
{
    public string Desc { get; set; }
    public List<TourPrizeInfo> Prizes { get; set; }
}
