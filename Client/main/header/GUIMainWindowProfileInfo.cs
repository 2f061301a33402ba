/*
 * Fills the header's profile block from the active profile. Enabling it draws the portrait, name
 * and stars without animation; later calls to UpdateStars may animate a gain. The portrait is also
 * redrawn when profile info arrives, even while the block is hidden, because that listener lives
 * from creation to destruction.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The player's portrait, name and rank, and how far it is to the next one.</summary>
public sealed class GUIMainWindowProfileInfo : SceneComponent
{
    private const int StarsMissingText = 978;

    [FromTemplate] private UISprite m_spriteRank = null!;
    [FromTemplate] private UISprite m_spriteRankAdd = null!;
    [FromTemplate] private UILabel m_rankNumber = null!;
    [FromTemplate] private UILabel m_labelStars = null!;
    [FromTemplate] private UILabel m_profileName = null!;
    [FromTemplate] private UIProgressBar m_progressStars = null!;
    [FromTemplate] private ClipPlayer m_starsAnimation = null!;
    [FromTemplate] private PlayerIconItem m_playerIcon = null!;
    [FromTemplate] private GUIMainActionButton m_xpHint = null!;

    /// <summary>
    /// Kept current by calls without animation too, so a gain already drawn is not celebrated
    /// later.
    /// </summary>
    private int m_lastStars;

    private static Profile Player => ClientContext.ActiveProfile!.Profile;

    private CountingSound StarsSound => field ??= new(this, AudioFile.MainGUI.ItemIntScore1);

    public void UpdateIcon() => m_playerIcon.IniWithProfile(Player);

    /// <summary>
    /// Escaping keeps characters in the name from being read as the label's markup.
    /// </summary>
    public void UpdatePlayersName() => m_profileName.Text = TextMarkup.Escape(Player.Name);

    public void UpdateStars(bool animate)
    {
        if (animate && Player.Stars > m_lastStars && IsActiveAndEnabled)
        {
            m_starsAnimation.Play("anim_main_menu_stars_add");
            StarsSound.Play();
        }
        m_lastStars = Player.Stars;
        var rank = Player.Rank;
        var gained = Player.Stars - rank.Stars;
        var needed = (rank.Next ?? rank).Stars - rank.Stars;
        // With the rank at 100 stars, the next at 250 and the player at 160, the label reads
        // 60/150 and the bar stands at 0.4. At the last rank needed is 0, so the bar is full and
        // nothing is divided by zero. Without the cast the division would drop the fraction.
        m_progressStars.Value = needed > 0 ? (float)gained / needed : 1;
        m_labelStars.Text = rank.Next == null ? "(max)" : gained + "/" + needed;
        m_rankNumber.Text = FixedTexts.Format("等级{0}", rank.Id);
        GUIUtils.SetSpriteProfileRank(Player, m_spriteRank, m_spriteRankAdd, 1);
    }

    public void OnClickHeadItem() => GUIMainWindowHelper.SelectMainMenu("profile");

    protected override void OnCreated() => EventManager.AddListener(EventID.OnGetProfileInfo, OnProfileInfo);

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        UpdateIcon();
        UpdatePlayersName();
        UpdateStars(false);
        m_xpHint.Show(ShowStarsHint);
    }

    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.OnGetProfileInfo, OnProfileInfo);

    private void OnProfileInfo(Dictionary<string, object?>? args) => UpdateIcon();

    private static void ShowStarsHint()
    {
        if (Player.Rank.Next is not { } next)
            return;
        // Stars may already be past the next rank's threshold while Rank is still the old one; the
        // text then says 0, not a negative number.
        var text = Texts.Format(StarsMissingText, Texts.Expand(Player.Rank.Name), Math.Max(next.Stars - Player.Stars, 0));
        ClientMainContext.Screen.GUIHintButton.ShowWithRankInfo(text, Player.Rank);
    }
}
