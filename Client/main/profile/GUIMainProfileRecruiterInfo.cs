/*
 * Shows another player with his online state and buttons for chat, battle and rating. Show starts
 * him as offline, listens for ProfileChangeState messages and asks the server for his state. A
 * message about him goes through UpdateProfileState, which changes the state and then sets up the
 * buttons anew. The listeners live until the object is disabled.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>Who brought the player into the game. Nobody has such a friend here, so the profile keeps it hidden.</summary>
public sealed class GUIMainProfileRecruiterInfo : SceneComponent, ILocalizable
{
    private const int HeaderText = 2306, HintText = 2307;

    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainActionButton m_hint = null!;
    [FromTemplate] private GUIMainProfileRecruiterInfoBasic m_infoBasic = null!;

    public void Show(PublicProfile recruiter)
    {
        SceneObject.SetActive(true);
        // A second Show without a disabling in between would otherwise leave two listeners, the
        // older one doing the same work again.
        m_listeners.Clear();
        m_listeners.Add<ProfileChangeState>(change => m_infoBasic.UpdateProfileState(change.Profile, change.State));
        m_infoBasic.Initiate(recruiter, ProfileChangeState.OFFLINE);
        MainUI.Send(new CheckProfileStateRequest { Profile = recruiter });
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnLocalizationChange() => m_header.Text = Texts.Get(HeaderText).ToUpperIgnoreTurkish();

    protected override void OnCreated()
    {
        m_hint.Show(() => MainUI.Hint(Texts.Get(HintText)));
        OnLocalizationChange();
    }

    protected override void OnDisabled() => m_listeners.Clear();
}

/// <summary>A player with the ways to talk to him, to fight him and to find him in the ratings.</summary>
public sealed class GUIMainProfileRecruiterInfoBasic : SceneComponent
{
    private const int StarsRating = 7, NotOnlineText = 1945;

    [FromTemplate] private GUIMainPlayerInfoSubBasic m_person = null!;
    [FromTemplate] private GUIMainActionButton m_toChat = null!, m_toBattle = null!, m_toRating = null!;
    private PublicProfile m_profile = null!;

    public void Initiate(PublicProfile profile, int state)
    {
        m_profile = profile;
        m_person.Initiate(profile, state);
        UpdateButtons();
    }

    public void UpdateProfileState(PublicProfile profile, int state)
    {
        // State messages can be about any player, so those with another id are ignored, as are
        // those that come before Initiate.
        if (m_profile == null || profile.Id != m_profile.Id)
            return;
        m_person.UpdateProfileState(state);
        UpdateButtons();
    }

    private void UpdateButtons()
    {
        m_toChat.Show(() => GUIMainNewChatWindow.Talk(m_profile));
        // Reads the state kept by m_person, so that has to be updated before this method runs.
        // When a battle can't be offered, the button still reacts, with a hint.
        if (m_person.State == ProfileChangeState.ONLINE && !MainUI.Map.SearchingPvp)
            m_toBattle.Show(() => MainUI.Screen.CustomBattleSelectType.ShowWithCheckAssetBundles(m_profile, null));
        else
            m_toBattle.ShowHiddenWithAction(() => MainUI.Hint(Texts.Get(NotOnlineText)));
        // Players below the lowest rated rank get a null action, which leaves the rating button
        // without a target.
        bool isRated = m_profile.Rank.Id >= ClientMainContext.RatingConfiguration.RatingRankMin;
        m_toRating.OfferOrGrey(isRated ? () => GUIMainRatingWindow.Open(StarsRating, m_profile) : null);
    }
}
