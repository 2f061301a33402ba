/*
 * A plain class that declares no state and no methods.
 */
namespace Pending;

public class SDKRelatioin { }
