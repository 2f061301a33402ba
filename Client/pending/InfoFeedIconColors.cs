/*
 * Defines no colours by name; an unset value is 0.
 */
namespace Pending;

public enum InfoFeedIconColors { }
