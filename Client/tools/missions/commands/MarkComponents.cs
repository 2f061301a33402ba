/*
 * Describes the commands that darken or mark parts of the map and interface, plus the markup start
 * and end commands. Each class hands a title, a summary lambda and display options to the
 * GAICommandComponent base. Only the map area and ground mark take a placement lambda, which
 * writes the chosen point into the command.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

[GAICommand(typeof(GAICommandDarkenBuUn), "Marks", 1)]
public sealed class GAICommandDarkenBuUnComponent() : GAICommandComponent<GAICommandDarkenBuUn>(
    "Darken BuUn", _ => "", color: Green, isWhite: true);

/// <summary>
/// Placement starts a 1x1 area at the point. The coordinates are cast to short to fit the command's
/// fields, and in an unchecked context a value above 32767 would wrap, for example 40000 to -25536.
/// </summary>
[GAICommand(typeof(GAICommandDarkenMapArea), "Marks", 2)]
public sealed class GAICommandDarkenMapAreaComponent() : GAICommandComponent<GAICommandDarkenMapArea>(
    "Darken Map Area", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

[GAICommand(typeof(GAICommandDarkenWidget), "Marks", 3)]
public sealed class GAICommandDarkenWidgetComponent() : GAICommandComponent<GAICommandDarkenWidget>(
    "Darken Widget", c => $"Name: {c.WidgetName}", color: Green);

[GAICommand(typeof(GAICommandMarkBuUn), "Marks", 4)]
public sealed class GAICommandMarkBuUnComponent() : GAICommandComponent<GAICommandMarkBuUn>(
    "MarkBuUn", c => $"Id: {c.Id}, T: {c.Type}, C: {c.Color}");

[GAICommand(typeof(GAICommandMarkBuUnRemove), "Marks", 5)]
public sealed class GAICommandMarkBuUnRemoveComponent() : GAICommandComponent<GAICommandMarkBuUnRemove>(
    "MarkBuUnRemove", _ => "");

/// <summary>
/// D2 pads coordinates to two digits, so (5, 12) prints as "05;12". Placement sets only X and Y,
/// leaving W and H as they were, unlike the darkened area, which resets its size to 1x1.
/// </summary>
[GAICommand(typeof(GAICommandMarkGround), "Marks", 6)]
public sealed class GAICommandMarkGroundComponent() : GAICommandComponent<GAICommandMarkGround>(
    "Mark Ground", c => $"Id: {c.Id}, Coo: ({c.X:D2};{c.Y:D2}, {c.W}x{c.H}), T: {c.Type}, Ang: {c.Angle}, C: {c.Color}",
    draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandMarkGroundRemove), "Marks", 7)]
public sealed class GAICommandMarkGroundRemoveComponent() : GAICommandComponent<GAICommandMarkGroundRemove>(
    "Mark Ground Remove", c => $"Id: {c.Id}");

[GAICommand(typeof(GAICommandMarkWidget), "Marks", 8)]
public sealed class GAICommandMarkWidgetComponent() : GAICommandComponent<GAICommandMarkWidget>(
    "Mark Widget", c => $"Name: {c.WidgetName}, Type: {c.Type}", color: Green);

/// <summary>
/// Shares the Leaf colour and the white flag with the markup end command, so change both together
/// to keep the pair looking alike.
/// </summary>
[GAICommand(typeof(GAICommandMarkup), "Marks", 9)]
public sealed class GAICommandMarkupComponent() : GAICommandComponent<GAICommandMarkup>(
    "Markup Set", c => $"Id: {c.Id}, Mult: {c.Multiple}", color: Leaf, isWhite: true);

[GAICommand(typeof(GAICommandMarkupEnd), "Marks", 10)]
public sealed class GAICommandMarkupEndComponent() : GAICommandComponent<GAICommandMarkupEnd>(
    "Markup End Set", c => $"Id: {c.Id}", color: Leaf, isWhite: true);
