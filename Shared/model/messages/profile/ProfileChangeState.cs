using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileChangeState : OutgoingMessage
{
    public override int Type => 1064;

    public PublicProfile Profile { get; set; }
    public int State { get; set; }
}
