using System.Diagnostics;

namespace com.stonecrow.common.logging;

/// <summary>Logs in builds for tests only.</summary>
public static class SCTestDebug
{
    [Conditional("SC_TEST_CLIENT")]
    public static void Debug(string message) => SCDebug.Debug(message);
}
