/*
 * Turns a player's figures into labels and hints. GUIMainProfileDetailsBasic keeps a
 * PublicProfile: Initiate must come first and puts placeholders for the clan, which UpdateClanInfo
 * replaces once the member is known. The kinds of battle share ProfileBattleDetails, whose Show
 * works out the share of victories; its subclasses supply the text numbers and put their arguments
 * into Show's order. Captions are set at creation and again when the language changes, figures
 * only when a caller passes them in or asks for an update.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>The player's rank, stars, share of won matches and standing in the clan. Each figure explains itself.</summary>
public sealed class GUIMainProfileDetailsBasic : SceneComponent, ILocalizable
{
    private const int RatioText = 44068, ClanText = 44069, WinRatioText = 976, StarsMissingText = 978, NoClanText = 1500, FirstClanRankText = 2580, FirstClanRankHint = 1719;

    [FromTemplate] private UILabel m_rang = null!, m_stars = null!, m_wr = null!, m_clanStars = null!, m_clanStatus = null!;
    [FromTemplate] private UILabel m_rangName = null!, m_starsName = null!, m_wrName = null!, m_clanStarsName = null!, m_clanStatusName = null!;
    [FromTemplate] private GUIHintable m_clanStatusHint = null!, m_starsHint = null!, m_wrHint = null!, m_flagHint = null!;
    [FromTemplate] private UISprite m_flag = null!;
    private PublicProfile m_profile = null!;

    public void Initiate(PublicProfile profile)
    {
        m_profile = profile;
        m_flagHint.SetReplacer(Texts.Expand(profile.Fraction.Name));
        m_flag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        UpdateStarsAndWinrate();
        (m_clanStars.Text, m_clanStatus.Text) = (Texts.Format(ClanText, 0, "0%"), "-");
        // Goes with the placeholders above, until UpdateClanInfo brings a member.
        m_clanStatusHint.SetReplacer(Texts.Get(NoClanText));
    }

    /// <summary>
    /// Can be called again by itself when the stars of the same profile have changed; it leaves the
    /// clan's figures alone.
    /// </summary>
    public void UpdateStarsAndWinrate()
    {
        var rank = m_profile.Rank;
        m_rang.Text = Texts.Expand(rank.Name);
        m_wr.Text = Texts.Format(RatioText, m_profile.WinratioTotal + "%", m_profile.WinratioCurrent + "%");
        m_wrHint.SetReplacer(Texts.Format(WinRatioText, ClientMainContext.WorldWarConfiguration.WinratioBattles));
        m_stars.Text = m_profile.Stars.ToString();
        // With 1200 stars and the next rank at 1500 the hint says 300. At the top rank, or with
        // more stars than the next one needs, it says 0 and not a negative number.
        m_starsHint.SetReplacer(Texts.Format(StarsMissingText, Texts.Expand(rank.Name), rank.Next == null ? 0 : Math.Max(rank.Next.Stars - m_profile.Stars, 0)));
    }

    public void UpdateClanInfo(ClanParticipant? member)
    {
        // Without a member the labels keep what they have, which after Initiate is the
        // placeholders.
        if (member == null)
            return;
        // Authority counts hundredths of a percent: 1234 becomes 12.34%.
        m_clanStars.Text = Texts.Format(ClanText, member.TotalStars, (member.Authority / 100f).ToString("n2") + "%");
        // The texts for the clan ranks have consecutive numbers, so rank 2 reads text 2582 here
        // and hint 1721 below. A new rank needs its text at the matching place in both rows.
        m_clanStatus.Text = Texts.Get(FirstClanRankText + member.Rank);
        m_clanStatusHint.SetReplacer(Texts.Get(FirstClanRankHint + member.Rank));
    }

    public void OnRankHintClick() => MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Expand(m_profile.Rank.Str), m_profile.Rank);

    public void OnLocalizationChange() =>
        MainUI.Caption((m_rangName, 911), (m_starsName, 905), (m_wrName, 966), (m_clanStarsName, 967), (m_clanStatusName, 909));

    protected override void OnCreated() => OnLocalizationChange();
}

public sealed class GUIMainProfileDetailsCampaign : SceneComponent, ILocalizable
{
    private const int PairText = 910;
    private const string NormalAndHardText = "简单/困难";

    [FromTemplate] private UILabel m_labelName = null!, m_stars = null!, m_3stars = null!, m_3starsName = null!;

    public void Initiate(int stars, int total, int stars3easy, int stars3hard) =>
        (m_stars.Text, m_3stars.Text) = (stars.ToString(), Texts.Format(PairText, stars3easy, stars3hard));

    public void OnLocalizationChange()
    {
        MainUI.Caption((m_labelName, 906));
        m_3starsName.Text = FixedTexts.Get(NormalAndHardText);
    }

    protected override void OnCreated() => OnLocalizationChange();
}

/// <summary>Stars and victories of one kind of battle; a click tells the share of victories.</summary>
public abstract class ProfileBattleDetails(int nameText, int hintText) : SceneComponent, ILocalizable
{
    private const int PairText = 910, RateText = 981, VictoriesText = 968;

    [FromTemplate] private UILabel m_labelName = null!, m_stars = null!, m_battle = null!, m_battleName = null!;
    [FromTemplate(Optional = true)] private UILabel? m_labelRate;
    [FromTemplate] private GUIHintable m_hintPerc = null!;

    public void OnLocalizationChange() => MainUI.Caption((m_labelName, nameText), (m_battleName, VictoriesText));

    protected void Show(long stars, int won, int battles)
    {
        // 2 victories in 3 battles give 67. MathF.Round takes halves to the even number, so 1 in
        // 8, which is 12.5, gives 12. No battles count as 0, which avoids dividing by zero.
        var rate = battles == 0 ? 0 : (int)MathF.Round(100f * won / battles);
        (m_stars.Text, m_battle.Text) = (stars.ToString(), battles == 0 ? "0" : Texts.Format(PairText, won, battles));
        // The label is optional in the template; the hint below tells the rate either way.
        if (m_labelRate != null)
            m_labelRate.Text = battles == 0 ? "" : $"[aeaea8]{Texts.Get(RateText)}:[-] {rate}%";
        m_hintPerc.SetReplacer(Texts.Format(hintText, rate));
    }

    protected override void OnCreated() => OnLocalizationChange();
}

public sealed class GUIMainProfileDetailsSkirmish() : ProfileBattleDetails(20, 982)
{
    public void Initiate(int stars, int win, int battle) => Show(stars, win, battle);
}

public sealed class GUIMainProfileDetailsTournament() : ProfileBattleDetails(908, 973)
{
    /// <summary>
    /// Takes battles before wins, the reverse of the skirmish, and turns them round for Show.
    /// Callers must mind the order, since both are ints.
    /// </summary>
    public void Initiate(int stars, int battle, int win) => Show(stars, win, battle);
}

public sealed class GUIMainProfileDetailsWorldWar() : ProfileBattleDetails(907, 972)
{
    public void Initiate(long stars, int battle, int win) => Show(stars, win, battle);
}
