namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// The soft edge that a cell shows for the neighbours that are covered, as a tile of a picture of 4 × 4. A mask has a bit for each neighbour,
/// row by row from the lowest x and y. The picture holds each shape once; the entries turn and mirror it.
/// </summary>
internal static class FogTiles
{
    public const int TransparentCellIndice = 0, FullFilledCellIndice = 1;

    private const int LowerLeft = 1, Lower = 2, LowerRight = 4, Left = 8, Right = 16, UpperLeft = 32, Upper = 64, UpperRight = 128;
    private const int NoMask = -1;
    private const float TileSize = 0.25f, UVDelta = 3f / 512;

    private static readonly (int Mask, int Column, int Row, int Turns, bool IsMirrored)[] Shapes =
    [
        (0, 0, 0, 1, false),
        (NoMask, 0, 3, 1, false),
        (Lower | Upper | Left | Right, 3, 3, 1, false),
        (Lower | Upper | Right, 2, 3, 4, false),
        (Lower | Upper, 2, 2, 2, false),
        (Upper | Left, 0, 2, 4, false),
        (Upper | Left | LowerRight, 1, 3, 4, false),
        (Lower, 1, 0, 4, false),
        (Upper | LowerRight, 2, 1, 4, false),
        (Upper | LowerLeft, 2, 1, 4, true),
        (Upper | LowerLeft | LowerRight, 3, 2, 4, false),
        (UpperRight, 1, 1, 4, false),
        (UpperLeft | UpperRight, 3, 0, 4, false),
        (LowerLeft | UpperRight, 2, 0, 2, false),
        (LowerRight | UpperLeft | UpperRight, 1, 2, 4, false),
        (LowerLeft | LowerRight | UpperLeft | UpperRight, 3, 1, 1, false),
    ];

    /// <summary>Where each bit lies after a quarter turn.</summary>
    private static readonly int[] TurnedBits = [UpperLeft, Left, LowerLeft, Upper, Lower, UpperRight, Right, LowerRight];

    static FogTiles()
    {
        var masks = new List<int>();
        foreach (var (first, column, row, turns, isMirrored) in Shapes)
        {
            var (mask, corners) = (first, CornersOf(column, row, isMirrored));
            for (var turn = 0; turn < turns; turn++)
            {
                masks.Add(mask);
                TexCoords.Add(corners);
                mask = TurnedBits.Where((_, bit) => (mask >> bit & 1) != 0).Sum();
                corners = [corners[1], corners[3], corners[0], corners[2]];
            }
        }
        TexCoordIndexes = [.. Enumerable.Range(0, 256).Select(mask => (byte)masks.IndexOf(WithoutCoveredCorners(mask)))];
    }

    /// <summary>The entry for each mask.</summary>
    public static byte[] TexCoordIndexes { get; }

    /// <summary>For each entry the places in the picture of a cell's corners: lower left, lower right, upper left, upper right.</summary>
    public static List<Vector2[]> TexCoords { get; } = [];

    private static Vector2[] CornersOf(int column, int row, bool isMirrored)
    {
        var low = new Vector2(column, row) * TileSize + new Vector2(UVDelta);
        var high = low + new Vector2(TileSize - 2 * UVDelta);
        if (isMirrored)
            (low.X, high.X) = (high.X, low.X);
        return [low, new(high.X, low.Y), new(low.X, high.Y), high];
    }

    private static int WithoutCoveredCorners(int mask)
    {
        return mask & ~(Covered(LowerLeft, Lower | Left) | Covered(LowerRight, Lower | Right) | Covered(UpperLeft, Upper | Left) | Covered(UpperRight,
            Upper | Right));

        int Covered(int corner, int edges) => (mask & edges) != 0 ? corner : 0;
    }
}
