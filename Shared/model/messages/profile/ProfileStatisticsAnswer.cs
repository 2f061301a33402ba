/*
 * Answers ProfileStatisticsRequest with one flat snapshot of a profile's figures. Name prefixes
 * group the numbers by mode, such as Pve_, Pvp_, Champ_ and Skirmish_, next to general level, rank
 * and achievement counts.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages;

public partial class ProfileStatisticsAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.PROFILE_STATISTICS_ANSWER;
    public override int RequestType => MessageTypes.PROFILE_STATISTICS_REQUEST;

    public PublicProfile Profile { get; set; }
    public int Level { get; set; }
    public int Xp { get; set; }
    public int Stars { get; set; }
    [Text(TextKind.Id)] public ProfileRank Rank { get; set; }
    /// <summary>
    /// Stored as an int like WinratioCurrent, so neither can hold a fractional ratio.
    /// </summary>
    public int WinratioTotal { get; set; }
    public int WinratioCurrent { get; set; }
    public int Pve_xp { get; set; }
    public int Pve_stars { get; set; }
    public int Pve_battles { get; set; }
    public int Pve_wins { get; set; }
    /// <summary>
    /// The numeric fields stay 0 when not filled, so an unset figure looks the same as a real zero.
    /// </summary>
    public int Game_campaign { get; set; }
    public int Game_mission_3star { get; set; }
    public int Pvp_xp { get; set; }
    public int Pvp_stars { get; set; }
    public int Pvp_battles { get; set; }
    public int Pvp_wins { get; set; }
    public int Clan_xp { get; set; }
    public int Champ_xp { get; set; }
    public int Champ_stars { get; set; }
    public int Champ_battles { get; set; }
    public int Champ_wins { get; set; }
    public int Champ_best_place { get; set; }
    public int Skirmish_battles { get; set; }
    public int Skirmish_wins { get; set; }
    public int Skirmish_stars { get; set; }
    public int Achieve_xp { get; set; }
    public int Game_blue_achieve_count { get; set; }
    public int Game_red_achieve_count { get; set; }
    public int Game_gold_achieve_count { get; set; }
    public int SkirmishReceive { get; set; }
    /// <summary>
    /// Null until assigned; there is no initializer to supply an empty list.
    /// </summary>
    public List<int> Rewards { get; set; }
    [Text(TextKind.Hidden)] public ClanParticipant Participant { get; set; }
    /// <summary>
    /// Kept apart from Game_mission_3star, so both must be filled.
    /// </summary>
    [Text(TextKind.Hidden)] public int Game_mission_3star_hard { get; set; }
}
