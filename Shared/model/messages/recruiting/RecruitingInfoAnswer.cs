using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingInfoAnswer : ConfirmationMessage
{
    public override int Type => 1991;

    public int CreditsConfirmedToday { get; set; }
    public int CreditsToday { get; set; }
    public int CreditsYesterday { get; set; }
    public int GoldToday { get; set; }
    public int GoldYesterday { get; set; }
    public int Page { get; set; }
    public List<RecruitPublicProfile> Profiles { get; set; }
    public int RecruitCount { get; set; }
    public string RecruiterStatus { get; set; }
    public int RewardCount { get; set; }
    public int StatusStars { get; set; }
    public int StatusStarsFrom { get; set; }
    public int StatusStarsTo { get; set; }
}
