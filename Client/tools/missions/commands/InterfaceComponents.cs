/*
 * Describes the commands that concern the battle interface: switching its parts, listing units,
 * progress bars, selection and an analytic step. Each class passes a title and a summary lambda to
 * the GAICommandComponent base, and commands with nothing to show return an empty string. Only the
 * switcher needs more, a null-tolerant summary method and a placement step that creates its nested
 * object.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

/// <summary>
/// Placement ignores the map point and assigns a new BattleUISwitcher, replacing any earlier one,
/// so a placed command has switches to describe. A command that got here without them, with
/// UISwitcher null, takes the empty-string branch instead of throwing on the first property read.
/// </summary>
[GAICommand(typeof(GAICommandUISwitcher), "Interface", 1)]
public sealed class GAICommandUISwitcherComponent() : GAICommandComponent<GAICommandUISwitcher>(
    "UI Switcher Set", Describe, place: (c, _) => c.UISwitcher = new BattleUISwitcher())
{
    /// <summary>One without switches would take the whole list down.</summary>
    private static string Describe(GAICommandUISwitcher c) => c.UISwitcher is not { } s
        ? ""
        : $"Bld: {s.ButtonBuild}, Bst: {s.ButtonBoost}, BSW: {s.ButtonSuperWeapon}, Chat: {s.ButtonChat}, Obj: {s.ButtonObjectives}, "
            + $"Grp: {s.PanelGroups}, Indc: {s.PanelIndicators}, QSU: {s.PanelQuickSelectionUnits}, Evnt: {s.UIEvents}";
}

/// <summary>
/// TypeIds goes through ClientArrayUtils because interpolating an array directly would print its
/// type name, not its elements.
/// </summary>
[GAICommand(typeof(GAICommandUnitHideFromList), "Interface", 2)]
public sealed class GAICommandUnitHideFromListComponent() : GAICommandComponent<GAICommandUnitHideFromList>(
    "Unit Hide From List", c => $"TypeIds: {ClientArrayUtils.ToString(c.TypeIds)}", color: Green);

[GAICommand(typeof(GAICommandUnitShowFromList), "Interface", 3)]
public sealed class GAICommandUnitShowFromListComponent() : GAICommandComponent<GAICommandUnitShowFromList>(
    "Unit Show From List", c => $"TypeIds: {ClientArrayUtils.ToString(c.TypeIds)}", color: Green);

[GAICommand(typeof(GAICommandUnitForcedMoveDisable), "Interface", 4)]
public sealed class GAICommandUnitForcedMoveDisableComponent() : GAICommandComponent<GAICommandUnitForcedMoveDisable>(
    "Unit Forced Move Disable", _ => "", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandSelectionClear), "Interface", 5)]
public sealed class GAICommandSelectionClearComponent() : GAICommandComponent<GAICommandSelectionClear>(
    "Selection Clear", _ => "", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandProgressBar), "Interface", 6)]
public sealed class GAICommandProgressBarComponent() : GAICommandComponent<GAICommandProgressBar>(
    "Progress Bar", c => $"He: {c.Header}, Hi: {c.Hint}, Val: {c.ShowValue}, HVal: {c.ValueHint}");

[GAICommand(typeof(GAICommandProgressBarFlags), "Interface", 7)]
public sealed class GAICommandProgressBarFlagsComponent() : GAICommandComponent<GAICommandProgressBarFlags>(
    "Progress Bar Flags", c => $"Am: {c.Amount}");

/// <summary>
/// The colour comes through main, as a lambda that ignores its argument and returns the same value
/// for every command, not through a named constant from GAICommandColors.
/// </summary>
[GAICommand(typeof(GAICommandSendAnalyticStep), "Interface", 8)]
public sealed class GAICommandSendAnalyticStepComponent() : GAICommandComponent<GAICommandSendAnalyticStep>(
    "Send Analytic Step", c => $"StepId: {c.StepId}", main: _ => new(0.6f, 0.8f, 0.2f));
