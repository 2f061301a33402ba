/*
 * Checks conditions, references and collections and throws an AssertException when one fails;
 * nothing goes to the log sink from here. The checks exist only for callers compiled with the
 * assertion symbol, since the compiler otherwise removes the whole call together with its
 * arguments. An argument must therefore have no side effect that the program needs. Overloads
 * differ in how much text they give the exception: none, a message, or a message with a short
 * form. Further overloads catch value types at compile time, and the profiler markers at the end
 * depend on symbols of their own.
 */
using System.Collections;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using com.stonecrow.extensions;

namespace com.stonecrow.common.logging;

// Assertions raise instead of logging. Each is a frame of its own, which its error leaves out of the
// stack trace. Objects of a scene count as null once they are destroyed.
public static partial class SCDebug
{
    /// <summary>
    /// Read where the call is compiled, not where this class is, so each calling assembly needs the
    /// symbol for its own checks.
    /// </summary>
    private const string EnableAssert = "SC_ENABLE_ASSERT";
    private const string NoReferenceType = "Do not use no reference types (struct, bool, int, float, etc)";

    /// <summary>
    /// The 1 given to the exception is the number of frames to leave out, this method's. Were the
    /// method inlined, that frame would be gone and the caller's would be left out instead, hence
    /// NoInlining here and on the other checks.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Assert(bool condition)
    {
        if (!condition)
            throw new AssertException(1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Assert(bool condition, string message)
    {
        if (!condition)
            throw new AssertException(message, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Assert(bool condition, string message, string messageShort)
    {
        if (!condition)
            throw new AssertException(message, messageShort, 1);
    }

    /// <summary>
    /// Formats only after the condition has failed, though the arguments themselves are evaluated
    /// on each call. The unformatted message serves as the short text, which thus stays the same
    /// whatever the arguments are.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertFmt(bool condition, string message, params ReadOnlySpan<object> args)
    {
        if (!condition)
            throw new AssertException(string.Format(message, args), message, 1);
    }

    /// <summary>
    /// The typed overloads take one to four arguments without boxing value types while the
    /// condition holds; boxing happens in string.Format on failure.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertFmt<T1>(bool condition, string message, T1 arg1)
    {
        if (!condition)
            throw new AssertException(string.Format(message, arg1), message, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertFmt<T1, T2>(bool condition, string message, T1 arg1, T2 arg2)
    {
        if (!condition)
            throw new AssertException(string.Format(message, arg1, arg2), message, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertFmt<T1, T2, T3>(bool condition, string message, T1 arg1, T2 arg2, T3 arg3)
    {
        if (!condition)
            throw new AssertException(string.Format(message, arg1, arg2, arg3), message, 1);
    }

    /// <summary>
    /// Five or more arguments fall to the overload with the span.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertFmt<T1, T2, T3, T4>(bool condition, string message, T1 arg1, T2 arg2, T3 arg3, T4 arg4)
    {
        if (!condition)
            throw new AssertException(string.Format(message, arg1, arg2, arg3, arg4), message, 1);
    }

    /// <summary>
    /// IsMissing decides instead of a plain comparison with null, so a destroyed scene object
    /// passes here and fails in AssertIsNotNull.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNull(object reference)
    {
        if (!Extensions.IsMissing(reference))
            throw new AssertException(1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNull(object reference, string message)
    {
        if (!Extensions.IsMissing(reference))
            throw new AssertException(message, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNull(object reference, string message, string messageShort)
    {
        if (!Extensions.IsMissing(reference))
            throw new AssertException(message, messageShort, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNotNull(object reference)
    {
        if (Extensions.IsMissing(reference))
            throw new AssertException(1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNotNull(object reference, string message)
    {
        if (Extensions.IsMissing(reference))
            throw new AssertException(message, 1);
    }

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertIsNotNull(object reference, string message, string messageShort)
    {
        if (Extensions.IsMissing(reference))
            throw new AssertException(message, messageShort, 1);
    }

    /// <summary>
    /// An empty collection passes. The check enumerates the items, so a lazy sequence does its work
    /// here once more, and only in builds with the symbol.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void AssertItemsIsNotNull(IEnumerable items)
    {
        if (items == null)
            throw new AssertException("Collection is null", 1);
        // Stops at the first missing item; the error doesn't say which one it was.
        foreach (var item in items)
            if (Extensions.IsMissing(item))
                throw new AssertException("Item collection is null", 1);
    }

    /// <summary>
    /// The compiler doesn't know that this throws, and without the symbol the call is gone, so the
    /// code after it must still return or cope with the case.
    /// </summary>
    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Fail() => throw new AssertException(1);

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Fail(string message) => throw new AssertException(message, 1);

    [Conditional(EnableAssert), MethodImpl(MethodImplOptions.NoInlining)]
    public static void Fail(string message, string messageShort) => throw new AssertException(message, messageShort, 1);

    // These exist to be refused by the compiler: a value is never null, and a bare object says nothing.
    [Obsolete(NoReferenceType, true)]
    public static void Assert(object condition, string message = null, string messageShort = null)
    {
    }

    /// <summary>
    /// For AssertIsNull(5) this overload fits better than the one that would box to object, so the
    /// call is refused. Reference types and nullable values don't meet the struct constraint and go
    /// to the real check.
    /// </summary>
    [Obsolete(NoReferenceType, true)]
    public static void AssertIsNull<T>(T value, string message = null, string messageShort = null)
        where T : struct
    {
    }

    [Obsolete(NoReferenceType, true)]
    public static void AssertIsNotNull<T>(T value, string message = null, string messageShort = null)
        where T : struct
    {
    }

    /// <summary>
    /// Begin and end depend on the same symbol, so a pair of calls is compiled in or left out
    /// together.
    /// </summary>
    [Conditional("ENABLE_PROFILER")]
    public static void ProfilerBeginSample(string name, object target = null)
    {
    }

    [Conditional("ENABLE_PROFILER")]
    public static void ProfilerEndSample()
    {
    }

    /// <summary>
    /// Has a symbol of its own, so these markers can stay out while the ordinary ones are compiled
    /// in.
    /// </summary>
    [Conditional("SC_ENABLE_DEEP_PROFILER")]
    public static void ProfilerBeginSampleDeep(string name, object target = null)
    {
    }

    [Conditional("SC_ENABLE_DEEP_PROFILER")]
    public static void ProfilerEndSampleDeep()
    {
    }
}
