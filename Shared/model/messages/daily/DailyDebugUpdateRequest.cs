/*
 * Asks for a debug update of one DailyType; DailyUpdateNotification names it as its RequestType.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyDebugUpdateRequest : Message
{
    public override int Type => MessageTypes.DAILY_DEBUG_UPDATE_REQUEST;

    public DailyType DailyType { get; set; }
}
