/*
 * Finds sprites by name and draws them into pixels. The constructor only lists the SVG files and
 * reads the two text files; a picture is parsed when Find first asks for its name. Make tries the
 * file of that name, then the further names, then the models and last a tile for expected names.
 * Find keeps the answer, and Draw relies on what Make stored to tell a parsed picture from a tile.
 */
using System.IO;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The sprites of <c>content/sprites</c>, one SVG file each, and below them the pictures of models. Names that fit a
/// pattern in <c>expected.txt</c> and have no file get a tile with their first letters: servers name icons that nobody has drawn yet.
/// <c>same.txt</c> gives further names to pictures, and to all that begin like them.
/// </summary>
internal sealed class DrawnSprites : SpriteSource
{
    const int TileSize = 64;

    /// <summary>
    /// Names in the palette; DrawTile picks one by the letters of the sprite's name, so another
    /// order or count gives tiles other colours.
    /// </summary>
    static readonly string[] tileColors = ["confederation", "resistance", "evolvers", "gold", "good", "bad"];

    readonly Dictionary<string, string> files = [];
    /// <summary>
    /// Null is kept as well: a name without a sprite is searched for, and a broken file logged,
    /// only once.
    /// </summary>
    readonly Dictionary<string, AtlasSprite?> sprites = [];
    readonly List<(string Name, string Picture)> same = [];
    readonly Dictionary<string, SvgPicture> pictures = [];
    readonly SpriteSource models;
    readonly Regex? expected;

    public DrawnSprites(string contentFolder, SpriteSource models)
    {
        // Set before the early return, so that models are found even when there is no folder of
        // sprites.
        this.models = models;
        string folder = Path.Combine(contentFolder, "sprites");
        if (!Directory.Exists(folder))
            return;
        // Folders don't count in the name. Of two files with the same name, the one whose path
        // sorts first is kept.
        foreach (string file in Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
        Names = files.Keys.ToArray();
        string patterns = Path.Combine(folder, "expected.txt");
        if (File.Exists(patterns))
            expected = ReadPatterns(File.ReadAllLines(patterns));
        string others = Path.Combine(folder, "same.txt");
        // A line must be two words with one blank between them: the beginning of the further
        // names, then the beginning of the picture's name.
        if (File.Exists(others))
            same.AddRange(ReadLines(File.ReadAllLines(others)).Select(line => line.Split(' ')).Select(names => (names[0], names[1])));
    }

    public override IReadOnlyList<string> Names { get; } = [];

    public override AtlasSprite? Find(string name)
    {
        if (!sprites.TryGetValue(name, out AtlasSprite? sprite))
            sprites[name] = sprite = Make(name);
        return sprite;
    }

    public override void Draw(AtlasSprite sprite, int width, int height, Span<Color32> pixels)
    {
        // Find hands on the models' own sprite objects, so identity shows where a sprite came
        // from. The name alone wouldn't do, because a file may have the same name as a model.
        if (ReferenceEquals(models.Find(sprite.Name), sprite))
        {
            models.Draw(sprite, width, height, pixels);
            return;
        }
        PixelCanvas.Draw(width, height, pixels, canvas =>
        {
            if (pictures.TryGetValue(sprite.Name, out SvgPicture? picture))
                picture.Draw(canvas, width, height);
            else
                DrawTile(canvas, sprite.Name, width, height);
        });
    }

    AtlasSprite? Make(string name)
    {
        if (!files.TryGetValue(name, out string? file))
            return FindSame(name) ?? models.Find(name) ?? MakeTile(name);
        try
        {
            // The entry is written only after the picture has been parsed, so a broken file leaves
            // none. It gives null instead of falling back to a model or a tile.
            SvgPicture picture = pictures[name] = new(File.ReadAllText(file));
            SKRectI border = picture.Border;
            return new(name, picture.Width, picture.Height, border.Left, border.Right, border.Top, border.Bottom) { Ink = picture.Ink };
        }
        catch (Exception error) when (error is IOException or FormatException or System.Xml.XmlException)
        {
            EngineLog.Write(LogKind.Error, $"{file}: {error.Message}");
            return null;
        }
    }

    /// <summary>
    /// With the line "sword blade", sword_2 becomes blade_2 if there is such a file; otherwise the
    /// next line is tried, and the first that fits wins. The result is the sprite of the picture
    /// itself, under the picture's name, by which Draw finds it. The call of Find can't go round in
    /// circles, since a name with a file never comes back here.
    /// </summary>
    AtlasSprite? FindSame(string name)
    {
        foreach ((string other, string picture) in same)
            if (name.StartsWith(other, StringComparison.Ordinal) && files.ContainsKey(picture + name[other.Length..]))
                return Find(picture + name[other.Length..]);
        return null;
    }

    AtlasSprite? MakeTile(string name)
    {
        if (expected == null || !expected.IsMatch(name))
            return null;
        EngineLog.Missed?.Invoke("sprite", name);
        return new(name, TileSize, TileSize);
    }

    /// <summary>One pattern a line; * stands for anything.</summary>
    static Regex? ReadPatterns(string[] lines)
    {
        string[] patterns = ReadLines(lines);
        // Escape turns * into \*, which is then replaced by .*, so icon_* becomes ^(icon_.*)$. The
        // brackets make both anchors hold for each pattern; without them ^ would bind only the
        // first and $ only the last. No patterns give null, as an empty group would match the
        // empty name.
        return patterns.Length == 0 ? null : new($"^({string.Join('|', patterns.Select(pattern => Regex.Escape(pattern).Replace("\\*", ".*")))})$");
    }

    static string[] ReadLines(string[] lines) => lines.Select(line => line.Trim()).Where(line => line.Length > 0 && !line.StartsWith("//")).ToArray();

    static void DrawTile(SKCanvas canvas, string name, int width, int height)
    {
        int hash = 0;
        // Computed here because GetHashCode of strings differs from run to run. The mask keeps the
        // number from overflowing or going negative, so the remainder is a valid index: "ab" gives
        // 97 * 31 + 98 = 3105, and 3105 % 6 = 3 is gold.
        foreach (char letter in name)
            hash = (hash * 31 + letter) & 0xffffff;
        Palette palette = EngineHost.Current.TemplateSystem.Palette;
        Color32 color = palette.Find(tileColors[hash % tileColors.Length]) ?? Color.Grey, ground = palette.Find("ground") ?? Color.Black;
        // From here on everything is measured on a tile of 64 by 64, whatever the size asked for;
        // other proportions stretch the tile and its letters.
        canvas.Scale(width / (float)TileSize, height / (float)TileSize);
        using var paint = new SKPaint { Color = new(color.R, color.G, color.B), IsAntialias = true };
        canvas.DrawRoundRect(4, 4, 56, 56, 10, 10, paint);
        using var font = new SKFont(FontFace.Default.CutOf(FontStyle.Bold).Font, 28);
        paint.Color = new(ground.R, ground.G, ground.B);
        canvas.DrawText(FirstLetters(name), TileSize / 2, 42, SKTextAlign.Center, font, paint);
    }

    /// <summary>Of the part that tells names apart: what stands before the first underscore is their kind.</summary>
    static string FirstLetters(string name)
    {
        // Without an underscore IndexOf gives -1, so the start is 0: sword gives SW, and
        // icon_sword gives SW as well. When nothing follows the underscore, the whole name is
        // shown.
        int start = name.IndexOf('_') + 1;
        return start == name.Length ? name : name.Substring(start, Math.Min(2, name.Length - start)).ToUpperInvariant();
    }
}
