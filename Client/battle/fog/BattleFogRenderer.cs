namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// Lays the fog of war over the part of the map that the camera sees, and darkness over the land beyond the map's edge.
/// A cell's indice holds its tile of the fog in the low byte and that of the dark in the next.
/// </summary>
public sealed class BattleFogRenderer : SceneComponent, IBattleReplayRestartable
{
    private const int TransparentCellFoggyIndice = 0;
    private const int DarkShift = 8;
    private const int BeyondMapIndice = FogTiles.FullFilledCellIndice << DarkShift | FogTiles.FullFilledCellIndice;
    private const float FrameWidth = 50;
    private const float MaxHeight = 0.4f;
    private const float HeightMapTolerance = 0.0001f;
    private const int NoVersion = -1;

    /// <summary>All rows end their quads at its multiples. Long edges beside short ones would leave hairlines open between them.</summary>
    private const int LongestRun = 8;

    [FromTemplate] private Material m_material = null!;

    private readonly FogMesh m_mesh = new();
    private int m_visibleRectVersion = NoVersion;

    public void FogUpdate() => m_visibleRectVersion = NoVersion;

    public void OnSceneReset() => m_mesh.Finish();

    public void OnGameObjectsActivated() => FogUpdate();

    internal static int CalculateFoggyIndice(ClientBattleCell[,] cells, int x, int y)
    {
        var state = cells[y, x].FoggyState;
        if (state == BattleCellFoggyState.Dark)
            return FogTiles.FullFilledCellIndice << DarkShift;
        CellIndiceCalculate(cells, x, y, out var fogIndice, out var darkIndice);
        var fogTile = state == BattleCellFoggyState.Fogged ? FogTiles.FullFilledCellIndice : FogTiles.TexCoordIndexes[fogIndice];
        return FogTiles.TexCoordIndexes[darkIndice] << DarkShift | fogTile;
    }

    protected override void OnCreated() => m_mesh.ShowOn(SceneObject, m_material);

    protected override void OnDestroyed() => m_mesh.Dispose();

    // Late, so that no frame shows the camera in a place for which the fog wasn't built.
    protected override void OnLateUpdate()
    {
        if (!ClientBattleContext.IsInitialized)
            return;
        var camera = ClientBattleContext.Screen.BattlefieldCamera;
        if (m_visibleRectVersion == camera.VisibleVersion)
            return;
        m_visibleRectVersion = camera.VisibleVersion;
        GenerateMesh(ClientBattleContext.Map, camera.VisibledCellRect);
    }

    /// <summary>A bit for each neighbour that is fogged, and for each that is dark.</summary>
    private static void CellIndiceCalculate(ClientBattleCell[,] cells, int cellX, int cellY, out int fogIndice, out int darkIndice)
    {
        (fogIndice, darkIndice) = (0, 0);
        var bit = 0;
        for (var y = cellY - 1; y <= cellY + 1; y++)
            for (var x = cellX - 1; x <= cellX + 1; x++)
                if (x != cellX || y != cellY)
                    FlaggedIndice(cells, x, y, ref fogIndice, ref darkIndice, 1 << bit++);
    }

    /// <summary>What lies beyond the map counts as both fogged and dark.</summary>
    private static void FlaggedIndice(ClientBattleCell[,] cells, int x, int y, ref int fogIndice, ref int darkIndice, int flag)
    {
        var isBeyond = (uint)y >= cells.GetLength(0) || (uint)x >= cells.GetLength(1);
        if (isBeyond || cells[y, x].FoggyState == BattleCellFoggyState.Fogged)
            fogIndice |= flag;
        if (isBeyond || cells[y, x].FoggyState == BattleCellFoggyState.Dark)
            darkIndice |= flag;
    }

    private static int UpdateCellFoggyIndice(ClientBattleMap map, int x, int y)
    {
        if (!map.TryGetCell(new(x, y), out var cell))
            return BeyondMapIndice;
        if (cell.FoggyIndice == ClientBattleCell.StaleFoggyIndice)
            cell.FoggyIndice = CalculateFoggyIndice(map.Cells, x, y);
        return cell.FoggyIndice;
    }

    /// <summary>The corners one step beyond the map lie far out, at height 0.</summary>
    private static Vector3 CornerAt(ClientBattleMap map, int x, int y) =>
        (uint)x <= map.Width && (uint)y <= map.Height ? Flatten(map.CellWorldPoints[y, x]) : new(Stretch(x, map.Width), 0, Stretch(y, map.Height));

    /// <summary>Behind a steep slope the sheet would fold over itself and be thrice as dark.</summary>
    private static Vector3 Flatten(Vector3 corner) => corner with { Y = Math.Clamp(corner.Y, 0, MaxHeight) };

    private static float Stretch(int corner, int size) => corner < 0 ? -FrameWidth : corner > size ? size + FrameWidth : corner;

    /// <summary>How much of the land around a corner is out of sight (red) and unexplored (green). With these the shader rounds the cells' steps off.</summary>
    private static Color32 DensityAt(ClientBattleMap map, int cornerX, int cornerY)
    {
        const int Reach = 2, Cells = 4 * Reach * Reach;
        if (cornerX <= 0 || cornerY <= 0 || cornerX >= map.Width || cornerY >= map.Height)
            return new(byte.MaxValue, byte.MaxValue, 0);
        int unseen = 0, dark = 0;
        for (var y = cornerY - Reach; y < cornerY + Reach; y++)
            for (var x = cornerX - Reach; x < cornerX + Reach; x++)
            {
                var state = map.Cells[Math.Clamp(y, 0, map.Height - 1), Math.Clamp(x, 0, map.Width - 1)].FoggyState;
                unseen += state != BattleCellFoggyState.Clear ? 1 : 0;
                dark += state == BattleCellFoggyState.Dark ? 1 : 0;
            }
        return new((byte)(unseen * byte.MaxValue / Cells), (byte)(dark * byte.MaxValue / Cells), 0);
    }

    private static bool IsEven(ClientBattleMap map, int left, int right, int y)
    {
        return AreAlike(y) && AreAlike(y + 1);

        bool AreAlike(int row) =>
            MathF.Abs(CornerAt(map, left, row).Y - CornerAt(map, right, row).Y) < HeightMapTolerance && DensityAt(map, left, row) == DensityAt(map, right, row);
    }

    /// <summary>
    /// Equal cells of a row share a quad as far as ground and fog are even. One more cell all round covers what stands
    /// high at the screen's edge.
    /// </summary>
    private void GenerateMesh(ClientBattleMap map, Recti visible)
    {
        for (var y = visible.YMin - 1; y <= visible.YMax; y++)
            for (int left = visible.XMin - 1, right; left <= visible.XMax; left = right)
            {
                var indice = UpdateCellFoggyIndice(map, left, y);
                right = left + 1;
                if (indice == TransparentCellFoggyIndice)
                    continue;
                if (IsEven(map, left, right, y))
                    while (right % LongestRun != 0 && right <= visible.XMax && UpdateCellFoggyIndice(map, right, y) == indice && IsEven(map, right, right + 1, y))
                        right++;
                FillCell(map, left, right, y, indice);
            }
        m_mesh.Finish();
    }

    private void FillCell(ClientBattleMap map, int left, int right, int y, int indice)
    {
        m_mesh.AddQuad(CornerAt(map, left, y), CornerAt(map, right, y), CornerAt(map, left, y + 1), CornerAt(map, right, y + 1));
        m_mesh.Colors.AddRange(
            (ReadOnlySpan<Color32>)[DensityAt(map, left, y), DensityAt(map, right, y), DensityAt(map, left, y + 1), DensityAt(map, right, y + 1)]);
        m_mesh.FogCoords.AddRange(FogTiles.TexCoords[(byte)indice].AsSpan());
        m_mesh.DarkCoords.AddRange(FogTiles.TexCoords[indice >> DarkShift].AsSpan());
    }
}
