namespace Engine;

/// <summary>A shape that rays and the pointer hit while it is enabled on an active object.</summary>
public abstract class Collider : SceneComponent
{
    public virtual Bounds Bounds => throw new NotImplementedException();

    public virtual bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity) => throw new NotImplementedException();
}

/// <summary>Takes the size of the widget on its object when it is added, else 1 × 1 × 1.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;
}

public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set; }
}

/// <summary>Ground or water as a grid of heights at cell corners.</summary>
public sealed class GroundCollider : Collider
{
    public void SetHeights(int columns, int rows, ReadOnlySpan<float> cornerHeights) => throw new NotImplementedException();

    public float HeightAt(float x, float z) => throw new NotImplementedException();
}
