/*
 * Answers WorldWarTurnUpdateRequest with the scores of both sides, then the score and position of
 * the profile and of its clan.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnUpdateAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.WORLD_WAR_TURN_UPDATE_ANSWER;
    public override int RequestType => MessageTypes.WORLD_WAR_TURN_UPDATE_REQUEST;

    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
    public int ScoreProfile { get; set; }
    public int ScoreClan { get; set; }
    public int PositionProfile { get; set; }
    public int PositionClan { get; set; }
    /// <summary>
    /// Both top lists are still part of the message; they are just marked hidden in its text.
    /// </summary>
    [Text(TextKind.Hidden)] public List<RatingPublicProfile> TopProfiles { get; set; }
    [Text(TextKind.Hidden)] public List<RatingPublicClan> TopClans { get; set; }
}
