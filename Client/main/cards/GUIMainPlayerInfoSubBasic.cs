/*
 * Draws the main card of a player from a PublicProfile. Initiate keeps the profile and then fills
 * avatar, clan, stars, country and rank from it. The Update methods redraw one part each from the
 * kept profile, so they can be repeated when something changes, but not before Initiate. The
 * captions don't depend on a player and are set on creation and again when the language changes.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Who a player is: name with state, avatar, clan, faction, rank, stars and won matches.</summary>
public sealed class GUIMainPlayerInfoSubBasic : SceneComponent, ILocalizable
{
    private const int WonText = 904, StarsText = 905, StartAtClanCategory = 7;

    [FromTemplate] private GUIMainAvatar m_playerAvatar = null!;
    [FromTemplate] private UILabel m_name = null!, m_level = null!, m_levelName = null!, m_xp = null!, m_xpName = null!;
    [FromTemplate] private UILabel m_country = null!, m_rankNumber = null!, m_rankText = null!;
    [FromTemplate] private UISprite m_countryFlag = null!, m_iconPremium = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    [FromTemplate] private GUIMainActionButton m_clanName = null!, m_rankHint = null!;

    private PublicProfile m_profile = null!;

    /// <summary>The one that was drawn last.</summary>
    public int State { get; private set; }

    public void Initiate(PublicProfile profile, int state)
    {
        // Has to come first: the Update methods called below read this field, not the parameter.
        m_profile = profile;
        UpdateProfileState(state);
        m_playerAvatar.Initiate(profile);
        UpdateClan();
        UpdateStarsAndWinRate();
        m_country.Text = Texts.Expand(profile.Fraction.Name);
        m_countryFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_flagHint.SetReplacer(Texts.Expand(profile.Fraction.Name));
        (m_rankNumber.Text, m_rankText.Text) = (profile.Rank.Id.ToString(), Texts.Expand(profile.Rank.Name));
        m_iconPremium.SceneObject.SetActive(profile.ShowPremium);
    }

    public void UpdateProfileState(int state)
    {
        State = state;
        m_name.Text = ProfileInfoHelper.NameWithState(m_profile, state, m_profile.ShowPremium);
    }

    public void UpdateClan()
    {
        m_clanName.SetText(0, MainUI.NameOf(m_profile.Clan));
        // Without a clan there is no handler to offer. GoToClan still tests the clan, because it
        // reads the profile at the time of the press.
        m_clanName.Offer(m_profile.Clan != null ? GoToClan : null);
    }

    /// <summary>
    /// The level label holds the percentage of wins and the xp label the stars, whatever their
    /// names say; the captions in OnLocalizationChange match this.
    /// </summary>
    public void UpdateStarsAndWinRate() => (m_level.Text, m_xp.Text) = ($"{m_profile.WinratioTotal}%", m_profile.Stars.ToString());

    public void OnLocalizationChange() => MainUI.Caption((m_levelName, WonText), (m_xpName, StarsText));

    protected override void OnCreated()
    {
        // Bound once for the life of the card. The handler reads the kept profile when pressed, so
        // it follows each later Initiate.
        m_rankHint.Show(RankHintClick);
        OnLocalizationChange();
    }

    private void GoToClan()
    {
        if (m_profile.Clan is { } clan)
            GUIMainRatingWindow.Open(StartAtClanCategory, clan);
    }

    private void RankHintClick() => MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Expand(m_profile.Rank.Str), m_profile.Rank);
}
