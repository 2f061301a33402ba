/*
 * Reports the Result of the gift box ad as a code.
 */
namespace com.stonecrow.vyr.messages;

public partial class GiftBoxAdsResult : Message
{
    public override int Type => 2411;

    public sbyte Result { get; set; }
}
