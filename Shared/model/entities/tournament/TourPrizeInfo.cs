/*
 * Describes the prize for a range of places, from PlaceFrom to PlaceTo; skirmish leagues use it
 * too.
 */
namespace com.stonecrow.vyr.entities.tournament;

public partial class TourPrizeInfo : PlainRecord
{
    public int Gold { get; set; }
    public int PlaceFrom { get; set; }
    public int PlaceTo { get; set; }
    public int Tokens { get; set; }
    public int Points { get; set; }
    public MedalType Medal { get; set; }
}
