/*
 * Signs the player in through the social platform before the login and hands the resulting profile
 * to the caller. OnStart clears the current profile, reports the attempt, drops stored data that
 * belongs to another device and then starts the authentication. OnAuthenticationCompleted
 * publishes the platform object in ClientContext, reports the success, closes the state and passes
 * on a SocialProfileExt. Both events carry the attempt's id, so that they can be matched.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Waits for the platform's sign-in. It ends only with success: after a failure the platform's bridge reloads the scene.</summary>
public class CSSignInToSocialProfile(Action<SocialProfileExt> onClosed) : CSAbstractCallbackState
{
    private const string SocialSignInScope = "BeforeLogin";

    /// <summary>
    /// Counts the attempts of this run of the program. The first state gets id 1, the next one 2,
    /// and log lines and events show which attempt they belong to.
    /// </summary>
    private static int m_nextAttemptId;

    private readonly int m_attemptId = ++m_nextAttemptId;
    private readonly ISCSocialProfile m_instance = SCSocialPlatformFactory.Activate();

    private string LogPrefix => "CSSignInToSocialProfile[id=" + m_attemptId + "]::";

    public override string StateToString() => "Wait[id=" + m_attemptId + "]";

    public override void OnStart()
    {
        ClientContext.SocialProfile = null;
        SCDebug.Info(LogPrefix + "Start authentication...");
        SendEvent(SignInEventType.StartAuth, new()
        {
            { CEParamNameB.SocialIsOnceAuthAllowed, SCSocialPlatformFactory.IsOnlyOnceAuthenticationAllowed },
            { CEParamNameB.SocialIsWasAuth, SCSocialPlatformFactory.IsWasAuthentication },
            { CEParamNameS.ClientToken, ClientContext.ClientToken },
            { CEParamNameS.Text, "not call" },
        });
        DropProfileOfOtherDevice();
        m_instance.Authenticate(OnAuthenticationCompleted);
    }

    /// <summary>
    /// Acts when a UID is stored and differs from the current one. It then deletes the cached
    /// platform type, user id, name and avatar, so that they aren't taken for this device's
    /// profile.
    /// </summary>
    private void DropProfileOfOtherDevice()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        var stored = Preferences.GetString(keys.DeviceUID);
        if (stored == "" || stored == SCSystemInfo.GetDeviceUID())
            return;
        SCDebug.Warning(LogPrefix + "DeviceUID was changed");
        Array.ForEach([keys.SocialPlatformType, keys.SocialUID, keys.SocialUserName, keys.SocialUserAvatar], Preferences.Delete);
        Preferences.Save();
    }

    private void OnAuthenticationCompleted(bool success)
    {
        SCDebug.Info(LogPrefix + "authentication " + (success ? "success" : "failed") + " (platformType=" + m_instance.PlatformType + ")");
        // The platform may answer after the state has ended. Without the second check such a late
        // success would still replace the profile and call onClosed.
        if (!success || InternalState == InternalConnectorState.Ended)
            return;
        ClientContext.SocialProfile = m_instance;
        // The profile now comes from the platform's answer, which is also why the source below is
        // Callback.
        SCSocialPlatformFactory.IsSocialProfileLoadedFromCache = false;
        SendEvent(SignInEventType.CallbackAuthSuccess, new()
        {
            { CEParamNameS.SocialPlatformType, m_instance.PlatformType },
            { CEParamNameS.SocialUserId, m_instance.UserId },
            { CEParamNameS.SocialUserName, m_instance.UserDisplayName },
            { CEParamNameS.SocialUserAvatar, m_instance.UserAvatarUrl },
            { CEParamNameS.SocialSource, SocialProfileSource.Callback },
            { CEParamNameB.SocialIsAuth, false },
        });
        Close();
        onClosed(new SocialProfileExt
        {
            Type = (int)m_instance.PlatformType,
            UserId = m_instance.UserId,
            Source = (int)SocialProfileSource.Callback,
            UserDisplayName = m_instance.UserDisplayName,
            UserAvatarUrl = m_instance.UserAvatarUrl,
            AuthCode = m_instance.AuthCode,
        });
    }

    /// <summary>The event waits until there is a connection.</summary>
    private void SendEvent(SignInEventType type, ClientEventPairList details)
    {
        // Puts the common fields ahead of the event's own ones. This changes the list passed in,
        // so callers hand over a fresh one for each event.
        details.InsertRange(0, new ClientEventPairList
        {
            { CEParamNameS.SocialSignInEvent, type }, { CEParamNameS.SocialSignInScope, SocialSignInScope }, { CEParamNameI.Attempt, m_attemptId },
        });
        SendEventHelper.SendEvent(null, ClientEventName.SocialSignIn, details);
    }
}
