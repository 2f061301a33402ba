/*
 * Reads the values that templates write as text into objects of the type that a field wants. Read
 * picks a way by the type and answers null for text that doesn't fit; Describe gives the wording
 * for the message about it. Numbers are read with the invariant culture, so a template means the
 * same on every system. Colours that aren't hex digits are looked up in the palette of the current
 * EngineHost, which must exist by then.
 */
using System.Globalization;

namespace Engine;

/// <summary>Values as templates write them: numbers, vectors, ranges, colours, words.</summary>
internal static class TextValue
{
    /// <summary>Whether values of the type can be read without looking at the tree around them.</summary>
    public static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Color) || type == typeof(Color32) || type == typeof(FloatRange)
        || type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4) || type == typeof(Quaternion) || type == typeof(Rect);

    /// <summary>Null when the text doesn't stand for such a value; <see cref="Describe"/> says what does.</summary>
    public static object? Read(Type type, string text)
    {
        if (type == typeof(string))
            return text;
        // Has to come before the test for primitive types, since bool is one and would go to
        // ReadNumber. Case counts: Yes is not accepted.
        if (type == typeof(bool))
            return text is "yes" or "true" ? true : text is "no" or "false" ? false : null;
        if (type.IsEnum)
            return ReadWord(type, text);
        if (type.IsPrimitive)
            return ReadNumber(type, text);
        if (type == typeof(Color))
            return ReadColor(text);
        if (type == typeof(Color32))
            return ReadColor(text) is { } color ? (Color32)color : null;
        if (type == typeof(FloatRange))
            return ReadRange(text);
        // Whatever type is left ends here, and one that ReadVector doesn't know gives null.
        return ReadVector(type, text);
    }

    public static string Describe(Type type)
    {
        if (type == typeof(bool))
            return "yes or no";
        // Lists the members in the spelling that ReadWord takes back.
        if (type.IsEnum)
            return string.Join(", ", Enum.GetNames(type).Select(ToWord));
        if (type == typeof(Color) || type == typeof(Color32))
            return "a colour like e8b64c or a name of the palette";
        if (type == typeof(FloatRange))
            return "a number or a range like 0.2..0.5";
        if (type == typeof(float) || type == typeof(double))
            return "a number";
        return type.IsPrimitive ? "a whole number" : $"numbers for a {type.Name} like 1,2";
    }

    /// <summary>Numbers with commas between them; an x serves too, as in 120x40.</summary>
    public static float[]? ReadNumbers(string text)
    {
        // How many numbers there are is left to the caller to check. An empty part spoils the
        // whole: 1,,2 gives null, and so does an empty text.
        string[] parts = text.Split(',', 'x');
        float[] numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!TryNumber(parts[i], out numbers[i]))
                return null;
        return numbers;
    }

    /// <summary>
    /// Takes a sign in front and a decimal point, but no blanks, exponents or separators of
    /// thousands: -.5 is read, 1e3 is not.
    /// </summary>
    public static bool TryNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number);

    public static Color? ReadColor(string text)
    {
        // Hex digits go before the palette: a palette name such as facade, six letters that are
        // all hex digits, would be read as a colour value.
        if (text.Length is 6 or 8 && uint.TryParse(text, NumberStyles.AllowHexSpecifier, null, out _))
            return Color.FromHex(text);
        return EngineHost.Current.TemplateSystem.Palette.Find(text);
    }

    /// <summary>A member by its name; dashes stand between the parts of longer ones.</summary>
    static object? ReadWord(Type type, string text)
    {
        string name = text.Replace("-", "");
        // Dashes and case don't matter: top-left becomes topleft and finds TopLeft. The first
        // character must be a letter because Enum.TryParse would also take a number, even one that
        // no member has.
        return name.Length > 0 && char.IsLetter(name[0]) && Enum.TryParse(type, name, true, out object? value) ? value : null;
    }

    static object? ReadNumber(Type type, string text)
    {
        if (type == typeof(float))
            return TryNumber(text, out float number) ? number : null;
        try
        {
            // A whole number type refuses 1.5 with a FormatException and a byte refuses 300 with
            // an OverflowException; both become null here, like any other text that doesn't fit.
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            return null;
        }
    }

    static object? ReadRange(string text)
    {
        int dots = text.IndexOf("..", StringComparison.Ordinal);
        // A single number is a range from itself to itself: 3 gives 3..3.
        if (dots < 0)
            return TryNumber(text, out float single) ? new FloatRange(single, single) : null;
        return TryNumber(text.AsSpan(0, dots), out float min) && TryNumber(text.AsSpan(dots + 2), out float max) ? new FloatRange(min, max) : null;
    }

    /// <summary>
    /// Both the type and the count of numbers must fit. Two numbers do for a Vector3, with z as 0,
    /// and a Quaternion is written as three angles. Null from ReadNumbers matches no list pattern
    /// and so ends in the last case.
    /// </summary>
    static object? ReadVector(Type type, string text) => ReadNumbers(text) switch
    {
        [var x, var y] when type == typeof(Vector2) => new Vector2(x, y),
        [var x, var y] when type == typeof(Vector3) => new Vector3(x, y, 0),
        [var x, var y, var z] when type == typeof(Vector3) => new Vector3(x, y, z),
        [var x, var y, var z] when type == typeof(Quaternion) => MathEx.FromEuler(new(x, y, z)),
        [var x, var y, var z, var w] when type == typeof(Vector4) => new Vector4(x, y, z, w),
        [var x, var y, var width, var height] when type == typeof(Rect) => new Rect(x, y, width, height),
        _ => null,
    };

    /// <summary>
    /// The reverse of ReadWord: TopLeft becomes top-left. Capitals in a row are parted too, UIRoot
    /// to u-i-root, which still reads back because the dashes are dropped there.
    /// </summary>
    static string ToWord(string name) =>
        string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) ? $"-{char.ToLowerInvariant(letter)}" : $"{char.ToLowerInvariant(letter)}"));
}
