/*
 * Carries one sign-in try through Run, the platform's answer, and the server's answer to the bind
 * request. Run clears the current identity, opens the waiting window and starts WaiterCoroutine
 * beside Authenticate; whichever ends first decides. A success goes through Bind to
 * OnBindAnswerReceived, which keeps the identity, asks the player, or starts a new logon. IsBusy
 * spans the waiting window and the event subscription, so StartBusy and StopBusy must pair up.
 * Once a try is given up m_instance is null, and late answers check it.
 */
namespace com.stonecrow.vyr.social;

/// <summary>What the server hears of a sign-in.</summary>
public enum SignInEventType
{
    StartAuth,
    CallbackAuthSuccess,
    CallbackAuthFailed,
    CallbackAuthTimeout,
    BindSocialProfileSuccess,
    BindSocialProfileFailed,
    BindSocialProfileTimeout,
    ReloginInAnotherAccount,
    SignOut,
}

/// <summary>What the settings offer.</summary>
public enum SignType
{
    Disabled,
    Bind,
    SignIn,
    SignOut,
}

/// <summary>
/// One try of the player to sign in to the platform from the settings: the platform's identity is bound to
/// his account, or he goes on with the account that it belongs to.
/// </summary>
/// <param name="stagehand">Runs the wait.</param>
/// <param name="reconstruct">Shows the settings anew.</param>
public class SocialProfileSignIn(SceneComponent stagehand, Action reconstruct)
{
    private const string SocialSignInScope = "Settings";

    /// <summary>
    /// Counts up for the whole run; the first object gets id 1, and a rerun after a rejected bind
    /// keeps the id of its object.
    /// </summary>
    private static int m_nextAttemptId;

    private readonly int m_attemptId = ++m_nextAttemptId;
    private bool m_isRunned;
    private bool m_callbackInvoked;
    /// <summary>
    /// Start for the timeout, moved forward at each resume so that time in the background doesn't
    /// count. m_callbackWaitingStartTime stays: started at 1000, resumed at 61000 and answered at
    /// 63000, the timeout sees 2000 ms and the log 62000.
    /// </summary>
    private long m_waitingStartTime;
    private long m_callbackWaitingStartTime;
    private IGUIManagedWindowHandle? m_waitingHandle;
    /// <summary>
    /// The identity that Run was given. It decides what follows a failed answer or a cancelled
    /// dialog: null leaves the player signed out, another value starts a new logon or a new pass.
    /// </summary>
    private ISCSocialProfile? m_instanceInitial;
    private ISCSocialProfile? m_instance;
    /// <summary>
    /// Kept apart from m_instance because a timeout drops the instance before ToSignedOut names the
    /// platform in its message.
    /// </summary>
    private SocialPlatformType m_socialPlatformType;

    public bool IsBusy { get; private set; }

    private static MainScreen Screen => ClientMainContext.Screen!;

    /// <summary>Starts a new logon without an account.</summary>
    public static void Relogin()
    {
        // Emptied before the reload, so that the logon that follows finds no token.
        ClientContext.ClientToken = "";
        ClientContext.ActiveNetworkConnector!.ToReloading(LogoutReason.SocialSignOut);
    }

    public static void SignOutAndRelogin(ISCSocialProfile profile)
    {
        profile.SignOut();
        SetSocialProfile(null);
        Relogin();
    }

    public static void PlatformRelogin(ISCSocialProfile profile) => SignOutAndRelogin(profile);

    /// <summary>Makes the identity the current one, also for the next start.</summary>
    public static void SetSocialProfile(ISCSocialProfile? profile)
    {
        ClientContext.SocialProfile = profile;
        SCSocialProfileHelpers.SaveSocialProfileToPrefs(profile);
    }

    /// <summary>Once for each try. An identity that came from the cache is only dropped.</summary>
    public void Run(ISCSocialProfile? currentProfile)
    {
        // OnBindRejected alone lifts this guard, after it has ended the busy state of the first
        // pass.
        if (m_isRunned)
            throw new SCException("SocialProfileSignIn[id=" + m_attemptId + "]::Reruns not allowed", "SocialProfileSignIn::Reruns not allowed");
        m_isRunned = true;
        m_instanceInitial = currentProfile;
        SetSocialProfile(null);
        if (currentProfile is { IsFake: true })
            return;
        currentProfile?.SignOut();

        SCDebug.Info("SocialProfileSignIn[id=" + m_attemptId + "]::Start authentication...");
        var parameters = Describe(SignInEventType.StartAuth, null);
        parameters.Add(CEParamNameB.SocialIsOnceAuthAllowed, SCSocialPlatformFactory.IsOnlyOnceAuthenticationAllowed);
        parameters.Add(CEParamNameB.SocialIsWasAuth, SCSocialPlatformFactory.IsWasAuthentication);
        Send(parameters);
        StartBusy();
        // Still true from the first pass when OnBindRejected runs this again; the wait would end
        // at once.
        m_callbackInvoked = false;
        // Both clocks and IsBusy are set before the routine starts, as its loop reads them.
        m_waitingStartTime = m_callbackWaitingStartTime = Utils.GetMilliTicks();
        stagehand.StartRoutine(WaiterCoroutine());
        // Assigned before Authenticate, because a profile may call back from inside that call and
        // the callback looks for m_instance.
        m_instance = SCSocialPlatformFactory.Activate();
        m_instance.Authenticate(OnAuthenticationCompleted);
        if (m_instance != null)
            m_socialPlatformType = m_instance.PlatformType;
    }

    /// <summary>
    /// Watches only the platform's answer. Once m_callbackInvoked is set the routine ends, and the
    /// bind request relies on the message waiter's own not-received handler.
    /// </summary>
    private IEnumerator WaiterCoroutine()
    {
        while (!m_callbackInvoked && IsBusy)
        {
            var waitingTime = Utils.GetMilliTicks() - m_waitingStartTime;
            if (waitingTime > ClientConfiguration.SignInToSocialProfileTimeoutLong)
            {
                SCDebug.Error(
                    "SocialProfileSignIn.WaiterCoroutine[id=" + m_attemptId + "]::Timeout expired (waitingTime=" + waitingTime + ")!",
                    "SocialProfileSignIn.WaiterCoroutine::Timeout expired");
                Send(Describe(SignInEventType.CallbackAuthTimeout, null));
                // Dropping the instance makes a later callback end in the error log rather than in
                // Bind.
                DropInstance();
                ToSignedOut(true);
                yield break;
            }
            yield return null;
        }
    }

    private void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Resume)
            m_waitingStartTime = Utils.GetMilliTicks();
    }

    private void OnAuthenticationCompleted(bool success)
    {
        // Outside the main scene the answer is discarded before m_callbackInvoked is set, so it
        // doesn't end the wait.
        if (ClientContext.ActiveScene != VyrScene.Main)
            return;
        m_callbackInvoked = true;
        var waitingTime = Utils.GetMilliTicks() - m_callbackWaitingStartTime;
        if (m_instance == null)
        {
            SCDebug.Error("SocialProfileSignIn.OnAuthenticationCompleted::m_instance == null, success=" + success);
        }
        else if (success)
        {
            SCDebug.Info("SocialProfileSignIn.OnAuthenticationCompleted[id=" + m_attemptId + "]::authentication success (platformType="
                + m_instance.PlatformType + ", waitingTime=" + waitingTime + ")");
            var parameters = Describe(SignInEventType.CallbackAuthSuccess, m_instance);
            parameters.Add(CEParamNameS.SocialSource, SocialProfileSource.Callback);
            parameters.Add(CEParamNameB.SocialIsAuth, true);
            Send(parameters);
            Bind(m_instance);
        }
        else
        {
            SCDebug.Error(
                "SocialProfileSignIn.OnAuthenticationCompleted[id=" + m_attemptId + "]::authentication failed (waitingTime=" + waitingTime + ")",
                "SocialProfileSignIn.OnAuthenticationCompleted::authentication failed");
            var parameters = Describe(SignInEventType.CallbackAuthFailed, null);
            parameters.Add(CEParamNameS.SocialPlatformType, m_instance.PlatformType);
            Send(parameters);
            // Without an earlier identity the settings are shown signed out, with an error. With
            // one, Run has already signed it out, so the logon starts anew.
            if (m_instanceInitial == null)
            {
                ToSignedOut(true);
                return;
            }
            SetSocialProfile(null);
            Relogin();
        }
    }

    /// <summary>
    /// The handlers read m_instance when they run rather than the profile given here, so a try
    /// given up meanwhile is noticed.
    /// </summary>
    private void Bind(ISCSocialProfile profile)
    {
        var request = new BindSocialProfileRequest
        {
            SocialProfile = new SocialProfile { Type = (int)profile.PlatformType, UserId = profile.UserId, Source = (int)SocialProfileSource.Callback },
        };
        Screen.MessageWaiter.AddWaiter(
            request, MessageTypes.BIND_SOCIAL_PROFILE_ANSWER, MessageWaiterOptions.None,
            message => OnBindAnswerReceived((BindSocialProfileAnswer)message), OnBindAnswerNotReceived);
    }

    private void OnBindAnswerReceived(BindSocialProfileAnswer answer)
    {
        if (m_instance is not { } instance)
        {
            SCDebug.Warning("SocialProfileSignIn.OnMessageBindSocialProfileAnswerReceived[id=" + m_attemptId + "]::m_instance == null");
            return;
        }
        if (answer.Confirm)
        {
            ToSignedIn(instance);
            Send(Describe(SignInEventType.BindSocialProfileSuccess, instance));
            return;
        }

        // Reported as failed for each status that isn't confirmed, also for ALREADY_BINDED, which
        // then counts as signed in.
        var parameters = Describe(SignInEventType.BindSocialProfileFailed, instance);
        parameters.Add(CEParamNameI.ErrorCode, answer.Status);
        Send(parameters);
        var message = "The server has not confirmed bind social profile (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")";
        if (answer.Status is BindSocialProfileAnswer.STATUS_SOCIAL_PROFILE_ALREADY_BINDED or BindSocialProfileAnswer.STATUS_SOCIAL_PROFILE_ALREADY_USE)
            SCDebug.Warning(message);
        else
            SCDebug.Error(message);
        switch (answer.Status)
        {
            case BindSocialProfileAnswer.STATUS_SOCIAL_PROFILE_ALREADY_BINDED:
                ToSignedIn(instance);
                break;
            case BindSocialProfileAnswer.STATUS_SOCIAL_PROFILE_ALREADY_USE:
            case BindSocialProfileAnswer.STATUS_SOCIAL_PLATFORM_TYPE_ALREADY_BINDED:
                // The instance is captured for the dialog's answer, and the busy state lasts until
                // then, as nothing on this path has called StopBusy.
                var platform = SCSocialProfileHelpers.GetSocialPlatformName(instance.PlatformType, false);
                Screen.DialogWindow.Show(
                    Texts.Format(LocalizationStringIds.S1949, platform, instance.UserDisplayName),
                    GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, args => OnBindRejected(args.Result, instance));
                break;
            default:
                PlatformRelogin(instance);
                break;
        }
    }

    private void OnBindAnswerNotReceived()
    {
        if (m_instance is not { } instance)
        {
            SCDebug.Warning("SocialProfileSignIn.OnMessageBindSocialProfileAnswerNotReceived[id=" + m_attemptId + "]::m_instance == null");
            return;
        }
        // Described before the relogin, which signs out the profile whose id and name the event
        // carries.
        Send(Describe(SignInEventType.BindSocialProfileTimeout, instance));
        PlatformRelogin(instance);
    }

    /// <summary>The identity belongs to another account: the player goes on with that one, or keeps his.</summary>
    private void OnBindRejected(GUIDialogWindowResult result, ISCSocialProfile instance)
    {
        if (result == GUIDialogWindowResult.Ok)
        {
            // Saved before the relogin, so the new logon starts with this identity, while the
            // token of the old account is emptied.
            SetSocialProfile(instance);
            Send(Describe(SignInEventType.ReloginInAnotherAccount, instance));
            Relogin();
        }
        else if (result == GUIDialogWindowResult.Cancel && m_instanceInitial != null)
        {
            // Closes the window and unsubscribes first; Run opens both again, and a second
            // StartBusy would lose the first window's handle.
            StopBusy();
            m_isRunned = false;
            // The refused identity becomes m_instanceInitial and is signed out before a fresh
            // authentication.
            Run(instance);
        }
        else if (result == GUIDialogWindowResult.Cancel)
        {
            DropInstance();
            ToSignedOut(false);
        }
    }

    private void ToSignedIn(ISCSocialProfile instance)
    {
        SetSocialProfile(instance);
        StopBusy();
        // Comes last, so that the settings are built with the new identity and IsBusy false.
        reconstruct();
    }

    private void ToSignedOut(bool isError)
    {
        SetSocialProfile(null);
        StopBusy();
        if (isError)
        {
            var platform = SCSocialProfileHelpers.GetSocialPlatformName(m_socialPlatformType, false);
            Screen.DialogWindow.ShowMessage(
                Texts.Format(LocalizationStringIds.S1958, platform), FeedbackNotificatorHelper.VibroError);
        }
        reconstruct();
    }

    private void DropInstance()
    {
        m_instance?.SignOut();
        m_instance = null;
    }

    private void StartBusy()
    {
        IsBusy = true;
        ClientContext.ActiveNetworkConnector!.OnApplicationEvent += OnApplicationEvent;
        m_waitingHandle = Screen.WaitingWindow.Show(null, GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Normal, 0);
    }

    /// <summary>
    /// May be called when nothing is busy; the check keeps the window from being closed twice and
    /// guards the null handle.
    /// </summary>
    private void StopBusy()
    {
        if (!IsBusy)
            return;
        IsBusy = false;
        ClientContext.ActiveNetworkConnector!.OnApplicationEvent -= OnApplicationEvent;
        Screen.WaitingWindow.Close(m_waitingHandle!);
        m_waitingHandle = null;
    }

    /// <summary>
    /// Without a profile the list has three pairs, with one it has seven; callers add what belongs
    /// to their event.
    /// </summary>
    private ClientEventPairList Describe(SignInEventType eventType, ISCSocialProfile? profile)
    {
        var parameters = new ClientEventPairList(8)
        {
            { CEParamNameS.SocialSignInEvent, eventType },
            { CEParamNameS.SocialSignInScope, SocialSignInScope },
            { CEParamNameI.Attempt, m_attemptId },
        };
        if (profile == null)
            return parameters;
        parameters.Add(CEParamNameS.SocialPlatformType, profile.PlatformType);
        parameters.Add(CEParamNameS.SocialUserId, profile.UserId);
        parameters.Add(CEParamNameS.SocialUserName, profile.UserDisplayName);
        parameters.Add(CEParamNameS.SocialUserAvatar, profile.UserAvatarUrl);
        return parameters;
    }

    private static void Send(ClientEventPairList parameters) =>
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.SocialSignIn, parameters);
}
