/*
 * Turns the server's answer about this device into the quality settings in use. DoMessageReceived
 * copies the current settings, lays the server's values over them, checks how the previous run
 * ended, fills in options without a stored value and then installs the result for the contexts,
 * the frame rate, the screen and the sound. The check decides whether stored options may be kept,
 * so it has to come before the filling.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Takes the limits that the server sets for this device, and gives first values to the options that the player has never set.</summary>
public class CSDeviceQualityConfigurationReceiver(Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractMessageWaiterEventer<DeviceQualityConfiguration>(onCompleted, onFailed)
{
    /// <summary>
    /// The bound is inclusive, in megabytes: 699 still counts as weak, 700 does not.
    /// </summary>
    private const int MostMemoryOfWeakPhone = 699;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>
    /// Pausing or quitting doesn't fail this wait, unlike in the waiters that pass such events to
    /// HandleApplicationEvent.
    /// </summary>
    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }

    protected override ConnectorStateErrors DoMessageReceived(DeviceQualityConfiguration answer)
    {
        var quality = new ClientDeviceQuality(ClientContext.Quality)
        {
            SoundLevel = (ClientDeviceSoundLevel)Math.Clamp(answer.SoundLevel, (int)ClientDeviceSoundLevel.Disabled, (int)ClientDeviceSoundLevel.On),
            GraphicsFormat = (ClientDeviceGraphicsFormat)answer.GraphicsFormat,
            GraphicsSize = answer.GraphicsSize,
            DeviceCpuLevel = (DeviceCpuLevel)answer.DeviceCpuLevel,
            DeviceMemoryLevel = answer.DeviceMemoryLevel,
            PoolSize = answer.PoolSize,
            ZoomMax = answer.ZoomMax,
            ZoomMin = answer.ZoomMin,
        };
        // Reads the status and scene of the last run, so it must run before those keys are deleted
        // below.
        var mayKeep = CheckCorrectnessPreviousRun();
        // When the options may not be kept, each key counts as unset, and stored choices give way
        // to first values too.
        GiveFirstValues(quality, key => !mayKeep || !Preferences.Has(key));
        quality.HighFrame |= ZintraManager.IsFpsChannel();
        // Comes after the first values, so a device without sound stays silent even if the player
        // had stored sounds or music as on.
        if (quality.SoundLevel == ClientDeviceSoundLevel.Disabled)
            quality.Sounds = quality.Music = false;
        if (!mayKeep)
            Array.ForEach([Keys.AppLastStatus, Keys.AppLastScene], Preferences.Delete);
        Install(quality);
        return ConnectorStateErrors.Success;
    }

    private static void GiveFirstValues(ClientDeviceQuality quality, Predicate<string> isUnset)
    {
        var rating = DeviceDetector.EvaluateDeviceQuality();
        var isHigh = rating == DeviceQuality.High;
        var hasSound = quality.SoundLevel == ClientDeviceSoundLevel.On;
        if (isUnset(Keys.BattleGraphicsLevel))
            quality.BattleGraphicsLevel = isHigh ? ClientGraphicsQualityLevel.High
                : rating == DeviceQuality.Middle ? ClientGraphicsQualityLevel.Medium : ClientGraphicsQualityLevel.Low;
        quality.HighFrame = isUnset(Keys.HighFrameFlag) ? isHigh : quality.HighFrame;
        quality.AdaptiveWidth = isUnset(Keys.AdaptiveWidth) ? LoomTools.GetInitAdaptiveWidth() : quality.AdaptiveWidth;
        quality.Shadows = isUnset(Keys.Shadows) ? isHigh : quality.Shadows;
        quality.Clouds = isUnset(Keys.Clouds) ? isHigh : quality.Clouds;
        quality.Sounds = isUnset(Keys.Sounds) ? hasSound : quality.Sounds;
        quality.Music = isUnset(Keys.Music) ? hasSound : quality.Music;
    }

    private static void Install(ClientDeviceQuality quality)
    {
        ClientContext.Quality = quality;
        quality.Save();
        Preferences.Save();
        Utils.SetFrame(quality.HighFrame);
        UIRoot.SideMargin = quality.AdaptiveWidth;
        ClientLogonContext.Screen.InitializeAdditionalAudioController();
        MainQualitySetter.SetQuality();
    }

    /// <summary>Reports a run that has ended without saying so. False when a weak phone's options are the likely cause.</summary>
    private bool CheckCorrectnessPreviousRun()
    {
        const string Message = "Previous run of the game has been completed incorrectly";
        // Nothing is reported when a scene has already been loaded in this run, when the stored
        // status isn't Resumed (a missing one reads as -1), or when the status held in memory is
        // Resumed.
        if (ClientMainContext.IsSceneAtLeastOnceLoaded || Preferences.GetInt(Keys.AppLastStatus, -1) != (int)ApplicationLastStatusType.Resumed
            || AbstractClientNetworkConnector.ApplicationLastStatus == ApplicationLastStatusType.Resumed)
            return true;
        var parameters = new ClientEventPairList
        {
            { CEParamNameI.SystemMemorySize, DeviceInfo.MemoryMb },
            { CEParamNameS.Scene, Preferences.GetString(Keys.AppLastScene) },
            { CEParamNameS.OSVersion, SCSystemInfo.OSVersion },
        };
        // On a native phone with 512 MB the options are reset and the result is false; with 2048
        // MB the crash is only reported and the result is true.
        ClientMainContext.IsQualityReset = DeviceInfo.MemoryMb <= MostMemoryOfWeakPhone && ApplicationUtils.IsNativeAndroidOrIOS;
        SCDebug.Warning(ClientMainContext.IsQualityReset ? Message + ". Quality settings will be reset!" : Message, parameters);
        SendEventHelper.SendEvent(Network, ClientEventName.Crash, parameters);
        return !ClientMainContext.IsQualityReset;
    }
}
