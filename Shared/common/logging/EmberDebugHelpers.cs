/*
 * Builds the texts that SCDebug hands to its sink. Messages are joined with their parameters and
 * errors, and the parameters of a whole chain of exceptions are gathered into one list. Method
 * names and stack traces come from stack frames, where a shared set of registered types tells
 * which frames belong to the logging and are to be skipped. A type that wraps the logging has to
 * be registered before its frames disappear from these results.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text;
using com.stonecrow.common.utils;
using com.stonecrow.extensions;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.common.logging;

/// <summary>The texts of the log: line prefixes, messages with parameters and errors, stack traces and method names.</summary>
public static class EmberDebugHelpers
{
    public const int KeyPairLengthMax = 128;
    public const int ShortStringLengthMax = 256;
    public const int StringLengthMax = 16383;
    public const string UnknownMethod = "<unknown>";

    /// <summary>
    /// Used as a set, of which only the keys count. It is concurrent because a type may be
    /// registered while other threads log.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, bool> debugTypes = new() { [typeof(EmberDebugHelpers)] = true };

    /// <summary>The folder that holds all sources, with a delimiter at its end; left out of paths in stack traces.</summary>
    public static string ProjectFolder { get; } = FindProjectFolder();

    /// <summary>Frames of the type are skipped at the top of stack traces and where a calling method is named.</summary>
    public static void AddDebugType(Type type) => debugTypes[type] = true;

    /// <summary>
    /// Matches the exact type only; nested and derived types need a registration of their own.
    /// </summary>
    public static bool IsDebugType(Type type) => debugTypes.ContainsKey(type);

    public static string GetFormattedTime(DebugLevel level, DateTime time) =>
        "[" + level.GetLevelName() + " " + Utils.FormattedTimeWithNow(time) + "] ";

    public static string FormatMessageWithParameters(string message, ClientEventPairList parameters)
    {
        // Callers pass null when an entry has no parameters, so this test comes before the list is
        // read.
        if (parameters.IsCollectionEmpty())
            return message;
        // Message "Loaded" with count=3 and time=5 gives "Loaded (count=3, time=5)".
        var text = new StringBuilder(message, 128).Append(" (");
        for (var i = 0; i < parameters.Count; i++)
        {
            if (i > 0)
                text.Append(", ");
            text.AppendLowerCamelCase(parameters[i].Key).Append('=').Append(parameters[i].Value);
        }
        return text.Append(')').ToString();
    }

    /// <summary>
    /// Without a message the parameters are left out of the text too, and only the exception
    /// remains.
    /// </summary>
    public static string FormatMessageAndException(string message, Exception exception, ClientEventPairList parameters) =>
        string.IsNullOrEmpty(message)
            ? exception.ToString()
            : FormatMessageWithParameters(message, parameters) + " :> " + exception;

    /// <summary>
    /// Names the class of the exception and not its message, as in "Save failed :&gt;
    /// System.IO.IOException". Only an SCException with a short message adds more.
    /// </summary>
    public static string FormatShortMessageAndException(string message, Exception exception)
    {
        var text = exception.GetType().FullName;
        if (!string.IsNullOrEmpty(message))
            text = ShortenMessage(message) + " :> " + text;
        if (exception is SCException { ShortMessage: not (null or "") } known)
            text += ": " + known.ShortMessage;
        return ShortenMessage(text);
    }

    public static string ShortenMessage(string message) => message;

    /// <summary>Adds the class, the full text and the own parameters of an error to the list, or to a new one.</summary>
    public static ClientEventPairList ModifyExceptionParameters(ClientEventPairList parameters, Exception exception)
    {
        parameters ??= new ClientEventPairList(2);
        parameters.Add(new ClientEventPair("_ExceptionClass", exception.GetType().FullName, ClientEventPair.TYPE_STRING));
        parameters.Add(new ClientEventPair("_Exception", exception.ToString(), ClientEventPair.TYPE_STRING));
        // Goes from the outer error to the inner ones, and the first pair of a name stays, so an
        // outer error's value wins over an inner one's.
        for (var error = exception; error != null; error = error.InnerException)
            AddParametersUniquely(error, parameters);
        return parameters;
    }

    public static void AddParametersUniquely(Exception exception, ClientEventPairList parameters)
    {
        // An error may carry the very list that is being filled; it has nothing to add to itself.
        if (exception is not SCException { Parameters: { } own } || own == parameters)
            return;
        // The pair itself is added, not a copy, so renaming it later renames it in the exception
        // as well.
        foreach (var pair in own)
            if (!ParameterContains(parameters, pair.Key))
                parameters.Add(pair);
    }

    /// <summary>
    /// Ignores case, so "Id" is taken as present when the list has "id".
    /// </summary>
    public static bool ParameterContains(ClientEventPairList parameters, string key)
    {
        foreach (var pair in parameters)
            if (string.Equals(pair.Key, key, StringComparison.InvariantCultureIgnoreCase))
                return true;
        return false;
    }

    /// <summary>
    /// Frame 0 of an exception's trace is the method that threw. An exception that was never thrown
    /// has no frames, which gives UnknownMethod.
    /// </summary>
    public static string GetCurrentMethod(StackTrace trace) => NameOf(trace.GetFrame(0));

    /// <summary>The method that raised the error.</summary>
    public static string GetCurrentMethod(Exception exception) => GetCurrentMethod(new StackTrace(exception, false));

    /// <summary>The first calling method, after the given number of frames, that is no part of the logging.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetCurrentMethod(int skipFrames)
    {
        // Zero would start at this method itself and 1 at its caller; inlining is forbidden so
        // that this count holds. File names aren't loaded, as only the method is wanted.
        var trace = new StackTrace(skipFrames, false);
        for (var i = 0; i < trace.FrameCount; i++)
        {
            var frame = trace.GetFrame(i);
            if (!IsDebugFrame(frame))
                return NameOf(frame);
        }
        return UnknownMethod;
    }

    /// <summary>The first method of a stack trace that the engine wrote.</summary>
    public static string GetCurrentMethod(string engineStackTrace)
    {
        var end = engineStackTrace?.IndexOf(')') ?? -1;
        if (end < 0)
            return UnknownMethod;
        // "at Game.Start () [0x0]" is cut after the first closing bracket, loses "at " and then
        // the blank before the bracket, which leaves "Game.Start()".
        var method = engineStackTrace[..(end + 1)].TrimStart();
        if (method.StartsWith("at ", StringComparison.Ordinal))
            method = method[3..];
        var blank = method.IndexOf(" (", StringComparison.Ordinal);
        return blank < 0 ? method : method.Remove(blank, 1);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string ExtractStackTrace(int skipFrames) => ExtractFormattedStackTrace(new StackTrace(skipFrames, true));

    public static string ExtractFormattedStackTrace(StackTrace trace)
    {
        var text = new StringBuilder(255);
        // Logging frames are dropped only until the first other frame is written; further down
        // they stay, to keep the path of calls whole. AppendFrame needs a declaring type, so
        // frames without one are left out here.
        foreach (var frame in trace.GetFrames())
            if (frame.GetMethod()?.DeclaringType != null && (text.Length > 0 || !IsDebugFrame(frame)))
                AppendFrame(text, frame);
        return text.ToString();
    }

    /// <summary>
    /// Writes one line, such as "Game.Menu:Open(String, Int32) (at Shared/ui/Menu.cs:12)". The part
    /// with the file is missing when the frame has no file name, as without debug symbols.
    /// </summary>
    private static void AppendFrame(StringBuilder text, StackFrame frame)
    {
        var method = frame.GetMethod();
        var type = method.DeclaringType;
        if (!string.IsNullOrEmpty(type.Namespace))
            text.Append(type.Namespace).Append('.');
        text.Append(type.Name).Append(':').Append(method.Name)
            .Append('(').AppendJoin(", ", method.GetParameters().Select(parameter => parameter.ParameterType.Name)).Append(')');
        if (frame.GetFileName() is { } file)
        {
            file = FileUtils.CorrectPathDelimiter(file);
            if (ProjectFolder != "" && file.StartsWith(ProjectFolder, StringComparison.Ordinal))
                file = file[ProjectFolder.Length..];
            text.Append(" (at ").Append(file).Append(':').Append(frame.GetFileLineNumber()).Append(')');
        }
        text.Append('\n');
    }

    private static bool IsDebugFrame(StackFrame frame) => frame.GetMethod()?.DeclaringType is { } type && IsDebugType(type);

    private static string NameOf(StackFrame frame) =>
        frame?.GetMethod() is { } method ? ReflectionUtils.MethodGetFullName(method) : UnknownMethod;

    /// <summary>
    /// The compiler fills in the path of this source file as long as the call passes no argument.
    /// "/work/game/Shared/common/logging/EmberDebugHelpers.cs" gives "/work/game/". A path without
    /// "/Shared/" gives an empty folder, and then stack traces keep full paths.
    /// </summary>
    private static string FindProjectFolder([CallerFilePath] string thisFile = "")
    {
        var file = FileUtils.CorrectPathDelimiter(thisFile);
        var end = file.LastIndexOf("/Shared/", StringComparison.Ordinal);
        return end > 0 ? file[..(end + 1)] : "";
    }
}
