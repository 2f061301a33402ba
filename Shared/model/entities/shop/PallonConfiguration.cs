/*
 * Holds the server name and a separate application id and key for Android and for iOS.
 */
namespace com.stonecrow.vyr.entities;

public partial class PallonConfiguration : PlainRecord
{
    public string ServerName { get; set; }
    public string AndroidAppId { get; set; }
    /// <summary>
    /// Both platform keys bear the Secret attribute; keep it on them.
    /// </summary>
    [Secret] public string AndroidAppKey { get; set; }
    public string IosAppId { get; set; }
    [Secret] public string IosAppKey { get; set; }
    public bool UseLocal { get; set; }
}
