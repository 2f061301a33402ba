/*
 * Drives a single button whose sign type decides both its label and what a click does. Initiate
 * must set the type and the callback before a click has any effect. Signing in goes through a
 * SocialProfileSignIn that is kept to see whether it is still busy; signing out ends in a new
 * logon.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The button that binds the account to a platform's profile, signs in with one, or signs out.</summary>
public sealed class GUIMainSettingsActionSignIn : SceneComponent, ILocalizable
{
    private const int SignInText = 1953, BindText = 1944;

    [FromTemplate] private UILabel m_labelButton = null!;

    private SignType m_signType;
    private Action? m_onReconstruct;
    private SocialProfileSignIn? m_signIn;

    public static void SignOutAction()
    {
        // With no profile there is nothing to sign out of, so no event is sent and just the logon
        // is repeated.
        if (ClientContext.SocialProfile is not { } profile)
        {
            SocialProfileSignIn.Relogin();
            return;
        }
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.SocialSignIn,
            new ClientEventPairList { { CEParamNameS.SocialSignInEvent, SignInEventType.SignOut }, { CEParamNameS.SocialSignInScope, "Settings" } });
        SocialProfileSignIn.SignOutAndRelogin(profile);
    }

    public void Initiate(SignType signType, Action onReconstruct)
    {
        (m_signType, m_onReconstruct) = (signType, onReconstruct);
        OnLocalizationChange();
    }

    public void OnLocalizationChange() => m_labelButton.Text = m_signType switch
    {
        SignType.SignIn => Texts.Get(SignInText),
        SignType.Bind => Texts.Get(BindText),
        _ => "Sign out",
    };

    public void SignInAction()
    {
        // A second click during a running sign-in is ignored; once it is done, a new object takes
        // its place.
        if (m_signIn is { IsBusy: true })
            return;
        m_signIn = new SocialProfileSignIn(this, m_onReconstruct!);
        m_signIn.Run(ClientContext.SocialProfile);
    }

    /// <summary>
    /// The type is lost whenever the button is hidden, so Initiate has to be called again after it
    /// is shown.
    /// </summary>
    protected override void OnDisabled() => m_signType = SignType.Disabled;

    private void OnClick()
    {
        if (m_signType == SignType.SignOut)
            SignOutAction();
        else if (m_signType != SignType.Disabled)
            SignInAction();
    }
}
