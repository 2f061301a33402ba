namespace Engine;

public enum CameraClear { ColorAndDepth, Depth, Nothing }

/// <summary>Draws the layers of its mask, in order of <see cref="Depth"/>, and hears the pointer for those of its event mask.</summary>
public sealed class Camera : SceneComponent
{
    public bool Orthographic { get; set; }
    public float FieldOfView { get; set; } = 60;
    public float OrthographicSize { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    public float Depth { get; set; }
    public float Aspect => (float)PixelWidth / PixelHeight;
    public int PixelWidth => throw new NotImplementedException();
    public int PixelHeight => throw new NotImplementedException();
    public int CullingMask { get; set; } = ~1;
    public int EventMask { get; set; } = ~1;
    public CameraClear Clear { get; set; }
    public Color ClearColor { get; set; }
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);
    public RenderTarget? Target { get; set; }
    public bool WritesDepthTexture { get; set; }

    /// <summary>All active and enabled cameras.</summary>
    public static IReadOnlyList<Camera> All => throw new NotImplementedException();

    /// <summary>The orthographic camera that draws the interface.</summary>
    public static Camera? Interface => throw new NotImplementedException();

    /// <summary>Pixels from the bottom left; z is the distance in front of the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world) => throw new NotImplementedException();

    public Vector3 ScreenToWorld(Vector3 screen) => throw new NotImplementedException();

    public Ray ScreenRay(Vector2 screen) => throw new NotImplementedException();

    public void Render() => throw new NotImplementedException();
}
