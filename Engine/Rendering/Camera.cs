namespace Engine;

public enum CameraClear { ColorAndDepth, Depth, Nothing }

/// <summary>Draws the layers of its mask, in order of <see cref="Depth"/>, and hears the pointer for those of its event mask.</summary>
public sealed class Camera : SceneComponent
{
    public bool Orthographic { get; set; }

    /// <summary>From the lower to the upper edge, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Half the height of what an orthographic camera sees.</summary>
    public float OrthographicSize { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    public float Depth { get; set; }
    public float Aspect => (float)PixelWidth / PixelHeight;
    public int PixelWidth => PixelArea.Width;
    public int PixelHeight => PixelArea.Height;
    public int CullingMask { get; set; } = ~1;
    public int EventMask { get; set; } = ~1;
    public CameraClear Clear { get; set; }
    public Color ClearColor { get; set; } = Color.Black;
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);
    public RenderTarget? Target { get; set; }

    /// <summary>Lets shaders see how far the solid things behind are.</summary>
    public bool WritesDepthTexture { get; set; }

    /// <summary>All active and enabled cameras, in the order in which they draw.</summary>
    public static IReadOnlyList<Camera> All => EngineHost.Current.RenderSystem.SortedCameras;

    /// <summary>The orthographic camera that draws the interface.</summary>
    public static Camera? Interface => EngineHost.Current.RenderSystem.InterfaceCamera;

    internal Matrix4x4 ViewProjection => View * Projection;

    /// <summary>Its part of the target, or of the window.</summary>
    internal RectInt PixelArea
    {
        get
        {
            Vector2 size = Target != null ? new(Target.Width, Target.Height) : EngineHost.Current.Platform.PixelSize;
            return AreaWithin(size);
        }
    }

    Matrix4x4 View
    {
        get
        {
            Vector3 position = Transform.Position;
            return Matrix4x4.CreateLookAtLeftHanded(position, position + Transform.Forward, Transform.Up);
        }
    }

    /// <summary>Depth runs from −1 to 1.</summary>
    Matrix4x4 Projection
    {
        get
        {
            float range = Far - Near;
            if (Orthographic)
                return new(1 / (OrthographicSize * Aspect), 0, 0, 0, 0, 1 / OrthographicSize, 0, 0, 0, 0, 2 / range, 0, 0, 0, -(Far + Near) / range, 1);
            float h = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
            return new(h / Aspect, 0, 0, 0, 0, h, 0, 0, 0, 0, (Far + Near) / range, 1, 0, 0, -2 * Far * Near / range, 0);
        }
    }

    /// <summary>Pixels from the bottom left; z is the distance in front of the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        Vector4 clip = Vector4.Transform(new Vector4(world, 1), ViewProjection);
        float distance = Vector3.Dot(world - Transform.Position, Transform.Forward);
        float w = clip.W == 0 ? float.Epsilon : clip.W;
        RectInt area = PixelArea;
        return new(area.X + (clip.X / w + 1) * area.Width / 2, area.Y + (clip.Y / w + 1) * area.Height / 2, distance);
    }

    public Vector3 ScreenToWorld(Vector3 screen)
    {
        RectInt area = PixelArea;
        float x = (screen.X - area.X) / area.Width * 2 - 1, y = (screen.Y - area.Y) / area.Height * 2 - 1;
        float halfHeight = Orthographic ? OrthographicSize : MathF.Tan(FieldOfView * MathF.PI / 360) * screen.Z;
        return Transform.Position + Transform.Right * (x * halfHeight * Aspect) + Transform.Up * (y * halfHeight) + Transform.Forward * screen.Z;
    }

    /// <summary>Begins at the near plane.</summary>
    public Ray ScreenRay(Vector2 screen)
    {
        Vector3 origin = ScreenToWorld(new(screen, Near));
        return new(origin, Orthographic ? Transform.Forward : Vector3.Normalize(origin - Transform.Position));
    }

    /// <summary>Draws now, into its target or the window.</summary>
    public void Render() => EngineHost.Current.RenderSystem.Draw(this, Target != null ? Target.Handle : 0, PixelArea);

    internal RectInt AreaWithin(Vector2 size)
    {
        int left = (int)MathF.Round(Viewport.X * size.X), bottom = (int)MathF.Round(Viewport.Y * size.Y);
        int right = (int)MathF.Round((Viewport.X + Viewport.Width) * size.X), top = (int)MathF.Round((Viewport.Y + Viewport.Height) * size.Y);
        return new(left, bottom, Math.Max(right - left, 1), Math.Max(top - bottom, 1));
    }

    internal override void WhenEnabled() => EngineHost.Current.RenderSystem.Cameras.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.RenderSystem.Cameras.Remove(this);
}
