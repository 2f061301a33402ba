using System.Globalization;

namespace Engine;

/// <summary>Helpers for objects of the interface.</summary>
public static class LoomTools
{
    const float UsualShape = 16f / 9;

    static int m_initAdaptiveWidth;
    static bool m_isInitAdaptiveWidth;

    public static Rect SafeArea => Display.SafeArea;
    public static bool Simulate_X => false;
    public static float Simulate_iPhoneXScale => Simulate_X ? 0.89162564f : 1;

    /// <summary>A copy below the parent, with the template's name and the parent's layer.</summary>
    public static SceneObject? AddChild(SceneObject? parent, SceneObject? template) => Copy(parent, template, parent != null ? parent.Layer : null);

    /// <summary>A copy below the parent that keeps a copy's name and its own layer.</summary>
    public static SceneObject AddChild(Transform parent, SceneObject template) => SceneObject.Clone(template, parent, Place);

    /// <summary>A copy below the parent, with the template's name and layer.</summary>
    public static SceneObject? AddChildWithoutLayerChange(SceneObject? parent, SceneObject? template) => Copy(parent, template, null);

    /// <summary>A new object with that component, which gives it its name.</summary>
    public static T AddChild<T>(SceneObject parent) where T : SceneComponent
    {
        var child = new SceneObject(typeof(T).Name) { Layer = parent.Layer };
        child.Transform.SetParent(parent.Transform, false);
        return child.AddComponent<T>();
    }

    public static T? FindInParents<T>(SceneObject target) where T : class => target.GetComponentInParent<T>(true);

    public static SceneObject GetRoot(SceneObject target) => target.Transform.Root.SceneObject;

    public static bool GetActive(SceneComponent? component) => component != null && component.IsActiveAndEnabled;

    public static bool IsChild(Transform parent, Transform child) => child.IsChildOf(parent);

    public static void SetActive(SceneObject target, bool active) => target.SetActive(active);

    public static void SetLayer(SceneObject target, int layer)
    {
        target.Layer = layer;
        SetChildLayer(target.Transform, layer);
    }

    public static void SetChildLayer(Transform target, int layer)
    {
        foreach (Transform child in target)
            SetLayer(child.SceneObject, layer);
    }

    /// <summary>Deactivates and detaches first, so that the object is gone from grids and screen at once.</summary>
    public static void Destroy(EngineObject? target)
    {
        SceneObject? tree = target is Transform place ? place.SceneObject : target as SceneObject;
        if (tree != null)
        {
            tree.SetActive(false);
            tree.Transform.SetParent(null, false);
        }
        SceneObject.Destroy(target);
    }

    /// <summary>Six hexadecimal digits; white when there are none.</summary>
    public static Color ParseColor(string text, int offset) =>
        offset >= 0 && offset + 6 <= text.Length
            && uint.TryParse(text.AsSpan(offset, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value)
            ? new Color32((byte)(value >> 16), (byte)(value >> 8), (byte)value)
            : Color.White;

    /// <summary>Gives the collider the size of all widgets below; it keeps its z.</summary>
    public static void SCUpdateWidgetCollider(Transform content, BoxCollider? box, bool considerInactive)
    {
        if (box == null)
            return;
        Bounds bounds = UIWidget.RelativeBounds(content, content, considerInactive);
        box.Center = new(bounds.Center.X, bounds.Center.Y, box.Center.Z);
        box.Size = new(bounds.Size.X, bounds.Size.Y, 0);
    }

    /// <summary>The side margin that the screen asks for, in units; found once.</summary>
    public static int GetInitAdaptiveWidth()
    {
        if (m_isInitAdaptiveWidth)
            return m_initAdaptiveWidth;
        if (!UIRoot.Main.IsAlive(out UIRoot? root))
            throw new InvalidOperationException("There is no interface yet.");
        m_initAdaptiveWidth = MarginFor(SafeArea, Display.Width, root.ActiveHeight);
        m_isInitAdaptiveWidth = true;
        return m_initAdaptiveWidth;
    }

    /// <summary>By how much pictures that fill the screen are enlarged on narrower ones.</summary>
    public static float GetBgScale() => BackgroundScaleFor(SafeArea);

    public static bool IsPadRatio() => SafeArea.Width / SafeArea.Height < 1.77f;

    /// <summary>The middles of the camera's left, top, right and bottom side.</summary>
    public static Vector3[] GetSides(Camera camera, float depth, Transform? relativeTo, bool showInSafeArea)
    {
        var sides = new Vector3[4];
        FindSides(camera, depth, relativeTo, showInSafeArea, sides);
        return sides;
    }

    internal static void FindSides(Camera camera, float depth, Transform? relativeTo, bool showInSafeArea, Span<Vector3> sides)
    {
        float halfHeight = camera.Orthographic ? camera.OrthographicSize : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * depth;
        float halfWidth = halfHeight * camera.Aspect;
        if (camera.Orthographic && showInSafeArea && relativeTo != null && relativeTo.GetComponentInParent<UIRoot>(true).IsAlive(out UIRoot? root))
            halfWidth *= SafeShare(SafeArea, new(Display.Width, Display.Height), root.ActiveHeight, UIRoot.SideMargin);
        Transform eye = camera.Transform;
        Vector3 center = eye.Position + eye.Forward * depth, right = eye.Right * halfWidth, up = eye.Up * halfHeight;
        (sides[0], sides[1], sides[2], sides[3]) = (center - right, center + up, center + right, center - up);
        if (relativeTo != null)
            foreach (ref Vector3 side in sides)
                side = relativeTo.ToLocalPoint(side);
    }

    /// <summary>Half of what lies outside the safe area, in units, and at most 100.</summary>
    internal static int MarginFor(Rect safeArea, float screenWidth, float activeHeight)
    {
        float outside = safeArea.Width * (activeHeight / safeArea.Height) * ((screenWidth - safeArea.Width) / safeArea.Width);
        return outside <= 200 ? (int)outside / 2 : 100;
    }

    internal static float BackgroundScaleFor(Rect safeArea)
    {
        float shape = safeArea.Width / safeArea.Height;
        return shape > UsualShape ? 1 : UsualShape / shape;
    }

    /// <summary>The part of the screen's width that is left between the margins; never less than a usual screen has.</summary>
    internal static float SafeShare(Rect safeArea, Vector2 screen, float activeHeight, int margin)
    {
        if (safeArea.Width / safeArea.Height < UsualShape)
            return 1;
        float width = activeHeight / screen.Y * screen.X, free = width - 2 * margin;
        return (free / activeHeight >= UsualShape ? free : activeHeight * UsualShape) / width;
    }

    static SceneObject? Copy(SceneObject? parent, SceneObject? template, int? layer)
    {
        if (template == null)
            return null;
        return SceneObject.Clone(template, parent != null ? parent.Transform : null, copy =>
        {
            copy.Name = template.Name;
            if (layer != null)
                SetLayer(copy, layer.Value);
            Place(copy);
        });
    }

    static void Place(SceneObject copy)
    {
        copy.Transform.LocalPosition = Vector3.Zero;
        copy.Transform.LocalRotation = Quaternion.Identity;
        copy.Transform.LocalScale = Vector3.One;
        copy.SetOwnFlag(true);
    }
}
