/*
 * An enum with no names yet; an unset variable holds 0.
 */
namespace Pending;

public enum ClientEventObjectType { }
