/*
 * Reads and writes the settings file of the current host, with int and float both stored as
 * double, since the file knows only numbers and texts.
 */
namespace Engine;

/// <summary>The player's settings, kept over runs. A value of another kind counts as missing.</summary>
public static class Preferences
{
    static SettingsFile File => EngineHost.Current.StorageSystem.Settings;

    /// <summary>
    /// Only a number that survives the cast to int and back counts: 3.0 gives 3, while 2.5 or
    /// 3000000000 gives the fallback.
    /// </summary>
    public static int GetInt(string key, int fallback = 0) =>
        File.Find(key) is double number && number == (int)number ? (int)number : fallback;

    public static void SetInt(string key, int value) => File.Set(key, (double)value);

    public static string GetString(string key, string fallback = "") => File.Find(key) as string ?? fallback;

    public static void SetString(string key, string value) => File.Set(key, value);

    public static float GetFloat(string key, float fallback = 0) => File.Find(key) is double number ? (float)number : fallback;

    public static void SetFloat(string key, float value) => File.Set(key, (double)value);

    public static bool Has(string key) => File.Find(key) != null;

    public static void Delete(string key) => File.Remove(key);

    public static void DeleteAll() => File.Clear();

    /// <summary>Happens at the program's end as well.</summary>
    public static void Save() => File.Save();
}
