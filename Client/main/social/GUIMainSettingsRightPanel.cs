/*
 * Shows which platform profile the player is signed in with: name, avatar, a warning and an action
 * button. Reconstruct draws everything from one tuple, normally that of GetInfo, and runs when the
 * panel is enabled, when the language changes and as the button's callback. Describe turns the
 * state into a text and an action, and ReconstructHelper passes the action to the button. The
 * avatar loads in a routine of its own, with m_avatarUrl telling which one is wanted.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The player's account with a platform's game service. On a desktop that is settled at the logon, so its button stays hidden there.</summary>
public sealed class GUIMainSettingsRightPanel : SceneComponent, ILocalizable
{
    private const int BindText = 1961, SignInText = 1977, SignedInText = 1957, OnlyOnceText = 1978;
    private const int GameCenterWarningText = 1962, PlayGamesWarningText = 1943;

    /// <summary>
    /// Disabled must stay first: GetInfo returns a default tuple when there is no profile or in the
    /// sandbox, and its state is the member with the value 0.
    /// </summary>
    public enum SignState { Disabled, SignIn, SignOut, SignedIn, RepeatedSignInDisabled }

    [FromTemplate] private UILabel m_labelHeader = null!, m_labelDescription = null!, m_labelWarning = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_objectAvatar = null!;
    [FromTemplate] private UITexture m_icoAvatar = null!;
    [FromTemplate] private GUIMainSettingsActionSignIn m_actionButton = null!;

    /// <summary>
    /// The address that is shown or being loaded; null when there is none.
    /// </summary>
    private string? m_avatarUrl;

    public static (SocialPlatformType? Platform, string? Name, SignState State) GetInfo() =>
        !ApplicationUtils.IsSandbox && ClientContext.SocialProfile is { } profile ? (profile.PlatformType, profile.UserDisplayName, SignState.SignedIn) : default;

    public void OnLocalizationChange() => Reconstruct(GetInfo());

    public void Reconstruct((SocialPlatformType? Platform, string? Name, SignState State) info)
    {
        var platformName = info.Platform is { } platform ? SCSocialProfileHelpers.GetSocialPlatformName(platform, false) : "";
        var (textId, action) = Describe(info.State);
        m_labelHeader.Text = platformName;
        // A text id of 0 means no description. The player's name is escaped so that markup
        // characters in it are shown and not carried out.
        m_labelDescription.Text = textId == 0 ? "" : Texts.Format(textId, platformName, TextMarkup.Escape(string.IsNullOrEmpty(info.Name) ? "Unknown" : info.Name));
        // Other platforms pass null, which hides the avatar.
        ReconstructAvatar(info.Platform == SocialPlatformType.PlayGames ? ClientContext.SocialProfile?.UserAvatarUrl : null);
        ReconstructHelper(info.Platform, platformName, action);
        // Comes last, because the steps above change texts and show or hide parts of the table.
        m_table.Reposition();
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            OnLocalizationChange();
    }

    /// <summary>A download ends with the panel's routines.</summary>
    protected override void OnDisabled() => m_avatarUrl = null;

    /// <summary>
    /// The state SignIn has two meanings: with DuidNotUnique set the player is offered a sign-in,
    /// otherwise a binding of the present account.
    /// </summary>
    private static (int TextId, SignType Action) Describe(SignState state) => state switch
    {
        SignState.SignIn => ClientMainContext.LotteryConfiguration.DuidNotUnique ? (SignInText, SignType.SignIn) : (BindText, SignType.Bind),
        SignState.SignOut => (SignedInText, SignType.SignOut),
        SignState.SignedIn => (SignedInText, SignType.Disabled),
        SignState.RepeatedSignInDisabled => (OnlyOnceText, SignType.Disabled),
        _ => (0, SignType.Disabled),
    };

    private void ReconstructHelper(SocialPlatformType? platform, string platformName, SignType action)
    {
        m_labelWarning.Text = platform switch
        {
            SocialPlatformType.GameCenter => Texts.Format(GameCenterWarningText, platformName),
            SocialPlatformType.PlayGames => Texts.Format(PlayGamesWarningText, platformName),
            _ => "",
        };
        m_labelWarning.SceneObject.SetActive(m_labelWarning.Text != "");
        // Shown before Initiate, since the button forgets its sign type when it is disabled. The
        // callback redraws the panel with fresh info.
        m_actionButton.SceneObject.SetActive(action != SignType.Disabled);
        if (action != SignType.Disabled)
            m_actionButton.Initiate(action, OnLocalizationChange);
    }

    private void ReconstructAvatar(string? url)
    {
        m_objectAvatar.SetActive(!string.IsNullOrEmpty(url));
        // The same address is neither loaded again nor restarted, so a change of language leaves
        // the picture alone. A failed download is therefore not repeated until the address changes
        // or the panel is disabled.
        if (url == m_avatarUrl)
            return;
        // Ends a download for the former address, which could otherwise finish late and put the
        // wrong picture in place.
        StopAllRoutines();
        (m_avatarUrl, m_icoAvatar.MainTexture) = (url, null);
        if (!string.IsNullOrEmpty(url))
            StartRoutine(LoadAvatar(url));
    }

    private IEnumerator LoadAvatar(string url)
    {
        var loader = new WWWTexture2DLoader([url], ResourceCategory.AvatarTexture, ClientConfiguration.DownloadingResourceAttemptCount, this);
        yield return loader.LoadCoroutine();
        // After a failure the texture stays null, as ReconstructAvatar has already cleared the
        // previous picture.
        if (loader.Result == WWWResourceDownloadingResult.Success)
            m_icoAvatar.MainTexture = loader.Texture;
    }
}
