namespace Engine;

/// <summary>Puts shapes together into one mesh with bevelled edges and shaded vertex colours.</summary>
public sealed class MeshBuilder
{
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;
    public Color Color { get; set; } = Color.White;
    public bool IsSideColored { get; set; }
    public bool IsFine { get; set; }

    public void Box(Vector3 size, float bevel = 0.02f) => throw new NotImplementedException();

    public void Cylinder(float radius, float height, int sides = 12, float topRadius = -1) => throw new NotImplementedException();

    public void Sphere(float radius, int rings = 8) => throw new NotImplementedException();

    public void Prism(ReadOnlySpan<Vector2> outline, float height, float bevel = 0.02f) => throw new NotImplementedException();

    public void Tube(float outer, float inner, float height, int sides = 16) => throw new NotImplementedException();

    public Mesh Build(string name) => throw new NotImplementedException();
}
