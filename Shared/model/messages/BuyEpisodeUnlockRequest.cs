/*
 * Asks to unlock a Region's episode and states the Price alongside.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyEpisodeUnlockRequest : Message
{
    public override int Type => 2690;

    public int Price { get; set; }
    public Region Region { get; set; }
}
