namespace com.stonecrow.common.utils;

public static class NativeTimeUtils
{
    /// <summary>The engine's real time since its start, in milliseconds.</summary>
    public static long GetNativeMillisecTime() => (long)(Clock.RealTime * 1000);
}
