namespace Engine;

/// <summary>Makes what is seen of a <see cref="GroundGrid"/>.</summary>
public static class GroundBuilder
{
    const int ChunkSize = 16, MaxPixels = 2048, PixelsPerCell = 16;
    const float Thickness = 1.6f;

    /// <summary>The ground, its water and what stands on it, with a <see cref="GroundCollider"/> for each of the first two.</summary>
    public static SceneObject Build(GroundGrid grid, int groundLayer, int waterLayer)
    {
        var root = new SceneObject("ground") { Layer = groundLayer, IsStatic = true };
        float[] heights = grid.CornerHeights();
        root.AddComponent<GroundCollider>().SetHeights(grid.Width, grid.Height, heights);
        var material = new Material(Shader.Find("ground")!)
        {
            Name = "ground",
            MainTexture = Picture(grid, Math.Clamp(MaxPixels / Math.Max(grid.Width, grid.Height), 1, PixelsPerCell)),
        };
        float[] below = grid.CornerHeights(withRocks: false);
        AddChunks(root, grid, cells => BuildGround(grid, below, cells), material, groundLayer);
        Material solid = EngineHost.Current.RenderSystem.Shaders.FindMaterial("entity")!;
        var rocks = new RockBuilder(grid);
        AddChunks(root, grid, cells => rocks.Build(cells, heights), solid, groundLayer);
        AddPart(root, BuildEdge(grid, heights), solid, groundLayer);
        AddWater(root, grid, heights, waterLayer);
        AddStands(root, grid, heights);
        return root;
    }

    /// <summary>The ground from above, x to the right and z up: also the map in the corner of the screen.</summary>
    public static Texture2D Picture(GroundGrid grid, int pixelsPerCell) => new GroundPainter(grid).Paint(pixelsPerCell);

    static void AddChunks(SceneObject root, GroundGrid grid, Func<RectInt, Mesh?> build, Material material, int layer)
    {
        for (int z = 0; z < grid.Height; z += ChunkSize)
            for (int x = 0; x < grid.Width; x += ChunkSize)
            {
                Mesh? mesh = build(new(x, z, Math.Min(ChunkSize, grid.Width - x), Math.Min(ChunkSize, grid.Height - z)));
                if (mesh != null)
                    AddPart(root, mesh, material, layer);
            }
    }

    static void AddPart(SceneObject root, Mesh mesh, Material material, int layer)
    {
        var part = new SceneObject(mesh.Name) { Layer = layer, IsStatic = true };
        part.Transform.SetParent(root.Transform, false);
        MeshRenderer renderer = part.AddComponent<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial, renderer.CastsShadows) = (mesh, material, false);
    }

    static Mesh BuildGround(GroundGrid grid, float[] heights, RectInt cells)
    {
        Mesh mesh = BuildSheet("ground", grid, cells, corner => heights[corner], _ => new(255, 255, 255), _ => true)!;
        var uv = new Vector2[mesh.VertexCount];
        var normals = new Vector3[mesh.VertexCount];
        for (int i = 0; i < uv.Length; i++)
        {
            (int x, int z) = ((int)mesh.Vertices[i].X, (int)mesh.Vertices[i].Z);
            uv[i] = new(x / (float)grid.Width, z / (float)grid.Height);
            normals[i] = Vector3.Normalize(new(Height(x - 1, z) - Height(x + 1, z), 2, Height(x, z - 1) - Height(x, z + 1)));
        }
        mesh.SetUV(0, uv);
        mesh.SetNormals(normals);
        return mesh;

        float Height(int x, int z) => heights[Math.Clamp(z, 0, grid.Height) * (grid.Width + 1) + Math.Clamp(x, 0, grid.Width)];
    }

    /// <summary>Corners of a part of the grid, with two triangles for each cell that counts; null without any.</summary>
    static Mesh? BuildSheet(string name, GroundGrid grid, RectInt cells, Func<int, float> heightOf, Func<int, Color32> colorOf, Func<int, bool> counts)
    {
        int row = cells.Width + 1;
        var places = new Vector3[row * (cells.Height + 1)];
        var colors = new Color32[places.Length];
        var triangles = new List<int>();
        for (int i = 0; i < places.Length; i++)
        {
            int x = cells.X + i % row, z = cells.Y + i / row, corner = z * (grid.Width + 1) + x;
            places[i] = new(x, heightOf(corner), z);
            colors[i] = colorOf(corner);
            if (i % row < cells.Width && i / row < cells.Height && counts(corner))
                triangles.AddRange([i, i + row, i + row + 1, i, i + row + 1, i + 1]);
        }
        if (triangles.Count == 0)
            return null;
        var mesh = new Mesh(name);
        mesh.SetVertices(places);
        mesh.SetColors(colors);
        mesh.SetTriangles(triangles.ToArray());
        return mesh;
    }

    /// <summary>The ground is a thick board: its four sides.</summary>
    static Mesh BuildEdge(GroundGrid grid, float[] heights)
    {
        var corners = new List<(int X, int Z)>();
        for (int x = 0; x < grid.Width; x++)
            corners.Add((x, 0));
        for (int z = 0; z < grid.Height; z++)
            corners.Add((grid.Width, z));
        for (int x = grid.Width; x > 0; x--)
            corners.Add((x, grid.Height));
        for (int z = grid.Height; z > 0; z--)
            corners.Add((0, z));
        Palette palette = EngineHost.Current.TemplateSystem.Palette;
        Color32 top = palette.Find("earth") ?? Color.Grey, bottom = palette.Find("iron") ?? Color.Grey;
        var places = new List<Vector3>();
        var colors = new List<Color32>();
        var triangles = new List<int>();
        foreach ((int x, int z) in corners)
        {
            int i = places.Count, next = (i + 2) % (corners.Count * 2);
            places.AddRange([new(x, -Thickness, z), new(x, heights[z * (grid.Width + 1) + x], z)]);
            colors.AddRange([bottom, top]);
            triangles.AddRange([i, i + 1, next + 1, i, next + 1, next]);
        }
        var mesh = new Mesh("edge");
        mesh.SetVertices(places.ToArray());
        mesh.SetColors(colors.ToArray());
        mesh.SetTriangles(triangles.ToArray());
        return mesh;
    }

    static void AddWater(SceneObject root, GroundGrid grid, float[] heights, int layer)
    {
        int row = grid.Width + 1;
        if (!heights.Any(height => height < GroundGrid.WaterHeight))
            return;
        var water = new SceneObject("water") { Layer = layer, IsStatic = true };
        water.Transform.SetParent(root.Transform, false);
        water.AddComponent<GroundCollider>().SetHeights(grid.Width, grid.Height, Enumerable.Repeat(GroundGrid.WaterHeight, heights.Length).ToArray());
        Color32 color = EngineHost.Current.TemplateSystem.Palette.Find("water") ?? Color.Blue;
        AddChunks(water, grid, cells => BuildSheet("water", grid, cells, _ => GroundGrid.WaterHeight, ColorOf, IsWet),
            EngineHost.Current.RenderSystem.Shaders.FindMaterial("water")!, layer);

        Color32 ColorOf(int corner) => color with { A = (byte)Math.Clamp((GroundGrid.WaterHeight - heights[corner]) * 600, 0, 255) };
        bool IsWet(int corner) => MathF.Min(MathF.Min(heights[corner], heights[corner + 1]), MathF.Min(heights[corner + row], heights[corner + row + 1])) < GroundGrid.WaterHeight;
    }

    /// <summary>Trees and crags, turned by quarters: they are made to fit a cell.</summary>
    static void AddStands(SceneObject root, GroundGrid grid, float[] heights)
    {
        for (int z = 0; z < grid.Height; z++)
            for (int x = 0; x < grid.Width; x++)
            {
                string[] holds = grid.SurfaceAt(x, z).Holds;
                if (holds.Length == 0 || Noise.Hash(x, z, grid.Seed + 16) > grid.SurfaceAt(x, z).Share)
                    continue;
                float chance = Noise.Hash(x, z, grid.Seed + 7) * holds.Length;
                SceneObject? template = Templates.Find(holds[(int)chance]);
                if (template == null)
                    continue;
                int corner = z * (grid.Width + 1) + x;
                SceneObject stand = SceneObject.Clone(template, root.Transform, false);
                stand.IsStatic = true;
                LoomTools.SetLayer(stand, root.Layer);
                stand.Transform.LocalPosition = new(x + 0.5f, (heights[corner] + heights[corner + grid.Width + 2]) / 2, z + 0.5f);
                stand.Transform.LocalEulerAngles = new(0, (int)(chance % 1 * 4) * 90 + chance % 0.1f * 200, 0);
            }
    }
}
