namespace Engine;

public struct Particle
{
    public Vector3 Position, Velocity;

    /// <summary>In degrees. About z alone it faces the camera; with another axis it stands in the world as it is turned.</summary>
    public Vector3 Rotation;

    /// <summary>At its beginning, in the world.</summary>
    public Vector3 Size;
    public Color32 Color;

    /// <summary>In seconds.</summary>
    public float Age, Lifetime;

    /// <summary>Degrees a second about z.</summary>
    internal float Spin;
}
