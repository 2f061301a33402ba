namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A player in one line: avatar, name, flag and rank.</summary>
public sealed class GUIMainPlayerInfoSubShort : SceneComponent
{
    public const int Online = 1;

    [FromTemplate] private UILabel m_name = null!, m_rankNumber = null!;
    [FromTemplate] private GUIMainAvatar m_playerAvatar = null!;
    [FromTemplate] private UISprite m_countryFlag = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    [FromTemplate] private GUIMainActionButton m_rankHint = null!;
    [FromTemplate] private SceneObject m_premiumIndicator = null!;

    /// <summary>By state: offline, online, in a battle.</summary>
    [FromTemplate] private Color[] m_stateColors = [];

    public void Initiate(PublicProfile profile, int? state = null)
    {
        m_name.Text = profile.Name;
        if (state is { } known)
            m_name.Color = m_stateColors[known];
        m_playerAvatar.Initiate(profile);
        m_countryFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_flagHint.SetReplacer(Texts.Expand(profile.Fraction.Name));
        m_rankNumber.Text = profile.Rank.Id.ToString();
        m_rankHint.Show(() => MainUI.Hint(Texts.Expand(profile.Rank.Str)));
        m_premiumIndicator.SetActive(profile.ShowPremium);
    }
}
