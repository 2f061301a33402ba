/*
 * Announces a single clan history entry, where ClanHistoryAnswer returns a list.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryNotification : OutgoingMessage
{
    /// <summary>
    /// Leaves History null until the caller sets it.
    /// </summary>
    public ClanHistoryNotification()
    {
    }

    public ClanHistoryNotification(ClanHistory history)
    {
        History = history;
    }

    public override int Type => MessageTypes.CLAN_HISTORY_NOTIFICATION;

    public ClanHistory History { get; set; }
}
