/*
 * Turns the text of templates into trees of TemplateLine and keeps nothing between calls. Read
 * goes through the text line by line, works out the level of each from its indent and hangs it
 * below the line that is still open one level up. ReadLine cuts a single line: its helpers share
 * one position, passed by reference, and each leaves it just behind what it has read. The first
 * mistake ends the reading with a TemplateException that carries file and line.
 */
using System.Text;

namespace Engine;

/// <summary>Cuts the text of templates into lines and words. Two blanks of indent are one level, lines that begin with // are left out.</summary>
internal static class TemplateReader
{
    /// <summary>The lines without an indent: one for each template.</summary>
    public static List<TemplateLine> Read(string file, string text, int firstLine = 1)
    {
        var roots = new List<TemplateLine>();
        // The path from the root down to the line read last. Its count is thus the deepest level
        // that the next line may have.
        var open = new Stack<TemplateLine>();
        int number = firstLine - 1;
        foreach (ReadOnlySpan<char> line in text.AsSpan().EnumerateLines())
        {
            // Counted before blank lines and comments are skipped, so that messages name the true
            // line of the file.
            number++;
            ReadOnlySpan<char> content = line.Trim(' ');
            if (content.IsEmpty || content.StartsWith("//"))
                continue;
            int level = ReadLevel(line, file, number);
            // One level deeper than the last line is allowed, more is not: after a line of level 1
            // two lines are open, so 4 blanks pass and 6 don't.
            if (level > open.Count)
                throw new TemplateException(file, number, $"expected an indent of at most {open.Count * 2} blanks: nothing above is further in than that.");
            // Closes the last line and its parents down to the level of the new one: after levels
            // 0, 1 and 2, a line of level 1 leaves only the root open.
            while (open.Count > level)
                open.Pop();
            TemplateLine read = ReadLine(file, number, content);
            (level == 0 ? roots : open.Peek().Children).Add(read);
            open.Push(read);
        }
        return roots;
    }

    /// <summary>Cuts one line without an indent.</summary>
    public static TemplateLine ReadLine(string file, int number, ReadOnlySpan<char> line)
    {
        var words = new List<TemplateWord>();
        var classes = new List<string>();
        int place = 0;
        while (SkipBlanks(line, ref place))
        {
            // Only a colon that stands as a word by itself begins the classes; one inside a word
            // or directly before a letter stays part of that word.
            if (line[place] == ':' && (place + 1 == line.Length || line[place + 1] == ' '))
            {
                ReadClasses(line[(place + 1)..], classes, file, number);
                break;
            }
            words.Add(ReadWord(line, ref place, file, number));
        }
        if (words.Count == 0 || words[0].Value != null)
            throw new TemplateException(file, number, "expected a kind at the beginning of the line.");
        string head = words[0].Name;
        // The kind is kept as the head, so the words hold only what follows it.
        words.RemoveAt(0);
        return new(file, number, head, words, classes);
    }

    /// <summary>
    /// The line must hold something other than blanks, or the index would be -1; Read skips empty
    /// lines before it calls this.
    /// </summary>
    static int ReadLevel(ReadOnlySpan<char> line, string file, int number)
    {
        int blanks = line.IndexOfAnyExcept(' ');
        if (line[blanks] == '\t')
            throw new TemplateException(file, number, "expected blanks for the indent, not tabs.");
        if (blanks % 2 != 0)
            throw new TemplateException(file, number, "expected two blanks of indent for each level.");
        return blanks / 2;
    }

    static bool SkipBlanks(ReadOnlySpan<char> line, ref int place)
    {
        while (place < line.Length && line[place] == ' ')
            place++;
        return place < line.Length;
    }

    /// <summary>
    /// Reads a quoted text, a flag or a name with a value: text="a b" wide gives the name text with
    /// the quoted value "a b", then the flag wide. The position must be at the first letter of a
    /// word.
    /// </summary>
    static TemplateWord ReadWord(ReadOnlySpan<char> line, ref int place, string file, int number)
    {
        if (line[place] == '"')
            return new(ReadQuoted(line, ref place, file, number), null, true);
        int start = place;
        while (place < line.Length && line[place] is not (' ' or '='))
            place++;
        string name = line[start..place].ToString();
        if (place == line.Length || line[place] == ' ')
            return new(name, null, false);
        place++;
        if (place < line.Length && line[place] == '"')
            return new(name, ReadQuoted(line, ref place, file, number), true);
        start = place;
        while (place < line.Length && line[place] != ' ')
            place++;
        // Without quotes a value can't be empty; name="" is the way to write an empty one.
        if (start == place || name == "")
            throw new TemplateException(file, number, $"expected a name and a value around '=' in '{name}='.");
        return new(name, line[start..place].ToString(), false);
    }

    /// <summary>\" stands for a quote, \n for a new line, \\ for a backslash.</summary>
    static string ReadQuoted(ReadOnlySpan<char> line, ref int place, string file, int number)
    {
        var text = new StringBuilder();
        for (place++; place < line.Length && line[place] != '"'; place++)
        {
            // A backslash before any other letter is kept as it is, so \t stays two characters.
            if (line[place] == '\\' && place + 1 < line.Length && line[place + 1] is '"' or 'n' or '\\')
                text.Append(line[++place] == 'n' ? '\n' : line[place]);
            else
                text.Append(line[place]);
        }
        if (place == line.Length)
            throw new TemplateException(file, number, "expected a closing quote.");
        place++;
        return text.ToString();
    }

    static void ReadClasses(ReadOnlySpan<char> list, List<string> classes, string file, int number)
    {
        foreach (Range part in list.Split(','))
        {
            string name = list[part].Trim(' ').ToString();
            // A comma at the end is a mistake too, since it leaves an empty last part.
            if (name == "" || name.Contains(' '))
                throw new TemplateException(file, number, "expected names of classes after ':', with commas between them.");
            classes.Add(name);
        }
    }
}
