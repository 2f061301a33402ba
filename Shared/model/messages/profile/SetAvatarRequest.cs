/*
 * Asks to set the given avatar, with a flag for updating the social icon too.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetAvatarRequest : Message
{
    public override int Type => MessageTypes.SET_AVATAR_REQUEST;

    public Avatar Avatar { get; set; }
    /// <summary>
    /// False unless set.
    /// </summary>
    [Text(TextKind.Hidden)] public bool UpdateSocialIcon { get; set; }
}
