namespace Engine;

/// <summary>Directions of the left-handed world: x right, y up, z away from the viewer.</summary>
public static class Axis
{
    public static Vector3 Right => Vector3.UnitX;
    public static Vector3 Up => Vector3.UnitY;
    public static Vector3 Forward => Vector3.UnitZ;
}
