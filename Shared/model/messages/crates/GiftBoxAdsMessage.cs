/*
 * Offers a gift box linked to ads, with an item, a colour and two strings; GiftBoxAdsResult has a
 * separate type code.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class GiftBoxAdsMessage : OutgoingMessage
{
    public const sbyte COLOR_PVP = 2;
    public const sbyte COLOR_PVE = 2;

    public override int Type => MessageTypes.GIFT_BOX_ADS;

    public LotteryItem Item { get; set; }
    public int Color { get; set; }
    [Text(TextKind.Bare)] public string Str1 { get; set; }
    [Text(TextKind.Bare)] public string Str2 { get; set; }
}
