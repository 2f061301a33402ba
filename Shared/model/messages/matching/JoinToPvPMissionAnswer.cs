/*
 * Answers JoinToPvPMissionRequest, with status codes for the declared refusal reasons.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToPvPMissionAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_SUPPORTED_MISSION_CONFIGURATION = 1;
    public const sbyte STATUS_NO_ENOUGH_MONEY = 2;
    public const sbyte STATUS_TOO_OLD_LOGIC = 3;
    /// <summary>
    /// Codes diverge from JoinPvpPlayersAnswer here: level too low is 4, not 5.
    /// </summary>
    public const sbyte STATUS_LEVEL_TOO_LOW = 4;
    public const sbyte STATUS_PROHIBITED = 5;

    public override int Type => MessageTypes.JOIN_PVP_MISSION_ANSWER;
    public override int RequestType => MessageTypes.JOIN_PVP_MISSION_REQUEST;
}
