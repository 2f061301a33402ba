namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Would lead to the offers of others. There are none on this platform, so it shows nothing.</summary>
public sealed class GUIMainTapjoyTab : SceneComponent
{
    [FromTemplate] private SceneObject m_content = null!;

    protected override void OnCreated()
    {
        m_content.SetActive(false);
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
        m_timer.Text = $"{seconds / 60:00}:{seconds % 60:00}";
    }

    public void GoActive()
    {
        Show(isShown: true, isOffered: true);
        (m_money.Text, m_spriteMoney.SpriteName) = Lottery.AdsInfo.Gold > 0
            ? ($"{Lottery.AdsInfo.Gold}", GUIUtils.SpriteNameGold)
            : ($"{Lottery.AdsInfo.Credits}", GUIUtils.SpriteNameCredits);
    }

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        GoDisabled();
        SceneObject.SetActive(!Lottery.Payer && !Lottery.LowRank);
    }

    private void Show(bool isShown, bool isOffered)
    {
        m_content.SetActive(isShown);
        GetComponent<BoxCollider>()!.Enabled = isOffered;
        m_spriteBack.Alpha = isOffered ? 1 : WaitingAlpha;
        foreach (var part in new[] { m_effect, m_money.SceneObject, m_spriteMoney.SceneObject })
            part.SetActive(isOffered);
        m_timer.SetActive(!isOffered);
    }
}
