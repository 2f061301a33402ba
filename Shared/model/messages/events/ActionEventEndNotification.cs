/*
 * Announces the end of an event, identified by an integer Name, with a list of rated profiles.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventEndNotification : OutgoingMessage
{
    public override int Type => MessageTypes.ACTION_EVENT_END_NOTIFICATION;

    public int Name { get; set; }
    [Text(TextKind.Size, Label = "profiles")] public List<RatingPublicProfile> Profiles { get; set; }
}
