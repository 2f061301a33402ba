/*
 * Adds IsGraphicPaused to ClientBattleContext; reading it throws NotImplementedException.
 */
namespace Pending;

public static class UnitsPending
{
    extension(ClientBattleContext)
    {
        public static bool IsGraphicPaused => throw Unbuilt.Yet;
    }
}
