/*
 * Derives from SceneComponent directly, not from AbstractBuildingComponent, and adds nothing.
 */
namespace Pending;

public class ClientBuilding : SceneComponent { }
