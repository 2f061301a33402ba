/*
 * Pairs a host with a ping number; the constructor takes both without checking them.
 */
namespace com.stonecrow.vyr.entities;

public partial class PingHost : PlainRecord
{
    public PingHost()
    {
    }

    public PingHost(string host, int ping)
    {
        Host = host;
        Ping = ping;
    }

    public string Host { get; set; }
    public int Ping { get; set; }
}
