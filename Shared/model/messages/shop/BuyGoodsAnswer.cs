/*
 * Answers BuyGoodsRequest with the goods and amount, or with a refusal code.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyGoodsAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes are not shared between answers: an exception is 4 here, 2 in SessionRestoreAnswer and
    /// 6 in UpgradeAnswer.
    /// </summary>
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 1;
    public const sbyte STATUS_NOT_VALID_PROFILE = 2;
    public const sbyte STATUS_STRANGE_REQUEST_DATA = 3;
    public const sbyte STATUS_EXCEPTION = 4;
    public const sbyte STATUS_CHEATER_ON_THE_BOARD = 5;
    public const sbyte STATUS_LEVEL_TOO_LOW = 6;
    public const sbyte STATUS_START_PACK_UNAVAILABLE = 7;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 8;

    public override int Type => MessageTypes.BUY_GOODS_ANSWER;
    public override int RequestType => MessageTypes.BUY_GOODS_REQUEST;

    public Goods Goods { get; set; }
    /// <summary>
    /// An sbyte, as in the request, so one message covers at most 127.
    /// </summary>
    public sbyte Amount { get; set; }
}
