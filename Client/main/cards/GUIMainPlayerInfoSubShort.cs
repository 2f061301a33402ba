namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A player in one line: avatar, name, flag and rank. The name has the colour of the player's state or, without one, of the faction.</summary>
public sealed class GUIMainPlayerInfoSubShort : SceneComponent
{
    [FromTemplate] private UILabel m_name = null!, m_rankNumber = null!;
    [FromTemplate] private GUIMainAvatar m_playerAvatar = null!;
    [FromTemplate] private UISprite m_countryFlag = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    [FromTemplate] private GUIMainActionButton m_rankHint = null!;
    [FromTemplate] private SceneObject m_premiumIndicator = null!;
    [FromTemplate] private Color[] m_colors = [];

    public void Initiate(PublicProfile profile, int? state = null)
    {
        m_name.Text = MainUI.NameOf(profile);
        m_name.Color = state is { } known ? ProfileInfoHelper.ColorOf(known) : m_colors[profile.Fraction.Id - 1];
        m_playerAvatar.Initiate(profile);
        m_countryFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_flagHint.SetReplacer(Texts.Expand(profile.Fraction.Name));
        m_rankNumber.Text = profile.Rank.Id.ToString();
        m_rankHint.Show(() => MainUI.Hint(Texts.Expand(profile.Rank.Str)));
        m_premiumIndicator.SetActive(profile.ShowPremium);
    }
}
