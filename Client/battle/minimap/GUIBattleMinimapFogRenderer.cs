/*
 * Paints the dark and fogged parts of the map as coloured quads and renders them from above into
 * Picture. FogUpdate activates the object, fills the mesh from the map's cells and leaves the
 * drawing to the camera; once that has rendered, the object deactivates itself until the next
 * FogUpdate. The mesh and the camera's placement are set up once, on the first update, from the
 * size the map has then.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

/// <summary>Draws the minimap's fog into a picture of its own, with a camera that is awake for one frame after each change.</summary>
public sealed class GUIBattleMinimapFogRenderer : SceneComponent
{
    /// <summary>The fog is drawn in blocks of so many cells each way.</summary>
    public const int UnionCellCount = 2;

    [FromTemplate] private Material m_material = null!;
    [FromTemplate] private Color32 m_fogColor, m_darkColor;
    [FromTemplate] private int m_pictureSize = 128;

    private FogMesh? m_mesh;
    private RenderTarget? m_picture;

    /// <summary>A square with the map in its middle.</summary>
    public RenderTarget Picture => m_picture != null ? m_picture : m_picture = new(m_pictureSize, m_pictureSize);

    /// <summary>The lightest state in the block.</summary>
    public static BattleCellFoggyState GetCellFoggyState(ClientBattleCell[,] cells, int blockX, int blockY)
    {
        // Rests on lighter states having smaller values, with Dark the largest.
        var lightest = BattleCellFoggyState.Dark;
        // Cut off at the map's edge: with 7 rows the block at y = 6 reads row 6 only.
        for (var y = blockY; y < Math.Min(blockY + UnionCellCount, cells.GetLength(0)); y++)
            for (var x = blockX; x < Math.Min(blockX + UnionCellCount, cells.GetLength(1)); x++)
                if (cells[y, x].FoggyState < lightest)
                    lightest = cells[y, x].FoggyState;
        return lightest;
    }

    public void FogUpdate()
    {
        var map = ClientBattleContext.Map;
        SceneObject.SetActive(true);
        m_mesh ??= SetUp(map);
        for (var y = 0; y < map.Height; y += UnionCellCount)
            for (int left = 0, right; left < map.Width; left = right)
            {
                var state = GetCellFoggyState(map.Cells, left, y);
                // Joins equal neighbours into one quad. For a row of blocks dark, dark, fog, clear
                // the quads span 0 to 4 and 4 to 6, and the clear block gets none.
                for (right = left + UnionCellCount; right < map.Width && GetCellFoggyState(map.Cells, right, y) == state;)
                    right += UnionCellCount;
                if (state == BattleCellFoggyState.Clear)
                    continue;
                var color = state == BattleCellFoggyState.Dark ? m_darkColor : m_fogColor;
                m_mesh.AddQuad(new(left, 0, y), new(right, 0, y), new(left, 0, y + UnionCellCount), new(right, 0, y + UnionCellCount));
                m_mesh.Colors.AddRange((ReadOnlySpan<Color32>)[color, color, color, color]);
            }
        m_mesh.Finish();
    }

    protected override void OnCreated() => GetComponent<Camera>()!.Target = Picture;

    protected override void OnCameraRendered() => SceneObject.SetActive(false);

    protected override void OnDestroyed()
    {
        m_mesh?.Dispose();
        SceneObject.Destroy(m_picture);
    }

    private FogMesh SetUp(ClientBattleMap map)
    {
        var camera = GetComponent<Camera>()!;
        // Half the longer side: a map of 96 by 64 gets 48, so the square picture holds all of it
        // with 16 empty cells above and below.
        camera.OrthographicSize = Math.Max(map.Width, map.Height) / 2f;
        // Halfway between the near and far planes, so that the quads at height 0 lie within the
        // camera's range.
        Transform.Position = new(map.Width / 2f, (camera.Near + camera.Far) / 2, map.Height / 2f);
        Transform.EulerAngles = new(90, 0, 0);
        var holder = new SceneObject("Mesh") { Layer = SceneObject.Layer };
        holder.Transform.SetParent(Transform, true);
        var mesh = new FogMesh();
        mesh.ShowOn(holder, m_material);
        return mesh;
    }
}
