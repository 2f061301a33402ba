/*
 * Handles the shop's advertising: a tab for others' offers that is kept empty, a tab for rewarded
 * video and an info panel for the offers. The video tab has three states, disabled, waiting and
 * active, and each goes through the private Show, which sets all visible parts together. Its data
 * comes from the shared AdsInfo, which OnReward replaces after an advertisement.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Would lead to the offers of others. There are none on this platform, so it shows nothing.</summary>
public sealed class GUIMainTapjoyTab : SceneComponent
{
    [FromTemplate] private SceneObject m_content = null!;

    protected override void OnCreated()
    {
        m_content.SetActive(false);
        // Hiding the content leaves the collider working, so it is disabled as well and the empty
        // tab takes no taps.
        GetComponent<BoxCollider>()!.Enabled = false;
    }
}

/// <summary>What the next advertisement would bring, or when it comes. Without a service that shows any it stays hidden.</summary>
public sealed class GUIMainVideoAdsTab : SceneComponent
{
    private const float WaitingAlpha = 150 / 255f;

    [FromTemplate] private SceneObject m_content = null!, m_effect = null!;
    [FromTemplate] private UILabel m_timer = null!, m_money = null!;
    [FromTemplate] private UISprite m_spriteMoney = null!, m_spriteBack = null!;

    private static LotteryConfiguration Lottery => ClientMainContext.LotteryConfiguration;

    public void GoDisabled() => Show(isShown: false, isOffered: false);

    public void GoInactive()
    {
        Show(isShown: true, isOffered: false);
        var seconds = MainUI.SecondsUntil(Lottery.AdsInfo.AdsDt);
        // Minutes and seconds, without hours: 125 seconds give 02:05 and 3725 give 62:05.
        m_timer.Text = $"{seconds / 60:00}:{seconds % 60:00}";
    }

    public void GoActive()
    {
        // Gold goes before credits: with 5 gold and 100 credits, the tab promises 5 gold.
        Show(isShown: true, isOffered: true);
        (m_money.Text, m_spriteMoney.SpriteName) = Lottery.AdsInfo.Gold > 0
            ? ($"{Lottery.AdsInfo.Gold}", GUIUtils.SpriteNameGold)
            : ($"{Lottery.AdsInfo.Credits}", GUIUtils.SpriteNameCredits);
    }

    /// <summary>An advertisement was watched.</summary>
    public static void OnReward(AdsRewardAnswer answer)
    {
        // Stored whether or not the reward is confirmed, so the next timer or offer follows the
        // server's answer.
        Lottery.AdsInfo = answer.AdsInfo;
        // Credits are passed as 0 when there is gold, the same precedence as in GoActive, so the
        // message names what the tab promised. No message appears if no text can be made.
        if (answer.Confirm && StoreUtils.TryGetGoodsAddText(null, answer.Gold, answer.Gold > 0 ? 0 : answer.Credits, 0, out var text))
            MainUI.Screen.DialogWindow.ShowMessage(text, FeedbackNotificatorHelper.VibroSuccess);
    }

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        GoDisabled();
        // Payers and players of low rank don't see the tab at all. This is decided once, on
        // creation, so a later change of either flag doesn't affect a tab that exists.
        SceneObject.SetActive(!Lottery.Payer && !Lottery.LowRank);
    }

    private void Show(bool isShown, bool isOffered)
    {
        m_content.SetActive(isShown);
        // Tappable just while an advertisement is on offer; during the wait the tab is seen,
        // dimmed, but doesn't react.
        GetComponent<BoxCollider>()!.Enabled = isOffered;
        m_spriteBack.Alpha = isOffered ? 1 : WaitingAlpha;
        foreach (var part in new[] { m_effect, m_money.SceneObject, m_spriteMoney.SceneObject })
            part.SetActive(isOffered);
        // The timer takes turns with the reward and its effect, so the two are not switched on
        // together.
        m_timer.SetActive(!isOffered);
    }
}

/// <summary>Explains the offers of others, which can't be bought.</summary>
public sealed class GUIMainStoreInfoTapjoy : SceneComponent
{
    /// <summary>The article that stands for them.</summary>
    public const int OfferWall = 99;

    private const int ButtonText = 1598, TrackingText = 1964;

    [FromTemplate] private UILabel m_header = null!, m_message = null!;
    [FromTemplate] private GUIMainActionButton m_button = null!;

    public void Show(Goods? goods)
    {
        // Null closes the panel, and the method ends before reading a name or description.
        SceneObject.SetActive(goods != null);
        if (goods == null)
            return;
        (m_header.Text, m_message.Text) = (Texts.Expand(goods.Name), Texts.Expand(goods.Description));
        m_button.SetText(0, Texts.Get(ButtonText));
        m_button.Show(AskForTracking);
    }

    public static void AskForTracking()
    {
        // Asks by means of a warning text and changes no setting itself; with tracking already
        // enabled the button does nothing.
        if (!SCSystemInfo.IsAdvertisingTrackingEnabled)
            MainUI.Warn(Texts.Get(TrackingText));
    }
}
