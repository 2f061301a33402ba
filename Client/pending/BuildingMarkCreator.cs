/*
 * A plain class that holds no state and declares no methods.
 */
namespace Pending;

public class BuildingMarkCreator { }
