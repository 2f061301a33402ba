using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BindSocialProfileRequest : Message
{
    public override int Type => 702;

    public SocialProfile SocialProfile { get; set; }
}
