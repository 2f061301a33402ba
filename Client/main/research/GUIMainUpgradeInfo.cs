/*
 * Runs the panel for one line of research. Initiate takes the line's current level and shows the
 * offer, the progress or the researched text, depending on its state; while the level runs,
 * OnUpdate keeps the time left and the price of hurrying current. The buttons first check what the
 * client already knows, mostly answering with a hint when something is in the way. After that, and
 * after a question where something is given up or paid, they act through ResearchPushes or a
 * request to the server.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>The next level of a line of research: what it brings, what it takes, and how far it is.</summary>
public sealed class GUIMainUpgradeInfo : SceneComponent
{
    private const int ResearchedText = 669, NeededText = 645, RankText = 738, SearchingText = 1954, BusyText = 2231, FreeText = 2253;
    private const int CancelText = 802, HurryText = 42041, TakeBackText = 42042, TakeBackAllText = 42043, NeededByOthersText = 42047;
    private const int NoGoldText = 100012, NoAnswerText = 1880;

    [FromTemplate] private UILabel m_labelName = null!, m_labelDescriptionUpgradeLevel = null!, m_labelAlreadyInvestigated = null!;
    [FromTemplate] private UISprite m_icon = null!, gold = null!;
    [FromTemplate] private SceneObject m_notFilfilledPanel = null!, m_inProgressPanel = null!;
    [FromTemplate] private UILabel m_labelPrice = null!, m_labelTime = null!, m_labelTimeOld = null!, m_requiredUpgrades = null!;
    [FromTemplate] private UILabel m_labelLeft = null!, m_labelHurry = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UIButton m_buyAction = null!, m_degradeAction = null!, m_degradeAllAction = null!, m_templateAction = null!;

    private Upgrade m_upgrade = null!;
    private UpgradeLevel m_upgradeLevel = null!;

    private static ResearchPushes Research => MainUI.Screen.Research;

    public void Initiate(Upgrade upgrade)
    {
        (m_upgrade, m_upgradeLevel) = (upgrade, UpgradesHelper.CurrentLevel(upgrade));
        var state = UpgradesHelper.GetUpgradeLevelState(m_upgradeLevel);
        (m_labelName.Text, m_icon.SpriteName) = (Texts.Expand(upgrade.Name), upgrade.Icon);
        m_labelDescriptionUpgradeLevel.Text = UpgradesHelper.NameOf(UpgradesHelper.OwnerOf(upgrade)) + "\n" + Texts.Expand(m_upgradeLevel.Desc);
        m_labelAlreadyInvestigated.Text = state == ResearchState.Completed ? Texts.Get(ResearchedText) : "";
        m_notFilfilledPanel.SetActive(state == ResearchState.NotFulfilled);
        m_inProgressPanel.SetActive(state == ResearchState.InProgress);
        if (state == ResearchState.NotFulfilled)
            ShowOffer();
        m_degradeAction.SetActive(UpgradesHelper.CountCompleted(upgrade) > 0);
        m_degradeAllAction.SetActive(MainUI.Player.Upgrades.Exists(level => level.UnitType == 0));
        m_templateAction.SetActive(ClientContext.IsTester);
        // Fills the time, the bar and the price at once; otherwise the values of the line shown
        // before could stay visible until the next frame.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        // The level is null until Initiate has run. If it isn't being researched, the progress
        // labels are left as they are.
        if (m_upgradeLevel == null || UpgradesHelper.GetActiveUpgrade(m_upgradeLevel) is not { } running)
            return;
        m_labelLeft.Text = GUIUtils.FormatLocalizedTime(UpgradesHelper.SecondsLeft(running));
        m_progressBar.Value = UpgradesHelper.PartDone(running);
        // A price of 0 hides the gold sign and shows the word for free in place of the number.
        var price = UpgradesHelper.GetAccelerationCost(running);
        gold.SetActive(price > 0);
        m_labelHurry.Text = price == 0 ? Texts.Get(FreeText) : price.ToString();
    }

    /// <summary>
    /// Only Ok runs onYes; any other answer drops the matter without a message.
    /// </summary>
    private static void Ask(string question, Action onYes) =>
        MainUI.Screen.DialogWindow.Show(question, GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                onYes();
        });

    private void ShowOffer()
    {
        m_labelPrice.Text = m_upgradeLevel.CostC.ToString();
        // Having exactly the price is enough: at a cost of 500, 499 credits give the warning
        // colour and 500 stay white.
        m_labelPrice.Color = MainUI.Player.Credits < m_upgradeLevel.CostC ? Colors.TooDear : Color.White;
        var duration = UpgradesHelper.DurationOf(m_upgradeLevel);
        m_labelTime.Text = GUIUtils.FormatLocalizedTime(duration);
        // The listed time appears beside the real one only if that is shorter. With 3600 listed
        // and 2700 needed both are shown; when they are equal this label is blank.
        m_labelTimeOld.Text = duration < m_upgradeLevel.Time ? GUIUtils.FormatLocalizedTime(m_upgradeLevel.Time) : "";
        var missing = UpgradesHelper.MissingFor(m_upgradeLevel).Select(level => $"{Texts.Expand(level.Name)} {level.Stage}").ToList();
        if (UpgradesHelper.IsRankTooLow(m_upgradeLevel))
            missing.Add(Texts.Format(RankText, Texts.Expand(m_upgradeLevel.ContribRank.Str)));
        // OnBuy reads this text again to learn whether something is missing, so it has to stay
        // empty when nothing is.
        m_requiredUpgrades.Text = missing.Count == 0 ? "" : $"{Texts.Get(NeededText)}\n{string.Join('\n', missing)}";
        m_buyAction.IsGreyed = missing.Count > 0;
    }

    private void OnBuy()
    {
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else if (UpgradesHelper.IsRankTooLow(m_upgradeLevel))
            MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankText, Texts.Expand(m_upgradeLevel.ContribRank.Str)), m_upgradeLevel.ContribRank);
        else if (m_requiredUpgrades.Text != "")
            MainUI.Hint(m_requiredUpgrades.Text);
        else if (UpgradesHelper.IsAnotherUpgradeInProgress)
            MainUI.Hint(Texts.Get(BusyText));
        else
            Research.Learn(m_upgradeLevel);
    }

    private void OnCancel() => Ask(Texts.Get(CancelText), () => MainUI.Send(new CancelUpgradeRequest { Upgrade = m_upgradeLevel }));

    /// <summary>
    /// The first of two steps: the server names the price, OnPrice has the player agree to it, and
    /// ConfirmHurry sends the request that carries it out. The price on the label is not used here.
    /// </summary>
    private void OnHurry() => MainUI.Ask<AccelerateUpgradeAnswer>(
        new AccelerateUpgradeRequest { Upgrade = m_upgradeLevel }, MainUI.OptionalWithRing, OnPrice, () => MainUI.Fail(Texts.Get(NoAnswerText)));

    private void OnPrice(AccelerateUpgradeAnswer answer)
    {
        // Tested before Confirm, so that the player is told about the lack of gold; other refusals
        // only reach the log.
        if (answer.Status == AccelerateUpgradeAnswer.STATUS_NOT_ENOUGH_MONEY)
            MainUI.Fail(Texts.Get(NoGoldText));
        else if (!answer.Confirm)
            SCDebug.Warning("The server has not confirmed upgrade acceleration (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")");
        else if (answer.Gold == 0)
            ConfirmHurry();
        else
            Ask(Texts.Format(HurryText, answer.Gold), ConfirmHurry);
    }

    /// <summary>It may have ended while the player was reading.</summary>
    private void ConfirmHurry()
    {
        if (UpgradesHelper.GetActiveUpgrade(m_upgradeLevel) != null)
            MainUI.Ask<UpgradeNotification>(new ConfirmAccelerateUpgradeRequest { Upgrade = m_upgradeLevel }, MainUI.OptionalWithRing, _ => { });
    }

    private void OnDegrade()
    {
        // Last throws if no level is completed. Initiate shows the button only when at least one
        // is.
        var last = m_upgrade.Levels.Last(UpgradesHelper.IsCompleted);
        // Looks through all lines of the same owner for a level, running or completed, that lists
        // this one as a requirement. If level 3 is the last one here and another line's running
        // level needs it, it can't be taken back.
        var isNeeded = UpgradesHelper.UpgradesOf(UpgradesHelper.OwnerOf(m_upgrade)).SelectMany(upgrade => upgrade.Levels)
            .Any(level => UpgradesHelper.GetUpgradeLevelState(level) != ResearchState.NotFulfilled && level.ContribUpl.Any(needed => needed.Id == last.Id));
        // Taking back is also refused while the level shown on this panel is being researched.
        if (isNeeded || UpgradesHelper.GetActiveUpgrade(m_upgradeLevel) != null)
            MainUI.Hint(Texts.Get(NeededByOthersText));
        else
            Ask(Texts.Format(TakeBackText, last.CostC), () => Research.Forget(last));
    }

    private void OnDegradeAll()
    {
        // A single running research, of whatever line, is enough to refuse.
        if (MainUI.Player.ActiveUpgrades.Count > 0)
            MainUI.Hint(Texts.Get(NeededByOthersText));
        else
            Ask(Texts.Get(TakeBackAllText), () => Research.ForgetAll(0));
    }

    /// <summary>For testers: this line of research, whole.</summary>
    private void OnTemplate() => Research.Apply(0, [.. m_upgrade.Levels.Concat(MainUI.Player.Upgrades.Where(level => level.UnitType == 0)).Select(level => level.Id).Distinct()]);
}
