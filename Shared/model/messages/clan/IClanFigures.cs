namespace com.stonecrow.vyr.messages.clan;

/// <summary>What clans have done, as both their own page and their card show it.</summary>
public interface IClanFigures
{
    bool AvailableJoin { get; set; }
    string Description { get; set; }
    int WorldWarBattles { get; set; }
    int WorldWarWins { get; set; }
    int WorldWarStars { get; set; }
    int TournamentBattles { get; set; }
    int TournamentWins { get; set; }
    int TournamentStars { get; set; }
    int TournamentBestPlace { get; set; }
    int TotalStars { get; set; }
    sbyte Winratio { get; set; }
    int ParticipantsAmount { get; set; }
}
