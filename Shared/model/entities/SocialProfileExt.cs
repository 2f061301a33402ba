/*
 * Extends SocialProfile with a display name and avatar URL.
 */
namespace com.stonecrow.vyr.entities;

public partial class SocialProfileExt : SocialProfile
{
    public string UserAvatarUrl { get; set; }
    public string UserDisplayName { get; set; }
}
