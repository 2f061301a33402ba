using System.IO;
using System.Threading;
using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

public static class ExceptionUtils
{
    public const int ErrorInvalidHandle = 6;
    public const int ErrorSharingViolation = 32;
    public const int ErrorLockViolation = 33;
    public const int ErrorHandleDiskFull = 39;
    public const int ErrorDiskFull = 112;

    // Where the system isn't Windows, errors carry its bare numbers.
    private const int UnixBadDescriptor = 9;
    private const int UnixNoSpace = 28;

    private static readonly int unixWouldBlock = OperatingSystem.IsMacOS() ? 35 : 11;

    /// <summary>Whether the error, or one of its causes, is only the sign for a thread to end.</summary>
    public static bool IsThreadAbortException(Exception e)
    {
        for (; e != null; e = e.InnerException)
            if (e is ThreadInterruptedException)
                return true;
        return false;
    }

    public static int GetErrorCodeForException(Exception e)
    {
        var code = e.HResult & 0xFFFF;
        if (e is not IOException || e.HResult != code)
            return code;
        if (code == unixWouldBlock)
            return ErrorSharingViolation;
        return code switch
        {
            UnixBadDescriptor => ErrorInvalidHandle,
            UnixNoSpace => ErrorDiskFull,
            // Numbers that mean something else there, as 39 for a folder that isn't empty.
            ErrorInvalidHandle or ErrorSharingViolation or ErrorLockViolation or ErrorHandleDiskFull or ErrorDiskFull => 0,
            _ => code,
        };
    }

    public static bool IsInvalidHandleException(Exception e) => e is IOException && GetErrorCodeForException(e) == ErrorInvalidHandle;

    public static bool IsDiskFullException(Exception e) =>
        e is IOException && GetErrorCodeForException(e) is ErrorHandleDiskFull or ErrorDiskFull;

    /// <summary>Whether another program holds the file.</summary>
    public static bool IsFileInUseException(Exception e) =>
        e is IOException && GetErrorCodeForException(e) is ErrorSharingViolation or ErrorLockViolation;

    public static string GetShortMessageException(Exception e) => e is SCException known ? known.ShortMessage : e.Message;
}
