/*
 * Identifies a player by platform type, user id, source and authorisation code.
 */
namespace com.stonecrow.vyr.entities;

public partial class SocialProfile : StoneCrowSerializable
{
    public string AuthCode { get; set; }
    public int Source { get; set; }
    public int Type { get; set; }
    public string UserId { get; set; }
}
