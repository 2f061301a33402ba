/*
 * Answers JoinToPvEMissionRequest, with a status code for each declared refusal reason, including
 * locked episodes and missing missions.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToPvEMissionAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_SUPPORTED_BATTLE_CONFIGURATION = 1;
    public const sbyte STATUS_NO_ENOUGH_MONEY = 2;
    public const sbyte STATUS_COULD_NOT_CREATE = 3;
    /// <summary>
    /// Numbering differs from the PvP join answers, where too old logic is 3, so handle codes per
    /// answer type.
    /// </summary>
    public const sbyte STATUS_TOO_OLD_LOGIC = 4;
    public const sbyte STATUS_NO_BATTLE_SERVICE_AVAILABLE = 5;
    public const sbyte STATUS_NO_MISSION_AVAILABLE = 6;
    public const sbyte STATUS_EPISODE_IS_LOCKED = 7;
    public const sbyte STATUS_PROHIBITED = 8;

    public override int Type => MessageTypes.JOIN_PVE_MISSION_ANSWER;
    public override int RequestType => MessageTypes.JOIN_PVE_MISSION_REQUEST;
}
