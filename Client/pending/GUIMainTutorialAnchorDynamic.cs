/*
 * An empty component whose Initiate method is an extension in WindowsPending.
 */
namespace Pending;

public class GUIMainTutorialAnchorDynamic : SceneComponent { }
