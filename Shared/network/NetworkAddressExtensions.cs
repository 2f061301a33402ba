namespace com.stonecrow.common.network;

/// <summary>Texts of an address that may be missing, for log lines.</summary>
public static class NetworkAddressExtensions
{
    private const string Undefined = "undefined";

    public static string ToStringAddressNullable(this NetworkAddress address) => address?.ToString() ?? Undefined;

    public static string ToStringIpNullable(this NetworkAddress address) => address == null ? Undefined : address.Ip;
}
