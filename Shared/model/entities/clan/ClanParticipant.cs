namespace com.stonecrow.vyr.entities.clan;

public partial class ClanParticipant : StoneCrowSerializable
{
    public int Authority { get; set; }
    public sbyte AuthorityBonus { get; set; }
    public DateTime LastLogin { get; set; }
    public PublicProfile Profile { get; set; }
    public int Rank { get; set; }
    public int SeasonActivity { get; set; }
    public int Stage { get; set; }
    public int State { get; set; }
    public int TotalExperience { get; set; }
    public int TotalStars { get; set; }
    public int WeekExperience { get; set; }
    public int WeekStars { get; set; }
    public int WeeklyActivity { get; set; }
    public int Winratio { get; set; }
}
