/*
 * Asks for an avatar change and says whether the social icon is updated too.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetAvatarRequest : Message
{
    public override int Type => 1070;

    public Avatar Avatar { get; set; }
    public bool UpdateSocialIcon { get; set; }
}
