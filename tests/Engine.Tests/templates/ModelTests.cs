/*
 * Holds each model among the templates to a limit of triangles, near and from afar, and lists
 * those that exceed it.
 */
using Engine;

namespace Engine.Tests;

/// <summary>The stock of models in the content folder.</summary>
public class ModelTests
{
    const int UnitTriangles = 600, BuildingTriangles = 900, FarTriangles = 250;

    /// <summary>More would not fit into a frame where a computer draws by software.</summary>
    [Fact]
    public void Models_keep_to_their_triangles()
    {
        using EngineHost host = EngineHost.Headless();
        // Gathers offenders instead of stopping at the first, so one run names them all.
        var tooMany = new List<string>();
        foreach (string name in Templates.Names.Where(name => host.TemplateSystem.FindSource(name)!.Kind == "model"))
        {
            SceneObject model = Templates.Find(name)!;
            MeshRenderer[] parts = model.GetComponentsInChildren<MeshRenderer>().Where(part => part.Enabled && part.Mesh != null).ToArray();
            // The indices between FineStart and CoarseIndexCount serve both distances and count in
            // both sums.
            int near = parts.Sum(part => part.Mesh!.Triangles.Length - part.Mesh.FineStart) / 3, far = parts.Sum(part => part.Mesh!.CoarseIndexCount) / 3;
            // The layer of the model's root decides on the limit for near; the one for afar is the
            // same for both kinds.
            bool isBuilding = model.Layer == host.TemplateSystem.Layers.Find("buildings");
            if (near > (isBuilding ? BuildingTriangles : UnitTriangles) || far > FarTriangles)
                tooMany.Add($"{name}: {near} near, {far} far");
        }
        Assert.True(tooMany.Count == 0, string.Join("\n", tooMany));
        Assert.Empty(host.ErrorLines);
    }
}
