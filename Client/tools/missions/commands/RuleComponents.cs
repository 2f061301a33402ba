/*
 * Describes the commands for loops, conditional jumps, timers, quests, objectives, loss conditions
 * and mission settings. Each class supplies a title, a summary lambda and sometimes a colour to
 * the GAICommandComponent base. None passes a placement or drawing argument, so coordinates and
 * other values appear here as summary text only.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

/// <summary>
/// Uses the same Magenta and white flag as the loop end command. The repeat count is printed by the
/// loop end, so this summary stays empty.
/// </summary>
[GAICommand(typeof(GAICommandLoopStart), "Rules", 1)]
public sealed class GAICommandLoopStartComponent() : GAICommandComponent<GAICommandLoopStart>(
    "Loop Start Set", _ => "", color: Magenta, isWhite: true);

[GAICommand(typeof(GAICommandRandomJump), "Rules", 2)]
public sealed class GAICommandRandomJumpComponent() : GAICommandComponent<GAICommandRandomJump>(
    "Random Jump", c => $"From: {c.IdFrom}, To: {c.IdTo}");

[GAICommand(typeof(GAICommandTriggerJump), "Rules", 3)]
public sealed class GAICommandTriggerJumpComponent() : GAICommandComponent<GAICommandTriggerJump>(
    "Trigger Jump", c => $"Trigger: {c.IdTrigger}");

[GAICommand(typeof(GAICommandTimer), "Rules", 4)]
public sealed class GAICommandTimerComponent() : GAICommandComponent<GAICommandTimer>(
    "Timer Set", c => $"Mark: {c.Uptomark}, T: {c.Tick}, StrId: {c.StringId}, Color: {c.Color}, Hide: {c.Hidden}");

/// <summary>
/// The summary includes X and Y, but no placement lambda is given, so this class does not fill them
/// from a map point. The three jump fields Gomarkup, Gofail and Goon are printed under separate
/// labels to keep them apart.
/// </summary>
[GAICommand(typeof(GAICommandQuest), "Rules", 5)]
public sealed class GAICommandQuestComponent() : GAICommandComponent<GAICommandQuest>(
    "Quest Set", c => $"Mi: {c.Mission}, Id: {c.Id}, Obl: {c.Obligatory}, GoTo: {c.Gomarkup}, GoF: {c.Gofail}, GoOn: {c.Goon}, Am: {c.Amount}, Ti: {c.Timer}, Coo: ({c.X};{c.Y}), Re: {c.Repeatable}",
    color: Lime);

[GAICommand(typeof(GAICommandQuestCancel), "Rules", 6)]
public sealed class GAICommandQuestCancelComponent() : GAICommandComponent<GAICommandQuestCancel>(
    "Quest Cancel", c => $"Id: {c.Id}", color: Lime);

[GAICommand(typeof(GAICommandObjectiveAdd), "Rules", 7)]
public sealed class GAICommandObjectiveAddComponent() : GAICommandComponent<GAICommandObjectiveAdd>(
    "Objective Add", c => $"T: {c.Type}, Id: {c.Id}, StrId: {c.StringId}", color: Cyan);

[GAICommand(typeof(GAICommandObjectiveChange), "Rules", 8)]
public sealed class GAICommandObjectiveChangeComponent() : GAICommandComponent<GAICommandObjectiveChange>(
    "Objective Change", c => $"Id: {c.Id}, State: {c.State}", color: Cyan);

[GAICommand(typeof(GAICommandLost), "Rules", 9)]
public sealed class GAICommandLostComponent() : GAICommandComponent<GAICommandLost>(
    "Lost Condition", c => $"Cond: {c.Condition}, Amount: {c.Amount}", color: Lime);

/// <summary>
/// Has the same summary and colour as the plain lost condition, so in a list only the title tells
/// the two apart.
/// </summary>
[GAICommand(typeof(GAICommandLostToOb), "Rules", 10)]
public sealed class GAICommandLostToObComponent() : GAICommandComponent<GAICommandLostToOb>(
    "Lost To Ob Condition", c => $"Cond: {c.Condition}, Amount: {c.Amount}", color: Lime);

[GAICommand(typeof(GAICommandSettings), "Rules", 11)]
public sealed class GAICommandSettingsComponent() : GAICommandComponent<GAICommandSettings>(
    "Settings", c => $"WD: {c.WinDelay}, En: {c.Energy}, CP: {c.Cp}", color: Lime);
