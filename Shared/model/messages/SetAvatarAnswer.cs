/*
 * Confirms SetAvatarRequest and carries an avatar back to the requester.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetAvatarAnswer : ConfirmationMessage
{
    public override int Type => 1071;

    public Avatar Avatar { get; set; }
}
