/*
 * Checks that preferences outlive a run and that damaged, locked or unwritable files lose no
 * settings silently. A run is the life of one host from Start to its disposal, and hosts on the
 * same folder see the same settings.json. Some tests put files or folders named .new or .broken
 * beside it to bring about a failure. They then look at the static Preferences, at the host's
 * error lines, or read the file through a SettingsFile of their own.
 */
using System.IO;

namespace Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string SettingsPath => Path.Combine(folder, "settings.json");

    public void Dispose() => Directory.Delete(folder, true);

    EngineHost Start() => new(new HeadlessPlatform(640, 480), dataFolder: folder);

    [Fact]
    public void Values_of_every_kind_are_there_in_the_next_run()
    {
        string id;
        // Nothing here calls Save: ending the host has to write the values.
        using (Start())
        {
            Preferences.SetInt("int", int.MinValue);
            Preferences.SetFloat("float", 0.1f);
            Preferences.SetFloat("endless", float.PositiveInfinity);
            Preferences.SetString("text", "中 \"\n\ud800");
            Preferences.SetInt("gone", 1);
            Preferences.Delete("gone");
            id = DeviceInfo.Id;
        }
        using (Start())
        {
            // Half a surrogate pair can't be written as UTF-8 and comes back as the replacement
            // character U+FFFD.
            Assert.Equal((int.MinValue, 0.1f, "中 \"\n\ufffd"), (Preferences.GetInt("int"), Preferences.GetFloat("float"), Preferences.GetString("text")));
            // A value of another kind counts as missing and gives the default: a text or 0.1 is no
            // int. Infinity is not kept either.
            Assert.Equal((7, 8, 9f), (Preferences.GetInt("text", 7), Preferences.GetInt("float", 8), Preferences.GetFloat("endless", 9)));
            Assert.False(Preferences.Has("gone"));
            Assert.Equal(id, DeviceInfo.Id);
        }
    }

    [Fact]
    public void A_crash_while_saving_leaves_the_old_settings()
    {
        using EngineHost host = Start();
        Preferences.SetInt("a", 1);
        Preferences.Save();
        // Saving writes the .new file first, so a crash leaves half a file there and settings.json
        // whole. The next save must get past that remainder.
        File.WriteAllText(SettingsPath + ".new", "{\"a\": 2, \"b");

        var afterCrash = new SettingsFile(SettingsPath);
        Assert.Equal(1.0, afterCrash.Find("a"));
        afterCrash.Set("a", 3.0);
        afterCrash.Save();
        Assert.Equal(3.0, new SettingsFile(SettingsPath).Find("a"));
    }

    [Theory]
    [InlineData("{\"a\": 1, \"b")]
    [InlineData("[1]")]
    [InlineData("")]
    [InlineData("{\"a\": \"\\ud800\"}")]
    public void A_broken_file_is_put_aside_and_reported(string content)
    {
        File.WriteAllText(SettingsPath, content);
        using EngineHost host = Start();

        Assert.Equal(5, Preferences.GetInt("a", 5));
        Assert.Contains("settings.json.broken", Assert.Single(host.ErrorLines));
        Preferences.SetInt("a", 2);
        Preferences.Save();
        // Saving new settings must not touch the copy that was put aside.
        Assert.Equal(content, File.ReadAllText(SettingsPath + ".broken"));
    }

    /// <summary>As on Windows it can't be put aside either: a folder is in the way.</summary>
    [Fact]
    public void A_file_that_another_program_holds_stays_as_it_is()
    {
        Directory.CreateDirectory(SettingsPath + ".broken");
        File.WriteAllText(SettingsPath, "{\"a\": 1}");
        using EngineHost host = Start();
        // The settings are read at their first use, so SetInt has to run while the file is locked.
        // By the time of Save the lock is gone, and just the failed read keeps the old file from
        // being overwritten.
        using (File.Open(SettingsPath, FileMode.Open, FileAccess.Read, FileShare.None))
            Preferences.SetInt("a", 2);
        Preferences.Save();

        Assert.Equal(1.0, new SettingsFile(SettingsPath).Find("a"));
    }

    [Fact]
    public void A_disk_that_refuses_is_reported()
    {
        // A folder with the name of the .new file makes writing fail. The value stays in memory.
        Directory.CreateDirectory(SettingsPath + ".new");
        using EngineHost host = Start();
        Preferences.SetInt("a", 1);
        Preferences.Save();
        Assert.Contains("can't be saved", Assert.Single(host.ErrorLines));
        Assert.Equal(1, Preferences.GetInt("a"));
    }
}
