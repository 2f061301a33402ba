namespace com.stonecrow.vyr.entities.clan;

public partial class Clan : PublicClan
{
    public bool AvailableJoin { get; set; }
    public int CallerLevel { get; set; }
    public int CallerRank { get; set; }
    public int Credits { get; set; }
    public int CreditsWW { get; set; }
    public DateTime DeleteDate { get; set; }
    public bool Deleted { get; set; }
    public string Description { get; set; }
    public int Gold { get; set; }
    public int GoldDonate { get; set; }
    public int GoldTour { get; set; }
    public int GoldWW { get; set; }
    public int MonthExperience { get; set; }
    public int MonthStars { get; set; }
    public List<ClanParticipant> Participants { get; set; }
    public int RankingBattles { get; set; }
    public int RankingWins { get; set; }
    public int Tokens { get; set; }
    public int TournamentBattles { get; set; }
    public int TournamentBestPlace { get; set; }
    public int TournamentExperience { get; set; }
    public int TournamentStars { get; set; }
    public int TournamentWins { get; set; }
    public int WeekExperience { get; set; }
    public int WeekStars { get; set; }
    public int WorldWarBattles { get; set; }
    public long WorldWarExperience { get; set; }
    public int WorldWarStars { get; set; }
    public int WorldWarWins { get; set; }
}
