/*
 * Offers a gift box tied to an ad, with its item, colour and two texts.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class GiftBoxAdsMessage : OutgoingMessage
{
    public override int Type => 2410;

    public int Color { get; set; }
    public LotteryItem Item { get; set; }
    public string Str1 { get; set; }
    public string Str2 { get; set; }
}
