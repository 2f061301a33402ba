/*
 * Answers DailyReplaceRequest either with a new daily and the type it replaced, or with a refusal
 * code. The refusals have ready factories that set just Status and leave both payload properties
 * null or default.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyReplaceAnswer : ConfirmationMessage
{
    public const sbyte STATUS_LEVEL_TOO_LOW = 1;
    public const sbyte STATUS_DAILY_DOES_NOT_EXIST = 2;
    public const sbyte STATUS_DAILY_COMPLETE = 3;
    public const sbyte STATUS_NOT_ENOUGH_GOLD = 4;
    public const sbyte STATUS_CANT_REPLACE_SPECIAL = 5;

    public DailyReplaceAnswer()
    {
    }

    /// <summary>
    /// The success form: it fills the payload and does not touch Status.
    /// </summary>
    public DailyReplaceAnswer(Daily daily, DailyType replacedDailyType)
    {
        Daily = daily;
        ReplacedDailyType = replacedDailyType;
    }

    /// <summary>
    /// For a refusal; the payload stays unset.
    /// </summary>
    public DailyReplaceAnswer(sbyte status)
    {
        Status = status;
    }

    public override int Type => MessageTypes.DAILY_REPLACE_ANSWER;
    public override int RequestType => MessageTypes.DAILY_REPLACE_REQUEST;

    public Daily Daily { get; set; }
    [Text(TextKind.Hidden)] public DailyType ReplacedDailyType { get; set; }

    /// <summary>
    /// A property, unlike its neighbours, but it still builds a new answer at each read, so
    /// changing one result does not affect another.
    /// </summary>
    public static DailyReplaceAnswer Complete => new() { Status = STATUS_DAILY_COMPLETE };

    public static DailyReplaceAnswer levelTooLow() => new() { Status = STATUS_LEVEL_TOO_LOW };

    public static DailyReplaceAnswer doesNotExists() => new() { Status = STATUS_DAILY_DOES_NOT_EXIST };

    public static DailyReplaceAnswer notEnoughGold() => new() { Status = STATUS_NOT_ENOUGH_GOLD };

    public static DailyReplaceAnswer cantReplaceSpecial() => new() { Status = STATUS_CANT_REPLACE_SPECIAL };
}
