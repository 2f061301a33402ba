/*
 * Holds the recruiting settings, such as percentages, rank minimum and inactivity limit, together
 * with the user's own link, count and recruiter profile.
 */
namespace com.stonecrow.vyr.entities;

public partial class RecruitingConfiguration : PlainRecord
{
    public bool RewardAvailable { get; set; }
    public string RecruitLink { get; set; }
    public int DaysInactive { get; set; }
    public DateTime LastDay { get; set; }
    public int DayIntervalMinutes { get; set; }
    public int PvpRewardPerc { get; set; }
    public int PvpConfirmPerc { get; set; }
    public int RecruitCount { get; set; }
    public int RecruiterRankMin { get; set; }
    public PublicProfile RecruiterProfile { get; set; }
}
