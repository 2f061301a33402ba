/*
 * Identifies a player by platform, user id and authorisation code.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The player's identity on the publisher's platform.</summary>
public partial class SocialProfile : PlainRecord
{
    /// <summary>
    /// An int can hold values the enum does not name, such as 4 or 5.
    /// </summary>
    [Text(Names = typeof(SocialPlatformType))] public int Type { get; set; }
    public string UserId { get; set; }
    [Text(Names = typeof(SocialProfileSource))] public int Source { get; set; }
    [Secret] public string AuthCode { get; set; }
}
