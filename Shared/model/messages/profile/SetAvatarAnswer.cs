/*
 * Answers SetAvatarRequest with a status and an avatar.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetAvatarAnswer : ConfirmationMessage
{
    /// <summary>
    /// Missing element, missing unlock and expiry have separate codes, so the receiver can tell
    /// them apart.
    /// </summary>
    public const sbyte STATUS_PROFILE_DOES_NOT_HAVE_ELEMENT = 1;
    public const sbyte STATUS_PROFILE_DOES_NOT_HAVE_UNLOCK = 2;
    public const sbyte STATUS_PROFILE_EXPIRED = 3;

    public override int Type => MessageTypes.SET_AVATAR_ANSWER;
    public override int RequestType => MessageTypes.SET_AVATAR_REQUEST;

    public Avatar Avatar { get; set; }
}
