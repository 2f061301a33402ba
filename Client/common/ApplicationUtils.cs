namespace com.stonecrow.ember.utils;

/// <summary>What the program is.</summary>
public static partial class ApplicationUtils
{
    public static bool IsProduction => true;

    /// <summary>A new random identifier: 32 hexadecimal digits.</summary>
    public static string NewGuid() => Guid.NewGuid().ToString("N");
}
