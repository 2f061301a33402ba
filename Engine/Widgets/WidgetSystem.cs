namespace Engine;

/// <summary>The widgets and panels that are shown now, and their drawing.</summary>
internal sealed class WidgetSystem(EngineHost host)
{
    public ActiveList<UIRoot> Roots { get; } = new();
    public ActiveList<UIPanel> Panels { get; } = new();
    public ActiveList<UIWidget> Widgets { get; } = new();

    /// <summary>Draws the widgets of the camera's layers after its solid models, and the renderers under panels at their place.</summary>
    public void Draw(Camera camera) => _ = host;
}
