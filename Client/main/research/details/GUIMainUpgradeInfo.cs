/*
 * Fills the details of one line of research and shows one of three panels, chosen by the state of
 * the level that is next in it. Its buttons take back the last level or all of them, and for
 * testers apply a whole set; each goes through the shared Research object. Initiate has to run
 * before ReInitiate and the buttons, as they all work on the upgrade it keeps. The view doesn't
 * follow changes by itself: ReInitiate must be called after them.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>All about the chosen slot: what its next level brings, what it takes, and how far it is.</summary>
public sealed class GUIMainUpgradeInfo : SceneComponent
{
    private const int TakeBackText = 42042, TakeBackAllText = 42043, NeededByOthersText = 42047;

    [FromTemplate] private UILabel m_labelName = null!, m_labelOwner = null!, m_labelDescriptionUpgradeLevel = null!, m_labelUpgradePosition = null!;
    [FromTemplate] private UISprite m_iconUpgrade = null!;
    [FromTemplate] private SceneObject m_completedPanel = null!;
    [FromTemplate] private GUIMainUpgradeInfoNotFulfilled m_notFilfilledPanel = null!;
    [FromTemplate] private GUIMainUpgradeInfoInProgress m_inProgressPanel = null!;
    [FromTemplate] private SceneObject m_degradeAction = null!, m_degradeAllAction = null!, m_templateAction = null!;

    private Upgrade m_upgrade = null!;

    private static ResearchPushes Research => MainUI.Screen.Research;

    public void Initiate(Upgrade upgrade)
    {
        m_upgrade = upgrade;
        SceneObject.SetActive(true);
        // The first level not yet completed, or the last if all are. With one of three done this
        // is the second, and the position reads "1/3"; the state can be Completed only when the
        // whole line is done.
        var level = UpgradesHelper.CalculateActiveUpgradeLevel(upgrade);
        (m_labelName.Text, m_iconUpgrade.SpriteName) = (Texts.Expand(upgrade.Name), upgrade.Icon);
        (m_labelOwner.Text, m_labelDescriptionUpgradeLevel.Text) = (UpgradesHelper.NameOf(UpgradesHelper.OwnerOf(upgrade)), Texts.Expand(level.Desc));
        m_labelUpgradePosition.Text = $"{UpgradesHelper.CountCompleted(upgrade)}/{upgrade.Levels.Length}";
        var state = UpgradesHelper.GetUpgradeLevelState(level);
        m_completedPanel.SetActive(state == ResearchState.Completed);
        // Both panels hide themselves on null, so passing the level only to the matching one
        // leaves a single panel visible.
        m_notFilfilledPanel.Show(state == ResearchState.NotFulfilled ? level : null);
        m_inProgressPanel.Show(state == ResearchState.InProgress ? level : null);
        m_degradeAction.SetActive(UpgradesHelper.CalculateLastUpgradeLevel(upgrade) != null);
        // Looks at all of the player's research with unit type 0, not just at this line, which is
        // the same group that ForgetAll(0) is called for.
        m_degradeAllAction.SetActive(MainUI.Player.Upgrades.Exists(known => known.UnitType == 0));
        m_templateAction.SetActive(ClientContext.IsTester);
    }

    /// <summary>After the player's research has changed.</summary>
    public void ReInitiate() => Initiate(m_upgrade);

    /// <summary>
    /// Relies on at least one level being completed: Initiate shows the button only then, so the
    /// last level is not null here.
    /// </summary>
    private void OnDegrade()
    {
        var last = UpgradesHelper.CalculateLastUpgradeLevel(m_upgrade)!;
        // A level can't go while another of the same owner that is completed or running names it
        // among its requirements. If the second level here is the last one done and a running
        // level of another slot needs it, the player gets the hint instead of the question.
        var isNeeded = UpgradesHelper.UpgradesOf(UpgradesHelper.OwnerOf(m_upgrade)).SelectMany(upgrade => upgrade.Levels)
            .Any(level => UpgradesHelper.GetUpgradeLevelState(level) != ResearchState.NotFulfilled && level.ContribUpl.Any(needed => needed.Id == last.Id));
        if (isNeeded || m_upgrade.Levels.Any(UpgradesHelper.IsUpdgradeLevelInProgress))
            MainUI.Hint(Texts.Get(NeededByOthersText));
        else
            MainUI.Confirm(Texts.Format(TakeBackText, last.CostC), () => Research.Forget(last));
    }

    private void OnDegradeAll()
    {
        // One running research, whoever its owner is, is enough to refuse.
        if (MainUI.Player.ActiveUpgrades.Count > 0)
            MainUI.Hint(Texts.Get(NeededByOthersText));
        else
            MainUI.Confirm(Texts.Get(TakeBackAllText), () => Research.ForgetAll(0));
    }

    /// <summary>For testers: this line of research, whole.</summary>
    private void OnTemplate() => Research.Apply(0, [.. m_upgrade.Levels.Concat(MainUI.Player.Upgrades.Where(level => level.UnitType == 0)).Select(level => level.Id).Distinct()]);
}
