/*
 * Holds the graphics, sound, push and camera choices and moves them to and from Preferences as
 * integers. The static settings table drives this: each row joins a key with a reader and a
 * writer, and copying, loading, listing defaults and saving all loop over it. Default starts from
 * DeviceDefault and lays the stored numbers over it. Changing a property affects only the object
 * in memory until Save is called.
 */
namespace com.stonecrow.vyr.config;

/// <summary>
/// The numbers themselves are stored, so changing them changes what existing preferences mean.
/// </summary>
public enum ClientGraphicsQualityLevel
{
    Low = 20,
    Medium = 25,
    High = 30,
}

/// <summary>
/// Stored as a number and cast back without a check, so a stored number outside -1 to 1 would yield
/// an unnamed value.
/// </summary>
public enum ClientDeviceSoundLevel
{
    Disabled = -1,
    Off = 0,
    On = 1,
}

/// <summary>
/// Stored by position, from Default = 0 to ASTC = 6; inserting or reordering members would shift
/// the meaning of stored numbers.
/// </summary>
public enum ClientDeviceGraphicsFormat
{
    Default,
    DXT,
    PVRTC,
    ATC,
    ETC1,
    ETC2,
    ASTC,
}

/// <summary>
/// Stored by position as well: Fastest is 0, Medium 2, Uber 4.
/// </summary>
public enum DeviceCpuLevel
{
    Fastest,
    Low,
    Medium,
    High,
    Uber,
}

/// <summary>What the device can do, and what the player wants of it.</summary>
public class ClientDeviceQuality
{
    public const string MenuGraphicsQualityLevelName = "Menu";

    // Graphics memory in megabytes.
    private const int MediumGraphicsMemory = 256;
    /// <summary>
    /// Both limits belong to the higher level: 255 gives Low, 256 to 599 Medium, 600 and more High.
    /// </summary>
    private const int HighGraphicsMemory = 600;

    /// <summary>
    /// A new property needs a row here, or it is neither copied, loaded nor saved. Keys must
    /// differ, since GetDefaultDic throws on a repeated one. They are read from the configuration
    /// once, when this class is initialized.
    /// </summary>
    private static readonly Setting[] settings =
    [
        new(Keys.BattleGraphicsLevel, quality => (int)quality.BattleGraphicsLevel,
            (quality, value) => quality.BattleGraphicsLevel = QualitySettingsHelper.CalculateGraphicsQualityLevel(value)),
        new(Keys.SoundLevel, quality => (int)quality.SoundLevel, (quality, value) => quality.SoundLevel = (ClientDeviceSoundLevel)value),
        new(Keys.GraphicsFormat, quality => (int)quality.GraphicsFormat, (quality, value) => quality.GraphicsFormat = (ClientDeviceGraphicsFormat)value),
        new(Keys.GraphicsSize, quality => quality.GraphicsSize, (quality, value) => quality.GraphicsSize = value),
        new(Keys.DeviceCpuLevel, quality => (int)quality.DeviceCpuLevel, (quality, value) => quality.DeviceCpuLevel = (DeviceCpuLevel)value),
        new(Keys.DeviceMemoryLevel, quality => quality.DeviceMemoryLevel, (quality, value) => quality.DeviceMemoryLevel = value),
        new(Keys.PoolSize, quality => quality.PoolSize, (quality, value) => quality.PoolSize = value),
        new(Keys.ZoomMax, quality => quality.ZoomMax, (quality, value) => quality.ZoomMax = value),
        new(Keys.ZoomMin, quality => quality.ZoomMin, (quality, value) => quality.ZoomMin = value),
        Flag(Keys.Shadows, quality => quality.Shadows, (quality, value) => quality.Shadows = value),
        Flag(Keys.Clouds, quality => quality.Clouds, (quality, value) => quality.Clouds = value),
        Flag(Keys.Sounds, quality => quality.Sounds, (quality, value) => quality.Sounds = value),
        Flag(Keys.Music, quality => quality.Music, (quality, value) => quality.Music = value),
        Flag(Keys.Vibro, quality => quality.Vibro, (quality, value) => quality.Vibro = value),
        Flag(Keys.VoiceOpen, quality => quality.VoiceOpen, (quality, value) => quality.VoiceOpen = value),
        Flag(Keys.LabaOpen, quality => quality.LabaOpen, (quality, value) => quality.LabaOpen = value),
        Flag(Keys.PushUpgrade, quality => quality.PushUpgrade, (quality, value) => quality.PushUpgrade = value),
        Flag(Keys.PushLottery, quality => quality.PushLottery, (quality, value) => quality.PushLottery = value),
        Flag(Keys.PushPromo, quality => quality.PushPromo, (quality, value) => quality.PushPromo = value),
        Flag(Keys.PushRegular, quality => quality.PushRegular, (quality, value) => quality.PushRegular = value),
        Flag(Keys.CameraRotation, quality => quality.CameraRotation, (quality, value) => quality.CameraRotation = value),
        Flag(Keys.HighFrameFlag, quality => quality.HighFrame, (quality, value) => quality.HighFrame = value),
        new(Keys.AdaptiveWidth, quality => quality.AdaptiveWidth, (quality, value) => quality.AdaptiveWidth = value),
    ];

    /// <summary>
    /// Leaves numbers at 0 and flags off, which is no usable quality: 0 isn't a named graphics
    /// level. DeviceDefault fills in the rest.
    /// </summary>
    public ClientDeviceQuality()
    {
    }

    /// <summary>
    /// Copies row by row through the integers, so later changes to one object don't reach the
    /// other. Preferences aren't touched.
    /// </summary>
    public ClientDeviceQuality(ClientDeviceQuality source)
    {
        foreach (var setting in settings)
            setting.Write(this, setting.Read(source));
    }

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public ClientGraphicsQualityLevel BattleGraphicsLevel { get; set; }

    public ClientDeviceSoundLevel SoundLevel { get; set; }

    /// <summary>
    /// DeviceDefault leaves this at 0, which is Default.
    /// </summary>
    public ClientDeviceGraphicsFormat GraphicsFormat { get; set; }

    public int GraphicsSize { get; set; }

    public DeviceCpuLevel DeviceCpuLevel { get; set; }

    public int DeviceMemoryLevel { get; set; }

    /// <summary>How much of everything a battle keeps ready.</summary>
    public int PoolSize { get; set; }

    public int ZoomMax { get; set; }

    public int ZoomMin { get; set; }

    public bool Shadows { get; set; }

    public bool Clouds { get; set; }

    public bool Sounds { get; set; }

    public bool Music { get; set; }

    /// <summary>
    /// DeviceDefault doesn't set this, so it is off until a stored value turns it on.
    /// </summary>
    public bool Vibro { get; set; }

    /// <summary>The microphone of the voice chat.</summary>
    public bool VoiceOpen { get; set; }

    /// <summary>The loudspeaker of the voice chat.</summary>
    public bool LabaOpen { get; set; }

    /// <summary>
    /// Has no row of its own because it is derived. With only the loudspeaker on, as in
    /// DeviceDefault, it reads true; assigning true then turns on the microphone too.
    /// </summary>
    public bool VoiceChat
    {
        get => VoiceOpen || LabaOpen;
        set => VoiceOpen = LabaOpen = value;
    }

    public bool PushUpgrade { get; set; }

    public bool PushLottery { get; set; }

    public bool PushPromo { get; set; }

    public bool PushRegular { get; set; }

    public bool CameraRotation { get; set; }

    public bool HighFrame { get; set; }

    public int AdaptiveWidth { get; set; }

    /// <summary>
    /// Looked up by name on each read and independent of BattleGraphicsLevel.
    /// </summary>
    public int MenuGraphicsLevelIndex => QualitySettingsHelper.CalculateGraphicsQualityLevelIndex(MenuGraphicsQualityLevelName);

    /// <summary>What suits this device.</summary>
    public static ClientDeviceQuality DeviceDefault() => new()
    {
        BattleGraphicsLevel = DeviceInfo.GraphicsMemoryMb switch
        {
            < MediumGraphicsMemory => ClientGraphicsQualityLevel.Low,
            < HighGraphicsMemory => ClientGraphicsQualityLevel.Medium,
            _ => ClientGraphicsQualityLevel.High,
        },
        SoundLevel = ClientDeviceSoundLevel.On,
        GraphicsSize = 1,
        DeviceCpuLevel = DeviceCpuLevel.Medium,
        PoolSize = 500,
        ZoomMax = 40,
        ZoomMin = 15,
        Shadows = true,
        Clouds = true,
        Sounds = true,
        Music = true,
        LabaOpen = true,
        PushUpgrade = true,
        PushLottery = true,
        PushPromo = true,
        PushRegular = true,
        CameraRotation = true,
        HighFrame = true,
    };

    /// <summary>What is stored, and what suits the device where nothing is.</summary>
    public static ClientDeviceQuality Default()
    {
        // The device's values have to be in place first, as each serves as the fallback for its
        // key: without a stored ZoomMax it stays 40, with a stored 35 it becomes 35. Nothing is
        // written to Preferences.
        var quality = DeviceDefault();
        foreach (var setting in settings)
            setting.Write(quality, Preferences.GetInt(setting.Key, setting.Read(quality)));
        return quality;
    }

    /// <summary>The numbers that suit the device by the keys under which they are stored.</summary>
    public static Dictionary<string, int> GetDefaultDic()
    {
        // Starts from the device alone, so what the player has stored doesn't show in the result.
        var quality = DeviceDefault();
        return settings.ToDictionary(setting => setting.Key, setting => setting.Read(quality));
    }

    /// <summary>
    /// Writes every row, not just changed ones. From then on Default finds a number for each key,
    /// and the values of DeviceDefault no longer show through.
    /// </summary>
    public void Save()
    {
        foreach (var setting in settings)
            Preferences.SetInt(setting.Key, setting.Read(this));
        // No row uses these two keys; they are removed before the one Save that covers all the
        // changes.
        Preferences.Delete(Keys.BattleQualityLevel);
        Preferences.Delete(Keys.MenuQualityLevel);
        Preferences.Save();
    }

    /// <summary>
    /// Wraps a bool as an integer row. Any number but 0 reads as true, so a stored 2 turns the flag
    /// on.
    /// </summary>
    private static Setting Flag(string key, Func<ClientDeviceQuality, bool> read, Action<ClientDeviceQuality, bool> write) =>
        new(key, quality => ConvertUtils.ToInt(read(quality)), (quality, value) => write(quality, value != 0));

    /// <summary>
    /// Write has to accept what Read returns, because the copy constructor and Default feed one
    /// into the other.
    /// </summary>
    private sealed record Setting(string Key, Func<ClientDeviceQuality, int> Read, Action<ClientDeviceQuality, int> Write);
}
