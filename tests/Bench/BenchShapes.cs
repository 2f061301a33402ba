/*
 * Collects boxes in shared vertex lists and turns them into one mesh with three index lists: near,
 * details and far. AddBox may be called any number of times before Build, and its indices count
 * from the vertices already there.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Puts bevelled boxes together into one mesh; corners of one colour share their vertices.</summary>
internal sealed class BenchShapes
{
    private const float Bevel = 0.02f;

    private readonly List<Vector3> places = [];
    private readonly List<Color32> colors = [];
    private readonly List<int> near = [], details = [], far = [];

    public void AddBox(Vector3 middle, Vector3 size, Color32 color, bool isDetail = false)
    {
        var first = places.Count;
        // Three rings of four corners: the bottom, the lower edge of the bevel, and the top, drawn
        // in by the bevel.
        for (var level = 0; level < 3; level++)
        {
            var half = size / 2 - (level == 2 ? new Vector3(Bevel, 0, Bevel) : Vector3.Zero);
            var height = middle.Y + (level == 0 ? -half.Y : level == 1 ? half.Y - Bevel : half.Y);
            foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) })
            {
                places.Add(new(middle.X + x * half.X, height, middle.Z + z * half.Z));
                colors.Add(color);
            }
        }

        var into = isDetail ? details : near;
        AddQuad(into, first + 8, first + 9, first + 10, first + 11);
        // Sides 0 to 3 are walls and 4 to 7 the bevel: side 6 starts from ring first + 4 at corner
        // 2. No face closes the bottom.
        for (var side = 0; side < 8; side++)
            AddSide(into, first + side / 4 * 4, side % 4);
        if (isDetail)
            return;
        // The far shape reuses the middle ring as its lid and drops the bevel, so it needs 5 quads
        // instead of 9. Details are left out of it.
        AddQuad(far, first + 4, first + 5, first + 6, first + 7);
        for (var side = 0; side < 4; side++)
            AddSide(far, first, side);
    }

    public Mesh Build(string name)
    {
        var mesh = new Mesh(name);
        mesh.SetVertices([.. places]);
        mesh.SetColors([.. colors]);
        mesh.SetTriangles([.. near], [.. details], [.. far]);
        return mesh;
    }

    private static void AddSide(List<int> into, int level, int side)
    {
        // The remainder closes the ring: side 3 joins corner 3 to corner 0.
        int corner = level + side, next = level + (side + 1) % 4;
        AddQuad(into, next, next + 4, corner + 4, corner);
    }

    /// <summary>
    /// Splits along the diagonal from a to c. The corners must go round the quad in order, and
    /// reversing them turns the face over.
    /// </summary>
    private static void AddQuad(List<int> into, int a, int b, int c, int d) => into.AddRange([a, b, c, a, c, d]);
}
