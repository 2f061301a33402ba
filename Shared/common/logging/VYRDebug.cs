using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Threading;
using com.stonecrow.common.logging;
using com.stonecrow.extensions;

namespace com.stonecrow.vyr.logging;

/// <summary>Knows which thread is the main thread and which ones run battle logic.</summary>
public static class VYRDebug
{
    [ThreadStatic]
    private static Thread logicThread;

    public static Thread MainThread { get; set; }

    /// <summary>
    /// The calling thread while it runs battle logic, else null. Kept for each thread, so that
    /// several battles may run side by side.
    /// </summary>
    public static Thread LogicThread
    {
        get => logicThread;
        set => logicThread = value;
    }

    public static bool IsMainThread => MainThread == Thread.CurrentThread;

    public static bool IsLogicThread => LogicThread == Thread.CurrentThread;

    [Conditional("SC_ENABLE_ASSERT"), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertMainThread()
    {
        if (!IsMainThread)
            throw WrongThread("Method should be called from the main thread");
    }

    [Conditional("SC_ENABLE_ASSERT"), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertLogicThread()
    {
        if (!IsLogicThread)
            throw WrongThread("Method should be called from the logic thread");
    }

    private static AssertException WrongThread(string message) =>
        new(message + " (threadName=" + Thread.CurrentThread.ToThreadFullNameNullable() + ")", message, 1);
}
