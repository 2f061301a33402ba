/*
 * Tracks the player's state and count for one contract defined by DailyType.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A daily contract of the player.</summary>
public partial class Daily : PlainRecord
{
    /// <summary>
    /// Being 0, this is the state of a new Daily.
    /// </summary>
    public const sbyte STATE_IN_PROGRESS = 0;
    public const sbyte STATE_COMPLETE = 1;
    public const sbyte STATE_REWARD_TAKEN = 2;

    public DailyType Type { get; set; }
    public sbyte State { get; set; }
    public int Count { get; set; }
}
