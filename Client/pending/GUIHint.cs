/*
 * The type that MainScreen's GUIHint extension property is declared to return.
 */
namespace Pending;

public class GUIHint : SceneComponent { }
