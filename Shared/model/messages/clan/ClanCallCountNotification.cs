/*
 * Carries the current number of clan calls.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallCountNotification : OutgoingMessage
{
    /// <summary>
    /// ClanCallCount stays 0 on this path, so set it before use if the real count differs.
    /// </summary>
    public ClanCallCountNotification()
    {
    }

    public ClanCallCountNotification(int clanCallCount)
    {
        ClanCallCount = clanCallCount;
    }

    public override int Type => MessageTypes.CLAN_CALL_COUNT_NOTIFICATION;

    public int ClanCallCount { get; set; }
}
