/*
 * Shows and changes the player's settings for premium and for gifts to his clan. The values live
 * in the configurations of ClientMainContext, not in these blocks: Show reads them into the
 * checkboxes, and the handlers bound in OnCreated write them back and then send a request. The
 * premium block also counts down its time, for which UpdateTime has to be called again and again.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>How long premium still runs, and what the player makes of it.</summary>
public sealed class GUIMainStoreInfoPremiumTimer : SceneComponent
{
    private const int LeftText = 1491, VisibleText = 1496, EnemyText = 1497, StarsText = 1499;

    [FromTemplate] private UILabel m_labelTime = null!;
    [FromTemplate] private GUIMainCheckboxText m_settingsVisible = null!, m_settingsEnemy = null!, m_settingsStars = null!;

    private static PremiumConfiguration Premium => ClientMainContext.PremiumConfiguration;

    public void Show()
    {
        // An end that has passed switches the block off, and equal times count as passed.
        SceneObject.SetActive(Premium.Dt > Utils.ServerDateTimeNow);
        m_settingsVisible.ChangeValue(Premium.ShowPremium);
        m_settingsEnemy.ChangeValue(Premium.ShowEnemy);
        m_settingsStars.ChangeValue(Premium.GiveStarBonus);
        // Fills in the time at once, so the label doesn't show an old value until the next tick.
        UpdateTime();
    }

    public void Hide() => SceneObject.SetActive(false);

    public void UpdateTime()
    {
        var seconds = MainUI.SecondsUntil(Premium.Dt);
        // Zero still shows; the first negative value hides the block. Nothing here shows it again,
        // that is left to Show.
        if (seconds < 0)
            Hide();
        else
            m_labelTime.Text = Texts.Format(LeftText, GUIUtils.FormatLocalizedTime(seconds));
    }

    protected override void OnCreated()
    {
        Bind(m_settingsVisible, VisibleText, on =>
        {
            // The player carries this flag as well, so both copies change together.
            Premium.ShowPremium = MainUI.Player.ShowPremium = on;
            MainUI.Send(new PremiumShowRequest { ShowPremium = on });
        });
        Bind(m_settingsEnemy, EnemyText, on =>
        {
            Premium.ShowEnemy = on;
            MainUI.Send(new PremiumEnemyRequest { ShowEnemy = on });
        });
        Bind(m_settingsStars, StarsText, on =>
        {
            Premium.GiveStarBonus = on;
            MainUI.Send(new PremiumStarBonusRequest { StarBonus = on });
        });
    }

    private static void Bind(GUIMainCheckboxText option, int textId, Action<bool> action)
    {
        option.Localize(Texts.Get(textId));
        option.Initiate(action);
    }
}

/// <summary>What a purchase brings to the player's clan, and whether he wants that.</summary>
public sealed class GUIMainStoreInfoClanBonus : SceneComponent
{
    private const int HeaderText = 2132, NothingText = 2133, AnonymousText = 2134;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private GUIMainCheckboxText m_giveToClan = null!, m_giveVisible = null!;

    private static ClanConfiguration Clan => ClientMainContext.ClanConfiguration;

    /// <summary>Hidden for those without a clan, and when there is nothing for it.</summary>
    public void Show(Goods goods)
    {
        var promo = StoreUtils.TryGetPromoGoods(goods);
        // A promo replaces both amounts as a pair. Its zero counts, and isn't filled up from the
        // goods.
        var (credits, gold) = promo == null ? (goods.ClanCredits, goods.ClanGold) : (promo.ClanC, promo.ClanG);
        SceneObject.SetActive(MainUI.Player.Clan != null && credits + gold > 0);
        // There is room for one amount, and credits go before gold. The icon below has to use the
        // same test: 200 credits and 5 gold read 200 with the icon of credits, 0 and 5 read 5 with
        // that of gold.
        m_header.Text = $"{Texts.Get(HeaderText)} {(credits > 0 ? credits : gold)}";
        m_icon.SpriteName = credits > 0 ? GUIUtils.SpriteNameCredits : GUIUtils.SpriteNameGold;
        // A checked box means that the clan gets nothing.
        m_giveToClan.ChangeValue(Clan.DonateOff);
        ShowAnonymity();
    }

    protected override void OnCreated()
    {
        m_giveToClan.Localize(Texts.Get(NothingText));
        m_giveToClan.Initiate(isOff =>
        {
            // Stored first, because ShowAnonymity and Send both read it from the configuration.
            Clan.DonateOff = isOff;
            ShowAnonymity();
            Send();
        });
        m_giveVisible.Localize(Texts.Get(AnonymousText));
        m_giveVisible.IsLabelShadowed = true;
        m_giveVisible.Initiate(isAnonymous =>
        {
            Clan.DonateAnonymous = isAnonymous;
            Send();
        });
    }

    /// <summary>
    /// Carries both settings each time, whichever box was clicked, so a handler must store its
    /// value before it calls this.
    /// </summary>
    private static void Send() => MainUI.Send(new ClanDonateSettingsRequest { DonateOff = Clan.DonateOff, DonateAnonymous = Clan.DonateAnonymous });

    /// <summary>Who gives nothing can't do so without his name.</summary>
    private void ShowAnonymity()
    {
        // DonateAnonymous is read here and not written. With DonateOff false and DonateAnonymous
        // true the box is checked; with DonateOff true it is unchecked and can't be used.
        m_giveVisible.ChangeValue(!Clan.DonateOff && Clan.DonateAnonymous);
        m_giveVisible.MakeEnabled(!Clan.DonateOff);
    }
}
