namespace Engine;

public enum ClipWrap { Once, Loop, PingPong, ClampForever }

public enum ClipBlend { Blend = 0, Additive = 1 }

/// <summary>A method of the player's object, called when the clip passes its time.</summary>
public readonly record struct ClipEvent(float Time, string Method);

/// <summary>A recorded motion; its tracks come from the template.</summary>
public sealed class Clip : Asset
{
    public Clip(string name, float length, ClipWrap wrap)
    {
        Name = name;
        Length = length;
        Wrap = wrap;
    }

    public float Length { get; }
    public ClipWrap Wrap { get; }
    public IReadOnlyList<ClipEvent> Events => EventList;

    internal List<ClipEvent> EventList { get; } = [];
    internal List<ClipTrack> Tracks { get; } = [];
}
