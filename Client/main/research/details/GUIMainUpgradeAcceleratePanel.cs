/*
 * Prices the early end of a running research and carries the purchase through. UpdateContent works
 * the cost out anew from the time left and hands it to the gold button that is shown. A click then
 * takes two steps: a first request fetches the server's price, and a second one confirms it, at
 * once if that price is 0, otherwise after the player's OK. Initiate has to come first, because
 * the buttons name the level kept there in both requests. The price on the button is worked out
 * here, while the dialog shows the gold from the server's answer.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>What it costs to end a research at once.</summary>
/// <param name="Discount">In percent.</param>
public readonly record struct UpgradeAccelerationCost(int InitialCost, int Discount, int FinalCost);

public static class UpgradeAccelerationHelper
{
    private const int FailedText = 1880;

    /// <summary>No service here shows advertisements. One that does would offer its own.</summary>
    public static bool CanAccelerateForAds => false;

    /// <summary>
    /// The result always holds both prices, so a caller needs no case for a missing discount:
    /// without one, the initial and the final cost are the same.
    /// </summary>
    public static UpgradeAccelerationCost GetAccelerationCost(NewUpgradeLevel research)
    {
        // A finish that has already passed counts as 0 seconds, so the price is never asked for a
        // negative time.
        var left = Math.Max(0, MainUI.SecondsUntil(research.Finish));
        // The divider is that of this very research, 1 unless it was begun with the quick start
        // bonus, so a shortened research is priced by its own pace.
        var price = CalcCommon.calcUpgradeRushPrice(left, UpgradesHelper.DividerOf(research));
        var discount = ClientMainContext.SaleConfiguration.UpgradeRushDiscount;
        // Anything below 1 percent is handed on as exactly 0, and UpdateCost relies on that to
        // tell the plain price from the reduced one.
        return discount < 1 ? new(price, 0, price) : new(price, discount, CalcCommon.calcUpgradeDiscountPrice(price, discount));
    }

    public static void ShowMessageAccelerationFailed() => MainUI.Fail(Texts.Get(FailedText));
}

/// <summary>The ways to end a research earlier: for gold alone, or for gold and by an advertisement.</summary>
public sealed class GUIMainUpgradeAcceleratePanel : SceneComponent
{
    [FromTemplate] private GUIMainActionUpgradeAccelerate m_upgradeAccelerateBig = null!, m_upgradeAccelerateSmall = null!;
    [FromTemplate] private GUIMainActionUpgradeAccelerateAds m_upgradeAccelerateAds = null!;

    public void Initiate(UpgradeLevel level)
    {
        m_upgradeAccelerateBig.Initiate(level);
        m_upgradeAccelerateSmall.Initiate(level);
    }

    /// <summary>
    /// Runs on every update of the panel in progress, so whatever it calls has to bear being
    /// repeated with unchanged values.
    /// </summary>
    public void UpdateContent(NewUpgradeLevel research)
    {
        var cost = UpgradeAccelerationHelper.GetAccelerationCost(research);
        // An advertisement is offered only beside a real price: once the final cost is 0, the big
        // button stands alone.
        var hasTwo = cost.FinalCost > 0 && UpgradeAccelerationHelper.CanAccelerateForAds;
        // One of the two gold buttons is shown, never both, and only that one gets the cost below;
        // the labels of the hidden one stay as they were.
        m_upgradeAccelerateBig.SetActive(!hasTwo);
        m_upgradeAccelerateSmall.SetActive(hasTwo);
        m_upgradeAccelerateAds.SetActive(hasTwo);
        (hasTwo ? m_upgradeAccelerateSmall : m_upgradeAccelerateBig).UpdateCost(cost);
        m_upgradeAccelerateAds.UpdateTime(UpgradesHelper.SecondsLeft(research));
    }
}

/// <summary>Ends a research for gold; the last minutes are free.</summary>
public sealed class GUIMainActionUpgradeAccelerate : SceneComponent
{
    private const int HurryText = 42041, NoGoldText = 42111, SearchingText = 1954;

    [FromTemplate] private UILabel m_costLabel = null!, m_newPriceLabel = null!, m_oldPriceLabel = null!, m_discountLabel = null!;
    [FromTemplate] private SceneObject m_freeIndicator = null!, m_notFreeObject = null!, m_notFreeDiscountObject = null!;
    [FromTemplate] private Tween m_tweenZero = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private UpgradeLevel m_upgradeLevel = null!;
    /// <summary>
    /// Set only while the question about the price is open; OnDisabled uses it to close that
    /// dialog.
    /// </summary>
    private IGUIManagedWindowHandle? m_accelerationDialogHandle;
    /// <summary>
    /// Whether the last cost shown was 0. Costs arrive on every update, and this lets the tween
    /// play only at the change to free.
    /// </summary>
    private bool m_isZero;

    /// <summary>
    /// Clearing the flag lets a level that is free from the start play the tween at its first cost.
    /// </summary>
    public void Initiate(UpgradeLevel level)
    {
        (m_upgradeLevel, m_isZero) = (level, false);
        m_tutorialAnchor.Initiate("upgrades_button_accelerate_" + level.Id);
    }

    /// <summary>
    /// One of three looks is chosen. A cost of (100, 20, 80) shows 80 as the new price, 100 as the
    /// old one and "-20%"; (80, 0, 80) shows the plain price; a final cost of 0 shows the free
    /// sign, whatever the discount is.
    /// </summary>
    public void UpdateCost(UpgradeAccelerationCost cost)
    {
        m_costLabel.Text = m_newPriceLabel.Text = cost.FinalCost.ToStringNoGc();
        (m_oldPriceLabel.Text, m_discountLabel.Text) = (cost.InitialCost.ToStringNoGc(), $"-{cost.Discount}%");
        var isZero = cost.FinalCost == 0;
        m_freeIndicator.SetActive(isZero);
        m_notFreeObject.SetActive(!isZero && cost.Discount == 0);
        m_notFreeDiscountObject.SetActive(!isZero && cost.Discount > 0);
        // Only the step from a price to 0 plays it; without the second test it would start again
        // at every update.
        if (isZero && !m_isZero)
            m_tweenZero.Play();
        m_isZero = isZero;
    }

    /// <summary>What it asks has no meaning any more when the research has ended.</summary>
    protected override void OnDisabled()
    {
        // Without an open question there is nothing to close, and without a screen there is no
        // dialog window to close it on.
        if (m_accelerationDialogHandle == null || ClientMainContext.Screen == null)
            return;
        MainUI.Screen.DialogWindow.Close(m_accelerationDialogHandle);
        m_accelerationDialogHandle = null;
    }

    /// <summary>
    /// Only asks for the price; nothing is bought yet. A search for a match refuses the click with
    /// a hint, and a click after the research has ended does nothing.
    /// </summary>
    private void OnClick()
    {
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else if (UpgradesHelper.IsUpdgradeLevelInProgress(m_upgradeLevel))
            MainUI.Ask<AccelerateUpgradeAnswer>(
                new AccelerateUpgradeRequest { Upgrade = m_upgradeLevel }, MainUI.OptionalWithRing, OnMessageUpgradeAccelerationAnswerReceived,
                UpgradeAccelerationHelper.ShowMessageAccelerationFailed);
    }

    /// <summary>
    /// Lack of gold is tested first, as it has a dialog of its own that leads to the shop. Only
    /// then does a missing confirmation count as a failure. A price of 0 needs no question and goes
    /// straight on.
    /// </summary>
    private void OnMessageUpgradeAccelerationAnswerReceived(AccelerateUpgradeAnswer answer)
    {
        if (answer.Status == AccelerateUpgradeAnswer.STATUS_NOT_ENOUGH_MONEY)
            MainUI.Screen.DialogWindow.Show(Texts.Get(NoGoldText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroError, BuyMoneyDialogAction);
        else if (!answer.Confirm)
            Report(answer);
        else if (answer.Gold == 0)
            Confirm();
        else
            m_accelerationDialogHandle = MainUI.Screen.DialogWindow.Show(
                Texts.Format(HurryText, answer.Gold), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, AccelerationDialogAction);
    }

    /// <summary>That it has just ended by itself is no failure.</summary>
    private static void Report(AccelerateUpgradeAnswer answer)
    {
        var text = "The server has not confirmed upgrade acceleration (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")";
        // These two statuses leave only a warning in the log; any other one is logged as an error
        // and also shown to the player.
        if (answer.Status is AccelerateUpgradeAnswer.STATUS_UPGRADE_IS_COMPLETE_ALREADY or AccelerateUpgradeAnswer.STATUS_MATCHED_TO_BATTLE)
        {
            SCDebug.Warning(text);
            return;
        }
        SCDebug.Error(text);
        UpgradeAccelerationHelper.ShowMessageAccelerationFailed();
    }

    private void AccelerationDialogAction(GUIDialogWindowActionArgs answer)
    {
        // Dropped for either answer, so that OnDisabled doesn't try to close a dialog that has
        // been answered.
        m_accelerationDialogHandle = null;
        if (answer.Result == GUIDialogWindowResult.Ok)
            Confirm();
    }

    private static void BuyMoneyDialogAction(GUIDialogWindowActionArgs answer)
    {
        if (answer.Result == GUIDialogWindowResult.Ok)
            GUIMainWindowHelper.SelectMainMenu("shop;cash");
    }

    private void Confirm()
    {
        // Checked again, because the research may have ended between the server's price and the
        // player's OK; then nothing is sent.
        if (UpgradesHelper.IsUpdgradeLevelInProgress(m_upgradeLevel))
            MainUI.Ask<UpgradeNotification>(
                new ConfirmAccelerateUpgradeRequest { Upgrade = m_upgradeLevel }, MainUI.OptionalWithRing, _ => { },
                UpgradeAccelerationHelper.ShowMessageAccelerationFailed);
    }
}

/// <summary>Says how much time the next advertisement would save.</summary>
public sealed class GUIMainActionUpgradeAccelerateAds : SceneComponent
{
    [FromTemplate] private UILabel m_timerLabel = null!;

    public void UpdateTime(int timeLeft) => m_timerLabel.Text = "-" + GUIUtils.FormatLocalizedTime1Component(CalcCommon.calcAdsUpgradeAcceleration(timeLeft));
}
