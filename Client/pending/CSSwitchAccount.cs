/*
 * Takes everything it does from CSAbstractBackground and overrides nothing.
 */
namespace Pending;

public class CSSwitchAccount : CSAbstractBackground { }
