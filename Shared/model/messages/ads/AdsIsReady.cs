/*
 * Signals that ads are ready, without naming a provider or placement.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsIsReady : Message
{
    public override int Type => MessageTypes.ADS_IS_READY;
}
