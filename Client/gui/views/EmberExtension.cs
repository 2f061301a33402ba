/*
 * Adds extension methods to engine objects for setting and reading position, rotation, scale and
 * parent without going through Transform. Nearly all are single reads or writes that keep no
 * state. Names with Local work relative to the parent, while the Position, Rotation and Distance
 * methods without it use world space. SetActive and the SetParent methods accept null and then do
 * nothing; the other transform methods need an object that exists.
 */
namespace com.stonecrow.ember;

public static class EmberEngineObjectExtention
{
    /// <summary>
    /// The parameter is typed as EngineObject so that the comparison uses any operator that type
    /// defines, which a plain reference check would pass over.
    /// </summary>
    public static bool IsNull(this EngineObject? value) => value == null;
}

/// <summary>Short ways to an object's transform; those with plain numbers are for scripts.</summary>
public static class EmberExtension
{
    /// <summary>A component that is missing is left alone.</summary>
    public static void SetActive(this SceneComponent? component, bool bActive)
    {
        if (component != null)
            component.SceneObject.SetActive(bActive);
    }

    public static void SetParent(this SceneComponent? component, SceneComponent? parent)
    {
        if (component != null)
            component.SceneObject.SetParent(parent);
    }

    public static void SetParent(this SceneObject? target, SceneComponent? parent)
    {
        // A missing parent leaves the target where it is; it doesn't detach it.
        if (target != null && parent != null)
            target.Transform.Parent = parent.Transform;
    }

    public static void SetParentEx(this SceneComponent component, Transform parent)
    {
        // The parent comes first, because the values reset next are relative to it. The object
        // then sits exactly on its parent, with no turn or scaling of its own.
        component.Transform.Parent = parent;
        component.InitTransform();
    }

    public static void InitTransform(this SceneComponent component)
    {
        component.SetLocalPositionZero();
        component.SetLocalRotationOne();
        component.SetLocalScaleOne();
    }

    public static void DestroyChildrens(this Transform transform)
    {
        // Counts down so that removing a child can't shift those still to come: three children go
        // in the order 2, 1, 0.
        for (int i = transform.ChildCount - 1; i >= 0; i--)
            SceneObject.Destroy(transform.GetChild(i).SceneObject);
    }

    /// <summary>
    /// Calling it again returns the component added the first time, so callers needn't remember
    /// whether it is there.
    /// </summary>
    public static T GetComponentOrAdd<T>(this SceneObject target)
        where T : SceneComponent =>
        target.GetComponent<T>().IsAlive(out var found) ? found : target.AddComponent<T>();

    public static void SetBtnText(this UIButton button, string text)
    {
        // Writes to the first label found on the button or below it; a button without one is left
        // unchanged.
        if (button.GetComponentInChildren<UILabel>().IsAlive(out var label))
            label.Text = text;
    }

    /// <summary>
    /// The direction to pos in the XZ plane, in degrees from the X axis towards Z, between -180 and
    /// 180. Height is ignored. A way of (1, 5, 1) gives 45, (0, 0, 2) gives 90, and no distance at
    /// all gives 0. As it is measured from LocalPosition, pos must be given in the parent's space.
    /// </summary>
    public static float AngleYLocalToPos(this Transform transform, Vector3 pos)
    {
        var way = pos - transform.LocalPosition;
        return float.RadiansToDegrees(MathF.Atan2(way.Z, way.X));
    }

    public static Transform? FindEx(this SceneComponent c, string path) => c.Transform.Find(path);

    public static void SetLocalPositionZero(this SceneComponent c) => c.Transform.LocalPosition = Vector3.Zero;

    public static void SetLocalPositionEx(this SceneComponent c, float x, float y, float z) => c.Transform.LocalPosition = new(x, y, z);

    public static void SetLocalPosition(this SceneComponent c, Vector3 pos) => c.Transform.LocalPosition = pos;

    /// <summary>
    /// The vector is read, changed in one part and assigned back whole, since a part of the
    /// property's value can't be set in place. The other single-axis setters work the same way.
    /// </summary>
    public static void SetLocalPositionX(this SceneComponent c, float x) => c.Transform.LocalPosition = c.Transform.LocalPosition with { X = x };

    public static void SetLocalPositionY(this SceneComponent c, float y) => c.Transform.LocalPosition = c.Transform.LocalPosition with { Y = y };

    /// <summary>
    /// Copies the numbers only: under different parents the two objects can still stand in
    /// different places. SetPositionFromTarget brings them together in the world.
    /// </summary>
    public static void SetLocalPositionFromTarget(this SceneComponent c, Transform target) => c.Transform.LocalPosition = target.LocalPosition;

    public static Vector3 GetLocalPosition(this SceneComponent c) => c.Transform.LocalPosition;

    public static void GetLocalPositionEx(this SceneComponent c, out float x, out float y, out float z) => (x, y, z) = Split(c.Transform.LocalPosition);

    public static float GetLocalPositionX(this SceneComponent c) => c.Transform.LocalPosition.X;

    public static float GetLocalPositionY(this SceneComponent c) => c.Transform.LocalPosition.Y;

    /// <summary>
    /// Goes to the world's origin wherever the parent is, while SetLocalPositionZero goes to the
    /// parent's.
    /// </summary>
    public static void SetPositionZero(this Transform t) => t.Position = Vector3.Zero;

    public static void SetPositionEx(this SceneComponent c, float x, float y, float z) => c.Transform.Position = new(x, y, z);

    public static void SetPositionFromTarget(this SceneComponent c, SceneComponent target) => c.Transform.Position = target.Transform.Position;

    public static void GetPositionEx(this SceneComponent c, out float x, out float y, out float z) => (x, y, z) = Split(c.Transform.Position);

    public static void GetRight(this Transform t, out float x, out float y, out float z) => (x, y, z) = Split(t.Right);

    public static void GetForward(this Transform t, out float x, out float y, out float z) => (x, y, z) = Split(t.Forward);

    public static void GetUp(this Transform t, out float x, out float y, out float z) => (x, y, z) = Split(t.Up);

    public static void SetForward(this Transform t, float x, float y, float z) => t.Forward = new(x, y, z);

    public static void SetLocalScaleOne(this SceneComponent c) => c.Transform.LocalScale = Vector3.One;

    public static void SetLocalScaleEx(this SceneComponent c, float x, float y, float z) => c.Transform.LocalScale = new(x, y, z);

    /// <summary>
    /// Gives the three axes the same scale, so 2 doubles the object evenly in its parent's space.
    /// </summary>
    public static void SetLocalScaleVal(this SceneComponent c, float val) => c.Transform.LocalScale = new(val);

    public static void SetLocaleScaleX(this SceneComponent c, float x) => c.Transform.LocalScale = c.Transform.LocalScale with { X = x };

    public static void SetLocaleScaleZ(this SceneComponent c, float z) => c.Transform.LocalScale = c.Transform.LocalScale with { Z = z };

    public static void GetLocalScale(this SceneComponent c, out float x, out float y, out float z) => (x, y, z) = Split(c.Transform.LocalScale);

    public static void GetLossyScale(this SceneComponent c, out float x, out float y, out float z) => (x, y, z) = Split(c.Transform.WorldScale);

    /// <summary>
    /// The identity rotation lines the object up with its parent, not with the world.
    /// </summary>
    public static void SetLocalRotationOne(this SceneComponent c) => c.Transform.LocalRotation = Quaternion.Identity;

    /// <summary>
    /// Takes degrees and keeps the turns about X and Y, as it goes through the Euler angles and not
    /// the quaternion's own Z.
    /// </summary>
    public static void SetLocalRotationZ(this Transform t, float z) => t.SetLocalEulerAnglesZ(z);

    public static float GetLocalEulerAnglesX(this SceneComponent c) => c.Transform.LocalEulerAngles.X;

    public static float GetLocalEulerAnglesY(this SceneComponent c) => c.Transform.LocalEulerAngles.Y;

    public static void SetLocalEulerAnglesEx(this SceneComponent c, float x, float y, float z) => c.Transform.LocalEulerAngles = new(x, y, z);

    public static void SetLocalEulerAnglesX(this SceneComponent c, float x) => c.Transform.LocalEulerAngles = c.Transform.LocalEulerAngles with { X = x };

    public static void SetLocalEulerAnglesZ(this SceneComponent c, float z) => c.Transform.LocalEulerAngles = c.Transform.LocalEulerAngles with { Z = z };

    public static void SetRotation(this SceneComponent c, Quaternion rot) => c.Transform.Rotation = rot;

    public static Quaternion GetRotation(this SceneComponent c) => c.Transform.Rotation;

    /// <summary>
    /// Needs pos in the space of the transform's parent; DistanceToPos takes a world position.
    /// </summary>
    public static float DistanceLocalToPos(this Transform t, Vector3 pos) => Vector3.Distance(t.LocalPosition, pos);

    public static float DistanceToPos(this Transform t, Vector3 pos) => Vector3.Distance(t.Position, pos);

    public static float DistanceToTarget(this Transform t, Transform target) => Vector3.Distance(t.Position, target.Position);

    /// <summary>
    /// Spares the square root when distances are only compared. The limit has to be squared too:
    /// within 5 units means at most 25.
    /// </summary>
    public static float SqrDisToPos(this Transform t, Vector3 pos) => Vector3.DistanceSquared(t.Position, pos);

    /// <summary>
    /// Serves the getters with three out values, which assign the parts of the tuple in the order
    /// x, y, z.
    /// </summary>
    private static (float, float, float) Split(Vector3 vector) => (vector.X, vector.Y, vector.Z);
}
