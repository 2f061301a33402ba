/*
 * Defines no names, so ToString gives the bare number.
 */
namespace Pending;

public enum InfoFeedIconNames { }
