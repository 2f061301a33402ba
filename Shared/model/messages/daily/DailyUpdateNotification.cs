/*
 * Sends the state of one daily.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyUpdateNotification : OutgoingMessage
{
    public DailyUpdateNotification()
    {
    }

    public DailyUpdateNotification(Daily daily)
    {
        Daily = daily;
    }

    public override int Type => MessageTypes.DAILY_UPDATE_NOTIFICATION;
    /// <summary>
    /// Ties the notification to DailyDebugUpdateRequest, though its base is OutgoingMessage and not
    /// ConfirmationMessage.
    /// </summary>
    public override int RequestType => MessageTypes.DAILY_DEBUG_UPDATE_REQUEST;

    public Daily Daily { get; set; }
}
