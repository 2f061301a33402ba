/*
 * Has no named options, so only numeric values such as 0 exist.
 */
namespace Pending;

public enum GUIInfoFeedOptions { }
