/*
 * Inherits from SceneComponent and declares no rebuilding method of its own.
 */
namespace Pending;

public class GUIInfoFeedReconstructor : SceneComponent { }
