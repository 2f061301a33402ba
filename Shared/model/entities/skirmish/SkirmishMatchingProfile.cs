/*
 * Shows a player with the battles and wins that go with the profile.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkirmishMatchingProfile : PlainRecord
{
    public SkirmishMatchingProfile()
    {
    }

    /// <summary>
    /// Battles come before wins; both are integers, so swapping them compiles.
    /// </summary>
    public SkirmishMatchingProfile(PublicProfile profile, int battles, int wins)
    {
        Profile = profile;
        Battles = battles;
        Wins = wins;
    }

    public PublicProfile Profile { get; set; }
    public int Battles { get; set; }
    public int Wins { get; set; }
}
