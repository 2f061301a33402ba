/*
 * An empty component whose three animation methods come from WindowsPending.
 */
namespace Pending;

public class GUIMainHomeWindow : SceneComponent { }
