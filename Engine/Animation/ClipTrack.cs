namespace Engine;

/// <summary>Where a track goes; the first nine belong to the transform.</summary>
internal enum ClipTarget
{
    PositionX, PositionY, PositionZ, RotationX, RotationY, RotationZ, ScaleX, ScaleY, ScaleZ,
    ColorR, ColorG, ColorB, ColorA, Alpha, Fill, Active, Width, Height,
}

/// <summary>
/// One moved value of the object at <paramref name="Path"/> below the player, or of the player's own without a path.
/// Positions and turns are added to the authored pose, scales multiply it, all others are the value itself.
/// </summary>
internal sealed record ClipTrack(string Path, ClipTarget Target, Curve Curve);
