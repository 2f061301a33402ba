/*
 * Keeps the status row below the player's plate current by reading the active research and the
 * premium time anew in each OnUpdate, so no event has to announce a change. The holder hands up to
 * two researches to its GUIMainUpgradesMenuIcon slots, which show themselves or hide. Work that
 * matters only on a change, such as the layout, the premium sign and the icon lookup, is done when
 * the new state differs from the remembered one.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>What runs for the player, right below his plate on the home page: his research, the longest first, and premium. The row is there only while it has something to show.</summary>
public sealed class GUIMainPlayerInfoIconsHolder : SceneComponent
{
    [FromTemplate] private SceneObject researchRow = null!;
    [FromTemplate] private GUIMainUpgradesMenuIcon m_icon1 = null!, m_icon2 = null!;
    [FromTemplate] private SceneObject m_premiumAction = null!;
    [FromTemplate] private UILabel m_premiumTime = null!;
    [FromTemplate] private UITable today = null!;

    private bool m_isPremium;

    protected override void OnUpdate()
    {
        if (ClientMainContext.IsWarm)
            return;
        var running = MainUI.Player.ActiveUpgrades;
        var (first, second) = (running.ElementAtOrDefault(0), running.ElementAtOrDefault(1));
        // A missing research is null, and a comparison with null is false, so a single one stays
        // in the first slot. With finishes of 100 and 250, the one at 250 moves to m_icon1.
        if (second?.Finish > first?.Finish)
            (first, second) = (second, first);
        m_icon1.Initiate(first);
        m_icon2.Initiate(second);
        var premiumLeft = MainUI.SecondsUntil(ClientMainContext.PremiumConfiguration.Dt);
        m_premiumAction.SetActive(premiumLeft > 0);
        if (premiumLeft > 0)
            m_premiumTime.Text = GUIUtils.FormatLocalizedTime1ComponentRounded(premiumLeft);
        if (m_isPremium != premiumLeft > 0)
            UpdatePremiumStatus(premiumLeft > 0);
        var isNeeded = running.Count > 0 || premiumLeft > 0;
        // The table is laid out again only when the row appears or disappears, not in each frame.
        if (researchRow.ActiveSelf == isNeeded)
            return;
        researchRow.SetActive(isNeeded);
        today.Reposition();
    }

    /// <summary>Its sign beside the player's name comes and goes with it, unless he hides it.</summary>
    private void UpdatePremiumStatus(bool isPremium)
    {
        m_isPremium = isPremium;
        MainUI.Player.ShowPremium = isPremium && ClientMainContext.PremiumConfiguration.ShowPremium;
    }

    private void OnPremiumClick() => GUIMainWindowHelper.SelectMainMenu("shop;premium");
}

/// <summary>One research with the time that it still takes.</summary>
public sealed class GUIMainUpgradesMenuIcon : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_time = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private SceneObject m_sale = null!;

    private NewUpgradeLevel? m_upgrade;

    public void Initiate(NewUpgradeLevel? research)
    {
        SceneObject.SetActive(research != null);
        // The icon is looked up only when the research changes. If no upgrade is found for it, the
        // former sprite stays.
        if (research != null && research != m_upgrade && UpgradesHelper.FindUpgrade(research.Upgrade) is { } upgrade)
            m_icon.SpriteName = UpgradesHelper.IconOf(UpgradesHelper.OwnerOf(upgrade));
        // OnClick takes this as not null, which holds while the icon can be clicked, since a null
        // research deactivates the object.
        m_upgrade = research;
        if (research == null)
            return;
        m_time.Text = GUIUtils.FormatLocalizedTime(UpgradesHelper.SecondsLeft(research));
        m_progress.Value = UpgradesHelper.PartDone(research);
        // Both must be above zero: a discount that brings the final cost down to 0 shows no sale
        // sign.
        m_sale.SetActive(UpgradeAccelerationHelper.GetAccelerationCost(research) is { Discount: > 0, FinalCost: > 0 });
    }

    private void OnClick()
    {
        if (UpgradesHelper.GetUpgradeLocation(m_upgrade!.Upgrade) is { } place)
            GUIMainWindowHelper.SelectMainMenu(place);
    }
}
