/*
 * Lends out components that sit on active copies of one template. The constructor fills the stack,
 * Pop takes from it and makes PoolExtend more copies when it is empty, and Push moves a component
 * to the default position and stacks it. Subclasses join in through OnPrecreate, OnPush and Pop,
 * which NotDeactivatedStagehandReusablePool uses to pass these events on to the components.
 */
namespace com.stonecrow.common.objectpool;

/// <summary>Copies of one template that stay active: an idle one is parked at a place of the owner's choice.</summary>
public class NotDeactivatedStagehandPool<T> where T : SceneComponent
{
    private readonly SceneObject m_prefab;
    private readonly Transform? m_parent;
    private readonly Vector3 m_positionDefault, m_scaleDefault;
    private readonly Quaternion m_rotationDefault;
    private readonly Stack<T> m_components;

    public NotDeactivatedStagehandPool(int poolCapacity, int poolExtend, SceneObject prefab, Transform? parent, Vector3 positionDefault,
        Quaternion rotationDefault, Vector3 scaleDefault)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(poolExtend, 1);
        PoolExtend = poolExtend;
        m_prefab = prefab != null ? prefab : throw new ArgumentNullException(nameof(prefab));
        m_parent = parent;
        (m_positionDefault, m_rotationDefault, m_scaleDefault) = (positionDefault, rotationDefault, scaleDefault);
        m_components = new Stack<T>(poolCapacity + poolExtend);
        // Calls OnPrecreate of a subclass before the subclass's constructor body has run, so an
        // override must not count on what that body sets.
        CreateComponents(poolCapacity);
    }

    protected int PoolExtend { get; }

    public virtual T Pop() => m_components.TryPop(out var component) ? component : Extend();

    public void Push(T component)
    {
        if (component == null)
            throw new ArgumentNullException(nameof(component));
        // Comes before the move, so a subclass sees the component where it was used. Push a
        // component only once for each Pop: the stack does not look for duplicates.
        OnPush(component);
        component.Transform.LocalPosition = m_positionDefault;
        m_components.Push(component);
    }

    /// <summary>Forgets the parked components; their objects stay where they are.</summary>
    public void Clear() => m_components.Clear();

    protected virtual void OnPrecreate(T component)
    {
    }

    protected virtual void OnPush(T component)
    {
    }

    /// <summary>One for the caller, the others for the pool.</summary>
    private T Extend()
    {
        // With a PoolExtend of 4, three copies are parked and a fourth is returned; with 1, none
        // is parked. The returned copy skips OnPrecreate, which only CreateComponents calls.
        CreateComponents(PoolExtend - 1);
        return CreateComponent();
    }

    private void CreateComponents(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var component = CreateComponent();
            OnPrecreate(component);
            m_components.Push(component);
        }
    }

    private T CreateComponent()
    {
        var copy = SceneObject.Clone(m_prefab, m_parent, false).Transform;
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (m_positionDefault, m_rotationDefault, m_scaleDefault);
        var component = copy.GetComponent<T>();
        // The template has to carry a T, since callers use the result without a test.
        SCDebug.AssertIsNotNull(component);
        return component!;
    }
}

/// <summary>Tells its components when they are made into the pool, taken out and put back.</summary>
public class NotDeactivatedStagehandReusablePool<T>(int poolCapacity, int poolExtend, SceneObject prefab, Transform? parent, Vector3 positionDefault,
    Quaternion rotationDefault, Vector3 scaleDefault)
    : NotDeactivatedStagehandPool<T>(poolCapacity, poolExtend, prefab, parent, positionDefault, rotationDefault, scaleDefault)
    where T : SceneComponent, INotDeactivatedReusable
{
    public override T Pop()
    {
        // The component may come straight from Extend, so PoolActivate can be the first call it
        // gets, without PoolPrecreate before it.
        var component = base.Pop();
        component.PoolActivate();
        return component;
    }

    protected override void OnPrecreate(T component) => component.PoolPrecreate();

    protected override void OnPush(T component) => component.PoolDeactivate();
}
