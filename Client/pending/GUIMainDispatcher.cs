/*
 * An empty component whose three window properties come from WindowsPending.
 */
namespace Pending;

public class GUIMainDispatcher : SceneComponent { }
