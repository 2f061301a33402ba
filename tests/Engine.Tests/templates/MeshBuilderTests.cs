/*
 * Checks the shapes of MeshBuilder by their volume and number of triangles, near and from afar,
 * and the colours and index ranges it writes. A mesh keeps both levels of detail in one index
 * list: the part up to CoarseIndexCount is drawn from afar, the part from FineStart on is drawn
 * near, and what lies between the two belongs to both. The cases and the last test rely on this
 * order.
 */
using Engine;

namespace Engine.Tests;

public class MeshBuilderTests
{
    /// <summary>
    /// An L of area 3: a bar of 2 by 1 above and a square of 1 by 1 below it. With a height of 1
    /// that makes the volume 3 in the table.
    /// </summary>
    static readonly Vector2[] corner = [new(0, 0), new(0, 2), new(2, 2), new(2, 1), new(1, 1), new(1, 0)];

    // Volume, and the most triangles from near and from afar.
    static readonly Dictionary<string, (Action<MeshBuilder> Build, float Volume, int Near, int Far)> cases = new()
    {
        ["box"] = (mesh => mesh.Box(Vector3.One), 1, 44, 12),
        ["sharp box"] = (mesh => mesh.Box(Vector3.One, 0), 1, 12, 12),
        ["mirrored box"] = (mesh => { mesh.Place = Matrix4x4.CreateScale(1, 1, -1); mesh.Box(Vector3.One); }, 1, 44, 12),
        ["wedge"] = (mesh => mesh.Wedge(Vector3.One, 0.02f), 0.5f, 50, 8),
        ["cylinder"] = (mesh => mesh.Cylinder(1, 1, 16), MathF.PI, 100, 40),
        ["cone"] = (mesh => mesh.Cylinder(1, 3, 16, 0.1f), MathF.PI * 1.11f, 100, 40),
        ["sphere"] = (mesh => mesh.Sphere(1), MathF.PI * 4 / 3, 260, 70),
        ["dome"] = (mesh => mesh.Dome(1, 4), MathF.PI * 2 / 3, 130, 40),
        ["tube"] = (mesh => mesh.Tube(1, 0.5f, 1), MathF.PI * 0.75f, 130, 70),
        ["outline that bends inwards"] = (mesh => mesh.Prism(corner, 1), 3, 70, 20),
        ["outline the other way round"] = (mesh => mesh.Prism(corner.Reverse().ToArray(), 1), 3, 70, 20),
    };

    public static TheoryData<string> Cases => new(cases.Keys);

    /// <summary>The volume is right only when the surface is closed and all triangles face outwards.</summary>
    [Theory, MemberData(nameof(Cases))]
    public void Shapes_are_closed_and_cheap_from_afar(string name)
    {
        (Action<MeshBuilder> build, float volume, int near, int far) = cases[name];
        var builder = new MeshBuilder();
        build(builder);
        Mesh mesh = builder.Build(name);
        int[] triangles = mesh.Triangles.ToArray();
        // Indices are counted, three to a triangle, so the limits are multiplied by 3. The lower
        // limit of 12 is four triangles, the fewest that can close a body.
        Assert.InRange(triangles.Length - mesh.FineStart, 12, near * 3);
        Assert.InRange(mesh.CoarseIndexCount, 12, far * 3);
        // Flat faces cut the curves and bevels cut the edges, so a shape may lose volume but
        // hardly gain any. From afar a loss of 40 percent is let pass.
        Assert.InRange(VolumeOf(mesh, triangles[mesh.FineStart..]), volume * 0.85f, volume * 1.001f);
        Assert.InRange(VolumeOf(mesh, triangles[..mesh.CoarseIndexCount]), volume * 0.6f, volume * 1.01f);
    }

    /// <summary>
    /// Adds up the signed volumes of the tetrahedra between the origin and each triangle. A
    /// triangle facing inwards counts negative, so a mirrored box or reversed outline whose winding
    /// was not put right would fall out of the range.
    /// </summary>
    static float VolumeOf(Mesh mesh, int[] triangles)
    {
        float volume = 0;
        for (int i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = mesh.Vertices[triangles[i]], b = mesh.Vertices[triangles[i + 1]], c = mesh.Vertices[triangles[i + 2]];
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
        }
        return volume;
    }

    [Fact]
    public void Colours_tell_of_ground_corners_and_sides()
    {
        var builder = new MeshBuilder { Color = Color.Grey };
        builder.Place = Matrix4x4.CreateTranslation(0, 1, 0);
        // Two high and centred at 1, so it stands on the ground from 0 to 2. The next box reaches
        // from 2 to 2.5.
        builder.Box(new(1, 2, 1), 0);
        builder.IsSideColored = builder.IsFine = true;
        builder.Place = Matrix4x4.CreateTranslation(0, 2.25f, 0);
        builder.Box(new(0.5f, 0.5f, 0.5f), 0);
        (builder.IsFine, builder.IsCoarse) = (false, true);
        builder.Box(new(3, 3, 3), 0);
        Mesh mesh = builder.Build("box");
        Color32[] colors = mesh.Colors.ToArray();
        (int below, int above) = (IndexOf(0), IndexOf(2));
        Assert.True(colors[below].R < colors[above].R);
        Assert.Equal(255, colors[below].A);
        // Both boxes have corners at height 2; starting at 8 passes over those of the first one.
        // The side-coloured box is known by its alpha of 0.
        Assert.True(colors[IndexOf(2, 8)] is { A: 0 } foot && colors[IndexOf(2.5f, 8)].R > foot.R);
        // Each sharp box has 12 triangles, or 36 indices. The coarse one comes first though it was
        // built last, then the shared one, then the fine one.
        Assert.Equal(36, mesh.FineStart);
        Assert.Equal(72, mesh.CoarseIndexCount);
        Assert.Equal(108, mesh.Triangles.Length);

        int IndexOf(float height, int first = 0) => Array.FindIndex(mesh.Vertices.ToArray(), first, place => MathF.Abs(place.Y - height) < 0.001f);
    }
}
