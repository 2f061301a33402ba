/*
 * Draws one slot from the upgrade and level that its anchor passes in, and is filled again at each
 * redraw. Progress is asked of UpgradesHelper every time; only the last selection is remembered,
 * to notice when it changes. A click leaves the slot as it is and names its anchor to the window
 * as the active one.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>A slot of a tree: its next level with its price, or that it runs, is done or still locked.</summary>
public sealed class GUIMainUpgradeItem : SceneComponent
{
    private const int DoneText = 670, LockedText = 672, RunningText = 42048;
    private const int ChosenTweens = 1, BlinkTweens = 5;

    [FromTemplate] private GUIMainUpgradesWindow m_upgradeWindow = null!;
    [FromTemplate] private UILabel name = null!, about = null!, m_normalPositionValue = null!, m_normalPriceValue = null!, state = null!;
    [FromTemplate] private UISprite m_normalIcon = null!, chosen = null!;
    [FromTemplate] private SceneObject m_priceObject = null!, m_lockedObject = null!, m_completeObject = null!, running = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private UpgradeLevel m_activeUpgradeLevel = null!;
    private bool m_isSelected;

    private bool IsActiveLevelCompleted => UpgradesHelper.IsCompleted(m_activeUpgradeLevel);

    /// <summary>
    /// Doesn't ask whether the level is running, so ShowState has to check that itself.
    /// </summary>
    private bool IsActiveLevelLocked => !IsActiveLevelCompleted && !UpgradesHelper.IsUpgradeAvailable(m_activeUpgradeLevel);

    public void Initiate(Upgrade upgrade, UpgradeLevel level, bool isSelected)
    {
        m_activeUpgradeLevel = level;
        (name.Text, about.Text, m_normalIcon.SpriteName) = (Texts.Expand(upgrade.Name), Texts.Expand(level.Desc), upgrade.Icon);
        m_normalPositionValue.Text = $"{UpgradesHelper.CountCompleted(upgrade)}/{upgrade.Levels.Length}";
        m_normalPriceValue.Text = level.CostC.ToString();
        // The prefix keeps a unit's upgrade and a building's upgrade with the same id apart: id 7
        // becomes "upgrades_u_slot_7" or "upgrades_b_slot_7".
        m_tutorialAnchor.Initiate((upgrade is UpgradeUnit ? "upgrades_u_slot_" : "upgrades_b_slot_") + upgrade.Id);
        ShowState();
        chosen.SetActive(isSelected);
        // Plays only on the change from unchosen to chosen, so redrawing a chosen slot doesn't
        // restart the animation. The field must be updated after this test.
        if (isSelected && !m_isSelected)
            Play(ChosenTweens);
        m_isSelected = isSelected;
    }

    /// <summary>Steps back while another slot is chosen.</summary>
    public void MakeShaded(bool isShaded) => GetComponent<Tween>()!.Play(isShaded);

    /// <summary>
    /// Lights the slot without touching m_isSelected, so the window is asked at the end to select
    /// its active anchor again. The listener is added for one run, or repeated blinks would pile up
    /// calls.
    /// </summary>
    public void Blink()
    {
        MakeShaded(false);
        chosen.SetActive(true);
        Play(BlinkTweens).AddFinished(FinishBlink, once: true);
    }

    private void FinishBlink() => m_upgradeWindow.SelectActiveAnchorAgain();

    private void ShowState()
    {
        var isRunning = UpgradesHelper.GetActiveUpgrade(m_activeUpgradeLevel) != null;
        // The order decides: done wins over running, and running over locked. An empty text means
        // the level can be bought, and the next line shows the price on exactly that condition.
        state.Text = IsActiveLevelCompleted ? Texts.Get(DoneText) : isRunning ? Texts.Get(RunningText) : IsActiveLevelLocked ? Texts.Get(LockedText) : "";
        m_priceObject.SetActive(state.Text == "");
        m_lockedObject.SetActive(IsActiveLevelLocked && !isRunning);
        m_completeObject.SetActive(IsActiveLevelCompleted);
        running.SetActive(isRunning);
    }

    /// <summary>
    /// Needs at least one tween in the group, since the first is returned; a listener added to it
    /// hears that tween's end, not the whole group's.
    /// </summary>
    private Tween Play(int group)
    {
        var tweens = Array.FindAll(GetComponentsInChildren<Tween>(true), tween => tween.Group == group);
        foreach (var tween in tweens)
        {
            tween.ResetToBeginning();
            tween.Play();
        }
        return tweens[0];
    }

    private void OnClick() => m_upgradeWindow.ActiveUpgradeAnchor = GetComponentInParent<GUIMainUpgradeAnchor>();
}
