/*
 * Carries the ads switch, with inverted sense: true means ads are off.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsSwitcher : Message
{
    public AdsSwitcher()
    {
    }

    public AdsSwitcher(bool adsOff)
    {
        AdsOff = adsOff;
    }

    public override int Type => MessageTypes.ADS_SWITCHER;

    public bool AdsOff { get; set; }
}
