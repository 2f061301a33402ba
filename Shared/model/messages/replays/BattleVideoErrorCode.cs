/*
 * Gathers the status codes for battle video operations in a confirmation message typed as
 * undefined.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoErrorCode : ConfirmationMessage
{
    /// <summary>
    /// These are int, while the other answers use sbyte; a constant still converts implicitly when
    /// it fits, and the largest, 100, does.
    /// </summary>
    public const int STATUS_OK = 0;
    public const int STATUS_VEDIO_NOT_FOUND = 1;
    public const int STATUS_CAN_NOT_USE_SAME_NAME = 2;
    public const int STATUS_VIDEO_TIME_OUT = 3;
    public const int STATUS_UPLOADED_NUMBER_LIMIT = 4;
    public const int STATUS_UPLOADED_LIST_NUMBER_LIMIT = 5;
    public const int STATUS_EXISTED_IN_UPLOADED_LIST = 6;
    public const int STATUS_RANKING_NOT_VALID = 7;
    public const int STATUS_CAN_NOT_REWARD_YOURSELF = 8;
    public const int STATUS_HAS_REWARDED = 9;
    public const int STATUS_NAME_CONTAIN_BAD_WORD = 10;
    /// <summary>
    /// Set apart from the run 0 to 10, leaving 11 to 99 free.
    /// </summary>
    public const int STATUS_EXCEPTION = 100;

    public override int Type => MessageTypes.UNDEFINED_MESSAGE_TYPE;
}
