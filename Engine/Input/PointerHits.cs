/*
 * Casts a ray through a screen point for one camera after another, from the last of SortedCameras
 * to the first, and returns the object of the first camera that has a hit. FindIn compares the
 * colliders within the camera's event mask, and Hit holds the keys by which one beats another.
 * Nothing is kept between calls.
 */
namespace Engine;

/// <summary>Finds the object that lies on top at a place of the screen.</summary>
internal sealed class PointerHits(EngineHost host)
{
    // Parts of the interface that lie farther out are put away, and neither drawn nor hit.
    const float Reach = 5000;

    const int HiddenLayer = 1;

    public SceneObject? Find(Vector2 screen)
    {
        Camera[] cameras = host.RenderSystem.SortedCameras;
        for (int i = cameras.Length - 1; i >= 0; i--)
        {
            Camera camera = cameras[i];
            RectInt area = camera.PixelArea;
            // Floor before the cast keeps −0.5 outside an area that starts at 0; a bare cast would
            // make it 0.
            if (camera.EventMask == 0 || camera.Target != null || !area.Contains((int)MathF.Floor(screen.X), (int)MathF.Floor(screen.Y)))
                continue;
            if (FindIn(camera, screen).IsAlive(out SceneObject? found))
                return found;
        }
        return null;
    }

    SceneObject? FindIn(Camera camera, Vector2 screen)
    {
        // An orthographic ray starts at depth −10000, so that it also meets colliders behind the
        // camera's own place.
        Ray ray = camera.Orthographic ? new(camera.ScreenToWorld(new(screen, -2 * Reach)), camera.Transform.Forward) : camera.ScreenRay(screen);
        Hit best = default;
        foreach (Collider collider in host.PhysicsSystem.Colliders)
        {
            if (!PhysicsSystem.IsIn(collider, camera.EventMask & ~HiddenLayer) || !collider.Raycast(ray, out RayHit found))
                continue;
            // Orthographic views compare the centres on the Z axis, others the distance along the
            // ray.
            var hit = new Hit(collider, camera.Orthographic ? collider.Bounds.Center.Z : found.Distance);
            if ((!camera.Orthographic || MathF.Abs(hit.Z) <= Reach) && (hit.Panel == null || hit.Panel.Shows(found.Point))
                && (best.Collider == null || hit.IsBefore(best)))
                best = hit;
        }
        return best.Collider != null ? best.Collider.SceneObject : null;
    }

    readonly struct Hit
    {
        readonly int view, panel, widget;

        public Hit(Collider collider, float z)
        {
            (Collider, Z) = (collider, z);
            Panel = collider.GetComponentInParent<UIPanel>(true);
            // What stands in no panel is drawn before all that do.
            (view, panel) = Panel != null ? (Panel.View!.Depth, Panel.FinalDepth) : (int.MinValue, int.MinValue);
            widget = collider.GetComponent<UIWidget>().IsAlive(out UIWidget? own) ? own.Depth : int.MinValue;
        }

        public Collider? Collider { get; }
        public float Z { get; }
        public UIPanel? Panel { get; }

        /// <summary>
        /// The keys count in this order: higher view depth, smaller Z, higher panel depth, higher
        /// widget depth, later transform. Within one view, a panel of depth 10 at Z 5 thus loses to
        /// one of depth 1 at Z 0.
        /// </summary>
        public bool IsBefore(in Hit other)
        {
            if (view != other.view)
                return view > other.view;
            if (Z != other.Z)
                return Z < other.Z;
            if (panel != other.panel)
                return panel > other.panel;
            return widget != other.widget ? widget > other.widget : Collider!.Transform.IsAfter(other.Collider!.Transform);
        }
    }
}
