/*
 * Hides the first lines of its stack trace, as many as the thrower asks for, so that helper
 * methods don't show. The constructors only store the count; the trimming happens whenever
 * StackTrace is read.
 */
namespace com.stonecrow.common.logging;

/// <summary>A broken assertion. Its stack trace starts at the method that made the assertion.</summary>
public class AssertException : SCException
{
    private readonly int m_skipFrames;

    static AssertException() => EmberDebugHelpers.AddDebugType(typeof(AssertException));

    public AssertException(int skipFrames)
    {
        m_skipFrames = skipFrames;
    }

    public AssertException(string message, int skipFrames)
        : base(message)
    {
        m_skipFrames = skipFrames;
    }

    public AssertException(string message, string shortMessage, int skipFrames)
        : base(message, shortMessage)
    {
        m_skipFrames = skipFrames;
    }

    public AssertException(string message, Exception innerException, int skipFrames)
        : base(message, innerException)
    {
        m_skipFrames = skipFrames;
    }

    public AssertException(string message, string shortMessage, Exception innerException, int skipFrames)
        : base(message, shortMessage, innerException)
    {
        m_skipFrames = skipFrames;
    }

    public override string StackTrace => SkipLines(base.StackTrace, m_skipFrames);

    /// <summary>
    /// Drops whole lines from the front: with count 2, the lines a, b, c leave c. When the breaks
    /// run out the last line stays, so a, b with count 5 leaves b. Null, as before the throw, stays
    /// null.
    /// </summary>
    internal static string SkipLines(string text, int count)
    {
        var start = 0;
        for (; count > 0 && text != null; count--)
        {
            var end = text.IndexOf(Environment.NewLine, start, StringComparison.Ordinal);
            if (end < 0)
                break;
            start = end + Environment.NewLine.Length;
        }
        return start == 0 ? text : text[start..];
    }
}
