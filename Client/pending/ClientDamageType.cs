/*
 * Names no values, so a switch over it has only a default.
 */
namespace Pending;

public enum ClientDamageType { }
