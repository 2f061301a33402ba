/*
 * Server message that delivers the lock information for the next episode.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetNextEpisodeInfo : OutgoingMessage
{
    public override int Type => 1007;

    public NextEpisodeLockInfo Lock { get; set; }
}
