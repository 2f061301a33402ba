/*
 * Asks to buy an episode unlock for a region, stating the price the sender expects to pay.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyEpisodeUnlockRequest : Message
{
    public override int Type => MessageTypes.BUY_EPISODE_UNLOCK_REQUEST;

    [Text(TextKind.Id)] public Region Region { get; set; }
    public int Price { get; set; }
}
