/*
 * Asks for the daily streak reward, with no fields of its own.
 */
namespace com.stonecrow.vyr.messages.daily;

public partial class DailyStreakRequest : Message
{
    public override int Type => MessageTypes.DAILY_STREAK_REQUEST;
}
