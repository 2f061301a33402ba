/*
 * Fills an event list with named values about the program, the display, the system and the device,
 * for the server to receive. GetSystemInfo is the entry point: it makes room, then runs five
 * private steps that append to the same list in a fixed order. The steps keep no state and don't
 * depend on each other's entries. One try surrounds them all, so an exception in one step also
 * skips the later ones, while the entries added before it stay in the list.
 */
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace com.stonecrow.vyr.client.utils;

/// <summary>Describes device, program and player to the server.</summary>
public static class StatisticsCollection
{
    private const string VcsNumber = "00000000";

    /// <summary>Adds the report. Whatever can't be found out ends it.</summary>
    public static void GetSystemInfo(ClientEventPairList systemInfo)
    {
        // Room for 100 more entries on top of those already there, so that the list needn't grow
        // step by step. The five steps add 54 at present: 14, 5, 7, 21 and 7.
        systemInfo.EnsureCapacity(systemInfo.Count + 100);
        try
        {
            AddProgram(systemInfo);
            AddDisplay(systemInfo);
            AddSystem(systemInfo);
            AddDevice(systemInfo);
            AddRest(systemInfo);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    /// <summary>The switches with which the program was built.</summary>
    public static string GetConditionalCompilationDirectives() =>
        "SC_MOBILE;SC_PRODUCTION;SC_DEBUG;SC_ENABLE_MESSAGE_DEBUG;SC_ENABLE_ASSERT;SC_ENABLE_RENAME_GAME_OBJECTS;SC_ENABLE_AUDIO;"
        + "SC_ENABLE_RESOURCE_CACHE;SC_OBJECT_POOL_STATISTICS;SC_APPMETRICA_PUSHES_OFF;SC_CHARTBOOST_OFF;SC_FACEBOOK_OFF;";

    private static void AddProgram(ClientEventPairList info)
    {
        // Null when there is no social profile. The four social entries below are then still
        // added, with null as their value.
        var profile = ClientContext.SocialProfile;
        // Turns minutes into hours: an offset of 120 is sent as 2.
        info.Add(CEParamNameI.UtcOffset, Utils.GetCurrentTimeZoneToUtcOffset() / Utils.MinutesPerHour);
        info.Add(CEParamNameB.Debug, GameLoop.IsDevelopmentBuild);
        info.Add(CEParamNameS.BuildVersion, ClientIdentity.Version);
        info.Add(CEParamNameI.BuildNumber, ClientIdentity.BuildNumber);
        info.Add(CEParamNameS.VcsNumber, VcsNumber);
        info.Add(CEParamNameS.SocialPlatformType, profile?.PlatformType.ToString());
        info.Add(CEParamNameS.SocialUserId, profile?.UserId);
        info.Add(CEParamNameS.SocialUserName, profile?.UserDisplayName);
        info.Add(CEParamNameS.SocialUserAvatar, profile?.UserAvatarUrl);
        info.Add(CEParamNameS.CCDirectives, GetConditionalCompilationDirectives());
        info.Add(CEParamNameS.CountryCode, SCSystemInfo.Country);
        // A combination of flags: on Windows it holds Player, Standalone, Windows and Production
        // together.
        info.Add(CEParamNameS.RuntimePlatforms, ApplicationUtils.RuntimePlatforms);
        // Tells what the operating system supports, not whether the current network can be reached
        // that way.
        info.Add(CEParamNameB.SocketSupportsIPv4, Socket.OSSupportsIPv4);
        info.Add(CEParamNameB.SocketSupportsIPv6, Socket.OSSupportsIPv6);
    }

    private static void AddDisplay(ClientEventPairList info)
    {
        info.Add(CEParamNameI.ScreenWidth, Display.Width);
        info.Add(CEParamNameI.ScreenHeight, Display.Height);
        info.Add(CEParamNameF.ScreenDpi, Display.Dpi);
        // Derived from the size alone: 1280 x 720 is Landscape, 720 x 1280 is Portrait, and a
        // square counts as Landscape.
        info.Add(CEParamNameS.ScreenOrientation, Display.Width >= Display.Height ? "Landscape" : "Portrait");
        info.Add(CEParamNameB.ScreenFullScreen, Display.IsFullScreen);
    }

    private static void AddSystem(ClientEventPairList info)
    {
        info.Add(CEParamNameS.OSVersion, SCSystemInfo.OSVersion);
        info.Add(CEParamNameS.DeviceCanAffordShadows, DeviceQualityUtils.DeviceCanAffordShadows);
        info.Add(CEParamNameS.Platform, SCSystemInfo.Platform);
        // The same value as BuildVersion in AddProgram, sent under a second name.
        info.Add(CEParamNameS.ApplicationVersion, ClientIdentity.Version);
        info.Add(CEParamNameI.TargetFrameRate, GameLoop.TargetFrameRate);
        // The cast checks nothing: 30 becomes Russian, but the number of a language that the enum
        // doesn't have stays a bare number.
        info.Add(CEParamNameS.SystemLanguage, (SystemLanguage)ClientConfiguration.Instance.Language);
        info.Add(CEParamNameS.InternetReachability, DeviceInfo.IsOnline ? "Reachable" : "NotReachable");
    }

    private static void AddDevice(ClientEventPairList info)
    {
        info.Add(CEParamNameS.DeviceToken, SCSystemInfo.DeviceToken);
        info.Add(CEParamNameS.DeviceModel, DeviceInfo.Model);
        // A fixed answer, like the Supports entries below other than SupportsVibration; none of
        // them is asked of the hardware.
        info.Add(CEParamNameS.DeviceType, "Desktop");
        info.Add(CEParamNameS.DeviceUniqueIdentifier, SCSystemInfo.GetDeviceUID());
        info.Add(CEParamNameS.OperatingSystem, RuntimeInformation.OSDescription);
        info.Add(CEParamNameI.ProcessorCount, Environment.ProcessorCount);
        info.Add(CEParamNameS.ProcessorType, DeviceInfo.Processor);
        info.Add(CEParamNameI.SystemMemorySize, DeviceInfo.MemoryMb);
        info.Add(CEParamNameS.GraphicsDeviceName, DeviceInfo.GraphicsName);
        info.Add(CEParamNameI.GraphicsMemorySize, DeviceInfo.GraphicsMemoryMb);
        info.Add(CEParamNameB.SupportsAccelerometer, false);
        info.Add(CEParamNameB.SupportsGyroscope, false);
        info.Add(CEParamNameB.SupportsInstancing, true);
        info.Add(CEParamNameB.SupportsLocationService, false);
        info.Add(CEParamNameB.SupportsShadows, true);
        // Independent of the player's vibration switch, but false as long as the vibration manager
        // doesn't exist.
        info.Add(CEParamNameB.SupportsVibration, VyrVibro.IsSupport);
        info.Add(CEParamNameB.SupportsAudio, true);
        info.Add(CEParamNameI.DisplaySystemWidth, Display.NativeWidth);
        info.Add(CEParamNameI.DisplaySystemHeight, Display.NativeHeight);
        // The rendering size repeats ScreenWidth and ScreenHeight from AddDisplay; next to the
        // native size above, it shows whether the game draws at another resolution.
        info.Add(CEParamNameI.DisplayRenderingWidth, Display.Width);
        info.Add(CEParamNameI.DisplayRenderingHeight, Display.Height);
    }

    /// <summary>
    /// Only the advertising state and the SDK level are looked up here. The other entries are
    /// constants, so they must be changed by hand if the client gains such a feature.
    /// </summary>
    private static void AddRest(ClientEventPairList info)
    {
        info.Add(CEParamNameB.IsAdvertisingInfoReady, SCSystemInfo.IsAdvertisingInfoReady);
        info.Add(CEParamNameI.AndroidSDKLevel, SCSystemInfo.SDKLevel);
        info.Add(CEParamNameS.PushToken, "");
        info.Add(CEParamNameB.MultiTouchEnabled, true);
        info.Add(CEParamNameB.CompassEnabled, false);
        info.Add(CEParamNameB.GyroscopeEnabled, false);
        info.Add(CEParamNameI.MicrophoneDevices, 0);
    }
}
