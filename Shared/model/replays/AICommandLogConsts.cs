/*
 * Fixes the numbers and flags that the writer and the readers of battle records share, and the
 * exception in which their failures end. Changing a length or a flag's value changes which files
 * can be read.
 */
using com.stonecrow.common.logging;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

public static class AICommandLogConsts
{
    public const short FileVersion1 = 1, FileVersion2 = 2, FileVersion3 = 3, FileVersionCurrent = FileVersion3;
    /// <summary>
    /// 8 bytes are a short, a short and an int; 18 are three ints, a short and an int. Readers
    /// accept longer headers up to the maximum.
    /// </summary>
    public const short FileHeaderLength = 8, HeaderLength = 18, HeaderLengthMax = 2048;
    public const int BattleLengthMax = 4_194_304, BodyZippedLengthMax = 393_216, BodyLengthDefault = 393_216;
}

[Flags]
public enum AICommandLogFlags : short
{
    None = 0,

    /// <summary>All entities share one table; without it each side has its own.</summary>
    UseOrdinalContext = 1,
    /// <summary>
    /// Together with UseOrdinalContext this gives 3.
    /// </summary>
    Zipped = 2,
}

/// <summary>A battle's record can't be read or written.</summary>
public sealed class AICommandLoggerException : SCException
{
    public AICommandLoggerException(string message, Exception inner) : base(message, inner)
    {
    }

    public AICommandLoggerException(string message, string shortMessage) : base(message, shortMessage)
    {
    }

    public AICommandLoggerException(string message, ClientEventPairList parameters, Exception inner = null) : base(message, parameters, inner)
    {
    }
}
