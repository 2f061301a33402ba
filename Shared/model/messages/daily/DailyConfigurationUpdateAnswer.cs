/*
 * Answers DailyConfigurationUpdateRequest with a whole DailyConfiguration, the same type that
 * UserConfiguration carries.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

[TextAlone]
public partial class DailyConfigurationUpdateAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.DAILY_CONFIGURATION_UPDATE_ANSWER;
    public override int RequestType => MessageTypes.DAILY_CONFIGURATION_UPDATE_REQUEST;

    public DailyConfiguration Configuration { get; set; }
}
