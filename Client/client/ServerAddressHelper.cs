/*
 * Keeps four stored settings, each under its own key from the client configuration: the gs XML, a
 * forced URL for it, the last login address and a list of login addresses. Objects go through
 * PlayerPrefsUtils as XML, while the gs text is written to Preferences directly and parsed only
 * when LoadGsXml reads it back. A load answers with a bool, which the caller checks before using
 * the out value. The saves that end in WithoutFlush leave it to the caller to flush the
 * preferences.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml.Serialization;

namespace com.stonecrow.vyr.config;

/// <summary>The server addresses among the stored settings. Failures are logged and never raised.</summary>
public static class ServerAddressHelper
{
    /// <summary>Why the player's own server hasn't started.</summary>
    public static string? OwnServerFault { get; set; }

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public static bool LoadGsXml([NotNullWhen(true)] out RemoteServerAddresses? addresses) =>
        PlayerPrefsUtils.DeserializeFromPrefKeyXml(Keys.GsXml, out addresses);

    /// <summary>Stores the text of the file as it is.</summary>
    public static void SaveGsXml(string text)
    {
        try
        {
            // The text isn't parsed here, so a malformed one is stored all the same and shows up
            // only at the next LoadGsXml.
            Preferences.SetString(Keys.GsXml, text);
            Preferences.Save();
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    public static void DeleteGsXml() => PlayerPrefsUtils.DeletePrefKey(Keys.GsXml);

    public static bool LoadLastLoginServerAddress([NotNullWhen(true)] out NetworkAddress? address) =>
        PlayerPrefsUtils.DeserializeFromPrefKeyXml(Keys.LastLoginServerAddress, out address);

    public static void SaveLastLoginServerAddressWithoutFlush(NetworkAddress address) =>
        PlayerPrefsUtils.SerializeToPrefKeyXmlWithoutFlush(Keys.LastLoginServerAddress, address);

    public static void DeleteLastLoginServerAddress() => PlayerPrefsUtils.DeletePrefKey(Keys.LastLoginServerAddress);

    /// <summary>True only when there is at least one address.</summary>
    public static bool LoadLocalLoginServerAddresses([NotNullWhen(true)] out List<NetworkAddress>? addresses)
    {
        PlayerPrefsUtils.DeserializeFromPrefKeyXml<LocalServerAddresses>(Keys.LoginServerAddresses, out var stored);
        // The result of the read isn't needed: a missing setting, a missing list and an empty list
        // all become null here, and so false.
        addresses = stored?.Addresses is { Count: > 0 } list ? list : null;
        return addresses != null;
    }

    public static void SaveLocalLoginServerAddressesWithoutFlush(List<NetworkAddress> addresses) =>
        PlayerPrefsUtils.SerializeToPrefKeyXmlWithoutFlush(Keys.LoginServerAddresses, new LocalServerAddresses { Addresses = addresses });

    /// <summary>
    /// Uses the same wrapper as the stored setting, so both have the same elements.
    /// </summary>
    public static string ServerAddressesToString(List<NetworkAddress> addresses) =>
        XmlUtils.SerializeToString(new LocalServerAddresses { Addresses = addresses }, XmlUtils.SettingsCompactly);

    public static bool LoadGsXmlForcedUrl([NotNullWhen(true)] out ForciblyGsXml? source) =>
        PlayerPrefsUtils.DeserializeFromPrefKeyXml(Keys.GsXmlForcedUrl, out source);

    public static void SaveGsXmlForcedUrl(ForciblyGsXml source) => PlayerPrefsUtils.SerializeToPrefKeyXml(Keys.GsXmlForcedUrl, source);

    public static void DeleteGsXmlForcedUrl() => PlayerPrefsUtils.DeletePrefKey(Keys.GsXmlForcedUrl);

    [XmlRoot("config")]
    public class LocalServerAddresses
    {
        /// <summary>
        /// These element names are the stored format; renaming one makes lists that were saved
        /// before unreadable.
        /// </summary>
        [XmlArray("loginServers"), XmlArrayItem("server")]
        public List<NetworkAddress>? Addresses { get; set; }
    }
}
