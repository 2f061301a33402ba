using System.IO;
using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>The project's own font, and the system's for letters that it lacks.</summary>
internal static class FontFiles
{
    /// <summary>Units a font size in measured widths.</summary>
    public const int MeasuredSize = 1000;

    const int TestLetter = '中';

    static readonly string[] fontFolders =
        [Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".local/share/fonts"), "/usr/local/share/fonts", "/usr/share/fonts"];

    // With clear letters at small sizes, best first.
    static readonly string[] goodFiles = ["NotoSansCJK-Regular", "NotoSansSC", "SourceHanSans", "wqy-microhei", "wqy-zenhei"];

    // In a collection that begins with another language the simplified forms come later.
    const int SimplifiedFace = 2;

    static readonly Lazy<SKFont?> eastern = new(FindEastern);
    static readonly Dictionary<int, SKFont?> others = [];

    static readonly Lazy<Assembly> package = new(() =>
    {
        using Stream file = typeof(FontFiles).Assembly.GetManifestResourceStream("fonts")!;
        byte[] bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return Assembly.Load(bytes);
    });

    /// <summary>The font comes in a package whose resources are files one after the other, behind an index.</summary>
    public static SKFont Load(string name)
    {
        using Stream resources = package.Value.GetManifestResourceStream("!AvaloniaResources")!;
        using var reader = new BinaryReader(resources);
        int indexLength = reader.ReadInt32();
        reader.ReadInt32();
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            string file = reader.ReadString();
            int start = reader.ReadInt32(), length = reader.ReadInt32();
            if (Path.GetFileNameWithoutExtension(file) != name)
                continue;
            resources.Position = sizeof(int) + indexLength + start;
            using SKData data = SKData.CreateCopy(reader.ReadBytes(length));
            return Open(SKTypeface.FromData(data))!;
        }
        throw new FileNotFoundException($"The font package has no {name}.");
    }

    /// <summary>For measuring: its widths aren't fitted to pixels, so that they are the same on every system.</summary>
    static SKFont? Open(SKTypeface? font) => font == null ? null : new(font, MeasuredSize) { LinearMetrics = true, Hinting = SKFontHinting.None };

    /// <summary>A font of the system that has the letter.</summary>
    public static SKFont? FindFor(int codePoint)
    {
        if (eastern.Value is { } font && font.ContainsGlyph(codePoint))
            return font;
        if (!others.TryGetValue(codePoint, out SKFont? other))
            others[codePoint] = other = Open(SKFontManager.Default.MatchCharacter(codePoint));
        return other != null && other.ContainsGlyph(codePoint) ? other : null;
    }

    static SKFont? FindEastern()
    {
        SKFont? known = Open(SKFontManager.Default.MatchCharacter(TestLetter));
        return known != null && known.ContainsGlyph(TestLetter) ? known : SearchFolders();
    }

    /// <summary>On Linux the drawing library knows no fonts of the system.</summary>
    static SKFont? SearchFolders()
    {
        var anyDepth = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        IEnumerable<string> files = fontFolders.Where(Directory.Exists).SelectMany(folder => Directory.GetFiles(folder, "*.*", anyDepth))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".ttc" or ".otf");
        foreach (string file in files.OrderBy(RankOf).ThenBy(file => file, StringComparer.Ordinal))
        {
            SKFont? font = Open(SKTypeface.FromFile(file, file.Contains("CJK") && file.EndsWith(".ttc") ? SimplifiedFace : 0));
            if (font != null && font.ContainsGlyph(TestLetter))
                return font;
            font?.Dispose();
        }
        return null;
    }

    static int RankOf(string file)
    {
        int rank = Array.FindIndex(goodFiles, Path.GetFileName(file).StartsWith);
        return rank < 0 ? goodFiles.Length : rank;
    }
}
