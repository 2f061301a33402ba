using System.Globalization;
using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

/// <summary>Looks up arguments that are a name followed by a value.</summary>
public class CommandLine
{
    private readonly string[] m_commandLineArgs;

    public CommandLine(IEnumerable<string> args)
    {
        m_commandLineArgs = args.Select(arg => arg.Trim()).ToArray();
    }

    /// <summary>Splits the text at blanks. There is no quoting.</summary>
    public CommandLine(string commandLine)
    {
        m_commandLineArgs = commandLine.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    public bool IsArgumentDefined(string argName)
    {
        if (!m_commandLineArgs.Contains(argName))
            return false;
        SCDebug.Info("BatchBuilder: Command-line argument '" + argName + "'");
        return true;
    }

    public string GetArgumentValue(string argName, string defaultValue)
    {
        var index = Array.IndexOf(m_commandLineArgs, argName);
        if (index < 0 || index == m_commandLineArgs.Length - 1)
            return defaultValue;
        var value = m_commandLineArgs[index + 1];
        SCDebug.Info("BatchBuilder: Command-line argument '" + argName + "' = '" + value + "'");
        return value;
    }

    public bool TryGetArgumentStringValue(string argName, bool isRequired, out string value)
    {
        value = GetArgumentValue(argName, null);
        if (value == null && isRequired)
            SCDebug.Error("BatchBuilder: Command-line argument '" + argName + "' is not found!");
        return value != null;
    }

    public bool TryGetArgumentIntValue(string argName, bool isRequired, out int value)
    {
        value = 0;
        return TryGetArgumentStringValue(argName, isRequired, out var text)
            && (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value) || NotValid(argName, text));
    }

    public bool TryGetArgumentEnumValue<T>(string argName, bool isRequired, out T value)
        where T : struct, Enum
    {
        value = default;
        return TryGetArgumentStringValue(argName, isRequired, out var text)
            && (Enum.TryParse(text, true, out value) || NotValid(argName, text));
    }

    public override string ToString() => string.Join(' ', m_commandLineArgs);

    private static bool NotValid(string argName, string value)
    {
        SCDebug.Error("BatchBuilder: Value of command-line argument '" + argName + "' is not valid ('" + value + "')!");
        return false;
    }
}
