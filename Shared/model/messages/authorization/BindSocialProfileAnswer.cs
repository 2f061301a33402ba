/*
 * Confirms BindSocialProfileRequest, linked through RequestType, and carries a public profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BindSocialProfileAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes 1 and 2 concern the social profile itself, 3 its platform type.
    /// </summary>
    public const sbyte STATUS_SOCIAL_PROFILE_ALREADY_BINDED = 1;
    public const sbyte STATUS_SOCIAL_PROFILE_ALREADY_USE = 2;
    public const sbyte STATUS_SOCIAL_PLATFORM_TYPE_ALREADY_BINDED = 3;

    public override int Type => MessageTypes.BIND_SOCIAL_PROFILE_ANSWER;
    public override int RequestType => MessageTypes.BIND_SOCIAL_PROFILE_REQUEST;

    public PublicProfile Profile { get; set; }
}
