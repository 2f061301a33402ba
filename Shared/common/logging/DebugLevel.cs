namespace com.stonecrow.common.logging;

public enum DebugLevel : byte
{
    Debug,
    Config,
    Info,
    Warning,
    Error,
    Critical,
    Fatal,
}

[Flags]
public enum DebugOptions
{
    None = 0,

    /// <summary>Keeps the report of an error out of the stores that hold reports until they are sent.</summary>
    DoNotStore = 1,
    IsExpected = 2,
}

public static class DebugLevelExtensions
{
    private static readonly string[] letters = ["D", "G", "I", "W", "E", "C", "F"];

    public static string GetLevelName(this DebugLevel level) =>
        (int)level < letters.Length ? letters[(int)level] : throw new ArgumentException(null);
}
