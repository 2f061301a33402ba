/*
 * Shows a recruited player with a value, the days of inactivity and the state of the reward.
 */
namespace com.stonecrow.vyr.entities;

public partial class RecruitPublicProfile : PlainRecord
{
    /// <summary>
    /// Values for RewardStatus. Being 0, this one applies to a record made with the parameterless
    /// constructor.
    /// </summary>
    public const sbyte REWARD_NOT_READY = 0;
    public const sbyte REWARD_READY = 1;
    public const sbyte REWARD_GIVEN = 2;

    public RecruitPublicProfile()
    {
    }

    public RecruitPublicProfile(PublicProfile profile, int value, int daysInactive, sbyte rewardStatus)
    {
        Profile = profile;
        Value = value;
        DaysInactive = daysInactive;
        RewardStatus = rewardStatus;
    }

    public PublicProfile Profile { get; set; }
    public int Value { get; set; }
    public int DaysInactive { get; set; }
    public sbyte RewardStatus { get; set; }
}
