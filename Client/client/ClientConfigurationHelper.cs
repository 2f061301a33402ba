using System.Reflection;

namespace com.stonecrow.vyr.config;

/// <summary>Deletes settings, loads locales, and fills the context where no server does.</summary>
public static partial class ClientConfigurationHelper
{
    /// <summary>Deletes all settings of the client but the given ones.</summary>
    public static void DeletePreferences(ICollection<string>? sparedKeys)
    {
        foreach (var field in typeof(ClientConfigurationPrefKeys).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            var key = (string)field.GetValue(ClientConfiguration.Instance.PrefKeys)!;
            if (sparedKeys != null && sparedKeys.Contains(key))
                continue;
            SCDebug.Debug("Delete preference key '" + key + "'");
            Preferences.Delete(key);
        }
        Preferences.Save();
    }

    public static void DeleteObsoletePreferences()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        DeleteObsoletePreferenceKey(keys.LastServerAddress);
        DeleteObsoletePreferenceKey(keys.ServerAddresses);
        DeleteObsoletePreferenceKey(keys.AnalyticsEventEnabled);
    }

    /// <summary>Leaves the saving to whoever stores something next.</summary>
    public static void DeleteObsoletePreferenceKey(string key)
    {
        if (!Preferences.Has(key))
            return;
        SCDebug.Debug("Delete obsolete preference key '" + key + "'");
        Preferences.Delete(key);
    }

    /// <summary>Takes persons and boosts from a mission where there are no dictionaries of a server.</summary>
    public static void InitializeBaseConfiguraton(ClientMissionConfigurable configuration)
    {
        ClientContext.Persons = EntityUtils.ListEntityToDictionaryAtKeyId(configuration.Persons);
        ClientContext.Boosts = EntityUtils.ListEntityToDictionaryAtKeyId(configuration.Boosts);
    }
}
