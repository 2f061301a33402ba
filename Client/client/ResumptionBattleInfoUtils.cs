/*
 * Turns a resumption record into text and back, and keeps the time when a battle was last active.
 * SaveToString goes from XML over UTF-8 bytes and compression to Base64, and LoadFromString takes
 * the same steps backwards. CheckExists tells whether a Load is worth trying: it wants a stored
 * record and a recent activity time. It catches failures, while Load passes them on.
 */
using System.Globalization;
using System.Text;

namespace com.stonecrow.vyr.client.utils;

/// <summary>The stored record of the battle that the player may come back to, and when it was last seen running.</summary>
public static class ResumptionBattleInfoUtils
{
    private const int ResumableMinutes = 10;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>Nothing is kept: the server itself offers a running battle after the logon.</summary>
    public static void Save(ResumptionBattleInfo info)
    {
    }

    public static string SaveToString(ResumptionBattleInfo info)
    {
        var xml = Encoding.UTF8.GetBytes(XmlUtils.SerializeToString(new ResumptionBattleInfoXml(info), XmlUtils.SettingsCompactly));
        using var compressed = new MemoryStream();
        ClientArrayUtils.ZipCompression(new ClientByteBuffer(xml, xml.Length), compressed, new byte[1024]);
        return Convert.ToBase64String(compressed.ToArray());
    }

    public static ResumptionBattleInfo Load() => LoadFromString(Preferences.GetString(Keys.BattleResumptionInfo));

    public static ResumptionBattleInfo LoadFromString(string text)
    {
        using var xml = new MemoryStream();
        ClientArrayUtils.ZipDecompress(new MemoryStream(Convert.FromBase64String(text)), xml, new byte[1024]);
        return XmlUtils.DeserializeFromString<ResumptionBattleInfoXml>(Encoding.UTF8.GetString(xml.ToArray())).ToInfo();
    }

    public static void UpdateBattleActivity()
    {
        // ToBinary keeps the UTC kind together with the ticks, and the invariant culture keeps the
        // digits readable under other regional settings.
        Preferences.SetString(Keys.BattleActivityTime, GameClock.UtcNow.UtcDateTime.ToBinary().ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    public static bool TryGetActivityTime(out DateTime time)
    {
        time = DateTime.MinValue;
        var text = Preferences.GetString(Keys.BattleActivityTime);
        if (long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var binary))
        {
            // A number that parses but stands for no valid date throws here; CheckExists catches
            // that.
            time = DateTime.FromBinary(binary);
            return true;
        }
        if (text != "")
            SCDebug.Error("Unable parse BattleActivityTime", new ClientEventPairList { { CEParamNameS.Text, text } });
        return false;
    }

    /// <summary>Whether a battle is stored that ran a moment ago.</summary>
    public static bool CheckExists()
    {
        try
        {
            // An age of exactly 10 minutes still counts, 10.5 doesn't. A negative age, as after
            // the clock was set back, is refused too.
            return Preferences.Has(Keys.BattleResumptionInfo)
                && TryGetActivityTime(out var time)
                && (GameClock.UtcNow.UtcDateTime - time).TotalMinutes is >= 0 and <= ResumableMinutes;
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return false;
        }
    }

    /// <summary>
    /// Both entries go together, as CheckExists needs both.
    /// </summary>
    public static void Delete()
    {
        Preferences.Delete(Keys.BattleResumptionInfo);
        Preferences.Delete(Keys.BattleActivityTime);
        Preferences.Save();
    }
}
