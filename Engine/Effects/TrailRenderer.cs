namespace Engine;

/// <summary>A ribbon behind a moving object; with a negative time it draws nothing and keeps its points.</summary>
public sealed class TrailRenderer : Renderer
{
    public float Time { get; set; } = 1;
    public float StartWidth { get; set; } = 1;
    public float EndWidth { get; set; }

    /// <summary>Name of the colours that it runs through from its start to its end.</summary>
    [field: Setting] internal string Ramp { get; set; } = "";

    public void Clear() => throw new NotImplementedException();
}
