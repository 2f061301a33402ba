/*
 * Asks to replace the daily of the given type; DailyReplaceAnswer replies.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyReplaceRequest : Message
{
    /// <summary>
    /// Needed beside the constructor below, which suppresses the implicit one.
    /// </summary>
    public DailyReplaceRequest()
    {
    }

    public DailyReplaceRequest(DailyType dailyType)
    {
        DailyType = dailyType;
    }

    public override int Type => MessageTypes.DAILY_REPLACE_REQUEST;

    public DailyType DailyType { get; set; }
}
