/*
 * Shows a gift box item with a colour, a value and the data for a progress bar.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class GiftBoxNotificationMessage : OutgoingMessage
{
    public const int COLOR_BLUE = 0;
    public const int COLOR_RED = 1;
    public const int COLOR_GOLD = 2;
    public const int COLOR_EPIC = 3;
    /// <summary>
    /// The PVE variants continue the same numbering, so Color alone tells them from the plain blue
    /// 0 and red 1.
    /// </summary>
    public const int COLOR_BLUE_PVE = 4;
    public const int COLOR_RED_PVE = 5;

    public override int Type => MessageTypes.GIFT_BOX_NOTIFICATION;

    public LotteryItem Item { get; set; }
    public int Color { get; set; }
    public int Value { get; set; }
    public int BarStart { get; set; }
    public int BarEnd { get; set; }
    public int BarStrTemplate { get; set; }
    public int BarStrInfo { get; set; }
    /// <summary>
    /// Both bar lists are marked to appear in text by size.
    /// </summary>
    [Text(TextKind.Size)] public List<int> BarValues { get; set; }
    [Text(TextKind.Size)] public List<int> BarColors { get; set; }
}
