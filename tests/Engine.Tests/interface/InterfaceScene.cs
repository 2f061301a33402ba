/*
 * Sets up the smallest scene in which interface templates can be shown, and makes a test fail for
 * errors the host logged.
 */
namespace Engine.Tests;

/// <summary>A headless host with a root, its camera and what a template text describes.</summary>
internal sealed class InterfaceScene : IDisposable
{
    readonly Transform root;

    public InterfaceScene(int width = 1280, int height = 720)
    {
        Host = EngineHost.Headless(width, height);
        int layer = Host.TemplateSystem.Layers.Find("interface")!.Value;
        root = new SceneObject("root", typeof(UIRoot)) { Layer = layer }.Transform;
        // The camera draws only the root's layer.
        Camera camera = LoomTools.AddChild<Camera>(root.SceneObject);
        (camera.Orthographic, camera.CullingMask) = (true, 1 << layer);
    }

    public EngineHost Host { get; }

    public SceneObject Show(string template) => SceneObject.Clone(Templates.Read(template), root, false);

    public void Dispose()
    {
        // Read before the host goes, and checked after, so that the host is disposed even if the
        // check fails.
        string errors = string.Join('\n', Host.ErrorLines);
        Host.Dispose();
        Assert.Equal("", errors);
    }
}
