/*
 * A memberless class, with no base in common with GroundMarkCreator.
 */
namespace Pending;

public class UnitMarkCreator { }
