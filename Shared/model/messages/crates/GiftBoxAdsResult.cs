/*
 * Reports an ad result for a gift box as one sbyte.
 */
namespace com.stonecrow.vyr.messages;

public partial class GiftBoxAdsResult : Message
{
    public override int Type => MessageTypes.GIFT_BOX_ADS_RESULT;

    public sbyte Result { get; set; }
}
