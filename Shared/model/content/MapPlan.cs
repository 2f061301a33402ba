using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using Path = System.IO.Path;

namespace com.stonecrow.vyr.content;

/// <summary>A battlefield as its text file draws it: the ground, the starts and what is worth fighting for.</summary>
public sealed class MapPlan
{
    private const string StartLetters = "ABCDEF";
    private const int LevelHeight = 80;
    private const int StartSize = 4;

    private readonly string file;
    private readonly string[] rows;
    private readonly List<MapWay> ways = [];
    private readonly List<Coordinate> flags = [];
    private readonly List<Coordinate> chests = [];
    private readonly Coordinate[] starts;

    internal MapPlan(string path)
        : this(Path.GetFileNameWithoutExtension(path), File.ReadAllLines(path))
    {
    }

    internal MapPlan(string name, string[] lines)
    {
        Name = name;
        file = name + ".txt";
        var headEnd = Array.IndexOf(lines, "");
        rows = lines[(headEnd + 1)..].Where(line => line.Length > 0).ToArray();
        Width = rows.Length == 0 ? 0 : rows[0].Length;
        starts = ReadMarks();
        for (var i = 0; i < headEnd; i++)
            ReadHead(lines[i], i + 1);
        if (Id == 0)
            throw new ContentException(file, "", "expected a line \"Id: number\" above the map");
    }

    public int Id { get; private set; }

    /// <summary>The surface of its open land.</summary>
    public string Ground { get; private set; } = "grass";

    /// <summary>The file's name without its ending.</summary>
    public string Name { get; }

    public int Width { get; }

    public int Height => rows.Length;

    /// <summary>The upper left corners of the headquarters.</summary>
    public IReadOnlyList<Coordinate> Starts => starts;

    /// <summary>"x,y;x,y", as a mission tells the loading window where the bases are.</summary>
    internal string StartMiddles => string.Join(';', starts.Select(start => $"{start.X + StartSize / 2},{start.Y + StartSize / 2}"));

    public IReadOnlyList<Coordinate> Flags => flags;

    public IReadOnlyList<Coordinate> Chests => chests;

    public IReadOnlyList<MapWay> Ways => ways;

    /// <summary>To the rules, a track is open ground.</summary>
    public bool IsTrack(int x, int y) => rows[y][x] is '=' or ',' or '/';

    /// <summary>To the rules, ruins are forest.</summary>
    public bool IsRuin(int x, int y) => rows[y][x] == 'R';

    /// <summary>A new map record for one battle, with every cell.</summary>
    public BattleMap CreateMap()
    {
        var map = new BattleMap { Id = Id, MapW = (short)Width, MapH = (short)Height, Cells = new BattleCell[Height][] };
        for (var y = 0; y < Height; y++)
        {
            map.Cells[y] = new BattleCell[Width];
            for (var x = 0; x < Width; x++)
            {
                map.Cells[y][x] = CreateCell(GroundAt(x, y));
                map.Cells[y][x].Build &= IsOpen(x, y);
            }
        }

        return map;
    }

    /// <summary>A flag or a chest on high ground doesn't stand in a pit.</summary>
    private char GroundAt(int x, int y) => rows[y][x] is '!' or '$' && x > 0 && rows[y][x - 1] == '1' ? '1' : rows[y][x];

    /// <summary>Buildings keep off trees, rocks and shores, so that what they produce can leave them.</summary>
    private bool IsOpen(int x, int y)
    {
        ReadOnlySpan<char> around =
            [rows[y][Math.Max(x - 1, 0)], rows[y][Math.Min(x + 1, Width - 1)], rows[Math.Max(y - 1, 0)][x], rows[Math.Min(y + 1, Height - 1)][x]];
        return rows[y][x] == '~' ? !around.ContainsAnyExcept('~') : !around.ContainsAny("TR#~");
    }

    private static BattleCell CreateCell(char sign) => sign switch
    {
        ',' => Cell(0, 0, false),
        'T' or 'R' => Cell(4, 0, false),
        '~' => Cell(2, 0, true),
        ':' => Cell(1, 0, false),
        // On the ground's level: what units can't see they take for passable, even beside it.
        '#' => new BattleCell { Pass = 3, Height = 2 * LevelHeight },
        '1' => Cell(0, 1, true),
        '/' => new BattleCell { Height = LevelHeight / 2 },
        _ => Cell(0, 0, true),
    };

    private static BattleCell Cell(sbyte pass, sbyte level, bool build) =>
        new() { Pass = pass, Level = level, Height = (short)(level * LevelHeight), Build = build };

    private Coordinate[] ReadMarks()
    {
        var found = new SortedDictionary<int, Coordinate>();
        for (var y = 0; y < Height; y++)
        {
            if (rows[y].Length != Width)
                throw new ContentException(file, $"row {y + 1} of the map", $"expected {Width} cells, found {rows[y].Length}");
            for (var x = 0; x < Width; x++)
                ReadMark(rows[y][x], new Coordinate { X = x, Y = y }, found);
        }

        if (found.Count < 2 || found.Keys.Last() != found.Count - 1)
            throw new ContentException(file, "", "expected the starts A, B and so on without a gap");
        return found.Values.ToArray();
    }

    private void ReadMark(char sign, Coordinate place, SortedDictionary<int, Coordinate> found)
    {
        if (sign == '!')
            flags.Add(place);
        else if (sign == '$')
            chests.Add(place);
        else if (StartLetters.Contains(sign))
        {
            if (!found.TryAdd(StartLetters.IndexOf(sign), place))
                throw new ContentException(file, $"cell {place.X},{place.Y}", $"there is a second start {sign}");
        }
        else if (!".=,TR~:#1/".Contains(sign))
            throw new ContentException(file, $"cell {place.X},{place.Y}", $"'{sign}' has no meaning");
    }

    private void ReadHead(string line, int number)
    {
        if (line.StartsWith("//"))
            return;
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words is ["Id:", var text] && int.TryParse(text, out var id))
            Id = id;
        else if (words is ["Ground:", var ground])
            Ground = ground;
        else if (words.Length > 2 && words[0] is "Way:" or "Sea:")
            ways.Add(ReadWay(words, number));
        else
            throw new ContentException(file, $"line {number}", "expected \"Id: number\", \"Ground: surface\", \"Way: A x,y … B\" or \"Sea: A x,y … B\"");
    }

    private MapWay ReadWay(string[] words, int number)
    {
        var from = StartLetters.IndexOf(words[1]);
        var to = StartLetters.IndexOf(words[^1]);
        if (from < 0 || to < 0 || from >= starts.Length || to >= starts.Length)
            throw new ContentException(file, $"line {number}", "expected the letters of two starts at the ends of the way");
        var points = words[2..^1].Select(word => ReadPoint(word, number)).ToArray();
        return new MapWay(from, to, words[0] == "Sea:", points);
    }

    private Coordinate ReadPoint(string word, int number)
    {
        var parts = word.Split(',');
        if (parts.Length != 2 || !int.TryParse(parts[0], out var x) || !int.TryParse(parts[1], out var y)
            || x < 0 || y < 0 || x >= Width || y >= Height || rows[y][x] == '#')
        {
            throw new ContentException(file, $"line {number}", $"expected an open cell of the map as x,y, found \"{word}\"");
        }

        return new Coordinate { X = x, Y = y };
    }

    /// <summary>
    /// The upper left corner of something that stands at (dx, dy) from a start's headquarters. Bases are laid out
    /// towards the middle of the map, so every side has the same ground around it.
    /// </summary>
    public Coordinate Place(int start, int dx, int dy, int width = 1, int height = 1)
    {
        var at = starts[start];
        return new Coordinate
        {
            X = IsRight(at) ? at.X + StartSize - width - dx : at.X + dx,
            Y = IsLower(at) ? at.Y + StartSize - height - dy : at.Y + dy,
        };
    }

    /// <summary>
    /// The quadrants around a start, turned towards the middle of the map in the same way. One bit each, from the lower
    /// left one against the clock.
    /// </summary>
    public sbyte Turn(int start, sbyte quadrants)
    {
        var at = starts[start];
        var flip = (IsRight(at) ? 1 : 0) ^ (IsLower(at) ? 3 : 0);
        var turned = 0;
        for (var i = 0; i < 4; i++)
            turned |= (quadrants >> i & 1) << (i ^ flip);
        return (sbyte)turned;
    }

    private bool IsRight(Coordinate at) => at.X * 2 + StartSize >= Width;

    private bool IsLower(Coordinate at) => at.Y * 2 + StartSize >= Height;
}
