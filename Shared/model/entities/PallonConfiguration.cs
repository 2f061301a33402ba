/*
 * Groups separate Android and iOS app credentials with a server name and a local switch.
 */
namespace com.stonecrow.vyr.entities;

public partial class PallonConfiguration : StoneCrowSerializable
{
    public string AndroidAppId { get; set; }
    public string AndroidAppKey { get; set; }
    public string IosAppId { get; set; }
    public string IosAppKey { get; set; }
    public string ServerName { get; set; }
    public bool UseLocal { get; set; }
}
