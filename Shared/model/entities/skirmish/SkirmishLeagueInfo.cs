/*
 * Pairs the description of a skirmish league with its prizes, which reuse the tournament type.
 */
using com.stonecrow.vyr.entities.tournament;

namespace com.stonecrow.vyr.entities.skirmish;

public partial class SkirmishLeagueInfo : PlainRecord
{
    public string Desc { get; set; }
    [Text(TextKind.Size)] public List<TourPrizeInfo> Prizes { get; set; }
}
