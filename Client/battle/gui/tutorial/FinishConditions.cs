/*
 * Decides when a tutorial quest or one of its items is fulfilled. Initiate hands over the quest,
 * OnActivate and OnDeactivate enclose the time in which the condition counts, and Check gives the
 * answer in between. Many conditions just read the present state of the battle, while those for a
 * click or a window remember what has happened. GUIBattleTutorialHelper leaves out dead units and
 * buildings, so that a step doesn't ask for what was lost in the battle.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// Counts from 1, so 0 names no indicator and ends in the error branch of the click condition.
/// </summary>
public enum TopHeaderIndicatorType { Resources = 1, Energy, ControlPoints }

/// <summary>Tells a quest that the player has done what it asks. Asked every frame while its quest or item is active.</summary>
public abstract class GUIBattleTutorialQuestFinishCondition
{
    public GUIBattleTutorialQuest Quest { get; private set; } = null!;

    public void Initiate(GUIBattleTutorialQuest quest) => Quest = quest;

    /// <summary>
    /// Whatever a condition hooks up or blocks here it must release in OnDeactivate.
    /// </summary>
    public virtual void OnActivate() { }

    public virtual void OnDeactivate() { }

    public abstract bool Check();
}

/// <summary>
/// Shared by checkers, commands and conditions. A selection has to match exactly: of the ids 1, 2
/// and 3 with 2 dead, the player must select 1 and 3, and neither 1 alone nor 1, 3 and 4 will do.
/// An empty list asks for nothing.
/// </summary>
public static class GUIBattleTutorialHelper
{
    /// <summary>Whether exactly those of the units are selected that still live.</summary>
    public static bool CheckUnitsSelection(List<int> unitIds) =>
        unitIds.Count == 0
        || (Hud.Selection.SelectionType == UnitSelectionType.Units
            && Hud.Selection.SelectedUnits.Select(unit => unit.Id).ToHashSet().SetEquals(Living(unitIds)));

    /// <summary>
    /// Evaluated only when it is enumerated, so it reflects the units of that moment.
    /// </summary>
    public static IEnumerable<int> Living(IEnumerable<int> unitIds) =>
        unitIds.Where(id => ClientBattleContext.Units.GetValueOrNull(id).IsAlive(out var unit) && !unit.IsDead);

    /// <summary>
    /// Null stands for both missing and dead, so callers need a single test.
    /// </summary>
    public static ClientBuilding? LivingBuilding(int id) =>
        ClientBattleContext.Buildings.GetValueOrNull(id).IsAlive(out var building) && !building.IsDead ? building : null;
}

public sealed class GUIBattleTutorialQuestFinishConditionTrue : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// Satisfies the rule in GUIBattleTutorialController that a quest needs some finish condition,
    /// without asking anything of the player.
    /// </summary>
    public override bool Check() => true;
}

/// <summary>A building that is gone doesn't hold the tutorial up.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionBuildingHealth(int buildingId, sbyte healthPercent) : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// With MaxHealth 250 and healthPercent 50 the building needs 125. Reaching the limit exactly
    /// is enough.
    /// </summary>
    public override bool Check() =>
        !GUIBattleTutorialHelper.LivingBuilding(buildingId).IsAlive(out var building) || building.Health >= building.MaxHealth * healthPercent / 100;
}

/// <summary>An upgrade counts from its start.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionBuildingLevel(int buildingId, sbyte level) : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// A building at level 1 whose upgrade is running counts as level 2.
    /// </summary>
    public override bool Check() =>
        !GUIBattleTutorialHelper.LivingBuilding(buildingId).IsAlive(out var building) || building.UpgradeLevel + (building.Upgrading ? 1 : 0) >= level;
}

public sealed class GUIBattleTutorialQuestFinishConditionSuperWeaponUnavailable : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// Looks at the present count only, so it is also met if no super weapon was ready in the first
    /// place.
    /// </summary>
    public override bool Check() => Hud.OwnSide.SuperWeaponReadyCount() == 0;
}

public sealed class GUIBattleTutorialQuestFinishConditionUnitGroupSet(GroupUnits group, HashSet<int> unitIds) : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// Living units must all be in the group, but others may be there too. For the ids 1, 2 and 3
    /// with 3 dead, a group of 1, 2 and 9 is enough.
    /// </summary>
    public override bool Check() => !GUIBattleTutorialHelper.Living(unitIds).Except(group.Units.Select(unit => unit.Id)).Any();
}

public sealed class GUIBattleTutorialQuestFinishConditionUnitGroupSetRemove(GroupUnits group) : GUIBattleTutorialQuestFinishCondition
{
    public override bool Check() => group.IsEmpty;
}

public sealed class GUIBattleTutorialQuestFinishConditionUnitsSelected(List<int> unitIds) : GUIBattleTutorialQuestFinishCondition
{
    public override bool Check() => GUIBattleTutorialHelper.CheckUnitsSelection(unitIds);
}

public sealed class GUIBattleTutorialQuestFinishConditionClickIndicator(TopHeaderIndicatorType indicator) : GUIBattleTutorialQuestFinishCondition
{
    /// <summary>
    /// Kept so that OnDeactivate unsubscribes from the very indicator that OnActivate chose.
    /// </summary>
    private GUIBattleIndicator? m_indicator;
    /// <summary>
    /// A click happens between two checks, so it has to be remembered. Once set, it stays set.
    /// </summary>
    private bool m_wasClicked;

    public override void OnActivate()
    {
        GUIBattleIndicators header = Hud.GUI2D.BattleIndicators;
        m_indicator = indicator switch
        {
            TopHeaderIndicatorType.Resources => header.Resources,
            TopHeaderIndicatorType.Energy => header.Energy,
            TopHeaderIndicatorType.ControlPoints => header.ControlPoints,
            _ => null,
        };
        // Without an indicator nothing can set m_wasClicked, so the condition is never met and the
        // log is the only sign of it.
        if (m_indicator == null)
            SCDebug.Error($"Invalid value indicator ({indicator})");
        else
            m_indicator.OnClickEvent += OnIndicatorClick;
    }

    public override void OnDeactivate()
    {
        if (m_indicator != null)
            m_indicator.OnClickEvent -= OnIndicatorClick;
    }

    public override bool Check() => m_wasClicked;

    private void OnIndicatorClick() => m_wasClicked = true;
}

/// <summary>Met when a window opens or, if not <paramref name="active"/>, when it has been opened and closed again.</summary>
public abstract class GUIBattleTutorialWindowCondition(bool active) : GUIBattleTutorialQuestFinishCondition
{
    private bool m_wasActivated;

    protected abstract bool IsOnScreen { get; }

    /// <summary>
    /// An opening from before the activation must not count.
    /// </summary>
    public override void OnActivate() => m_wasActivated = false;

    public override bool Check()
    {
        // Runs at each check, because the opening is noticed only by looking. With active false a
        // closed window gives false, then the open one false, and the closed one after that true.
        // With active true the first sight of the window is enough, and closing it changes
        // nothing.
        m_wasActivated |= IsOnScreen;
        return IsOnScreen ? active : m_wasActivated;
    }
}

public sealed class GUIBattleTutorialQuestFinishConditionObjectivesWindow(bool active) : GUIBattleTutorialWindowCondition(active)
{
    protected override bool IsOnScreen => Hud.GUI2D.ObjectivesPanel.IsOnScreen;
}

/// <summary>Meanwhile the boost button takes no taps: the player is to hold it.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionHintWindow(bool active) : GUIBattleTutorialWindowCondition(active)
{
    protected override bool IsOnScreen => Hud.Screen.HintWindow.IsOnScreen;

    public override void OnActivate()
    {
        // Needed for the reset of m_wasActivated.
        base.OnActivate();
        Hud.GUI2D.ButtonCurrentBoost.SetClickInvalid(true);
    }

    /// <summary>
    /// Without this call the button would go on ignoring taps after the step.
    /// </summary>
    public override void OnDeactivate() => Hud.GUI2D.ButtonCurrentBoost.SetClickInvalid(false);
}
