/*
 * Answers JoinPvpPlayersRequest, with a status code for each declared reason the join can be
 * refused.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinPvpPlayersAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_SUPPORTED_MISSION_CONFIGURATION = 1;
    public const sbyte STATUS_NO_ENOUGH_MONEY = 2;
    public const sbyte STATUS_TOO_OLD_LOGIC = 3;
    /// <summary>
    /// Numbers are local to this answer: 4 means level too low in JoinToPvPMissionAnswer.
    /// </summary>
    public const sbyte STATUS_NO_BATTLE_SERVICE_AVAILABLE = 4;
    public const sbyte STATUS_LEVEL_TOO_LOW = 5;
    public const sbyte STATUS_PROHIBITED = 6;

    public override int Type => MessageTypes.JOIN_PVP_PLAYERS_ANSWER;
    public override int RequestType => MessageTypes.JOIN_PVP_PLAYERS_REQUEST;
}
