/*
 * Asks to bind the given social profile; BindSocialProfileAnswer reports any conflict.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BindSocialProfileRequest : Message
{
    public override int Type => MessageTypes.BIND_SOCIAL_PROFILE_REQUEST;

    public SocialProfile SocialProfile { get; set; }
}
