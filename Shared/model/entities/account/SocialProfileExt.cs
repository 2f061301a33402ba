/*
 * Adds display name and avatar URL to the platform identity.
 */
namespace com.stonecrow.vyr.entities;

public partial class SocialProfileExt : SocialProfile
{
    public string UserDisplayName { get; set; }
    public string UserAvatarUrl { get; set; }
}
