/*
 * Gathers a clan's identity, leaders, totals and terms of entry, and is the base on which Clan
 * builds the members' view. It is plain storage with open setters, so values that describe the
 * same thing in two ways must be set together by the caller.
 */
namespace com.stonecrow.vyr.entities.clan;

/// <summary>What every player may see of a clan.</summary>
public partial class PublicClan : Entity
{
    public override int EntityType => EntityTypes.PUBLIC_CLAN;

    public Fraction Fraction { get; set; }
    public string Name { get; set; }
    public ClanEmblem Emblem { get; set; }
    public PublicProfile Leader { get; set; }
    public PublicProfile Deputy { get; set; }
    public ClanRights DeputyRights { get; set; }
    public int Amount { get; set; }
    /// <summary>
    /// A long for the running total, while the daily figure is an int.
    /// </summary>
    public long TotalExperience { get; set; }
    public int TotalStars { get; set; }
    public DateTime Date { get; set; }
    public int DailyExperience { get; set; }
    public int DailyStars { get; set; }
    /// <summary>
    /// An sbyte holds -128 to 127, so an int ratio such as ClanParticipant.Winratio needs a cast.
    /// </summary>
    public sbyte Winratio { get; set; }
    public Country Country { get; set; }
    public List<ClanMedal> Medals { get; set; }
    public CommunityLinks CommunityLinks { get; set; }
    public string Announcement { get; set; }
    public sbyte AnnouncementId { get; set; }
    public int MaxMemberConf { get; set; }
    /// <summary>
    /// The icon, border and background numbers and Color stand beside the Emblem object; nothing
    /// here copies one to the other.
    /// </summary>
    public int IconId { get; set; }
    public int BorderId { get; set; }
    public int BackgroundId { get; set; }
    public int Color { get; set; }
    public int ApplySwitch { get; set; }
    public int ApplyStage { get; set; }
    public int ApplyLevel { get; set; }
    public int ZoneId { get; set; }
    public int Exp { get; set; }
    public int Points { get; set; }
    /// <summary>
    /// A plain int with no range check, unlike the rank of a participant.
    /// </summary>
    public int Rank { get; set; }
}
