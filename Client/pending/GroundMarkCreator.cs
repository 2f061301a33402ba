/*
 * A plain class without state, methods or an explicit base.
 */
namespace Pending;

public class GroundMarkCreator { }
