/*
 * Holds one process-wide flag, true until some caller sets it.
 */
namespace com.stonecrow.common.logging;

public static class DebugSettings
{
    public static bool AutoCreateDebugInstance { get; set; } = true;
}
