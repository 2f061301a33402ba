namespace Engine;

/// <summary>A shape that rays and the pointer hit while it is enabled on an active object.</summary>
public abstract class Collider : SceneComponent
{
    /// <summary>In the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Where the ray enters the shape; one that begins inside doesn't hit it.</summary>
    public abstract bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity);

    internal override void WhenEnabled() => EngineHost.Current.PhysicsSystem.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.PhysicsSystem.Remove(this);
}
