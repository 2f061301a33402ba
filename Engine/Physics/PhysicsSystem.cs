namespace Engine;

/// <summary>The colliders that count now.</summary>
internal sealed class PhysicsSystem
{
    public ActiveList<Collider> Colliders { get; } = new();
}
