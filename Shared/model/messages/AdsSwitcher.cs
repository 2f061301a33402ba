/*
 * Switches ads; AdsOff is inverted, so true means they are off.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsSwitcher : Message
{
    public override int Type => 153;

    public bool AdsOff { get; set; }
}
