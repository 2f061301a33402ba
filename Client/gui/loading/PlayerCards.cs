/*
 * Draws the player cards of the loading window. The base class switches the shared parts between
 * nobody, a reason for hiding, and a full player, and the derived cards choose among these and add
 * their own parts. GUICommonPVPProfile keeps its player, because its progress bar is read from
 * that object again and again and a routine advances it for computers. GUILoadingWindowProfile
 * keeps no player and only shows or hides the rank along with the rest.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

/// <summary>What all cards of the loading window tell of a player: name, clan, faction and premium, or why they don't.</summary>
public abstract class GUILoadingPlayerCard : SceneComponent
{
    public const int TextComputerName = 2120, TextComputerDescription = 2121;

    private const int TextHidden = 1479, TextHiddenDespitePremium = 1481, TextHiddenInTournament = 1816;
    /// <summary>
    /// Blank room in the name's text for the premium sprite, which is a separate part and not a
    /// character of the label.
    /// </summary>
    private const string RoomForPremium = "     ";

    [FromTemplate] protected UILabel m_labelName = null!;
    [FromTemplate] protected UILabel m_labelClanName = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!;
    [FromTemplate] private UISprite m_spritePremium = null!;
    [FromTemplate(Optional = true)] private Transform? m_anchorBuyPremium;
    [FromTemplate(Optional = true)] private UILabel? m_labelBuyPremium;

    protected void ShowNobody()
    {
        m_labelName.SetActive(false);
        m_labelClanName.SetActive(false);
        m_spriteFlag.SetActive(false);
        m_spritePremium.SetActive(false);
        m_anchorBuyPremium.SetActive(false);
    }

    /// <summary>
    /// Begins from the empty card, since ShowNobody also hides the premium anchor; it has to be
    /// switched on after that call.
    /// </summary>
    protected void ShowWhyHidden(bool isSelfProfilePremium, bool isTournament)
    {
        ShowNobody();
        m_anchorBuyPremium.SetActive(true);
        // The tournament reason wins over premium: in a tournament the text is 1816 for everyone,
        // otherwise 1481 with premium and 1479 without.
        if (m_labelBuyPremium != null)
            m_labelBuyPremium.Text = Texts.Get(isTournament ? TextHiddenInTournament : isSelfProfilePremium ? TextHiddenDespitePremium : TextHidden);
    }

    protected void ShowPlayer(PublicProfile profile, bool isPremium, string? flag)
    {
        // Escaped so that markup typed into a name is shown as text and does not format the label.
        string name = TextMarkup.Escape(profile.Name);
        // The blank room goes on the side where the text is anchored: right-aligned "Anna" gets
        // five spaces after it, any other alignment five before it. Without premium the name stays
        // as it is.
        m_labelName.Text = !isPremium ? name : m_labelName.Alignment == TextAlignment.Right ? name + RoomForPremium : RoomForPremium + name;
        m_labelClanName.Text = TextMarkup.Escape(GUIUtils.GetClanName(profile.Clan, ""));
        m_spriteFlag.SpriteName = flag ?? "";
        GUIUtils.ResizeSprite(m_spriteFlag, 1);
        m_labelName.SetActive(true);
        m_labelClanName.SetActive(true);
        m_spriteFlag.SetActive(true);
        m_spritePremium.SetActive(isPremium);
        m_anchorBuyPremium.SetActive(false);
    }
}

/// <summary>A player's card with how far they have loaded. Computers load nothing, so their progress is made up.</summary>
public class GUICommonPVPProfile : GUILoadingPlayerCard
{
    private const string EmptyHead = "ava_empty";
    /// <summary>
    /// The upper limit is exclusive, so a step is 5 to 29 points. From 0 a computer needs between 4
    /// and 20 steps to reach 100.
    /// </summary>
    private const int LeastStep = 5, StepLimit = 30;

    private static readonly Color ownName = Color.FromHex("FFE363"), ownClan = Color.FromHex("AEAEA8"), others = Color.FromHex("D8D8D8");

    [FromTemplate] private PlayerIconItem m_item = null!;
    [FromTemplate(Optional = true)] private Transform? m_enemy_waiting_cyrcle_anchor;
    [FromTemplate(Optional = true)] private UILabel? m_labelDes;
    [FromTemplate(Optional = true)] private Transform? m_robot;
    [FromTemplate] private UIProgressBar m_sliderProgress = null!;
    [FromTemplate] private UILabel m_labelProgress = null!;
    private ClientBattlePlayer? m_player;

    /// <summary>
    /// Chooses among three looks: a player without a profile is shown as a computer, one who may be
    /// shown gets the full card, and the rest get an empty head with the reason. A tournament hides
    /// profiles even when isShowProfile is true.
    /// </summary>
    public void Initiate(ClientBattlePlayer player, bool isSelfProfile, bool isShowProfile, bool isSelfProfilePremium, bool isTournament, bool isLeft)
    {
        // Has to be set before UpdateProgress, which reads the field. It is the caller's own
        // object, so progress that LoadAsComputer writes is visible to whoever else holds it.
        m_player = player;
        (m_labelProgress.Color, m_labelClanName.Color) = player.IsOwn ? (ownName, ownClan) : (others, others);
        m_labelName.Color = m_labelProgress.Color;
        m_sliderProgress.Foreground!.Color = player.MiniMapColor;
        UpdateProgress();
        if (player.Profile is not { } profile)
            ShowRobot();
        else if (isShowProfile && !isTournament)
        {
            m_item.IniWithProfile(profile, PlayerIconItem.UsualFrame);
            string? flag = FractionUtils.GetFractionIcon(player.FactionId);
            // The viewer's own card goes by the premium state passed in, other cards by what the
            // profile says of itself.
            ShowPlayer(profile, isSelfProfile ? isSelfProfilePremium : profile.ShowPremium, flag);
        }
        else
        {
            m_item.Init(EmptyHead, profile.Fraction.Id, profile.Id, 1, PlayerIconItem.UsualFrame, false);
            ShowWhyHidden(isSelfProfilePremium, isTournament);
        }
    }

    public void InitiateWaiting() => ShowEmpty(false);

    public void ShowRobot()
    {
        ShowEmpty(true);
        // ShowEmpty has just hidden the name through ShowNobody, so it is switched on again here
        // for the computer's name.
        m_labelName.SetActive(true);
        m_labelName.Text = Texts.Get(TextComputerName);
    }

    /// <summary>
    /// Returns null if the template has no anchor. Call it after InitiateWaiting, because ShowEmpty
    /// destroys whatever hangs on the anchor.
    /// </summary>
    public SceneObject? AddWating(SceneObject? obj) =>
        m_enemy_waiting_cyrcle_anchor != null ? LoomTools.AddChild(m_enemy_waiting_cyrcle_anchor.SceneObject, obj) : null;

    /// <summary>
    /// Forgetting the player makes UpdateProgress and LoadAsComputer pass this card over. Initiate
    /// does not switch the object on again; the caller has to.
    /// </summary>
    public void Hide()
    {
        SceneObject.SetActive(false);
        m_player = null;
    }

    public void UpdateProgress()
    {
        // Progress counts from 0 to 100 and the bar from 0 to 1, so 45 gives 0.45 and "45%".
        if (m_player != null)
            (m_sliderProgress.Value, m_labelProgress.Text) = (m_player.Progress * 0.01f, $"{m_player.Progress}%");
    }

    protected override void OnFirstUpdate() => StartRoutine(LoadAsComputer());

    private void ShowEmpty(bool isComputer)
    {
        ShowNobody();
        // Without a secondary profile the empty head takes the Resistance faction.
        int fraction = ClientContext.SecondaryProfile?.Fraction.Id ?? Fraction.RESISTANCE_ID;
        m_item.Init(EmptyHead, fraction, PlayerIconItem.Nobody, 1, PlayerIconItem.UsualFrame, false);
        m_item.SetActive(!isComputer);
        m_robot.SetActive(isComputer);
        if (m_enemy_waiting_cyrcle_anchor != null)
            m_enemy_waiting_cyrcle_anchor.DestroyChildrens();
        if (m_labelDes != null)
            m_labelDes.Text = isComputer ? Texts.Get(TextComputerDescription) : "";
    }

    private IEnumerator LoadAsComputer()
    {
        while (true)
        {
            yield return Yielders.ForSeconds(1);
            // Passes over a missing player, one whose User is true and one already at 100. The
            // loop goes on regardless, because a later Initiate may give the card another player.
            if (m_player is not { User: false, Progress: < 100 })
                continue;
            // The cap keeps the last step from overshooting: 95 and a step of 20 give 100, not
            // 115.
            m_player.Progress = Math.Min(m_player.Progress + System.Random.Shared.Next(LeastStep, StepLimit), 100);
            UpdateProgress();
        }
    }
}

/// <summary>A player's card with their rank.</summary>
public class GUILoadingWindowProfile : GUILoadingPlayerCard
{
    [FromTemplate] private GUIMainAvatar m_avatar = null!;
    [FromTemplate] private UILabel m_labelLevel = null!;
    [FromTemplate] private UISprite m_spriteRank = null!;
    [FromTemplate] private UISprite m_spriteRankAdd = null!;
    [FromTemplate(Optional = true)] private Transform? m_anchorProfileInfo;

    public void Initiate(PublicProfile? profile, bool isSelfProfile, bool isShowProfile, bool isSelfProfilePremium, bool isTournament)
    {
        // A missing profile is treated like a hidden one, so the card shows a reason and not an
        // empty space.
        if (profile == null || !isShowProfile || isTournament)
        {
            ShowRank(null);
            ShowWhyHidden(isSelfProfilePremium, isTournament);
            return;
        }
        ShowRank(profile);
        ShowPlayer(profile, isSelfProfile ? isSelfProfilePremium : profile.ShowPremium, GUIUtils.GetFractionIcon(profile.Fraction));
    }

    public void InitiateWaiting()
    {
        ShowRank(null);
        ShowNobody();
    }

    /// <summary>
    /// Null hides the rank parts and is passed on to the avatar too; the return below keeps the
    /// rank from being read without a profile.
    /// </summary>
    private void ShowRank(PublicProfile? profile)
    {
        m_avatar.InitiateNullable(profile);
        foreach (var part in new SceneComponent?[] { m_labelLevel, m_spriteRank, m_spriteRankAdd, m_anchorProfileInfo })
            part.SetActive(profile != null);
        if (profile == null)
            return;
        m_labelLevel.Text = ConvertUtils.IntToStr(profile.Rank.Id);
        GUIUtils.SetSpriteProfileRank(profile, m_spriteRank, m_spriteRankAdd, 1);
    }
}
