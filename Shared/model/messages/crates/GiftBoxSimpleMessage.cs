/*
 * Shows a gift box with an item, a colour number and two ready strings, without the bar data of
 * GiftBoxNotificationMessage.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class GiftBoxSimpleMessage : OutgoingMessage
{
    public override int Type => MessageTypes.GIFT_BOX_SIMPLE;

    public LotteryItem Item { get; set; }
    public int Color { get; set; }
    [Text(TextKind.Bare)] public string Str1 { get; set; }
    [Text(TextKind.Bare)] public string Str2 { get; set; }
}
