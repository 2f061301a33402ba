/*
 * A plain class that has only its default constructor.
 */
namespace Pending;

public class LCCommonGroundMarkAdd { }
