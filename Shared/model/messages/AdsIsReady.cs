/*
 * Signals that ads are ready; the Type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsIsReady : Message
{
    public override int Type => 2414;
}
