/*
 * Answers BuyEpisodeUnlockRequest with the lock information of the next episode.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyEpisodeUnlockAnswer : ConfirmationMessage
{
    public override int Type => 2691;

    public NextEpisodeLockInfo Lock { get; set; }
}
