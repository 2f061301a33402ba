using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileChangeStateList : OutgoingMessage
{
    public override int Type => 1065;

    public OrderedDictionary<PublicProfile, int> Changes { get; set; }
}
