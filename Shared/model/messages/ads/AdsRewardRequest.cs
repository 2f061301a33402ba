/*
 * Reports the outcome of an ad at a provider and placement; AdsRewardAnswer replies to it.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsRewardRequest : Message
{
    /// <summary>
    /// Outcome codes for Result run from -2 to 8 without gaps.
    /// </summary>
    public const sbyte RESULT_NOTHING_TO_SHOW = -2;
    public const sbyte RESULT_NOT_TO_BE_SHOWN = -1;
    public const sbyte RESULT_PLUGIN_DISABLED = 0;
    public const sbyte RESULT_REQUEST_FAILURE = 1;
    public const sbyte RESULT_SHOW_FAILED = 2;
    public const sbyte RESULT_CONTENT_SHOW = 3;
    public const sbyte RESULT_CONTENT_DISMISS = 4;
    public const sbyte RESULT_FAILED = 5;
    public const sbyte RESULT_REJECTED = 6;
    public const sbyte RESULT_TIMEOUT = 7;
    public const sbyte RESULT_NOT_READY = 8;

    public override int Type => MessageTypes.ADS_REWARD_REQUEST;

    /// <summary>
    /// An unset value is 0, which reads as RESULT_PLUGIN_DISABLED, so assign it explicitly.
    /// </summary>
    public sbyte Result { get; set; }
    public sbyte Provider { get; set; }
    [Text(TextKind.Bare)] public string Placement { get; set; }
}
