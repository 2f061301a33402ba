/*
 * Answers RecruitingInfoRequest with one page of recruit profiles plus credit, gold, star and
 * recruit totals.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingInfoAnswer : ConfirmationMessage
{
    /// <summary>
    /// Specific to this answer: RecruiterEarnAnswer gives the same value 1 another meaning, so read
    /// a status only together with its message type.
    /// </summary>
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;

    public override int Type => MessageTypes.RECRUITING_INFO_ANSWER;
    public override int RequestType => MessageTypes.RECRUITING_INFO_REQUEST;

    /// <summary>
    /// Stays null until assigned, unlike the int totals, which start at 0.
    /// </summary>
    [Text(TextKind.Size)] public List<RecruitPublicProfile> Profiles { get; set; }
    public int Page { get; set; }
    public int CreditsToday { get; set; }
    public int CreditsConfirmedToday { get; set; }
    public int GoldToday { get; set; }
    public int CreditsYesterday { get; set; }
    public int GoldYesterday { get; set; }
    public string RecruiterStatus { get; set; }
    public int StatusStars { get; set; }
    public int StatusStarsFrom { get; set; }
    public int StatusStarsTo { get; set; }
    public int RewardCount { get; set; }
    public int RecruitCount { get; set; }
}
