/*
 * A concrete scene component, despite its name, without members of its own.
 */
namespace Pending;

public class AbstractBuildingComponent : SceneComponent { }
