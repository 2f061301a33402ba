/*
 * A plain class with no members and no explicit base class.
 */
namespace Pending;

public class FacadeMeta { }
