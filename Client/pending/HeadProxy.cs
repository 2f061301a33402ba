/*
 * Takes requests for either icon and returns without changing anything.
 */
namespace Pending;

public static class HeadProxy { public static void UseDefaultIcon() { } public static void UseRelationIcon(bool isLogin, string url) { } }
