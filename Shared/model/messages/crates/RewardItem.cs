/*
 * Describes one reward by kind, amount and picture; RewardNotificationMessage carries a list of
 * them.
 */
namespace com.stonecrow.vyr.messages;

public partial class RewardItem : PlainRecord
{
    public const sbyte TYPE_CREDITS = 0;
    public const sbyte TYPE_GOLD = 1;
    public const sbyte TYPE_TOKENS = 2;
    public const sbyte TYPE_SKILL_POINTS = 3;
    public const sbyte TYPE_BOOST = 4;
    public const sbyte TYPE_AVATAR = 5;
    public const sbyte TYPE_PREMIUM = 6;
    public const sbyte TYPE_TICKET = 7;

    public RewardItem()
    {
    }

    /// <summary>
    /// Leaves Atlas at 0 and Icon null.
    /// </summary>
    public RewardItem(sbyte type, int amount)
    {
        Type = type;
        Amount = amount;
    }

    /// <summary>
    /// The atlas goes in the middle: (TYPE_GOLD, 5) means amount 5, but (TYPE_GOLD, 5, 10) means
    /// atlas 5, amount 10.
    /// </summary>
    public RewardItem(sbyte type, int atlas, int amount)
    {
        Type = type;
        Atlas = atlas;
        Amount = amount;
    }

    public sbyte Type { get; set; }
    public int Atlas { get; set; }
    [Text(TextKind.Bare)] public string Icon { get; set; }
    public int Amount { get; set; }
}
