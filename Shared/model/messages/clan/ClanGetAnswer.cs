/*
 * Returns the full figures of a clan: battle and tournament results, experience, funds and member
 * count. It shares the IClanFigures members with ClanInfoAnswer, so code can handle both through
 * that interface, and adds funds and weekly values that the other lacks.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanGetAnswer : ConfirmationMessage, IClanFigures
{
    public const sbyte STATUS_NO_CLAN = 1;

    public override int Type => MessageTypes.CLAN_GET_ANSWER;
    public override int RequestType => MessageTypes.CLAN_GET_REQUEST;

    public bool AvailableJoin { get; set; }
    /// <summary>
    /// A plain int here but a ProfileRank in ClanInfoAnswer, which is why IClanFigures cannot
    /// declare it with one type.
    /// </summary>
    public int CallerRank { get; set; }
    public string Description { get; set; }
    public int WorldWarBattles { get; set; }
    public int WorldWarWins { get; set; }
    public long WorldWarExperience { get; set; }
    public int WorldWarStars { get; set; }
    public int TournamentBattles { get; set; }
    public int TournamentWins { get; set; }
    public int TournamentExperience { get; set; }
    public int TournamentStars { get; set; }
    public int TournamentBestPlace { get; set; }
    public int XpBonus { get; set; }
    public long TotalXp { get; set; }
    public int TotalStars { get; set; }
    public int TotalPerc { get; set; }
    public int WeekXp { get; set; }
    public int WeekPerc { get; set; }
    public sbyte Winratio { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
    public int Tokens { get; set; }
    public int ParticipantsAmount { get; set; }
    [Text(TextKind.Hidden)] public int CallerLevel { get; set; }
}
