/*
 * Stores no hit data; it has only a default constructor.
 */
namespace Pending;

public class SurfaceRaycastHit { }
