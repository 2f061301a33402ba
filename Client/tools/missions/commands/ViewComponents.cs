/*
 * Sets out how the camera, dialog, building list and layout commands of a mission appear in the
 * tool. An attribute ties each class to its command type and gives a group and a number, here 1 to
 * 8. The class then hands its base a title, a function that turns the command into a line of text,
 * and a colour. The classes keep no state of their own.
 */
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

[GAICommand(typeof(GAICommandCameraRestore), "Camera and dialogs", 1)]
public sealed class GAICommandCameraRestoreComponent() : GAICommandComponent<GAICommandCameraRestore>(
    "Camera Restore", c => $"Dur: {c.Duration}", color: Lilac);

[GAICommand(typeof(GAICommandCameraSave), "Camera and dialogs", 2)]
public sealed class GAICommandCameraSaveComponent() : GAICommandComponent<GAICommandCameraSave>(
    "Camera Save", _ => "", color: Lilac);

/// <summary>
/// Placing writes X and Y from the given point and leaves rotation, distance and duration as they
/// were.
/// </summary>
[GAICommand(typeof(GAICommandCameraSet), "Camera and dialogs", 3)]
public sealed class GAICommandCameraSetComponent() : GAICommandComponent<GAICommandCameraSet>(
    "Camera Set", c => $"Coo: ({c.X};{c.Y}), Rot: {c.RotationY}, Dist: {c.Distance}, Dur: {c.Duration}",
    color: Lilac, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandCameraTranslateDisable), "Camera and dialogs", 4)]
public sealed class GAICommandCameraTranslateDisableComponent() : GAICommandComponent<GAICommandCameraTranslateDisable>(
    "Camera Translate Disable", _ => "", color: Lilac, draws: true);

[GAICommand(typeof(GAICommandDialog), "Camera and dialogs", 5)]
public sealed class GAICommandDialogComponent() : GAICommandComponent<GAICommandDialog>(
    "Dialog", Describe, color: Magenta)
{
    /// <summary>
    /// Compared with the command's type as a number, so they must keep the values that the type has
    /// there.
    /// </summary>
    private const int Line = 1, Message = 2;

    /// <summary>
    /// Type 1 shows a header but no face; type 2 shows neither, but colour, icon and flags, cast to
    /// enums so that names appear instead of bare numbers.
    /// </summary>
    private static string Describe(GAICommandDialog c) => (int)c.Type switch
    {
        Message => $"T: {c.Type}, StrId: {c.StringId}, C: {(InfoFeedIconColors)c.Color}, I: {(InfoFeedIconNames)c.Icon}, F: [{(GUIBattleDialogFlags)c.Flags}]",
        Line => $"T: {c.Type}, StrId: {c.StringId}, HId: {c.HeaderId}",
        _ => $"T: {c.Type}, F: {c.Face}, StrId: {c.StringId}, HId: {c.HeaderId}",
    };
}

[GAICommand(typeof(GAICommandBuildingHideFromList), "Camera and dialogs", 6)]
public sealed class GAICommandBuildingHideFromListComponent() : GAICommandComponent<GAICommandBuildingHideFromList>(
    "Building Hide From List", c => $"TypeIds: {ClientArrayUtils.ToString(c.TypeIds)}", color: Green);

[GAICommand(typeof(GAICommandBuildingShowFromList), "Camera and dialogs", 7)]
public sealed class GAICommandBuildingShowFromListComponent() : GAICommandComponent<GAICommandBuildingShowFromList>(
    "Building Show From List", c => $"TypeIds: {ClientArrayUtils.ToString(c.TypeIds)}", color: Green);

[GAICommand(typeof(GAICommandGUILayoutReset), "Camera and dialogs", 8)]
public sealed class GAICommandGUILayoutResetComponent() : GAICommandComponent<GAICommandGUILayoutReset>(
    "GUI Layout Reset", _ => "", color: Green, isWhite: true);
