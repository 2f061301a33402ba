/*
 * Gives scripts static calls on scene objects and cameras, most of them short steps over the
 * engine's own calls. The object half creates, clones and finds things, sets layers and anchors
 * widgets. The camera half converts between world, screen and viewport positions.
 * WorldToUIPosition and IsPosInsideCameraViewPort both go through ToViewport, IsPosInsideSight
 * works on the pixels of WorldToScreenPoint, and ZoomCamera writes through SetCameraZoom. The
 * class keeps no state, so calls depend only on their arguments and on the engine.
 */
namespace com.stonecrow.vyr.lua;

// Objects and cameras.
public static partial class LuaHelper
{
    /// <summary>
    /// Valid layers run from 0 to 31; SetLayerInt ignores any other number.
    /// </summary>
    private const int Layers = 32;
    private const int SightMargin = 100;

    public static void Destroy(EngineObject target) => SceneObject.Destroy(target);

    public static void DestroyChild(Transform parent) => EmberUtils.DestroyAllChildren(parent);

    public static bool IsNull(object? target) => EngineObject.IsMissing(target);

    public static bool IsRectObject(SceneComponent component) => component.GetComponent<UIArea>() != null;

    public static SceneObject NewGo(Transform? parent, string name)
    {
        var created = new SceneObject(name);
        created.Transform.SetParent(parent, false);
        return created;
    }

    /// <summary>
    /// The copy takes the template's name again, so lookups by name find it as they would the
    /// template. Without a parent, null is handed to the clone call.
    /// </summary>
    public static SceneObject Instantiate(SceneObject template, SceneComponent? parent)
    {
        var copy = SceneObject.Clone(template, parent == null ? null : parent.Transform, false);
        copy.Name = template.Name;
        return copy;
    }

    /// <summary>Adds the component where it is missing.</summary>
    public static SceneComponent GetComponentEX(SceneObject target, Type type) =>
        target.GetComponent(type.Name).IsAlive(out var found) ? found : target.AddComponent(type);

    /// <summary>
    /// The path must lead to a child, since the result of Find is used unchecked. Only a missing
    /// component gives null.
    /// </summary>
    public static SceneComponent? FindComponentInChild(SceneComponent parent, string path, Type type) =>
        parent.Transform.Find(path)!.SceneObject.GetComponent(type.Name);

    /// <summary>
    /// Takes the first match in the array's order, or null. IsInstanceOfType also accepts classes
    /// derived from the type, whereas FindComponentInChild looks up by the type's name.
    /// </summary>
    public static SceneComponent? GetComponentInChild(SceneComponent parent, Type type) =>
        Array.Find(parent.GetComponentsInChildren<SceneComponent>(), type.IsInstanceOfType);

    public static Transform GetChild(SceneComponent parent, int index) => parent.Transform.GetChild(index);

    public static void SetChildActive(SceneComponent parent, string name, bool active) => parent.Transform.Find(name)!.SceneObject.SetActive(active);

    /// <summary>
    /// An unknown layer name becomes -1, which SetLayerInt rejects, so the objects keep their
    /// layers.
    /// </summary>
    public static void SetLayer(SceneObject? target, string layerName) => SetLayerInt(target, Templates.FindLayer(layerName) ?? -1);

    /// <summary>Only what is drawn changes its layer.</summary>
    public static void SetLayerInt(SceneObject? target, int layer)
    {
        if (target == null || layer is < 0 or >= Layers)
            return;
        foreach (var drawn in target.GetComponentsInChildren<SceneComponent>(true).Where(component => component is Renderer or UIArea))
            drawn.SceneObject.Layer = layer;
    }

    /// <summary>
    /// The numbers arrive as left, right, top, bottom but Set is given left, bottom, right, top;
    /// keep the two orders apart when editing. The widget must carry a UIWidget, while a null
    /// widget or target is ignored.
    /// </summary>
    public static void AdaptiveWidget(SceneComponent? widget, SceneComponent? target, int left, int right, int top, int bottom)
    {
        if (widget != null && target != null)
            widget.GetComponent<UIWidget>()!.Anchors.Set(target.SceneObject, left, bottom, right, top);
    }

    /// <summary>Scripts hold members of enumerations as numbers anyway.</summary>
    public static int Enum2Int(int value) => value;

    /// <summary>An offset, not a place: the transform's own position doesn't count.</summary>
    public static Vector3 UILocalToWorldPosition(Transform transform, float x, float y) => transform.ToWorldPoint(new Vector3(x, y, 0)) - transform.Position;

    /// <summary>Pixels from the middle of the screen.</summary>
    public static Vector2 WorldToUIPosition(Camera camera, float x, float y, float z) =>
        ToViewport(camera, x, y, z) * new Vector2(Display.Width, Display.Height) - new Vector2(Display.Width / 2, Display.Height / 2);

    /// <summary>
    /// A null camera gives zero, which a caller can't tell from a real result of zero.
    /// </summary>
    public static Vector3 WorldToScreenPoint(Camera? camera, float x, float y, float z) =>
        camera == null ? Vector3.Zero : camera.WorldToScreen(new Vector3(x, y, z));

    /// <summary>For a camera with perspective, the place on the ground.</summary>
    public static Vector3 ScreenToWorldPoint(Camera? camera, float x, float y)
    {
        if (camera == null)
            return Vector3.Zero;
        // Depth 4 serves the orthographic camera, whose point is returned as it is. For
        // perspective, depth 99 only supplies a second point on the line of sight, which the next
        // steps bring to the ground.
        var point = camera.ScreenToWorld(new Vector3(x, y, camera.Orthographic ? 4 : 99));
        var eye = camera.Transform.Position;
        // The fraction is where the line from the point to the eye crosses height 0. With the eye
        // at height 10 and the point at -30 it is 30 / 40 = 0.75, and -30 + 0.75 * 40 = 0. Setting
        // Y to 0 then removes rounding error.
        return camera.Orthographic ? point : Vector3.Lerp(point, eye, -point.Y / (eye.Y - point.Y)) with { Y = 0 };
    }

    /// <summary>
    /// Allows SightMargin pixels beyond each edge, bounds included: on a display 1920 wide, X may
    /// run from -100 to 2020.
    /// </summary>
    public static bool IsPosInsideSight(Camera camera, float x, float y, float z)
    {
        var point = WorldToScreenPoint(camera, x, y, z);
        return point is { X: >= -SightMargin, Y: >= -SightMargin } && point.X <= Display.Width + SightMargin && point.Y <= Display.Height + SightMargin;
    }

    /// <summary>
    /// The bounds are fractions of the camera's picture, so they scale with its size. At 1000
    /// pixels wide, X passes from -400 to 1400; the vertical margin is smaller and uneven, 0.15
    /// below zero and 0.05 above one.
    /// </summary>
    public static bool IsPosInsideCameraViewPort(Camera camera, float x, float y, float z) =>
        ToViewport(camera, x, y, z) is { X: >= -0.4f and <= 1.4f, Y: >= -0.15f and <= 1.05f };

    public static void SetCameraZoom(Camera camera, float value)
    {
        if (camera.Orthographic)
            camera.OrthographicSize = value;
        else
            camera.FieldOfView = value;
    }

    /// <summary>
    /// A positive delta lowers the size or angle and so brings the view closer. From 5 with limits
    /// 3 and 10, a delta of 1 gives 4, and a delta of 3 gives 2, raised to 3. The limited value is
    /// returned, so a caller can keep it. Math.Clamp throws if min exceeds max.
    /// </summary>
    public static float ZoomCamera(Camera camera, float min, float max, float delta)
    {
        var zoom = Math.Clamp((camera.Orthographic ? camera.OrthographicSize : camera.FieldOfView) - delta, min, max);
        SetCameraZoom(camera, zoom);
        return zoom;
    }

    /// <summary>What the pointer is over in the world; zero for nothing.</summary>
    public static Vector3 GetHitPoint() => Physics.Raycast(Camera.All[0].ScreenRay(Input.MousePosition), ~0, out var hit) ? hit.Point : Vector3.Zero;

    /// <summary>
    /// Divides by the camera's own pixel size, not the display's, so 0 to 1 spans its picture. The
    /// depth is dropped.
    /// </summary>
    private static Vector2 ToViewport(Camera camera, float x, float y, float z) =>
        camera.WorldToScreen(new Vector3(x, y, z)).AsVector2() / new Vector2(camera.PixelWidth, camera.PixelHeight);
}
