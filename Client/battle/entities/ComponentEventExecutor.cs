/*
 * Create fills a pooled list with the owner's components that are TBase, and the executor works
 * from that snapshot, so a component attached later goes unheard. Execute and Test walk the list
 * by index and pick out the components that also implement TEvent. A busy flag is set while they
 * walk; as long as it stands, Remove, Test, Dispose and the Execute that takes an argument throw.
 * Dispose hands the list back to the pool, after which every use throws.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.eventSystems;

/// <summary>
/// Tells the components on an entity's own object of an event, in the order in which they are attached. One that fails is logged and
/// the others still hear it. With static handlers a run allocates nothing.
/// </summary>
public sealed class ComponentEventExecutor<TBase> : IDisposable where TBase : class
{
    private readonly ListParameterPool<SceneComponent> m_listPool;
    private List<SceneComponent>? m_components;
    private bool m_isBusy;

    public ComponentEventExecutor(List<SceneComponent> components, ListParameterPool<SceneComponent> listPool)
    {
        m_components = components ?? throw new ArgumentNullException(nameof(components));
        m_listPool = listPool ?? throw new ArgumentNullException(nameof(listPool));
    }

    public delegate void ComponentEventExecuteDelegate<in TEvent>(TEvent component);

    public delegate void ComponentEventExecuteDelegateWithArgument<in TEvent, in TArgument>(TEvent component, TArgument argument);

    public delegate bool ComponentEventExecuteFuncBool<in TEvent>(TEvent component);

    /// <summary>No copy: it follows <see cref="Remove"/>.</summary>
    public IReadOnlyList<SceneComponent> Components => LiveComponents;

    private List<SceneComponent> LiveComponents => m_components ?? throw new ObjectDisposedException(null, "Component event executor is disposed");

    /// <summary>
    /// LiveComponents is read first, so a disposed executor answers with ObjectDisposedException
    /// before the busy flag is looked at. The var pattern always matches and just names the list.
    /// </summary>
    private List<SceneComponent> IdleComponents => LiveComponents is var components && !m_isBusy
        ? components
        : throw new SCException("Component event executor is busy");

    public static ComponentEventExecutor<TBase> Create(SceneComponent owner, ListParameterPool<SceneComponent> listPool, int capacity,
        IEnumerable<SceneComponent>? exclude = null)
    {
        if (owner == null)
            throw new ArgumentNullException(nameof(owner));
        ArgumentNullException.ThrowIfNull(listPool);
        var components = listPool.Pop(capacity);
        owner.SceneObject.GetComponents(components);
        components.RemoveAll(static component => component is not TBase);
        // Removing a component that isn't in the list does nothing, so exclude may also name
        // components that aren't TBase.
        if (exclude != null)
            foreach (var component in exclude)
                components.Remove(component);
        return new ComponentEventExecutor<TBase>(components, listPool);
    }

    /// <summary>
    /// If a handler calls this while the flag is set, the exception ends up in the run's own catch
    /// and is logged, and the component stays in the list.
    /// </summary>
    public void Remove(SceneComponent component) => IdleComponents.Remove(component);

    /// <summary>Whether anybody heard it. Only this form may be used from within another event.</summary>
    public bool Execute<TEvent>(ComponentEventExecuteDelegate<TEvent> handler) where TEvent : class =>
        Run<TEvent, ComponentEventExecuteDelegate<TEvent>>(LiveComponents, handler, static (component, tell) => tell(component));

    public bool Execute<TEvent, TArgument>(TArgument argument, ComponentEventExecuteDelegateWithArgument<TEvent, TArgument> handler) where TEvent : class =>
        Run(IdleComponents, argument, handler);

    /// <summary>True at the first yes; without any answer, none.</summary>
    public TripleBoolean Test<TEvent>(ComponentEventExecuteFuncBool<TEvent> handler) where TEvent : class
    {
        var components = IdleComponents;
        var answer = TripleBoolean.None;
        m_isBusy = true;
        for (var i = 0; i < components.Count && answer != TripleBoolean.True; i++)
        {
            try
            {
                // A handler that throws leaves the earlier answer standing: no, then a throw,
                // gives False, while a throw alone gives None.
                if (components[i] is TEvent component)
                    answer = handler(component).ToTripleBool();
            }
            catch (Exception exception)
            {
                SCDebug.Exception(exception);
            }
        }
        m_isBusy = false;
        return answer;
    }

    public void Dispose()
    {
        // While busy this throws before anything has changed. Otherwise the pool owns the list
        // again, and clearing the field keeps this executor from touching it afterwards.
        m_listPool.Push(IdleComponents);
        m_components = null;
    }

    /// <summary>
    /// The Execute without an argument passes its handler in as the argument, with a static lambda
    /// that calls it, so both forms share this loop without a closure.
    /// </summary>
    private bool Run<TEvent, TArgument>(List<SceneComponent> components, TArgument argument,
        ComponentEventExecuteDelegateWithArgument<TEvent, TArgument> handler)
    {
        var isHeard = false;
        m_isBusy = true;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not TEvent component)
                continue;
            // Set before the call, so a component whose handler throws still counts as having
            // heard the event.
            isHeard = true;
            try
            {
                handler(component, argument);
            }
            catch (Exception exception)
            {
                SCDebug.Exception(exception);
            }
        }
        m_isBusy = false;
        return isHeard;
    }
}
