/*
 * Turns a ground grid into scene objects: land, rocks, water and the things that stand on the
 * cells, all below one root. Build makes the relief and the painter from the grid, and the steps
 * after it share both. Land, rocks and water go through AddChunks, which cuts an area into squares
 * and asks a callback for the mesh of each; BuildSheet makes the meshes of land and water. Chance
 * comes from hashes of cell and seed, not from a running generator, so it does not depend on the
 * order of the cells.
 */
namespace Engine;

/// <summary>Makes what is seen of a <see cref="GroundGrid"/>.</summary>
public sealed class GroundBuilder
{
    const int ChunkSize = 16, MaxPixels = 2048, PixelsPerCell = 12, PixelsPerMarginCell = 3, PixelsPerDepthCell = 3;

    /// <summary>The land fades to black over the last cells of the margin, and nothing stands farther from the field than the reach.</summary>
    const float FadeWidth = 16, StandReach = 12;

    readonly GroundGrid grid;
    readonly GroundRelief relief;
    readonly GroundPainter painter;
    readonly Texture2D detail = GroundDetail.Create();

    GroundBuilder(GroundGrid grid)
    {
        this.grid = grid;
        relief = new(grid);
        painter = new(grid, relief);
    }

    /// <summary>The ground, its water and what stands on it, with a <see cref="GroundCollider"/> over the field for each of the first two.</summary>
    public static SceneObject Build(GroundGrid grid, int groundLayer, int waterLayer)
    {
        var builder = new GroundBuilder(grid);
        var root = new SceneObject("ground") { Layer = groundLayer, IsStatic = true };
        builder.AddLand(root);
        builder.AddWater(root, waterLayer);
        builder.AddStands(root);
        return root;
    }

    /// <summary>The field from above, x to the right and z up: also the map in the corner of the screen.</summary>
    public static Texture2D Picture(GroundGrid grid, int pixelsPerCell) => new GroundPainter(grid, new(grid)).Paint(grid.Field, pixelsPerCell);

    void AddLand(SceneObject root)
    {
        RectInt field = grid.Field;
        root.AddComponent<GroundCollider>().SetHeights(field.Width, field.Height, relief.Tops());
        // Keeps the longer side within MaxPixels while it can: 256 cells get 8 pixels each, 100
        // cells would get 20 and are held to 12. Each cell has at least one.
        int pixelsPerCell = Math.Clamp(MaxPixels / Math.Max(field.Width, field.Height), 1, PixelsPerCell);
        AddChunks(root, field, CreateMaterial("ground", painter.Paint(field, pixelsPerCell)), cells => BuildLand(cells, field, field.Contains));
        // The margin is a second set of chunks with a coarser painting. Its callback leaves out
        // the cells of the field, or both grounds would lie in the same place.
        if (grid.Margin > 0)
            AddChunks(root, grid.Whole, CreateMaterial("ground", painter.Paint(grid.Whole, PixelsPerMarginCell)), cells =>
                BuildLand(cells, grid.Whole, (x, z) => !field.Contains(x, z)));
        AddChunks(root, grid.Whole, EngineHost.Current.RenderSystem.Shaders.FindMaterial("entity")!, new RockBuilder(grid, relief).Build);
    }

    void AddWater(SceneObject root, int layer)
    {
        float[] heights = relief.Tops();
        // Must look at the heights before they are overwritten below, where the same array becomes
        // the flat surface of the water's collider.
        if (!heights.Any(height => height < GroundRelief.WaterHeight))
            return;
        var water = new SceneObject("water") { Layer = layer, IsStatic = true };
        water.Transform.SetParent(root.Transform, false);
        Array.Fill(heights, GroundRelief.WaterHeight);
        water.AddComponent<GroundCollider>().SetHeights(grid.Field.Width, grid.Field.Height, heights);
        AddChunks(water, grid.Whole, CreateMaterial("water", painter.PaintDepths(grid.Whole, PixelsPerDepthCell)),
            cells => BuildSheet("water", cells, grid.Whole, (_, _) => GroundRelief.WaterHeight, relief.IsWet));
    }

    Material CreateMaterial(string shader, Texture2D painting)
    {
        var material = new Material(Shader.Find(shader)!) { Name = shader, MainTexture = painting };
        material.SetTexture("_Detail", detail);
        return material;
    }

    static void AddChunks(SceneObject root, RectInt area, Material material, Func<RectInt, Mesh?> build)
    {
        // Chunks at the far edges are cut to what is left: an area from -8 with a width of 40 ends
        // at 32, so chunks begin at -8, 8 and 24, and the last is 8 wide.
        int right = area.X + area.Width, top = area.Y + area.Height;
        for (int z = area.Y; z < top; z += ChunkSize)
            for (int x = area.X; x < right; x += ChunkSize)
            {
                if (!build(new(x, z, Math.Min(ChunkSize, right - x), Math.Min(ChunkSize, top - z))).IsAlive(out Mesh? mesh))
                    continue;
                var part = new SceneObject(mesh.Name) { Layer = root.Layer, IsStatic = true };
                // The vertices are in grid coordinates already, so the part needs no place of its
                // own.
                part.Transform.SetParent(root.Transform, false);
                MeshRenderer renderer = part.AddComponent<MeshRenderer>();
                (renderer.Mesh, renderer.SharedMaterial, renderer.CastsShadows) = (mesh, material, false);
            }
    }

    Mesh? BuildLand(RectInt cells, RectInt painted, Func<int, int, bool> counts)
    {
        if (!BuildSheet("ground", cells, painted, relief.FloorAt, counts).IsAlive(out Mesh? mesh))
            return null;
        var normals = new Vector3[mesh.VertexCount];
        for (int i = 0; i < normals.Length; i++)
        {
            (int x, int z) = ((int)mesh.Vertices[i].X, (int)mesh.Vertices[i].Z);
            // The slope is taken over two cells, hence the 2 for up: ground that rises by 1 per
            // cell along x gives (-2, 2, 0), a lean of 45 degrees. Heights come from the relief,
            // not the mesh, so neighbouring chunks agree along their seam.
            var normal = new Vector3(relief.FloorAt(x - 1, z) - relief.FloorAt(x + 1, z), 2, relief.FloorAt(x, z - 1) - relief.FloorAt(x, z + 1));
            // Steps of a lake's bottom would show through its water.
            normals[i] = mesh.Vertices[i].Y < GroundRelief.WaterHeight ? Axis.Up : Vector3.Normalize(normal);
        }
        mesh.SetNormals(normals);
        return mesh;
    }

    /// <summary>Corners of a part of the grid, with two triangles for each cell that counts; null without any.</summary>
    Mesh? BuildSheet(string name, RectInt cells, RectInt painted, Func<int, int, float> heightAt, Func<int, int, bool> counts)
    {
        // There is one more corner than cells in a row. With 16 cells a row has 17 corners, so
        // corner 20 is the fourth of the second row.
        int row = cells.Width + 1;
        var places = new Vector3[row * (cells.Height + 1)];
        var triangles = new List<int>();
        for (int i = 0; i < places.Length; i++)
        {
            int x = cells.X + i % row, z = cells.Y + i / row;
            places[i] = new(x, heightAt(x, z), z);
            // The last row and column of corners begin no cell of this chunk. Both triangles run
            // the same way round and share the diagonal from the cell's lower left corner to its
            // upper right.
            if (cells.Contains(x, z) && counts(x, z))
                triangles.AddRange([i, i + row, i + row + 1, i, i + row + 1, i + 1]);
        }
        if (triangles.Count == 0)
            return null;
        var mesh = new Mesh(name);
        mesh.SetVertices(places);
        mesh.SetColors(Array.ConvertAll(places, FadeAt));
        // Measured against the painted area, not the chunk, since all chunks of an area share one
        // texture.
        mesh.SetUV(0, Array.ConvertAll(places, place => new Vector2((place.X - painted.X) / painted.Width, (place.Z - painted.Y) / painted.Height)));
        mesh.SetTriangles(triangles.ToArray());
        return mesh;
    }

    Color32 FadeAt(Vector3 place)
    {
        // With a margin of 24 the land is fully lit up to 8 cells out, half at 16 and black at 24.
        // Without a margin the edge of the field would come out black, so that case is set apart.
        float light = grid.Margin == 0 ? 1 : Math.Clamp((grid.Margin - grid.WayFromField(place.X, place.Z)) / FadeWidth, 0, 1);
        return new Color(light, light, light);
    }

    void AddStands(SceneObject root)
    {
        RectInt whole = grid.Whole;
        for (int z = whole.Y; z < whole.Y + whole.Height; z++)
            for (int x = whole.X; x < whole.X + whole.Width; x++)
            {
                GroundSurface surface = grid.SurfaceAt(x, z);
                // Stands thin out with distance: a share of 0.4 is 0.2 at 6 cells from the field,
                // and from 12 on it is 0 or less.
                float share = surface.Share * (1 - grid.WayFromField(x + 0.5f, z + 0.5f) / StandReach);
                if (surface.Holds.Length > 0 && Noise.Hash(x, z, grid.Seed + 16) < share)
                    AddStand(root, x, z, surface);
            }
    }

    /// <summary>Each a little off its cell, turned and of a size of its own, so that they stand in no rows; but what people built is square.</summary>
    void AddStand(SceneObject root, int x, int z, GroundSurface surface)
    {
        // One number makes two choices: its whole part picks the template, its fraction the turn.
        // With three to choose from, a hash of 0.75 gives 2.25, so the third template, turned by
        // 90 degrees.
        float chance = Noise.Hash(x, z, grid.Seed + 7) * surface.Holds.Length;
        if (!Templates.Find(surface.Holds[(int)chance]).IsAlive(out SceneObject? template))
            return;
        SceneObject stand = SceneObject.Clone(template, root.Transform, false);
        stand.IsStatic = true;
        LoomTools.SetLayer(stand, root.Layer);
        // The height is the mean of two opposite corners, which lie on the diagonal that
        // BuildSheet cuts cells along.
        stand.Transform.LocalPosition = new(x + 0.5f + Spread(18) * 0.2f, (relief.TopAt(x, z) + relief.TopAt(x + 1, z + 1)) / 2, z + 0.5f + Spread(19) * 0.2f);
        stand.Transform.LocalEulerAngles = new(0, surface.IsSquare ? (int)(chance % 1 * 4) * 90 : chance % 1 * 360, 0);
        stand.Transform.LocalScale *= 1 + Spread(20) * 0.2f;

        // From -1 to 1, so places shift by up to 0.2 cells and sizes by up to a fifth; square
        // things get 0 and stay exact.
        float Spread(int kind) => surface.IsSquare ? 0 : Noise.Hash(x, z, grid.Seed + kind) * 2 - 1;
    }
}
