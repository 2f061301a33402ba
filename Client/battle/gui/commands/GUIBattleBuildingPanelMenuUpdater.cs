/*
 * Shows the command buttons of the selected building and keeps them current while it stays
 * selected. EnterMenu lets go of the previous building, subscribes to OnChanged of the new one and
 * calls ShowButtons, which then runs again on each change. A button appears only if the building's
 * own state and the matching flag in BattleUISwitcher both allow it. Reset and OnDestroyed go
 * through Unbind, so no more than one building is subscribed at a time. The action classes at the
 * end pass their clicks on to a layout or to the selection.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The commands of the selected own building, as far as the mission allows them.</summary>
public class GUIBattleBuildingPanelMenuUpdater : GUIBattleUpdater
{
    [FromTemplate] private SceneObject m_panelBuildingMenu = null!;
    [FromTemplate] private Tween m_appearance = null!;
    [FromTemplate] private UILayout m_buttons = null!;
    [FromTemplate] private SceneObject m_buttonSetRallyPoint = null!;
    [FromTemplate] private GUIBattleBuildingSpecButtonUpgrade m_buttonUpgrade = null!;
    [FromTemplate] private GUIBattleBuildingSpecButtonRepair m_buttonRepair = null!;
    [FromTemplate] private GUIBattleBuildingOrderButton m_buttonUnit1 = null!;
    [FromTemplate] private GUIBattleBuildingOrderButton m_buttonUnit2 = null!;
    [FromTemplate] private GUIBattleBuildingOrderButton m_buttonUnit3 = null!;
    [FromTemplate] private SceneObject m_buttonRemove = null!;

    /// <summary>
    /// The building whose OnChanged is subscribed, or null. Field and subscription must change
    /// together, as EnterMenu and Unbind do.
    /// </summary>
    private ClientBuilding? m_building;

    private static BattleUISwitcher Switcher => Hud.Screen.UISwitcher;

    public void EnterMenu(ClientBuilding? building)
    {
        // Entering the same building again changes nothing: no second subscription and no replay
        // of the appearance.
        if (ReferenceEquals(building, m_building))
            return;
        Reset();
        if (building == null)
            return;
        m_building = building;
        building.OnChanged += OnBuildingChanged;
        ShowButtons(building);
        m_appearance.ResetAndPlay();
        // Looks for a queued unit that lacks control points, leaving out the entry at
        // TrainingQueueIndex: with index 0 and three entries, 1 and 2 are tested. This happens on
        // entering only, so later changes to the queue don't cause a blink.
        if (building.UnitTrainingQueue.Where((entry, i) => i != building.TrainingQueueIndex && Training.AreControlPointsShort(entry.Prototype)).Any())
            Hud.GUI2D.BattleIndicators.ControlPoints.Blink();
    }

    public void Reset()
    {
        Unbind();
        m_panelBuildingMenu.SetActive(false);
        m_buttonRemove.SetActive(false);
    }

    public void HighLightUpgrade() => m_buttonUpgrade.HighLight();

    protected override void OnDestroyed() => Unbind();

    private void Unbind()
    {
        // Compared by reference, so that an overloaded equality on ClientBuilding can't leave the
        // handler attached.
        if (!ReferenceEquals(m_building, null))
            m_building.OnChanged -= OnBuildingChanged;
        m_building = null;
    }

    /// <summary>
    /// The kind of change is ignored and all the buttons are worked out anew.
    /// </summary>
    private void OnBuildingChanged(ClientBuilding building, ClientBuildingChanges changes) => ShowButtons(building);

    private void ShowButtons(ClientBuilding building)
    {
        bool isQuest = building.Prototype.Category == BuildingType.BU_CATEGORY_QUEST;
        bool isHeadquarters = building.Prototype.Type == BuildingType.BU_TYPE_HQ;
        bool isActive = (building.States & ClientBuildingStates.Active) != 0;
        m_panelBuildingMenu.SetActive(true);
        // Quest buildings can't be removed, upgraded or repaired, whereas the headquarters only
        // lacks removal. Removing and setting a rally point don't need the Active state, unlike
        // the other commands.
        m_buttonRemove.SetActive(Switcher.ButtonBuildingRemove && !isQuest && !isHeadquarters);
        // The headquarters needs no leave from IsRallyPointAllowed, but a dead building can't
        // rally, whatever its type.
        bool mayRally = !building.IsDead && (isHeadquarters || ClientBuildingHelper.IsRallyPointAllowed(building));
        m_buttonSetRallyPoint.SetActive(Switcher.ButtonBuildingRallypoint && mayRally);
        ShowUpgrade(building, isActive && !isQuest && Switcher.ButtonBuildingUpgrade);
        m_buttonRepair.SceneObject.SetActive(isActive && !isQuest && Switcher.ButtonBuildingRepair);
        m_buttonRepair.Initiate(building);
        bool trains = isActive && building.PrototypeLevel.Barracks != null;
        ShowUnit(m_buttonUnit1, building, 0, trains && Switcher.ButtonBuildingOrderUnit1);
        ShowUnit(m_buttonUnit2, building, 1, trains && Switcher.ButtonBuildingOrderUnit2);
        ShowUnit(m_buttonUnit3, building, 2, trains && Switcher.ButtonBuildingOrderUnit3);
        // Comes last, when the visibility of each button is settled, so that the layout works with
        // the final set.
        m_buttons.Reposition();
    }

    private void ShowUpgrade(ClientBuilding building, bool isAllowed)
    {
        BuildingLevelType? next = building.PrototypeLevelNext;
        // Needs a next level that is RESEARCHED and a building with no process under way. With no
        // next level the comparison is false, which is why next can be taken as not null below.
        bool isShown = isAllowed && next?.Available == BuildingLevelType.RESEARCHED && building.ProcessState == ClientBuildingProcessState.None;
        m_buttonUpgrade.SceneObject.SetActive(isShown);
        if (isShown)
            m_buttonUpgrade.Initiate(building, building.PrototypeLevel, next!);
    }

    private static void ShowUnit(GUIBattleBuildingOrderButton button, ClientBuilding building, int index, bool isAllowed)
    {
        // The unit comes from PrototypeLevelLast, not from the current level, so the button is
        // also given the result of GetAvailableOnLevel. An index beyond the list gives null and
        // hides the button: with two units, the third button stays off.
        UnitType? type = isAllowed ? building.PrototypeLevelLast.Barracks?.ElementAtOrDefault(index) : null;
        button.SceneObject.SetActive(type != null);
        if (type != null)
            button.Initiate(building, type, ClientBuildingHelper.GetAvailableOnLevel(building, type));
    }
}

/// <summary>A button whose caption is a text of the player's language.</summary>
public abstract class GUIBattleCaptionedAction : SceneComponent
{
    [FromTemplate(Optional = true)] private UILabel? m_BtnLabel;

    protected abstract string Caption { get; }

    /// <summary>
    /// The caption is read once, on creation, so a derived Caption must be available by then and
    /// later changes to it don't reach the label.
    /// </summary>
    protected override void OnCreated()
    {
        if (m_BtnLabel != null)
            m_BtnLabel.Text = Caption;
    }
}

public class GUIBattleActionBuildingRemove : GUIBattleCaptionedAction
{
    private const int RemoveText = 110025;

    protected override string Caption => Texts.Get(RemoveText);

    public void OnClick() => Hud.Layouts.BuildingRemove.Activate();
}

public class GUIBattleActionBuildingSpecRallyPointSet : GUIBattleCaptionedAction
{
    private const int RallyPointText = 110026;

    protected override string Caption => Texts.Get(RallyPointText);

    public void OnClick() => Hud.Layouts.BuildingRallyPointSet.Activate();
}

public class GUIBattleActionCloseBuildingContextMenu : SceneComponent
{
    /// <summary>
    /// Leaves the panel itself alone and only clears the selection.
    /// </summary>
    public void OnClick() => Hud.Selection.ClearSelection();
}
