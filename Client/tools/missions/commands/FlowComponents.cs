/*
 * Describes the counter, jump, domination and loop-end commands by giving each command type a
 * title, a lambda that builds a one-line summary from the command's fields, and optional colour,
 * drawing and placement arguments. Everything goes through the primary constructor to the
 * GAICommandComponent base, so these classes hold no state or logic of their own. The command type
 * appears both in the attribute and as the generic argument, and the two have to be changed
 * together.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

[GAICommand(typeof(GAICommandCounter), "Flow", 1)]
public sealed class GAICommandCounterComponent() : GAICommandComponent<GAICommandCounter>(
    "Counter", c => $"Id: {c.Id}, BU: {c.BuUn}, T: {c.Type}, St: {c.Subtype}");

[GAICommand(typeof(GAICommandCounterInc), "Flow", 2)]
public sealed class GAICommandCounterIncComponent() : GAICommandComponent<GAICommandCounterInc>(
    "Counter Inc", c => $"Id: {c.Id}, Inc: {c.Inc}");

[GAICommand(typeof(GAICommandCounterJump), "Flow", 3)]
public sealed class GAICommandCounterJumpComponent() : GAICommandComponent<GAICommandCounterJump>(
    "Counter Jump", c => $"Counter: {c.IdCounter}");

/// <summary>
/// Only a Domination of 1 prints Yes; 0, 2 or a negative value all print No, so the summary hides
/// the raw number.
/// </summary>
[GAICommand(typeof(GAICommandDomination), "Flow", 4)]
public sealed class GAICommandDominationComponent() : GAICommandComponent<GAICommandDomination>(
    "Domination", c => $"Dom: {(c.Domination == 1 ? "Yes" : "No")}, GoTo: {c.Gomarkup}", color: Lime);

/// <summary>
/// Placement copies the given point unchanged: (12, 7) sets X = 12 and Y = 7, and the summary then
/// reads "Coo: (12;7)".
/// </summary>
[GAICommand(typeof(GAICommandFlagJump), "Flow", 5)]
public sealed class GAICommandFlagJumpComponent() : GAICommandComponent<GAICommandFlagJump>(
    "Flag Jump", c => $"Coo: ({c.X};{c.Y})", color: Lime, isWhite: true, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandFlagJumpCancel), "Flow", 6)]
public sealed class GAICommandFlagJumpCancelComponent() : GAICommandComponent<GAICommandFlagJumpCancel>(
    "Flag Jump Cancel", c => $"Coo: ({c.X};{c.Y})", color: Lime, isWhite: true, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandLoopEnd), "Flow", 7)]
public sealed class GAICommandLoopEndComponent() : GAICommandComponent<GAICommandLoopEnd>(
    "Loop End Set", c => $"Repeat count: {c.Count} times", color: Magenta, isWhite: true);
