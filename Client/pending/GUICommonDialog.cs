/*
 * A scene component without members; it shares no base with GUICommonMessage.
 */
namespace Pending;

public class GUICommonDialog : SceneComponent { }
