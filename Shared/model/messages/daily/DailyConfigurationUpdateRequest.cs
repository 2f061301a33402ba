/*
 * Asks for a fresh daily configuration; it has no parameters.
 */
namespace com.stonecrow.vyr.messages.daily;

public partial class DailyConfigurationUpdateRequest : Message
{
    public override int Type => MessageTypes.DAILY_CONFIGURATION_UPDATE_REQUEST;
}
