using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class CheckProfileStateRequest : Message
{
    public override int Type => 1066;

    public PublicProfile Profile { get; set; }
}
