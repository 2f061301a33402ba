/*
 * Pairs a host name with the ping number stored for it.
 */
namespace com.stonecrow.vyr.entities;

public partial class PingHost : StoneCrowSerializable
{
    public string Host { get; set; }
    public int Ping { get; set; }
}
