/*
 * Converts walkable maps between their file, the author's packed bytes and the cells of a battle.
 * LoadMap and SaveMap both walk the map through ForEachCell, so cells are read in the order in
 * which they were written. PackLandType and UnpackLandType hold the bit layout that file and
 * memory share. LoadBattleMapCells joins land types and heights, such as LoadMap gives, into
 * BattleCells.
 */
namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>
/// The number is stored in saved maps, so a new order would change their meaning. Three bits also
/// admit 5 to 7, which have no name here.
/// </summary>
public enum LandTypeTool : byte { Ground, Shore, Water, Barrier, Forest }

/// <summary>A map's ground as its author paints it: one packed byte for each cell, by row and column.</summary>
public record struct WalkableMapInfo(int Width, int Height, byte[,]? LandTypes);

/// <summary>The file of a walkable map: width and height, then for each cell its packed byte and its height; all little-endian.</summary>
public static class WalkableMapUtils
{
    /// <summary>
    /// Bits 0 to 2 hold the land type, bit 3 is set where building is forbidden, and bits 4 to 7
    /// hold the level.
    /// </summary>
    public const int LandTypeToolMask = 7, DoesNotBuildLandMask = 8, LandLevelShift = 4;

    private const int HeaderLength = 4;
    private const string CouldNotLoad = "Could not load walkable map::";

    /// <summary>
    /// Water at level 3 without building gives 2 | 48 | 8 = 58. Levels 0 to 15 fit; level 16 would
    /// need 256, and checked then throws.
    /// </summary>
    public static byte PackLandType(LandTypeTool landType, int level, bool isBuildable) =>
        checked((byte)((int)landType & LandTypeToolMask | level << LandLevelShift | (isBuildable ? 0 : DoesNotBuildLandMask)));

    public static (LandTypeTool LandType, int Level, bool IsBuildable) UnpackLandType(byte packed) =>
        ((LandTypeTool)(packed & LandTypeToolMask), packed >> LandLevelShift, (packed & DoesNotBuildLandMask) == 0);

    /// <summary>
    /// Callers pass x before y, but the array is indexed by row first.
    /// </summary>
    public static (LandTypeTool LandType, int Level, bool IsBuildable) GetLandType(byte[,] landTypes, int x, int y) => UnpackLandType(landTypes[y, x]);

    public static void SetLandType(byte[,] landTypes, int x, int y, LandTypeTool landType, int level, bool isBuildable) =>
        landTypes[y, x] = PackLandType(landType, level, isBuildable);

    public static WalkableMapInfo InitializeWalkableMapDefault() => new(0, 0, null);

    /// <summary>New cells are barriers.</summary>
    public static WalkableMapInfo ResizeWalkableMap(WalkableMapInfo info, int width, int height)
    {
        // Cells keep their coordinates. Shrinking drops those outside, and growing again fills
        // their places with barriers.
        var landTypes = new byte[height, width];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                landTypes[y, x] = info.LandTypes != null && x < info.Width && y < info.Height
                    ? info.LandTypes[y, x]
                    : PackLandType(LandTypeTool.Barrier, 0, true);
        return new WalkableMapInfo(width, height, landTypes);
    }

    /// <summary>A file that is cut short is logged and taken as far as it goes; the rest is open ground.</summary>
    public static bool LoadMap(System.IO.Stream stream, out WalkableMapInfo info, out short[,]? heights)
    {
        (info, heights) = (InitializeWalkableMapDefault(), null);
        if (stream.Length < HeaderLength)
            return false;
        using var reader = new System.IO.BinaryReader(stream, System.Text.Encoding.UTF8, leaveOpen: true);
        // The sizes are signed, so a stored width above 32767 reads as negative and is refused
        // below.
        var (width, height) = (reader.ReadInt16(), reader.ReadInt16());
        if (width < 1 || height < 1)
        {
            SCDebug.Error($"{CouldNotLoad}width = {width}, height = {height}");
            return false;
        }
        (info, heights) = (new WalkableMapInfo(width, height, new byte[height, width]), new short[height, width]);
        try
        {
            // A stream that ends early throws EndOfStreamException, which is an IOException. Cells
            // not reached keep byte 0, which unpacks to buildable Ground at level 0.
            ForEachCell(info, ReadInto(reader, info.LandTypes!, heights));
        }
        catch (System.IO.IOException error)
        {
            SCDebug.Error(CouldNotLoad + error.Message);
        }
        // True means that a usable size was read, even if the cells broke off.
        return true;
    }

    /// <summary>The heights are measured on the ground that is in the scene.</summary>
    public static void SaveMap(string fileName, WalkableMapInfo info)
    {
        try
        {
            using var writer = new System.IO.BinaryWriter(
                System.IO.File.Open(fileName, System.IO.FileMode.Create, System.IO.FileAccess.Write, System.IO.FileShare.Read));
            writer.Write((short)info.Width);
            writer.Write((short)info.Height);
            ForEachCell(info, (x, y) =>
            {
                writer.Write(info.LandTypes![y, x]);
                // The height is sampled at the middle of the cell, hence the 0.5. One that does
                // not fit a short throws OverflowException, which the catch below does not take.
                writer.Write(checked((short)BattleMap3DUtils.WorldSizeToLogicSize(BattleMap3DUtils.GetHeightOnSurface(x + 0.5f, y + 0.5f))));
            });
        }
        catch (System.IO.IOException error)
        {
            SCDebug.Error("Could not save walkable map::" + error.Message);
        }
    }

    public static BattleCell[][] LoadBattleMapCells(WalkableMapInfo info, short[,] heights)
    {
        var cells = Enumerable.Range(0, info.Height).Select(_ => new BattleCell[info.Width]).ToArray();
        ForEachCell(info, (x, y) =>
        {
            var (landType, level, isBuildable) = GetLandType(info.LandTypes!, x, y);
            // LoadMap has already replaced unnamed types, so this warning concerns maps that were
            // filled in another way.
            if (!Enum.IsDefined(landType))
                SCDebug.Warning($"BattleStarter: cell[x={x}, y={y}] has invalid land type={landType}");
            cells[y][x] = new BattleCell { Pass = (sbyte)Known(landType), Build = isBuildable, Level = (sbyte)level, Height = heights[y, x] };
        });
        return cells;
    }

    private static LandTypeTool Known(LandTypeTool landType) => Enum.IsDefined(landType) ? landType : LandTypeTool.Barrier;

    /// <summary>
    /// Byte, then height, as SaveMap writes them. Only an unnamed type is replaced: 23 is type 7 at
    /// level 1 and is kept as 19, a barrier at level 1.
    /// </summary>
    private static ProcessCellAction ReadInto(System.IO.BinaryReader reader, byte[,] landTypes, short[,] heights) => (x, y) =>
    {
        var (landType, level, isBuildable) = UnpackLandType(reader.ReadByte());
        SetLandType(landTypes, x, y, Known(landType), level, isBuildable);
        heights[y, x] = reader.ReadInt16();
    };

    private static void ForEachCell(WalkableMapInfo info, ProcessCellAction action)
    {
        for (var y = 0; y < info.Height; y++)
            for (var x = 0; x < info.Width; x++)
                action(x, y);
    }
}
