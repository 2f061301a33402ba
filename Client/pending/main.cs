/*
 * Adds IsFogVisible, which answers true for any position and either flag.
 */
namespace Pending;

public static class MainPending
{
    extension(AnimationHelper)
    {
        public static bool IsFogVisible(Vector3 position, bool ignoreInvisible) => true;
    }
}
