/*
 * Lets the player pick a building level from a row of buttons, where a button's place in the array
 * is its level, counted from 0. Show must run before SelectButton, because it stores the
 * availability that decides whether a button pulses and what a click does. A click on a reachable
 * level goes to the building page, which calls SelectButton in turn, so a button never marks
 * itself.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Chooses the level that a building is explained at. With a single one there is nothing to choose.</summary>
public sealed class GUIMainUpgradeBuildingLevelsPanel : SceneComponent
{
    [FromTemplate] private GUIMainUpgradeBuildingLevelButton[] m_buttons = null!;

    public void Show(BuildingType building)
    {
        SceneObject.SetActive(building.Levels.Count > 1);
        foreach (var (level, button) in m_buttons.Index())
            button.Show(building, level);
    }

    public void SelectButton(int level)
    {
        foreach (var (index, button) in m_buttons.Index())
            button.Select(index == level);
    }
}

/// <summary>A level; it pulses while it waits for its research, and is dim while the player can't reach it.</summary>
public sealed class GUIMainUpgradeBuildingLevelButton : SceneComponent
{
    private const int LevelText = 2261, ClosedText = 1589;

    [FromTemplate] private GUIMainBuildingInfo m_buildingInfo = null!;
    [FromTemplate] private UILabel label = null!;
    [FromTemplate] private SceneObject chosen = null!;
    [FromTemplate] private Tween m_tweenSelect = null!, m_tweenUpgrade = null!, m_tweenersAvailable = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private int m_level;
    private sbyte m_available;

    public void Show(BuildingType building, int level)
    {
        SceneObject.SetActive(level < building.Levels.Count);
        // There may be more buttons than levels. The spare ones stop here, as Levels has no entry
        // for them.
        if (level >= building.Levels.Count)
            return;
        (m_level, m_available) = (level, building.Levels[level].Available);
        label.Text = Texts.Format(LevelText, level + 1);
        // The anchor counts from 1: index 0 of building 7 gives upgrades_building_7_lvl_1.
        m_tutorialAnchor.Initiate($"upgrades_building_{building.Id}_lvl_{level + 1}");
        m_tweenersAvailable.Play(m_available == BuildingLevelType.NOT_AVAILABLE);
    }

    public void Select(bool isSelected)
    {
        // Read before chosen changes, so that the animation plays on a fresh choice and not on
        // each refresh.
        if (isSelected && !chosen.ActiveSelf)
            m_tweenSelect.Play();
        chosen.SetActive(isSelected);
        // Stopped in every case first, then started only for an AVAILABLE level that isn't
        // selected.
        m_tweenUpgrade.ResetToBeginning();
        m_tweenUpgrade.Enabled = false;
        if (!isSelected && m_available == BuildingLevelType.AVAILABLE)
            m_tweenUpgrade.Play();
    }

    private void OnClick()
    {
        if (m_available == BuildingLevelType.NOT_AVAILABLE)
            MainUI.Hint(Texts.Get(ClosedText));
        else
            m_buildingInfo.SelectLevel(m_level);
    }
}
