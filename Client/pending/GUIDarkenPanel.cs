/*
 * Leaves all behaviour to SceneComponent and keeps no state itself.
 */
namespace Pending;

public class GUIDarkenPanel : SceneComponent { }
