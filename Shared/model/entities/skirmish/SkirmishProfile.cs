/*
 * Holds two player profiles with the position and duration they share, and a flag that concerns
 * the second player alone.
 */
namespace com.stonecrow.vyr.entities.skirmish;

/// <summary>The result of a pair of players.</summary>
public partial class SkirmishProfile : PlainRecord
{
    public SkirmishProfile()
    {
    }

    /// <summary>
    /// Duration comes before position, the reverse of the properties below, and the first profile
    /// before the second.
    /// </summary>
    public SkirmishProfile(int duration, int position, PublicProfile profileFirst, PublicProfile profileSecond, bool secondGrey)
    {
        Duration = duration;
        Position = position;
        ProfileFirst = profileFirst;
        ProfileSecond = profileSecond;
        SecondGrey = secondGrey;
    }

    public int Position { get; set; }
    public int Duration { get; set; }
    public PublicProfile ProfileFirst { get; set; }
    public PublicProfile ProfileSecond { get; set; }
    public bool SecondGrey { get; set; }
}
