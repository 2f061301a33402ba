/*
 * A scene component separate from GUIHint, with no members of its own.
 */
namespace Pending;

public class GUIHintWindow : SceneComponent { }
