/*
 * Fills a compact player row from a PublicProfile and holds the colours and marks that go with
 * players' names. Initiate sets the row's texts, sprites and hints in one call, and takes the
 * name's colour from ProfileInfoHelper.ColorOf when a state is given. The helper keeps no changing
 * state, so its methods can be called in any order.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A player in one line: avatar, name, flag and rank.</summary>
public sealed class GUIMainPlayerInfoSubShort : SceneComponent
{
    [FromTemplate] private UILabel m_name = null!, m_rankNumber = null!;
    [FromTemplate] private GUIMainAvatar m_playerAvatar = null!;
    [FromTemplate] private UISprite m_countryFlag = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    [FromTemplate] private GUIMainActionButton m_rankHint = null!;
    [FromTemplate] private SceneObject m_premiumIndicator = null!;

    /// <summary>
    /// Without a state the name keeps the colour it already has, also when the row is filled again
    /// for another player.
    /// </summary>
    public void Initiate(PublicProfile profile, int? state = null)
    {
        m_name.Text = MainUI.NameOf(profile);
        if (state is { } known)
            m_name.Color = ProfileInfoHelper.ColorOf(known);
        m_playerAvatar.Initiate(profile);
        m_countryFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_flagHint.SetReplacer(Texts.Expand(profile.Fraction.Name));
        m_rankNumber.Text = profile.Rank.Id.ToString();
        m_rankHint.Show(() => MainUI.Hint(Texts.Expand(profile.Rank.Str)));
        m_premiumIndicator.SetActive(profile.ShowPremium);
    }
}

/// <summary>What all names of players have in common.</summary>
public static class ProfileInfoHelper
{
    public const int Online = 1, InBattle = 3;

    public static readonly Color OfflineColor = Color.FromHex("556666"), OnlineColor = Color.FromHex("22bb22"), InBattleColor = Color.FromHex("dd2222");

    /// <summary>
    /// Only 3 and 1 have colours of their own; 0, 2 or an unknown number such as 7 falls through to
    /// OfflineColor.
    /// </summary>
    public static Color ColorOf(int state) => state == InBattle ? InBattleColor : state == Online ? OnlineColor : OfflineColor;

    /// <summary>The mark before a name; a clan's leader has his own.</summary>
    public static string ProfileSymbol(PublicProfile profile) => profile.Clan?.Leader?.Id == profile.Id ? "◆" : "•";
}
