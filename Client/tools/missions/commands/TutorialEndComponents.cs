/*
 * Describes the conditions that can finish a tutorial step, such as building, repairing, buying,
 * mining, selecting or ordering units. Each class passes the GAICommandComponent base a title, a
 * summary lambda and display options, and conditions without parameters return an empty summary.
 * Most of the summaries print raw fields; the indicator and order conditions cast a stored number
 * to an enum so that a name appears. The order names come from the enum at the end, which
 * therefore has to agree with the numbers stored in the commands.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

/// <summary>
/// TypeId is printed under the label BoostId. The same field name means a building in the build
/// condition and a unit in the ordered condition, so the label is what tells the reader which kind
/// of id it is.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionBoostApply), "Tutorial ends", 1)]
public sealed class GAICommandTutorialFinishConditionBoostApplyComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBoostApply>(
    "Tutorial Finish Boost", c => $"BoostId: {c.TypeId}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionBuildingBuild), "Tutorial ends", 2)]
public sealed class GAICommandTutorialFinishConditionBuildingBuildComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBuildingBuild>(
    "Tutorial Finish Build", c => $"BuId: {c.TypeId}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionBuildingHealth), "Tutorial ends", 3)]
public sealed class GAICommandTutorialFinishConditionBuildingHealthComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBuildingHealth>(
    "Tutorial Finish Bu Health", c => $"H: {c.Health}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionBuildingLevel), "Tutorial ends", 4)]
public sealed class GAICommandTutorialFinishConditionBuildingLevelComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBuildingLevel>(
    "Tutorial Finish Bu Level", c => $"H: {c.Level}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionBuildingRepair), "Tutorial ends", 5)]
public sealed class GAICommandTutorialFinishConditionBuildingRepairComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBuildingRepair>(
    "Tutorial Finish Repair", _ => "", color: Green, isWhite: true);

/// <summary>
/// Both values are needed to read the condition: which unit type, and how many. They are separated
/// by a space only, so type 14 with count 3 prints "TypeId: 14 Count: 3".
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionBuyUnitCount), "Tutorial ends", 6)]
public sealed class GAICommandTutorialFinishConditionBuyUnitCountComponent() : GAICommandComponent<GAICommandTutorialFinishConditionBuyUnitCount>(
    "Tutorial Finish Buy Unit Count", c => $"TypeId: {c.UnitTypeId} Count: {c.Count}", color: Green, isWhite: true);

/// <summary>
/// Casting to TopHeaderIndicatorType prints the member name; a number outside the enum still
/// prints, as digits.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionClickIndicator), "Tutorial ends", 7)]
public sealed class GAICommandTutorialFinishConditionClickIndicatorComponent() : GAICommandComponent<GAICommandTutorialFinishConditionClickIndicator>(
    "Tutorial Finish Click Indicator", c => $"Type: {(TopHeaderIndicatorType)c.Type}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionDemining), "Tutorial ends", 8)]
public sealed class GAICommandTutorialFinishConditionDeminingComponent() : GAICommandComponent<GAICommandTutorialFinishConditionDemining>(
    "Tutorial Finish Demining", _ => "", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionMining), "Tutorial ends", 9)]
public sealed class GAICommandTutorialFinishConditionMiningComponent() : GAICommandComponent<GAICommandTutorialFinishConditionMining>(
    "Tutorial Finish Mining", _ => "", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionObjectivesWindow), "Tutorial ends", 10)]
public sealed class GAICommandTutorialFinishConditionObjectivesWindowComponent() : GAICommandComponent<GAICommandTutorialFinishConditionObjectivesWindow>(
    "Tutorial Finish Objectives Window", c => $"Active: {c.Active}", color: Green, isWhite: true);

/// <summary>
/// Type is cast to the enum declared below, so 5307 prints "AICommUnitsBombard". A number it does
/// not declare, such as 5304, prints as "5304" without failing, so a missing member shows up only
/// as a bare number.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionSendAIComm), "Tutorial ends", 11)]
public sealed class GAICommandTutorialFinishConditionSendAICommComponent() : GAICommandComponent<GAICommandTutorialFinishConditionSendAIComm>(
    "Tutorial Finish Send AI Comm", c => $"Type: {(ClientGAITFCAICommType)c.Type}", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionSuperWeaponUnavailable), "Tutorial ends", 12)]
public sealed class GAICommandTutorialFinishConditionSuperWeaponUnavailableComponent() : GAICommandComponent<GAICommandTutorialFinishConditionSuperWeaponUnavailable>(
    "Tutorial Finish Superweapon Unavailable", _ => "", color: Green, isWhite: true);

/// <summary>
/// The summary discards the command because this condition has no parameter to show; the title
/// alone identifies it in a list.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionTrue), "Tutorial ends", 13)]
public sealed class GAICommandTutorialFinishConditionTrueComponent() : GAICommandComponent<GAICommandTutorialFinishConditionTrue>(
    "Tutorial Finish True", _ => "", color: Green, isWhite: true);

/// <summary>
/// Asks to be drawn but gives no placement lambda and an empty summary, and unlike its
/// parameterless neighbours it leaves the white flag at its default.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionUnitBombersTargeting), "Tutorial ends", 14)]
public sealed class GAICommandTutorialFinishConditionUnitBombersTargetingComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitBombersTargeting>(
    "Tutorial Finish UnBombersTargeting", _ => "", color: Green, draws: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionUnitGroupSet), "Tutorial ends", 15)]
public sealed class GAICommandTutorialFinishConditionUnitGroupSetComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitGroupSet>(
    "Tutorial Finish UnGroupSet", c => $"GroupIndex: {c.GroupIndex}", color: Green, isWhite: true);

/// <summary>
/// Prints the same GroupIndex text as the group set condition; the Crimson colour and the longer
/// title are what set the removal apart.
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionUnitGroupSetRemove), "Tutorial ends", 16)]
public sealed class GAICommandTutorialFinishConditionUnitGroupSetRemoveComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitGroupSetRemove>(
    "Tutorial Finish UnGroupSet Remove", c => $"GroupIndex: {c.GroupIndex}", color: Crimson, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionUnitOrdered), "Tutorial ends", 17)]
public sealed class GAICommandTutorialFinishConditionUnitOrderedComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitOrdered>(
    "Tutorial Finish Unit Ordered", c => $"UnId: {c.TypeId}", color: Green, isWhite: true);

/// <summary>
/// The only condition here that takes a map point. Placement casts it to short and starts a 1x1
/// area, so (30, 15) gives "Coo: (30;15 1x1)".
/// </summary>
[GAICommand(typeof(GAICommandTutorialFinishConditionUnitsMoved), "Tutorial ends", 18)]
public sealed class GAICommandTutorialFinishConditionUnitsMovedComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitsMoved>(
    "Tutorial Finish UnMoved", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

[GAICommand(typeof(GAICommandTutorialFinishConditionUnitsSelected), "Tutorial ends", 19)]
public sealed class GAICommandTutorialFinishConditionUnitsSelectedComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitsSelected>(
    "Tutorial Finish UnSelected", _ => "", color: Green, isWhite: true);

[GAICommand(typeof(GAICommandTutorialFinishConditionUnitsSpec), "Tutorial ends", 20)]
public sealed class GAICommandTutorialFinishConditionUnitsSpecComponent() : GAICommandComponent<GAICommandTutorialFinishConditionUnitsSpec>(
    "Tutorial Finish Un Spec", c => $"State: {c.State}", color: Green, isWhite: true);

/// <summary>The orders that a step of a tutorial can wait for, by their message type.</summary>
public enum ClientGAITFCAICommType
{
    /// <summary>
    /// Values are written out because they are matched against numbers stored in commands and have
    /// gaps, here from 5303 to 5307. Renaming a member changes only the text shown, while changing
    /// its number makes stored commands print another name or bare digits.
    /// </summary>
    AICommUnitsPatrolTargeting = 5303,
    AICommUnitsBombard = 5307,
    AICommAircraftRebase = 5309,
    AICommUnitsPsionic = 5310,
    /// <summary>
    /// The numbering jumps from 5310 to 5401 here, so a member inserted without its own value would
    /// continue from the one before it and get a wrong number.
    /// </summary>
    AICommBuildingRemove = 5401,
    AICommBuildingRallyPoint = 5403,
    /// <summary>
    /// These last three run on from 5500 without a gap, yet keep explicit values so that reordering
    /// them cannot shift a number.
    /// </summary>
    AICommImplosion = 5500,
    AICommNuclearLaunch = 5501,
    AICommBonusChest = 5502,
}
