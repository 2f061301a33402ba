/*
 * Bundles the rules for clans, such as costs, entry levels and text lengths, with the player's own
 * calls. It only carries the values; comparing a level or charging a cost is left to the code that
 * reads them.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class ClanConfiguration : PlainRecord
{
    public int ClanCreateCost { get; set; }
    public int ClanChangeNameCost { get; set; }
    public int ClanChangeEmblemCost { get; set; }
    public bool ChangeEmblemCharged { get; set; }
    public int ClanCreateLevel { get; set; }
    public ProfileRank ClanCreateRank { get; set; }
    public int ClanCreateXP { get; set; }
    public int ClanJoinLevel { get; set; }
    public ProfileRank ClanJoinRank { get; set; }
    /// <summary>
    /// Held apart from the ClanCalls list; nothing here keeps this call, the list and ClanCallCount
    /// in step.
    /// </summary>
    public ClanCall ClanCall { get; set; }
    public List<ClanCall> ClanCalls { get; set; }
    public bool AnotherProfileInClan { get; set; }
    public int NameMaxLen { get; set; }
    public int DescriptionMaxLen { get; set; }
    public int ClanCallCount { get; set; }
    public sbyte AnnouncementId { get; set; }
    public string Announcement { get; set; }
    public bool DonateOff { get; set; }
    public bool DonateAnonymous { get; set; }
    [Text(TextKind.Size)] public List<ClanEmblemElement> ClanEmblemElements { get; set; }
}
