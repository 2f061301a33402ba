using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What all draws of one camera share.</summary>
public sealed class DrawView
{
    /// <summary>0 is the window.</summary>
    public int Target { get; set; }
    public RectInt Viewport { get; set; }

    /// <summary>Sides of the camera in the world, for quads that face it.</summary>
    public Vector3 Right { get; set; }
    public Vector3 Up { get; set; }
    public Vector3 Forward { get; set; }
    public Vector3 Eye => new(Constants.Eye.X, Constants.Eye.Y, Constants.Eye.Z);

    /// <summary>All lines of sight run side by side.</summary>
    public bool IsOrthographic { get; set; }

    /// <summary>The depth map seen from the sun, and the solid things' depth seen from the camera; 0 when there is none.</summary>
    public int ShadowMap { get; set; }
    public int DepthMap { get; set; }

    public ViewConstants Constants;

    /// <summary>The way in which the camera looks at a point; not normalised.</summary>
    public Vector3 LookAt(Vector3 point) => IsOrthographic ? Forward : point - Eye;

    /// <summary>How large something of size 1 looks there.</summary>
    public float PixelsPerUnit(Vector3 point)
    {
        Matrix4x4 m = Constants.ViewProjection;
        float depth = point.X * m.M14 + point.Y * m.M24 + point.Z * m.M34 + m.M44;
        return new Vector3(m.M12, m.M22, m.M32).Length() * Viewport.Height / 2 / MathF.Max(depth, 1e-6f);
    }

    /// <summary>Comes nearer to the camera by that much; what shrinks by the same factor looks as before.</summary>
    public Vector3 Approach(Vector3 point, float way, out float shrinking)
    {
        shrinking = 1;
        if (IsOrthographic)
            return point - Forward * way;
        shrinking = 1 - MathF.Min(way / MathF.Max(Vector3.Distance(point, Eye), 1e-6f), 0.5f);
        return Vector3.Lerp(Eye, point, shrinking);
    }
}

/// <summary>Readable by every shader as block <c>View</c>; the order is that of the block.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct ViewConstants
{
    public const int MostLights = 8;

    public Matrix4x4 ViewProjection;

    /// <summary>From the world into the shadow map, all three from 0 to 1.</summary>
    public Matrix4x4 Shadow;

    /// <summary>w is the game time in seconds.</summary>
    public Vector4 Eye;

    /// <summary>Towards the sun; w is 0 without shadows, 1 for soft ones and less for hard ones.</summary>
    public Vector4 Sun;
    public Vector4 SunColor, AmbientSky, AmbientSides, AmbientGround;

    /// <summary>Width and height of the viewport in pixels, near and far plane.</summary>
    public Vector4 Size;

    /// <summary>Number of point lights; the device adds the viewport's corner.</summary>
    public Vector4 LightCount;

    /// <summary>w is the range.</summary>
    public LightValues LightPlaces;
    public LightValues LightColors;

    [InlineArray(MostLights)]
    public struct LightValues
    {
        Vector4 first;
    }
}
