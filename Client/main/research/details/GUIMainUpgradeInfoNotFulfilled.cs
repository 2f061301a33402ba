/*
 * Shows what a level that isn't begun costs and requires, and starts it. Show fills the price and
 * time, then the list of requirements, and hands that list to the buy button. The button doesn't
 * just refuse: a click on it makes the missing rank or research blink, or gives a hint, and only
 * when nothing stands in the way is the level passed to Research.Learn. A click on a required
 * level leads to its slot in the upgrades window.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Price and time of a level, what it needs first, and the button that begins it.</summary>
public sealed class GUIMainUpgradeInfoNotFulfilled : SceneComponent
{
    private const int TimeHintText = 710, ShorterText = 2179;

    [FromTemplate] private UILabel m_labelPrice = null!, m_labelTime = null!, m_labelTimeOld = null!;
    [FromTemplate] private GUIHintable m_timeHint = null!;
    [FromTemplate] private GUIMainUpgradeRequiredUpgradesReconstructor m_requiredUpgrades = null!;
    [FromTemplate] private GUIMainActionUpgradeBuy m_buyAction = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    /// <param name="level">Null hides the panel.</param>
    public void Show(UpgradeLevel? level)
    {
        SceneObject.SetActive(level != null);
        if (level == null)
            return;
        m_labelPrice.Text = level.CostC.ToString();
        // Too few credits change only the colour here; the button's grey look depends on rank,
        // required research and free places.
        m_labelPrice.Color = MainUI.Player.Credits < level.CostC ? Colors.TooDear : Color.White;
        ShowTime(level.Time, UpgradesHelper.DurationOf(level));
        m_requiredUpgrades.Initiate(level);
        // The button gets the list of requirements so that a refused click can make the missing
        // entry blink there.
        m_buyAction.Initiate(level, m_requiredUpgrades);
        m_tutorialAnchor.Initiate("upgrades_button_start_" + level.Id);
    }

    /// <summary>
    /// The old time and the hint about the pack's end appear only if the current time is really
    /// shorter. With 3600 usual and 1800 current both times are shown; with 3600 and 3600 the old
    /// label is emptied and the usual hint set.
    /// </summary>
    private void ShowTime(int usual, int current)
    {
        m_labelTime.Text = GUIUtils.FormatLocalizedTime(current);
        m_labelTimeOld.Text = current < usual ? GUIUtils.FormatLocalizedTime(usual) : "";
        m_timeHint.SetReplacer(current < usual
            ? Texts.Format(ShorterText, GUIUtils.FormatLocalizedTime(MainUI.SecondsUntil(ClientMainContext.UpgradeConfiguration.DtPackEnd)))
            : Texts.Get(TimeHintText));
    }
}

/// <summary>What a level still needs: other research, and a rank. It is hidden when nothing is missing.</summary>
public sealed class GUIMainUpgradeRequiredUpgradesReconstructor : SceneComponent
{
    private const int RankText = 738;

    [FromTemplate] private GUIMainUpgradeRequiredUpgrade[] m_upgradeItems = null!;
    [FromTemplate] private UILabel m_labelNoLevel = null!;
    [FromTemplate] private SceneObject m_noLevel = null!;
    [FromTemplate] private Tween m_tweenLevel = null!;
    [FromTemplate] private UISprite m_rankIcon = null!, m_rankIconAdd = null!;
    [FromTemplate] private UITable m_table = null!;

    private UpgradeLevel m_upgradeLevel = null!;

    public void Initiate(UpgradeLevel level)
    {
        m_upgradeLevel = level;
        // Hidden exactly when the rank suffices and no research is missing, the same test by which
        // the buy button lets a click through.
        SceneObject.SetActive(!UpgradesHelper.IsUpgradeAvailable(level));
        var missing = UpgradesHelper.MissingFor(level).ToList();
        // The lines are fixed in the template. With four lines and two missing levels, the indexes
        // 2 and 3 give null, which hides those lines.
        foreach (var (index, item) in m_upgradeItems.Index())
            item.Initiate(missing.ElementAtOrDefault(index));
        m_noLevel.SetActive(UpgradesHelper.IsRankTooLow(level));
        m_labelNoLevel.Text = Texts.Expand(level.ContribRank.Name);
        GUIUtils.SetSpriteRank(MainUI.Player.Fraction, level.ContribRank, m_rankIcon, m_rankIconAdd, 1);
        // Comes last, since the lines switched on and off above decide how the table has to be
        // laid out.
        m_table.Reposition();
    }

    public void BlinkLevel()
    {
        // Without the reset, a second click would not replay the tween from its start.
        m_tweenLevel.ResetToBeginning();
        m_tweenLevel.Play();
    }

    /// <summary>
    /// All lines are asked; those without a level skip it themselves.
    /// </summary>
    public void TryToBlink() => Array.ForEach(m_upgradeItems, item => item.Blink());

    private void OnNoLevelClick() =>
        MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankText, Texts.Expand(m_upgradeLevel.ContribRank.Str)), m_upgradeLevel.ContribRank);
}

/// <summary>Another level that has to be there first. A click shows where it is researched.</summary>
public sealed class GUIMainUpgradeRequiredUpgrade : SceneComponent
{
    private const int NeededText = 728;

    /// <summary>
    /// Optional, because the line may stand outside the upgrades window; a click then gives only
    /// the hint.
    /// </summary>
    [FromTemplate(Optional = true)] private GUIMainUpgradesWindow? m_upgradeWindow;
    [FromTemplate] private UILabel m_labelName = null!, m_levelRequired = null!;
    [FromTemplate] private UISprite m_iconUpgrade = null!;
    [FromTemplate] private Tween m_tweenRequired = null!;

    private UpgradeLevel? m_upgradeLevel;

    /// <param name="level">Null hides the line.</param>
    public void Initiate(UpgradeLevel? level)
    {
        m_upgradeLevel = level;
        SceneObject.SetActive(level != null);
        if (level == null)
            return;
        (m_labelName.Text, m_levelRequired.Text) = (Texts.Expand(level.Name), level.Stage.ToString());
        // Relies on the level belonging to a known unit or building, for its icon is that of the
        // slot it is found in.
        m_iconUpgrade.SpriteName = UpgradesHelper.FindUpgrade(level)!.Icon;
    }

    public void Blink()
    {
        if (m_upgradeLevel == null)
            return;
        m_tweenRequired.ResetToBeginning();
        m_tweenRequired.Play();
    }

    private void OnClick()
    {
        // The level can't be null here, as a line without one is hidden and so gets no click.
        MainUI.Hint(Texts.Get(NeededText));
        if (m_upgradeWindow != null)
            m_upgradeWindow.BlinkSlotOf(m_upgradeLevel!);
    }
}

/// <summary>Begins the research of a level, or shows what it still needs.</summary>
public sealed class GUIMainActionUpgradeBuy : SceneComponent
{
    private const int SearchingText = 1954, BusyText = 2231, SecondPlaceText = 1687;

    private UpgradeLevel m_upgradeLevel = null!;
    private GUIMainUpgradeRequiredUpgradesReconstructor m_required = null!;

    /// <summary>
    /// While the second place isn't available to the player, a further line of text is added to the
    /// hint.
    /// </summary>
    private static string Busy => Texts.Get(BusyText) + (ClientMainContext.SecondUpgradeAvailability ? "" : "\n" + Texts.Get(SecondPlaceText));

    public void Initiate(UpgradeLevel level, GUIMainUpgradeRequiredUpgradesReconstructor required)
    {
        (m_upgradeLevel, m_required) = (level, required);
        // Grey is only a look: OnClick still runs, to explain what is missing. It is set once
        // here, while OnClick tests everything anew.
        GetComponent<UIButton>()!.IsGreyed = !UpgradesHelper.IsUpgradeAvailable(level) || UpgradesHelper.IsAnotherUpgradeInProgress;
    }

    private void OnClick()
    {
        // The order matters. A low rank also makes the level unavailable, so it is tested first;
        // when the second test fails, only other research can be missing, and the lines to blink
        // are there.
        if (UpgradesHelper.IsRankTooLow(m_upgradeLevel))
            m_required.BlinkLevel();
        else if (!UpgradesHelper.IsUpgradeAvailable(m_upgradeLevel))
            m_required.TryToBlink();
        else if (UpgradesHelper.IsAnotherUpgradeInProgress)
            MainUI.Hint(Busy);
        else if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else
            MainUI.Screen.Research.Learn(m_upgradeLevel);
    }
}
