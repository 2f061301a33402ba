namespace com.stonecrow.common.utils;

/// <summary>Stored settings that hold whole records. Failures are logged and never raised.</summary>
public static class PlayerPrefsUtils
{
    public static void SerializeToPrefKeyXml<T>(string key, T obj)
    {
        SerializeToPrefKeyXmlWithoutFlush(key, obj);
        Guard(Preferences.Save);
    }

    /// <summary>Leaves the saving to whoever stores something next.</summary>
    public static void SerializeToPrefKeyXmlWithoutFlush<T>(string key, T obj) =>
        Guard(() => Preferences.SetString(key, XmlUtils.SerializeToString(obj, XmlUtils.SettingsCompactly)));

    /// <summary>False when nothing usable is stored under the key.</summary>
    public static bool DeserializeFromPrefKeyXml<T>(string key, out T? obj)
    {
        obj = default;
        var text = "";
        Guard(() => text = Preferences.GetString(key));
        if (string.IsNullOrEmpty(text))
            return false;
        try
        {
            obj = XmlUtils.DeserializeFromString<T>(text);
            return true;
        }
        catch (Exception error)
        {
            SCDebug.Warning(error.ToString());
            return false;
        }
    }

    public static void DeletePrefKey(string key) => Guard(() =>
    {
        Preferences.Delete(key);
        Preferences.Save();
    });

    private static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }
}
