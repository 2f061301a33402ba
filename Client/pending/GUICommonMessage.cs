/*
 * A scene component that gets ShowMessage from an extension in LogonPending.
 */
namespace Pending;

public class GUICommonMessage : SceneComponent { }
