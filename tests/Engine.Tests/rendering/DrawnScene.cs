namespace Engine.Tests;

/// <summary>A host that draws without a window, a sun and a camera that looks at the origin.</summary>
internal sealed class DrawnScene : IDisposable
{
    public const int Width = 320, Height = 180;

    public DrawnScene(Vector3 eye, Vector3 target, string? content = null)
    {
        Host = new(new SdlPlatform("Test", Width, Height, isHidden: true), content);
        Camera = new SceneObject("camera", typeof(Camera)).GetComponent<Camera>()!;
        Camera.ClearColor = new(0, 0, 1);
        Camera.Transform.Position = eye;
        Camera.Transform.LookAt(target, Axis.Up);
        Sun = new SceneObject("sun", typeof(Light)).GetComponent<Light>()!;
        Sun.Transform.LookAt(new(1, -2, 0.7f), Axis.Up);
    }

    public EngineHost Host { get; }
    public Camera Camera { get; }
    public Light Sun { get; }

    /// <summary>A box of that size with its middle at the place.</summary>
    public static MeshRenderer AddBox(Vector3 place, Vector3 size, Color color, string material = "entity")
    {
        MeshRenderer renderer = new SceneObject("box", typeof(MeshRenderer)).GetComponent<MeshRenderer>()!;
        renderer.Transform.Position = place;
        renderer.Transform.LocalScale = size;
        renderer.Mesh = BoxMesh(color);
        renderer.SharedMaterial = new Material(Shader.Find(material)!);
        return renderer;
    }

    public static Mesh BoxMesh(Color32 color)
    {
        var mesh = new Mesh("box");
        mesh.SetVertices([new(-.5f, -.5f, -.5f), new(.5f, -.5f, -.5f), new(-.5f, .5f, -.5f), new(.5f, .5f, -.5f),
            new(-.5f, -.5f, .5f), new(.5f, -.5f, .5f), new(-.5f, .5f, .5f), new(.5f, .5f, .5f)]);
        mesh.SetTriangles([0, 2, 3, 0, 3, 1, 5, 7, 6, 5, 6, 4, 4, 6, 2, 4, 2, 0, 1, 3, 7, 1, 7, 5, 2, 6, 7, 2, 7, 3, 4, 0, 1, 4, 1, 5]);
        mesh.SetColors(Enumerable.Repeat(color, 8).ToArray());
        return mesh;
    }

    /// <summary>The drawn picture; with SHOTS set it is also kept as a file, to be looked at.</summary>
    public Texture2D Take(string name)
    {
        Texture2D picture = Host.TakePicture();
        if (Environment.GetEnvironmentVariable("SHOTS") is { } folder)
            System.IO.File.WriteAllBytes(System.IO.Path.Combine(folder, name + ".png"), picture.EncodePng());
        return picture;
    }

    public void Dispose() => Host.Dispose();
}

internal static class PictureExtensions
{
    /// <summary>Pixels count from the bottom left.</summary>
    public static Color32 At(this Texture2D picture, float x, float y) => picture.Pixels[(picture.Height - 1 - (int)y) * picture.Width + (int)x];
}
