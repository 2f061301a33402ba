namespace Engine;

public sealed class LineRenderer : Renderer
{
    public float Width { get; set; } = 1;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;
    public int PointCount { get; set; }

    /// <summary>Name of the colours that it runs through from its start to its end.</summary>
    [field: Setting] internal string Ramp { get; set; } = "";

    public void SetPoint(int index, Vector3 point) => throw new NotImplementedException();

    public void SetPoints(ReadOnlySpan<Vector3> points) => throw new NotImplementedException();
}
