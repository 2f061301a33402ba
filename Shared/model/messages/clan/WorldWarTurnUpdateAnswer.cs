using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnUpdateAnswer : ConfirmationMessage
{
    public override int Type => 2303;

    public int PositionClan { get; set; }
    public int PositionProfile { get; set; }
    public int ScoreClan { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreProfile { get; set; }
    public int ScoreResistance { get; set; }
    public List<RatingPublicClan> TopClans { get; set; }
    public List<RatingPublicProfile> TopProfiles { get; set; }
}
