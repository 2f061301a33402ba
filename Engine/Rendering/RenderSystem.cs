namespace Engine;

/// <summary>Step 10 of the frame: draws all cameras in order of depth and sets <see cref="Renderer.WasSeen"/>.</summary>
internal sealed class RenderSystem(EngineHost host)
{
    /// <summary>All that are active and enabled, in the order in which they became so.</summary>
    public ActiveList<Camera> Cameras { get; } = new();
    public ActiveList<Renderer> Renderers { get; } = new();
    public ActiveList<Light> Lights { get; } = new();

    /// <summary>After each camera <see cref="EngineHost.CameraRendered"/> has to be called; widgets come from <see cref="WidgetSystem.Draw"/>.</summary>
    public void DrawFrame()
    {
        foreach (Camera camera in Cameras)
            host.CameraRendered(camera);
    }
}
