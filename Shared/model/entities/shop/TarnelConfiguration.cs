/*
 * Holds the settings for checking player tokens with two login services and for guests, along with
 * the indulge service and the server's place in its area, region and partition. Token checks have
 * test and production addresses for each platform, and CheckTokenUseTest tells which set applies.
 * The WireOrder attribute lists all 22 properties.
 */
namespace com.stonecrow.vyr.entities;

[WireOrder(
    nameof(AreaType),
    nameof(CheckTokenProdUrlForAndroid),
    nameof(CheckTokenProdUrlForIos),
    nameof(CheckTokenTestUrlForAndroid),
    nameof(CheckTokenTestUrlForIos),
    nameof(CheckTokenUseTest),
    nameof(GuestTokenInterfaceName),
    nameof(IndulgeOn),
    nameof(IndulgeTestOn),
    nameof(IndulgeTestUrl),
    nameof(IndulgeUrl),
    nameof(TarnelKey),
    nameof(Partition),
    nameof(PlatId),
    nameof(ZemmoAppID),
    nameof(ZemmoAppKey),
    nameof(ZemmoCheckTokenInterfaceName),
    nameof(Region),
    nameof(ServerName),
    nameof(PellumAppID),
    nameof(PellumAppKey),
    nameof(PellumCheckTokenInterfaceName))]
public partial class TarnelConfiguration : PlainRecord
{
    /// <summary>
    /// The order of declaration differs from the WireOrder list, which starts with AreaType, so a
    /// new property needs its place in that list as well.
    /// </summary>
    public string ServerName { get; set; }
    public string PellumAppID { get; set; }
    /// <summary>
    /// This key, ZemmoAppKey and TarnelKey bear the Secret attribute; the application ids do not.
    /// </summary>
    [Secret] public string PellumAppKey { get; set; }
    public string ZemmoAppID { get; set; }
    [Secret] public string ZemmoAppKey { get; set; }
    public string IndulgeUrl { get; set; }
    public int AreaType { get; set; }
    public int PlatId { get; set; }
    public bool IndulgeOn { get; set; }
    [Secret] public string TarnelKey { get; set; }
    public bool CheckTokenUseTest { get; set; }
    public string CheckTokenTestUrlForAndroid { get; set; }
    public string CheckTokenTestUrlForIos { get; set; }
    public string CheckTokenProdUrlForAndroid { get; set; }
    public string CheckTokenProdUrlForIos { get; set; }
    public string ZemmoCheckTokenInterfaceName { get; set; }
    public string PellumCheckTokenInterfaceName { get; set; }
    public string GuestTokenInterfaceName { get; set; }
    public string IndulgeTestUrl { get; set; }
    public bool IndulgeTestOn { get; set; }
    public int Region { get; set; }
    public int Partition { get; set; }
}
