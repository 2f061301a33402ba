/*
 * Holds a clan's battles, wins, points and position in a tournament.
 */
namespace com.stonecrow.vyr.entities.tournament;

public partial class TourClan : PlainRecord
{
    public int Battles { get; set; }
    public int Wins { get; set; }
    public int Points { get; set; }
    public int Position { get; set; }
}
