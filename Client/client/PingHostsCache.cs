/*
 * Keeps ping times by host in memory and, as one XML record, in the preferences. The stored record
 * is read once, when the object is made; Add changes only the memory, and Save writes the whole
 * record if something was added since the last successful write. Failures in reading or writing
 * the record are logged and not passed on, so the caller goes on with an empty or unsaved cache.
 */
using System.Xml.Serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>Remembers over runs how long the way to each battle host took last.</summary>
public class PingHostsCache
{
    private readonly PingHostsCacheData m_data = Load();
    private bool m_hasChanges;

    private static string Key => ClientConfiguration.Instance.PrefKeys.PingHostsCache;

    /// <summary>The milliseconds of the last measurement, or false and -1.</summary>
    public bool TryGetPing(string host, out int ping)
    {
        var item = Find(host);
        ping = item?.Ping ?? -1;
        return item != null;
    }

    public void Add(string host, int ping)
    {
        if (Find(host) is { } item)
            item.Ping = ping;
        else
            (m_data.Pings ??= []).Add(new PingHostItem { Host = host, Ping = ping });
        m_hasChanges = true;
    }

    public void Save()
    {
        // The flag falls only after a successful write, so a failed one is tried again at the next
        // Save.
        if (m_hasChanges && Write(m_data))
            m_hasChanges = false;
    }

    /// <summary>Forgets what is stored, but not what this object knows.</summary>
    public void Delete()
    {
        Preferences.Delete(Key);
        Preferences.Save();
        // What is in memory counts as saved now. Save writes nothing until the next Add, and then
        // stores the older hosts again too.
        m_hasChanges = false;
    }

    private static PingHostsCacheData Load()
    {
        try
        {
            var text = Preferences.GetString(Key);
            return text == "" ? new PingHostsCacheData() : MarkedBase64.Decode<PingHostsCacheData>(text);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return new PingHostsCacheData();
        }
    }

    private static bool Write(PingHostsCacheData data)
    {
        try
        {
            Preferences.SetString(Key, MarkedBase64.Encode(data));
            Preferences.Save();
            return true;
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return false;
        }
    }

    private PingHostItem? Find(string host) => m_data.Pings?.Find(item => item.Host == host);
}

[XmlRoot("phcd")]
public class PingHostsCacheData
{
    [XmlArray("hs"), XmlArrayItem("i")]
    public List<PingHostItem>? Pings { get; set; }
}

public class PingHostItem
{
    [XmlAttribute("h")]
    public string Host { get; set; } = "";

    /// <summary>Milliseconds.</summary>
    [XmlAttribute("p")]
    public int Ping { get; set; }
}
