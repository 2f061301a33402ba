/*
 * Shows a profile with its battle and win counts for matching.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkirmishMatchingProfile : StoneCrowSerializable
{
    public int Battles { get; set; }
    public PublicProfile Profile { get; set; }
    public int Wins { get; set; }
}
