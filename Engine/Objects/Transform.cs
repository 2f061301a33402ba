namespace Engine;

/// <summary>Place, turn and size of an object, and its place in the tree.</summary>
public sealed class Transform : SceneComponent
{
    public Vector3 LocalPosition { get; set; }
    public Vector3 LocalScale { get; set; } = Vector3.One;
    public Vector3 LocalEulerAngles { get; set; }
    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;
    public Vector3 Position { get; set; }
    public Vector3 EulerAngles { get; set; }
    public Quaternion Rotation { get; set; }
    public Vector3 WorldScale => throw new NotImplementedException();
    public Vector3 Right { get; set; }
    public Vector3 Up { get; set; }
    public Vector3 Forward { get; set; }

    /// <summary>Writing it keeps the placement in the world.</summary>
    public Transform? Parent { get; set; }
    public Transform Root => throw new NotImplementedException();
    public int ChildCount => throw new NotImplementedException();
    public int SiblingIndex { get; set; }

    /// <summary>From local points to the world.</summary>
    internal Matrix4x4 World => throw new NotImplementedException();

    /// <summary>Changes whenever <see cref="World"/> does.</summary>
    internal int Version => throw new NotImplementedException();

    public Transform GetChild(int index) => throw new NotImplementedException();

    public void SetParent(Transform? parent, bool keepWorld) => throw new NotImplementedException();

    /// <summary>Whether it is the other one or lies below it.</summary>
    public bool IsChildOf(Transform other) => throw new NotImplementedException();

    /// <summary>Finds an object below this one by its path, inactive ones too.</summary>
    public Transform? Find(string path) => throw new NotImplementedException();

    public void DetachChildren() => throw new NotImplementedException();

    public Vector3 ToWorldPoint(Vector3 local) => throw new NotImplementedException();

    public Vector3 ToLocalPoint(Vector3 world) => throw new NotImplementedException();

    public Vector3 ToWorldDirection(Vector3 local) => throw new NotImplementedException();

    public Vector3 ToLocalDirection(Vector3 world) => throw new NotImplementedException();

    public void LookAt(Vector3 target, Vector3 up) => throw new NotImplementedException();

    public void Translate(Vector3 local) => throw new NotImplementedException();

    public void Rotate(Vector3 degrees) => throw new NotImplementedException();

    public Enumerator GetEnumerator() => new(this);

    public struct Enumerator(Transform parent)
    {
        int index = -1;

        public readonly Transform Current => parent.GetChild(index);

        public bool MoveNext() => ++index < parent.ChildCount;
    }
}
