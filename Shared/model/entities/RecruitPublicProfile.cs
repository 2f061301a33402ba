/*
 * Describes a recruited player: profile, inactive days, a value and a numeric reward status.
 */
namespace com.stonecrow.vyr.entities;

public partial class RecruitPublicProfile : StoneCrowSerializable
{
    public int DaysInactive { get; set; }
    public PublicProfile Profile { get; set; }
    public sbyte RewardStatus { get; set; }
    public int Value { get; set; }
}
