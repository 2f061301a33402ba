namespace Engine;

internal enum ClipTarget { PositionX, PositionY, PositionZ, RotationX, RotationY, RotationZ, ScaleX, ScaleY, ScaleZ, ColorR, ColorG, ColorB, ColorA, Alpha, Fill, Active, Width, Height }

/// <summary>One moved value of the object at <paramref name="Path"/> below the player. Positions and turns are added to the authored pose, scales multiply it, all others are the value itself.</summary>
internal sealed record ClipTrack(string Path, ClipTarget Target, Curve Curve);
