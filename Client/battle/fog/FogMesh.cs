using System.Runtime.InteropServices;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A mesh of quads that is written anew again and again in the same memory.</summary>
internal sealed class FogMesh : IDisposable
{
    private readonly List<Vector3> m_vertices = [];
    private readonly List<int> m_triangles = [];

    public Mesh Mesh { get; } = new("fog");

    /// <summary>Four entries a quad in those that the material uses.</summary>
    public List<Vector2> FogCoords { get; } = [];

    public List<Vector2> DarkCoords { get; } = [];

    public List<Color32> Colors { get; } = [];

    public void ShowOn(SceneObject target, Material material)
    {
        var renderer = EmberUtils.GetComponentOnce<MeshRenderer>(target, GetterComponentOption.Required).Component!;
        (renderer.Mesh, renderer.SharedMaterial, renderer.CastsShadows, renderer.ReceivesShadows) = (Mesh, material, false, false);
    }

    public void AddQuad(Vector3 lowerLeft, Vector3 lowerRight, Vector3 upperLeft, Vector3 upperRight)
    {
        var first = m_vertices.Count;
        m_vertices.AddRange((ReadOnlySpan<Vector3>)[lowerLeft, lowerRight, upperLeft, upperRight]);
        m_triangles.AddRange((ReadOnlySpan<int>)[first, first + 2, first + 1, first + 2, first + 3, first + 1]);
    }

    /// <summary>What was added since the last call becomes the mesh.</summary>
    public void Finish()
    {
        Mesh.SetVertices(CollectionsMarshal.AsSpan(m_vertices));
        Mesh.SetUV(0, CollectionsMarshal.AsSpan(FogCoords));
        Mesh.SetUV(1, CollectionsMarshal.AsSpan(DarkCoords));
        Mesh.SetColors(CollectionsMarshal.AsSpan(Colors));
        Mesh.SetTriangles(CollectionsMarshal.AsSpan(m_triangles));
        m_vertices.Clear();
        m_triangles.Clear();
        FogCoords.Clear();
        DarkCoords.Clear();
        Colors.Clear();
    }

    public void Dispose() => SceneObject.Destroy(Mesh);
}
