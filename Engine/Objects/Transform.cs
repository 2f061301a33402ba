/*
 * Keeps each object's placement relative to its parent and works out the world matrix and rotation
 * only when they are read. Writing a local value or moving in the tree marks the transform and all
 * below it stale; the next read refreshes stale ancestors first. World setters convert their value
 * through the parent and store it as a local one. SetParent changes the lists first, then restores
 * the world placement if asked, tells the components, and last updates the activity of the tree.
 */
namespace Engine;

/// <summary>Place, turn and size of an object, and its place in the tree.</summary>
public sealed class Transform : SceneComponent
{
    readonly List<Transform> children = [];
    /// <summary>
    /// Tested with ReferenceEquals, since a destroyed object equals null although it may still
    /// stand in the tree.
    /// </summary>
    Transform? parent;
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity, rotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool isStale;
    /// <summary>
    /// Goes up once per refresh, so several writes between two reads count as one.
    /// </summary>
    int version;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            MarkStale();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkStale();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            MarkStale();
        }
    }

    public Vector3 LocalEulerAngles
    {
        get => MathEx.ToEuler(localRotation);
        set => LocalRotation = MathEx.FromEuler(value);
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = ReferenceEquals(parent, null) ? value : parent.ToLocalPoint(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return rotation;
        }
        // The conjugate of a unit quaternion is its inverse, so this takes the parent's turn off.
        // Below a parent turned by 90 degrees, 120 about the same axis is stored as 30.
        set => LocalRotation = ReferenceEquals(parent, null) ? value : Quaternion.Normalize(Quaternion.Conjugate(parent.Rotation) * value);
    }

    public Vector3 EulerAngles
    {
        get => MathEx.ToEuler(Rotation);
        set => Rotation = MathEx.FromEuler(value);
    }

    /// <summary>The size along the object's own axes; turned objects below unevenly scaled ones have none that is exact.</summary>
    public Vector3 WorldScale
    {
        get
        {
            // The upper rows are the local axes, scaled and turned into the world. The dot product
            // with the unscaled axis leaves the size and, unlike a length, can be negative.
            Matrix4x4 m = World;
            return new(
                Vector3.Dot(new(m.M11, m.M12, m.M13), Right),
                Vector3.Dot(new(m.M21, m.M22, m.M23), Up),
                Vector3.Dot(new(m.M31, m.M32, m.M33), Forward));
        }
    }

    public Vector3 Right
    {
        get => Vector3.Transform(Axis.Right, Rotation);
        set => Rotation = MathEx.FromTo(Axis.Right, value);
    }

    public Vector3 Up
    {
        get => Vector3.Transform(Axis.Up, Rotation);
        set => Rotation = MathEx.FromTo(Axis.Up, value);
    }

    public Vector3 Forward
    {
        get => Vector3.Transform(Axis.Forward, Rotation);
        set => Rotation = MathEx.LookRotation(value, Axis.Up);
    }

    /// <summary>Writing it keeps the placement in the world.</summary>
    public Transform? Parent
    {
        get => parent;
        set => SetParent(value, true);
    }

    public Transform Root
    {
        get
        {
            Transform root = this;
            while (!ReferenceEquals(root.parent, null))
                root = root.parent;
            return root;
        }
    }

    /// <summary>Children whose destruction is still outstanding are counted; going through the children leaves them out.</summary>
    public int ChildCount => children.Count;

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            // The index is limited after the removal: writing 5 to the first of three siblings
            // leaves two, so it goes in at 2, the end. A template without parent gets an empty
            // list, so nothing happens.
            List<Transform> siblings = Siblings;
            if (siblings.Remove(this))
                siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    /// <summary>From local points to the world.</summary>
    internal Matrix4x4 World
    {
        get
        {
            Refresh();
            return world;
        }
    }

    /// <summary>Changes whenever <see cref="World"/> does.</summary>
    internal int Version
    {
        get
        {
            Refresh();
            return version;
        }
    }

    /// <summary>An object without parent and scene stands in no list.</summary>
    List<Transform> Siblings =>
        !ReferenceEquals(parent, null) ? parent.children : SceneObject.IsTemplate ? [] : EngineHost.Current.ObjectSystem.RootsAround(this);

    public Transform GetChild(int index) => children[index];

    public void SetParent(Transform? parent, bool keepWorld)
    {
        if (ReferenceEquals(parent, this.parent))
            return;
        if (!ReferenceEquals(parent, null) && parent.IsChildOf(this))
        {
            EngineLog.Write(LogKind.Error, $"An object can't be moved below itself ({parent.Name}).", this);
            return;
        }
        // Read before the move, as afterwards they would be worked out below the new parent.
        Vector3 position = Position, scale = WorldScale;
        Quaternion turn = Rotation;
        MoveTo(parent, SceneObject.IsTemplate);
        if (keepWorld)
            SetWorld(position, turn, scale);
        TellMoved();
        SceneObject.UpdateActivity();
    }

    /// <summary>Whether it is the other one or lies below it.</summary>
    public bool IsChildOf(Transform other)
    {
        for (Transform? above = this; !ReferenceEquals(above, null); above = above.parent)
            if (ReferenceEquals(above, other))
                return true;
        return false;
    }

    /// <summary>Whether it comes later than the other one when the tree is gone through from the top.</summary>
    internal bool IsAfter(Transform other)
    {
        // If one lies below the other, the lower one comes later; an object is not after itself.
        if (IsChildOf(other) || other.IsChildOf(this))
            return !other.IsChildOf(this);
        // Both climb until they are siblings or roots. With A before B below one parent, a child
        // of A climbs to A and a child of B to B; 0 > 1 is false, so the first is not after the
        // second.
        Transform mine = this, its = other;
        while (!ReferenceEquals(mine.parent, null) && !other.IsChildOf(mine.parent))
            mine = mine.parent;
        while (!ReferenceEquals(its.parent, null) && !ReferenceEquals(its.parent, mine.parent))
            its = its.parent;
        return mine.SiblingIndex > its.SiblingIndex;
    }

    /// <summary>Finds an object below this one by its path, inactive ones too.</summary>
    public Transform? Find(string path)
    {
        int slash = path.IndexOf('/');
        ReadOnlySpan<char> name = slash < 0 ? path : path.AsSpan(0, slash);
        foreach (Transform child in this)
        {
            if (!name.SequenceEqual(child.Name))
                continue;
            // Siblings may share a name, so a dead end below one match goes on to the next: for
            // "a/b" each child "a" is tried until one has a "b".
            Transform? found = slash < 0 ? child : child.Find(path[(slash + 1)..]);
            if (found != null)
                return found;
        }
        return null;
    }

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, World);

    /// <summary>Where the scale is 0, so is the result.</summary>
    public Vector3 ToLocalPoint(Vector3 world)
    {
        // From the root down, each level's position, turn and scale are undone in that order,
        // without a matrix inverse, which a scale of 0 would not have. At position 10, scale 2 and
        // no turn, 14 becomes (14 - 10) / 2 = 2.
        if (!ReferenceEquals(parent, null))
            world = parent.ToLocalPoint(world);
        return Divide(Vector3.Transform(world - localPosition, Quaternion.Conjugate(localRotation)), localScale);
    }

    public Vector3 ToWorldDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 ToLocalDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    public void LookAt(Vector3 target, Vector3 up) => Rotation = MathEx.LookRotation(target - Position, up);

    /// <summary>Turns about the object's own axes.</summary>
    public void Rotate(Vector3 degrees) => LocalRotation = Quaternion.Normalize(localRotation * MathEx.FromEuler(degrees));

    public Enumerator GetEnumerator() => new(this);

    /// <summary>Changes the place in the tree and nothing else: the local placement stays, no hook runs.</summary>
    internal void MoveTo(Transform? newParent, bool asTemplate)
    {
        // Asked before the parent changes, because Root may be another one afterwards. A part
        // taken out of a kept tree is thus added as a kept root.
        bool isKept = EngineHost.IsRunning && EngineHost.Current.ObjectSystem.IsKept(Root);
        // Has to come before the parent and the template flag change: both decide which list
        // Siblings gives.
        Siblings.Remove(this);
        parent = newParent;
        SetTemplate(ReferenceEquals(newParent, null) ? asTemplate : newParent.SceneObject.IsTemplate);
        if (!ReferenceEquals(newParent, null))
            newParent.children.Add(this);
        else if (!asTemplate)
            EngineHost.Current.ObjectSystem.AddRoot(this, isKept);
        // The local values stay, but the world ones depend on the new parent.
        MarkStale();
        if (!ReferenceEquals(newParent, null) && newParent.IsGone)
            SceneObject.Destroy(SceneObject);
    }

    /// <summary>The end of its object: nothing above holds it any more.</summary>
    internal void Leave() => Siblings.Remove(this);

    internal void SetWorld(Vector3 position, Quaternion turn, Vector3 scale)
    {
        Position = position;
        Rotation = turn;
        // Size 6 below a parent of size 2 is stored as 3; below a parent of size 0 it becomes 0.
        LocalScale = ReferenceEquals(parent, null) ? scale : Divide(scale, parent.WorldScale);
    }

    internal void CopyPlace(Transform source)
    {
        localPosition = source.localPosition;
        localRotation = source.localRotation;
        localScale = source.localScale;
        MarkStale();
    }

    /// <summary>Below a stale transform all are stale, so that the way down may end at the first one.</summary>
    void MarkStale()
    {
        if (isStale)
            return;
        isStale = true;
        // Goes through the list itself, since enumerating the transform can leave out destroyed
        // children, which must become stale too.
        foreach (Transform child in children)
            child.MarkStale();
    }

    void Refresh()
    {
        if (!isStale)
            return;
        Matrix4x4 m = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        m.Translation = localPosition;
        // Matrices apply the left factor first and quaternions the right one, hence the opposite
        // orders. Reading the parent refreshes it, so no clean transform is left below a stale
        // one.
        world = ReferenceEquals(parent, null) ? m : m * parent.World;
        rotation = ReferenceEquals(parent, null) ? localRotation : parent.Rotation * localRotation;
        isStale = false;
        version++;
    }

    void SetTemplate(bool isTemplate)
    {
        // A tree shares one flag, handed down when a part is moved in, so if it fits here it fits
        // below.
        if (SceneObject.IsTemplate == isTemplate)
            return;
        SceneObject.IsTemplate = isTemplate;
        foreach (Transform child in children)
            child.SetTemplate(isTemplate);
    }

    void TellMoved()
    {
        // The list is complete before the first hook runs, so a hook may change the tree without
        // disturbing the loop.
        List<SceneComponent> moved = ComponentLists.Take();
        SceneObject.AddTree(moved);
        foreach (SceneComponent component in moved)
            component.WhenMoved();
        ComponentLists.GiveBack(moved);
    }

    static Vector3 Divide(Vector3 a, Vector3 b) => new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    public struct Enumerator(Transform parent)
    {
        int index = -1;

        public readonly Transform Current => parent.children[index];

        public bool MoveNext()
        {
            // Destroyed children are passed over unless the parent is destroyed too; then its last
            // hooks still reach them.
            while (++index < parent.children.Count)
                if (!parent.children[index].IsGone || parent.IsGone)
                    return true;
            return false;
        }
    }
}
