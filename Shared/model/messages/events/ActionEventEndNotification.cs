using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventEndNotification : OutgoingMessage
{
    public override int Type => 2800;

    public int Name { get; set; }
    public List<RatingPublicProfile> Profiles { get; set; }
}
