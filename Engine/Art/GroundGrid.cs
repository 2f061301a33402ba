namespace Engine;

/// <summary>Cells of a ground; surfaces are named in <c>content/art/ground.txt</c>.</summary>
public sealed class GroundGrid
{
    public GroundGrid(int width, int height, int seed) => throw new NotImplementedException();

    public void SetCell(int x, int y, string surface, float height) => throw new NotImplementedException();
}

public static class GroundBuilder
{
    public static SceneObject Build(GroundGrid grid, int groundLayer, int waterLayer) => throw new NotImplementedException();

    public static Texture2D Picture(GroundGrid grid, int pixelsPerCell) => throw new NotImplementedException();
}
