/*
 * Turns map coordinates, rays and screen points into points on the battlefield. The plain surface
 * methods cast a ray straight down against colliders, while those ending in Fast ask the raycaster
 * of the map cell under the point. Screen points first become a camera ray, which is tested
 * against colliders and, if it hits none, against a level plane. Misses therefore still give a
 * point, and only the methods that return a bool tell the caller about them.
 */
namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>A point of the ground with the ground's normal; without a collider there is no ground.</summary>
public record struct SurfaceRaycastHit(Vector3 Point, Vector3 Orientation, Collider? Collider);

/// <summary>A unit or a building; without an object, the ground.</summary>
public record struct BattlefieldRaycastHit(SceneObject? GameObject, Vector3 Point);

// Questions to the scene: main thread only. Where there is no ground, it is taken to lie level at height 0.
public static partial class BattleMap3DUtils
{
    private static Camera FieldCamera => ClientBattleContext.Screen.BattlefieldCamera.CachedCamera;

    public static Vector3 WorldPointToScreenPoint(Vector3 worldPoint) => FieldCamera.WorldToScreen(worldPoint);

    /// <summary>
    /// The hit is filled in either way. On a miss it holds (x, 0, z), the default normal and no
    /// collider, so callers that need real ground must look at the result.
    /// </summary>
    public static bool RaycastDownOnSurface(float x, float z, out SurfaceRaycastHit surfaceHit)
    {
        var isHit = Physics.RaycastDown(x, z, LayerManager.LayerSurfaceMask, out var hit);
        surfaceHit = isHit ? new(hit.Point, hit.Normal, hit.Collider) : new(new(x, 0, z), DefaultOrientationVector, null);
        return isHit;
    }

    /// <summary>
    /// A miss gives height 0, which the caller can't tell from ground at that height.
    /// </summary>
    public static Vector3 GetPointOnSurface(int layerMask, float x, float z) => Physics.RaycastDown(x, z, layerMask, out var hit) ? hit.Point : new(x, 0, z);

    public static Vector3 GetPointOnSurface(float x, float z) => GetPointOnSurface(LayerManager.LayerSurfaceMask, x, z);

    public static Vector3 GetPointOnSurface(Vector3 worldPoint) => GetPointOnSurface(worldPoint.X, worldPoint.Z);

    public static float GetHeightOnSurface(int layerMask, float x, float z) => GetPointOnSurface(layerMask, x, z).Y;

    public static float GetHeightOnSurface(float x, float z) => GetPointOnSurface(x, z).Y;

    /// <summary>A cell of the map knows its ground without a ray.</summary>
    public static ClientBattleSurfaceRaycaster GetSurfaceRaycaster(float x, float z) =>
        ClientBattleContext.Map is { } map && map.TryGetCell(CellUnderPoint(x, z), out var cell)
            ? cell.SurfaceRaycaster
            : ClientBattleSurfaceRaycasterDefault.Instance;

    /// <summary>
    /// Without a map, or outside its cells, the default raycaster answers.
    /// </summary>
    public static bool RaycastDownOnSurfaceFast(float x, float z, out SurfaceRaycastHit surfaceHit) => GetSurfaceRaycaster(x, z).Raycast(x, z, out surfaceHit);

    public static Vector3 GetPointOnSurfaceFast(float x, float z) => new(x, GetHeightOnSurfaceFast(x, z), z);

    public static Vector3 GetPointOnSurfaceFast(Vector3 worldPoint) => GetPointOnSurfaceFast(worldPoint.X, worldPoint.Z);

    public static float GetHeightOnSurfaceFast(float x, float z) => GetSurfaceRaycaster(x, z).GetHeight(x, z);

    /// <summary>
    /// False only if the ray misses both the ground and the plane, for example when it points at
    /// the sky; the point is then zero.
    /// </summary>
    public static bool TryPointOnSurfaceByRay(Ray ray, out Vector3 worldPoint)
    {
        if (!Physics.Raycast(ray, LayerManager.LayerSurfaceMask, out var hit))
            return TryPointOnPlaneUp(ray, out worldPoint);
        worldPoint = hit.Point;
        return true;
    }

    /// <summary>
    /// For callers that need some point: a complete miss is logged and gives Vector3.Zero.
    /// </summary>
    public static Vector3 PointOnSurfaceByRay(Ray ray)
    {
        const string notFound = "PointOnSurfaceByRay::Intersection point not found";
        if (!TryPointOnSurfaceByRay(ray, out var point))
            SCDebug.Error($"{notFound} (ray.point={ray.Origin}, ray.direction={ray.Direction})", notFound);
        return point;
    }

    public static Vector3 PointOnSurfaceByScreenPoint(Vector2 screenPoint, Camera camera) => PointOnSurfaceByRay(camera.ScreenRay(screenPoint));

    public static Vector3 PointOnSurfaceByScreenPoint(Vector2 screenPoint) => PointOnSurfaceByScreenPoint(screenPoint, FieldCamera);

    public static Vector3 PointOnSurfaceByScreenPoint(float x, float y) => PointOnSurfaceByScreenPoint(new Vector2(x, y));

    /// <summary>
    /// Ignores the relief and the colliders, so the point stays on the plane even under a hill. A
    /// ray that misses the plane gives Vector3.Zero.
    /// </summary>
    public static Vector3 PointOnPlaneUpByScreenPoint(Vector2 screenPoint, Camera camera)
    {
        TryPointOnPlaneUp(camera.ScreenRay(screenPoint), out var point);
        return point;
    }

    /// <summary>
    /// True also for bare ground, with a null object, so the result alone doesn't mean that a unit
    /// or building was found. The mask decides what can stop the ray.
    /// </summary>
    public static bool TryGetGameObjectByScreenPoint(Vector2 screenPoint, int layerMask, out BattlefieldRaycastHit battlefieldHit)
    {
        const string notFound = "TryGetGameObjectByScreenPoint::Intersection point not found";
        var ray = FieldCamera.ScreenRay(screenPoint);
        if (Physics.Raycast(ray, layerMask, out var hit))
        {
            var target = hit.Collider!.SceneObject;
            // A layer is an index and the mask has one bit for each: layer 3 becomes 8.
            SCDebug.AssertFmt(((1 << target.Layer) & LayerManager.LayerSurfaceAndEntitiesMask) != 0, "Unexpected layer ({0})", target.Layer);
            battlefieldHit = new(target.Layer is LayerManager.LayerUnit or LayerManager.LayerBuilding ? target : null, hit.Point);
            return true;
        }
        var isHit = TryPointOnPlaneUp(ray, out var point);
        if (!isHit)
            SCDebug.Error($"{notFound} (ray={ray.Origin:F4} {ray.Direction:F4})", notFound);
        battlefieldHit = new(null, point);
        return isHit;
    }

    /// <summary>The part of the screen that its footprint covers.</summary>
    public static Recti GetColliderScreenBounds(Collider collider)
    {
        var box = collider.Bounds;
        // Starts inside out, so the first corner sets both ends.
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        // The height factor is 0, so the four corners lie at the level of the box's centre and its
        // height doesn't widen the result.
        foreach (var corner in (ReadOnlySpan<Vector3>)[new(1, 0, 1), new(-1, 0, 1), new(-1, 0, -1), new(1, 0, -1)])
        {
            var point = WorldPointToScreenPoint(box.Center + box.Extents * corner);
            (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        }
        // The casts cut off fractions, and the size is cut separately: from 10.7 to 20.2 gives a
        // start of 10 and a width of 9.
        return new((int)min.X, (int)min.Y, (int)(max.X - min.X), (int)(max.Y - min.Y));
    }

    /// <summary>Where a shot that misses comes down: somewhere in a band of that width around the footprint.</summary>
    public static Vector3 GetPointOutsideRectangleCollider(Collider collider, float missZoneSize)
    {
        // The calculation below takes the footprint for a rectangle along the axes.
        SCDebug.Assert(collider is BoxCollider, collider.GetType().Name);
        var (center, extents) = (collider.Bounds.Center, collider.Bounds.Extents);
        var (across, along) = (Random.Shared.NextSingle() * 2 - 1, Random.Shared.NextSingle() * 2 - 1);
        // True if the point's depth falls within the footprint, since the share is the extent's
        // part of extent plus band. With an extent of 3 and a band of 1 the limit is 0.75: 0.5
        // gives a depth of 2, inside, and 0.9 gives 3.6, already in the band.
        var isBeside = Math.Abs(along) < extents.Z / (extents.Z + missZoneSize);
        // Beside the footprint, x has to be pushed past the edge: with an extent of 2 and a band
        // of 1, -0.5 gives -2.5. In front or behind, x may take the whole width, so 0.5 gives 1.5.
        var x = isBeside ? MathF.CopySign(extents.X, across) + across * missZoneSize : across * (extents.X + missZoneSize);
        return center + new Vector3(x, 0, along * (extents.Z + missZoneSize));
    }

    /// <summary>
    /// A miss sets the point to zero, which is also a possible hit, so only the result tells them
    /// apart.
    /// </summary>
    private static bool TryPointOnPlaneUp(Ray ray, out Vector3 point)
    {
        var isHit = ray.Hits(Util3d.PlaneUp, out var distance);
        point = isHit ? ray.At(distance) : Vector3.Zero;
        return isHit;
    }
}
