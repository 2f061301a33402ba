namespace com.stonecrow.common.objectpool;

/// <summary>Where an instance goes. The default value names no place: the instance keeps its own, at the root of the scene.</summary>
public readonly struct InstantiateLocation(Transform? parent, Vector3 position, Quaternion rotation)
{
    public InstantiateLocation(Transform? parent, Vector3 position = default) : this(parent, position, Quaternion.Identity)
    {
    }

    public InstantiateLocation(Transform? parent, Transform transform) : this(parent, transform.LocalPosition, transform.LocalRotation)
    {
    }

    public Transform? Parent { get; } = parent;

    /// <summary>Below the parent; in the world when there is none.</summary>
    public Vector3 Position { get; } = position;

    /// <summary>In the world, whatever the parent's.</summary>
    public Quaternion Rotation { get; } = rotation;

    public bool IsNeedSetLocation { get; } = true;

    public Vector3 WorldPosition => Parent != null ? Parent.ToWorldPoint(Position) : Position;
}

public record InstantiateOptions(bool Active, string Name);
