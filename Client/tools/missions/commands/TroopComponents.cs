/*
 * Describes the commands that drop, move and evacuate troops, lay mines and walls, pick units or
 * buildings, and pass them between sides. Beyond a title and summary, each class may give the
 * GAICommandComponent base a baseOf lambda that returns the base a command belongs to, a drawing
 * flag, and a placement lambda that fills starting values from a map point. Commands that print a
 * base also pass baseOf, so a new one with a base field should do the same. Placement writes
 * straight into the command, and the summary reads those same fields.
 */
using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

/// <summary>
/// Placement puts a 1x1 drop zone one cell left of the point and the move target one cell right, so
/// the two do not overlap. From (10, 5) it gives X = 9, Y = 5, W = 1, H = 1, Dx = 11, Dy = 5.
/// </summary>
[GAICommand(typeof(GAICommandTroopCute), "Troops and picks", 1)]
public sealed class GAICommandTroopCuteComponent() : GAICommandComponent<GAICommandTroopCute>(
    "Troop Cute Set", c => $"B: {c.Base}, DZ: ({c.X};{c.Y}, {c.W}x{c.H}), Mov: ({c.Dx};{c.Dy}), Or: {c.Orient}, C: {c.Caravan}, D: {c.Innerdelay}",
    color: Lilac, baseOf: c => c.Base, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H, c.Dx, c.Dy) = (at.x - 1, at.y, 1, 1, at.x + 1, at.y));

[GAICommand(typeof(GAICommandTroopDrop), "Troops and picks", 2)]
public sealed class GAICommandTroopDropComponent() : GAICommandComponent<GAICommandTroopDrop>(
    "Troop Drop Set", c => $"B: {c.Base}, Coo: ({c.X};{c.Y})",
    color: Orange, baseOf: c => c.Base, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

/// <summary>
/// Placement also sets Forced to 0, so placing the command clears a value set earlier.
/// </summary>
[GAICommand(typeof(GAICommandTroopMove), "Troops and picks", 3)]
public sealed class GAICommandTroopMoveComponent() : GAICommandComponent<GAICommandTroopMove>(
    "Troop Move Set", c => $"B: {c.Base}, Mov: ({c.X};{c.Y}), F: {c.Forced}",
    color: Lilac, baseOf: c => c.Base, draws: true, place: (c, at) => (c.X, c.Y, c.Forced) = (at.x, at.y, 0));

/// <summary>
/// Prints no base and passes no baseOf, unlike the cute, drop and move commands. Its zone starts as
/// a single cell at the point itself.
/// </summary>
[GAICommand(typeof(GAICommandTroopEvacuate), "Troops and picks", 4)]
public sealed class GAICommandTroopEvacuateComponent() : GAICommandComponent<GAICommandTroopEvacuate>(
    "Troop Evacuate Set", c => $"Zone: ({c.X:D2};{c.Y:D2}, {c.W}x{c.H}), R: {c.Remove}, OD: {c.OwnData}",
    color: Lilac, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = (at.x, at.y, 1, 1));

/// <summary>
/// Uses the same starting layout as the troop cute command, with the zone left of the point and the
/// target right, but has a type in place of a base.
/// </summary>
[GAICommand(typeof(GAICommandSquadZone), "Troops and picks", 5)]
public sealed class GAICommandSquadZoneComponent() : GAICommandComponent<GAICommandSquadZone>(
    "Squad Zone", c => $"T: {c.Type}, SZ: ({c.X};{c.Y}, {c.W}x{c.H}), Mov: ({c.Dx};{c.Dy}), Or: {c.Orient}",
    color: Lilac, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H, c.Dx, c.Dy) = (at.x - 1, at.y, 1, 1, at.x + 1, at.y));

/// <summary>
/// It is drawn but has no placement lambda, so a single map point does not set its corners here.
/// The type number is turned into readable text by GAIEditorHelper.
/// </summary>
[GAICommand(typeof(GAICommandRoute), "Troops and picks", 6)]
public sealed class GAICommandRouteComponent() : GAICommandComponent<GAICommandRoute>(
    "Route", c => $"B: {c.Base}, T: {GAIEditorHelper.GetRouteTypeEng(c.Type)}, Sp: {c.Speed}, Tr: {c.Trooped}, Ign:{c.Ignore}, C:{c.Corners}",
    color: Lilac, baseOf: c => c.Base, draws: true);

[GAICommand(typeof(GAICommandMineField), "Troops and picks", 7)]
public sealed class GAICommandMineFieldComponent() : GAICommandComponent<GAICommandMineField>(
    "Mine Field", c => $"T: {c.TypeId}, Coo: ({c.X:D2};{c.Y:D2}, {c.W}x{c.H})",
    color: Red, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = (at.x, at.y, 1, 1));

/// <summary>
/// The attribute and generic argument both name GAICommandWall, although this class is called
/// WallSet; the binding rests on those types and not on the class name.
/// </summary>
[GAICommand(typeof(GAICommandWall), "Troops and picks", 8)]
public sealed class GAICommandWallSetComponent() : GAICommandComponent<GAICommandWall>(
    "Wall Set", c => $"B: {c.Base}, T: {c.TypeId}, Coo: ({c.X:D2};{c.Y:D2}, {c.W}x{c.H})",
    color: Yellow, baseOf: c => c.Base, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = (at.x, at.y, 1, 1));

[GAICommand(typeof(GAICommandNuclearStrike), "Troops and picks", 9)]
public sealed class GAICommandNuclearStrikeComponent() : GAICommandComponent<GAICommandNuclearStrike>(
    "Nuclear Strike", c => $"Coo: ({c.X};{c.Y})", color: Pink, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

/// <summary>
/// The area is shown as text only: neither drawing nor placement is requested, so X, Y, W and H are
/// not filled in from a map point here.
/// </summary>
[GAICommand(typeof(GAICommandPickUnits), "Troops and picks", 10)]
public sealed class GAICommandPickUnitsComponent() : GAICommandComponent<GAICommandPickUnits>(
    "Pick Units Set", c => $"Id: {c.Id}, B: {c.Base}, T: {c.Type}, St: {c.Subtype}, Am: {c.Amount}, Olds: {c.Olds}, M: {c.Mode}, Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    baseOf: c => c.Base);

/// <summary>
/// Prints the same fields as the unit pick except Mode.
/// </summary>
[GAICommand(typeof(GAICommandPickBuildings), "Troops and picks", 11)]
public sealed class GAICommandPickBuildingsComponent() : GAICommandComponent<GAICommandPickBuildings>(
    "Pick Buildings Set", c => $"Id: {c.Id}, B: {c.Base}, T: {c.Type}, St: {c.Subtype}, Am: {c.Amount}, Olds: {c.Olds}, Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    baseOf: c => c.Base);

[GAICommand(typeof(GAICommandPickLoad), "Troops and picks", 12)]
public sealed class GAICommandPickLoadComponent() : GAICommandComponent<GAICommandPickLoad>(
    "Pick Load", c => $"Id: {c.Id}");

[GAICommand(typeof(GAICommandPickAmountToCounter), "Troops and picks", 13)]
public sealed class GAICommandPickAmountToCounterComponent() : GAICommandComponent<GAICommandPickAmountToCounter>(
    "Pick To Counter", c => $"Id: {c.Id}");

/// <summary>
/// A pass involves two bases, and baseOf returns the giving one, BaseFrom. Placement ignores the
/// point and sets only SideTo to 1, leaving the other fields alone.
/// </summary>
[GAICommand(typeof(GAICommandPassUnits), "Troops and picks", 14)]
public sealed class GAICommandPassUnitsComponent() : GAICommandComponent<GAICommandPassUnits>(
    "Pass Units", c => $"(B: {c.BaseFrom}, S: {c.SideId}) pass to (B: {c.BaseTo}, S: {c.SideTo}), P: {c.Picked}",
    color: Amber, baseOf: c => c.BaseFrom, place: (c, _) => c.SideTo = 1);

/// <summary>
/// Mirrors the unit pass in summary, colour, base and starting side, so a change to one usually
/// belongs in both.
/// </summary>
[GAICommand(typeof(GAICommandPassBuildings), "Troops and picks", 15)]
public sealed class GAICommandPassBuildingsComponent() : GAICommandComponent<GAICommandPassBuildings>(
    "Pass Buildings", c => $"(B: {c.BaseFrom}, S: {c.SideId}) pass to (B: {c.BaseTo}, S: {c.SideTo}), P: {c.Picked}",
    color: Amber, baseOf: c => c.BaseFrom, place: (c, _) => c.SideTo = 1);

[GAICommand(typeof(GAICommandPassCoord), "Troops and picks", 16)]
public sealed class GAICommandPassCoordComponent() : GAICommandComponent<GAICommandPassCoord>(
    "Pass Coord", c => $"St: {c.State}, Cu: {c.Curr}", color: Mint);

[GAICommand(typeof(GAICommandSpecMode), "Troops and picks", 17)]
public sealed class GAICommandSpecModeComponent() : GAICommandComponent<GAICommandSpecMode>(
    "Spec Mode", c => $"Act: {c.Act}");
