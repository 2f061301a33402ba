/*
 * Returns the public card of a named clan: join conditions, description, battle and tournament
 * results. It carries the clan itself, which ClanGetAnswer does not, and leaves out funds and
 * weekly values. Common figures are reachable through IClanFigures.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanInfoAnswer : ConfirmationMessage, IClanFigures
{
    public override int Type => MessageTypes.CLAN_INFO_ANSWER;
    public override int RequestType => MessageTypes.CLAN_INFO_REQUEST;

    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
    public bool AvailableJoin { get; set; }
    public int CallerLevel { get; set; }
    [Text(TextKind.Id)] public ProfileRank CallerRank { get; set; }
    public string Description { get; set; }
    public int WorldWarBattles { get; set; }
    public int WorldWarWins { get; set; }
    /// <summary>
    /// Long, while TournamentExperience is an int; neither is in IClanFigures, so read them from
    /// the class.
    /// </summary>
    public long WorldWarExperience { get; set; }
    public int WorldWarStars { get; set; }
    public int TournamentBattles { get; set; }
    public int TournamentWins { get; set; }
    public int TournamentExperience { get; set; }
    public int TournamentStars { get; set; }
    public int TournamentBestPlace { get; set; }
    public long TotalXp { get; set; }
    public int TotalStars { get; set; }
    public sbyte Winratio { get; set; }
    public int ParticipantsAmount { get; set; }
}
