/*
 * Offers two calls with empty bodies, so their order doesn't matter.
 */
namespace Pending;

public static class ClientBattleLoadingContext
{
    public static void Clear() { }
    public static void LeaveScene() { }
}
