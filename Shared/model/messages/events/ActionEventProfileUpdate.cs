/*
 * Sends a single number, an event value for the profile, settable through the constructor or the
 * property.
 */
namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventProfileUpdate : OutgoingMessage
{
    public ActionEventProfileUpdate()
    {
    }

    public ActionEventProfileUpdate(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.ACTION_EVENT_PROFILE_UPDATE;

    public int Value { get; set; }
}
