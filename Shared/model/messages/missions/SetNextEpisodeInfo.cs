/*
 * Delivers lock information for the next episode, the same type that BuyEpisodeUnlockAnswer
 * returns.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetNextEpisodeInfo : OutgoingMessage
{
    public SetNextEpisodeInfo()
    {
    }

    /// <summary>
    /// The @ is required because lock is a C# keyword.
    /// </summary>
    public SetNextEpisodeInfo(NextEpisodeLockInfo @lock)
    {
        Lock = @lock;
    }

    public override int Type => MessageTypes.SET_NEXT_EPISODE_INFO;

    public NextEpisodeLockInfo Lock { get; set; }
}
