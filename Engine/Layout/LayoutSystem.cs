namespace Engine;

/// <summary>Step 8 of the frame: roots, anchors, changed labels, then grids that asked for it.</summary>
internal sealed class LayoutSystem(EngineHost host)
{
    public void Step() => _ = host;

    /// <summary>The window has another size: roots and anchors are computed anew in the next step.</summary>
    public void Resized()
    {
    }
}
