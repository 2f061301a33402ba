/*
 * Keeps a player's battles, wins, points and position, with the points for the clan held apart
 * from the player's own.
 */
namespace com.stonecrow.vyr.entities.tournament;

/// <summary>The player's standing in a tournament.</summary>
public partial class TourProfile : PlainRecord
{
    public TourProfile()
    {
    }

    /// <summary>
    /// Battles, wins and the winning streak are sbytes, so each stops at 127.
    /// </summary>
    public TourProfile(sbyte battles, sbyte wins, int points, int pointsForClan, int position, sbyte winsConsecutive)
    {
        Battles = battles;
        Wins = wins;
        Points = points;
        PointsForClan = pointsForClan;
        Position = position;
        WinsConsecutive = winsConsecutive;
    }

    public sbyte Battles { get; set; }
    public sbyte Wins { get; set; }
    public int Points { get; set; }
    public int PointsForClan { get; set; }
    public int Position { get; set; }
    public sbyte WinsConsecutive { get; set; }
}
