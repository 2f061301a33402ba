namespace Engine;

/// <summary>How one clip of a player stands.</summary>
public sealed class ClipState
{
    internal ClipState(string name, Clip clip)
    {
        Name = name;
        Clip = clip;
        Wrap = clip.Wrap;
    }

    public string Name { get; }
    public Clip Clip { get; }
    public float Length => Clip.Length;
    public int Layer { get; set; }
    public ClipBlend Blend { get; set; }
    public ClipWrap Wrap { get; set; }
    public bool Enabled { get; set; }
    public float Weight { get; set; } = 1;
    public float Speed { get; set; } = 1;
    public float NormalizedSpeed { get; set; }
    public float Time { get; set; }
    public float NormalizedTime { get; set; }
}
