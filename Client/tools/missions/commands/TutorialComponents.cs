/*
 * Describes the commands that begin and end a tutorial step, show its hint or item, and check what
 * the player has selected, mined or placed. Each class gives the GAICommandComponent base a title,
 * a summary lambda and a colour: Pine for begin, end and item, Green for the hint and the checks.
 * The three area checks are also drawn and share one placement rule, so they should be kept in
 * step.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

/// <summary>
/// Prints two markup targets, Gotomark and GotoTimeoutMark, under different labels so the normal
/// and timeout jumps can be told apart.
/// </summary>
[GAICommand(typeof(GAICommandTutorialBegin), "Tutorial steps", 1)]
public sealed class GAICommandTutorialBeginComponent() : GAICommandComponent<GAICommandTutorialBegin>(
    "Tutorial Begin", c => $"Id: {c.Id}, Dur: {c.Duration}, Markup: {c.Gotomark}, TimeoutMarkup: {c.GotoTimeoutMark}", color: Pine, isWhite: true);

[GAICommand(typeof(GAICommandTutorialEnd), "Tutorial steps", 2)]
public sealed class GAICommandTutorialEndComponent() : GAICommandComponent<GAICommandTutorialEnd>(
    "Tutorial End", _ => "", color: Pine, isWhite: true);

[GAICommand(typeof(GAICommandTutorialHint), "Tutorial steps", 3)]
public sealed class GAICommandTutorialHintComponent() : GAICommandComponent<GAICommandTutorialHint>(
    "Tutorial Hint", c => $"StringId: {c.StringId}", color: Green);

/// <summary>
/// The cast makes the summary show the enum member's name in place of a number. A value with no
/// matching member does not throw; it prints as the plain number.
/// </summary>
[GAICommand(typeof(GAICommandTutorialItem), "Tutorial steps", 4)]
public sealed class GAICommandTutorialItemComponent() : GAICommandComponent<GAICommandTutorialItem>(
    "Tutorial Item", c => $"Layout: {(GUIBattleLayoutType)c.Layout}", color: Pine);

[GAICommand(typeof(GAICommandTutorialCheckBuildingSelection), "Tutorial steps", 5)]
public sealed class GAICommandTutorialCheckBuildingSelectionComponent() : GAICommandComponent<GAICommandTutorialCheckBuildingSelection>(
    "Tutorial Check Building Selection", _ => "", color: Green, isWhite: true);

/// <summary>
/// Placement starts a 1x1 area at the point, casting to short for the command's fields: (20, 8)
/// gives "Coo: (20;8 1x1)". The size has to be set here too, or it would keep whatever the command
/// held before.
/// </summary>
[GAICommand(typeof(GAICommandTutorialCheckBuildingSetToPosition), "Tutorial steps", 6)]
public sealed class GAICommandTutorialCheckBuildingSetToPositionComponent() : GAICommandComponent<GAICommandTutorialCheckBuildingSetToPosition>(
    "Tutorial Check Building Set To Position", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

[GAICommand(typeof(GAICommandTutorialCheckCameraOutsideRect), "Tutorial steps", 7)]
public sealed class GAICommandTutorialCheckCameraOutsideRectComponent() : GAICommandComponent<GAICommandTutorialCheckCameraOutsideRect>(
    "Tutorial Check Camera Outside Rect", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

/// <summary>
/// Placement sets only the area and leaves Filling untouched, so that value has to come from
/// elsewhere.
/// </summary>
[GAICommand(typeof(GAICommandTutorialCheckMinedArea), "Tutorial steps", 8)]
public sealed class GAICommandTutorialCheckMinedAreaComponent() : GAICommandComponent<GAICommandTutorialCheckMinedArea>(
    "Tutorial Check Mined Area", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H}), Fill: {c.Filling}",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

[GAICommand(typeof(GAICommandTutorialCheckObjectivesWindow), "Tutorial steps", 9)]
public sealed class GAICommandTutorialCheckObjectivesWindowComponent() : GAICommandComponent<GAICommandTutorialCheckObjectivesWindow>(
    "Tutorial Check Objectives Window", c => $"Active: {c.Active}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialCheckSelectedMine), "Tutorial steps", 10)]
public sealed class GAICommandTutorialCheckSelectedMineComponent() : GAICommandComponent<GAICommandTutorialCheckSelectedMine>(
    "Tutorial Check Selected Mine", c => $"Mine: {c.TypeId}", color: Green);

[GAICommand(typeof(GAICommandTutorialCheckUnitsSelection), "Tutorial steps", 11)]
public sealed class GAICommandTutorialCheckUnitsSelectionComponent() : GAICommandComponent<GAICommandTutorialCheckUnitsSelection>(
    "Tutorial Check Units Selection", _ => "", color: Green, isWhite: true);
