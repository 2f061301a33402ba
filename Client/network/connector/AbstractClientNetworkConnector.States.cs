/*
 * Adds, closes and swaps states and calls their hooks in order. Public operations go through
 * Operate, which refuses work during destruction and tells nested calls from outer ones. A state
 * that isn't background gets OnStart, then OnActivate and OnDeactivate as it gains and loses the
 * top, and OnEnd when it leaves. InternalState is written before the matching hook runs, so a hook
 * that adds or closes states meets an up-to-date stack. ConnectorStatesClear ends whatever is left
 * and needs m_isDestroying set beforehand.
 */
namespace com.stonecrow.ember.network;

/// <summary>
/// The stack of states. Background states lie at the bottom and only start and end. Of the others the
/// topmost one is active; a new one deactivates it and, once closed, leaves it active again.
/// </summary>
public abstract partial class AbstractClientNetworkConnector
{
    // The bottom comes first.
    private readonly List<AbstractConnectorState> m_connectorStates = new(4);
    private bool m_wasActiveConnectorStateOperation;

    public AbstractConnectorState? ActiveConnectorState =>
        m_isDestroying || m_connectorStates.Count == 0 ? null : m_connectorStates[^1];

    public string ConnectorsToString => m_isDestroying ? "Clear" : m_connectorStates.Count switch
    {
        0 => "",
        1 => ConnectorStateToStringSafe(m_connectorStates[0]),
        _ => string.Concat(m_connectorStates.Select(state => ConnectorStateToStringSafe(state) + "\n")),
    };

    /// <summary>
    /// ToString runs the state's own StateToString; if that throws, the log entry being written is
    /// still made.
    /// </summary>
    public static string ConnectorStateToStringSafe(AbstractConnectorState state)
    {
        try
        {
            return state.ToString();
        }
        catch (Exception)
        {
            return "Catch exception";
        }
    }

    public void ConnectorStateAdd(AbstractConnectorState state) => Operate(_ => InternalConnectorStateAdd(state));

    /// <summary>Ends a state wherever it lies.</summary>
    public void ConnectorStateClose(AbstractConnectorState state) => Operate(isNested =>
    {
        if (InternalConnectorStateClose(state) && !isNested)
            ActivateTop(state);
    });

    /// <summary>Puts a state in the place of another; nothing below is activated in between.</summary>
    public void ConnectorStateNext(AbstractConnectorState previousState, AbstractConnectorState nextState) => Operate(_ =>
    {
        InternalConnectorStateClose(previousState);
        InternalConnectorStateAdd(nextState);
    });

    /// <summary>Operations that a state asks for while it starts or ends leave the activation to the outermost one.</summary>
    private void Operate(Action<bool> operation)
    {
        // ConnectorStatesClear walks the list by index, so adds and closes that hooks ask for
        // during destruction are dropped here.
        if (m_isDestroying)
            return;
        // The old value comes back in the finally, so the flag stays true until the outermost call
        // ends. Example: a state that closes itself in OnStart is nested, so its close activates
        // nothing; the add around it then activates the state below.
        var wasActive = m_wasActiveConnectorStateOperation;
        m_wasActiveConnectorStateOperation = true;
        try
        {
            operation(wasActive);
        }
        finally
        {
            m_wasActiveConnectorStateOperation = wasActive;
        }
    }

    private void InternalConnectorStateAdd(AbstractConnectorState state)
    {
        SCDebug.Assert(
            state.InternalState is InternalConnectorState.None or InternalConnectorState.Ended,
            "InternalConnectorStateAdd::class=" + state.GetType().Name + ", internalState=" + state.InternalState);
        var previous = ActiveConnectorState;
        // Backgrounds go above the other backgrounds and below the rest: with B1, B2, A on the
        // stack a new B3 gets index 2, and A stays on top.
        if (state.IsBackground)
            m_connectorStates.Insert(m_connectorStates.TakeWhile(other => other.IsBackground).Count(), state);
        else
            m_connectorStates.Add(state);
        state.NetworkConnector = this;
        state.InternalState = InternalConnectorState.Started;
        if (!state.IsBackground)
            Deactivate(previous);
        Call(state, "OnStart", started => started.OnStart());
        if (!state.IsBackground)
            ActivateTop(state);
    }

    private bool InternalConnectorStateClose(AbstractConnectorState state)
    {
        // Has to be read before Remove, which changes the top. A state that isn't on the stack, as
        // with a second close, gives false and none of its hooks run.
        var wasTop = state == ActiveConnectorState;
        if (!m_connectorStates.Remove(state))
            return false;
        var wasActivated = state.InternalState == InternalConnectorState.Activated;
        state.InternalState = InternalConnectorState.Ended;
        if (wasTop && wasActivated)
        {
            Call(state, "OnDeactivate", ended => ended.OnDeactivate());
            // It may have been added again right there.
            if (state.InternalState != InternalConnectorState.Ended)
                return true;
        }
        Call(state, "OnEnd", ended => ended.OnEnd());
        return true;
    }

    private void ActivateTop(AbstractConnectorState operated)
    {
        // Works on whatever is on top by now, which may be another state than operated, since
        // OnStart can push or close; operated is there for the log.
        if (ActiveConnectorState is not { } state || state.InternalState == InternalConnectorState.Activated)
            return;
        // Backgrounds lie below the others, so one on top means that no other state is left. The
        // connector's next Update then reaches it, and CSAbstractBackground answers by closing.
        if (state.IsBackground)
        {
            var message = "Connector state " + state.GetType().Name + " cannot be activated because it is background.";
            SCDebug.Error(
                message + "\nConnectors:\n" + ConnectorsToString + "\nconnectorState:\n" + ConnectorStateToStringSafe(operated), message);
            return;
        }
        state.InternalState = InternalConnectorState.Activated;
        Call(state, "OnActivate", activated => activated.OnActivate());
    }

    private static void Deactivate(AbstractConnectorState? state)
    {
        // A state that is still Started gets no OnDeactivate, for instance when its own OnStart
        // pushes another one above it.
        if (state is not { InternalState: InternalConnectorState.Activated })
            return;
        state.InternalState = InternalConnectorState.Deactivated;
        Call(state, "OnDeactivate", deactivated => deactivated.OnDeactivate());
    }

    private void ConnectorStatesClear()
    {
        for (var i = m_connectorStates.Count - 1; i >= 0; i--)
        {
            var state = m_connectorStates[i];
            var wasActivated = state.InternalState == InternalConnectorState.Activated;
            state.InternalState = InternalConnectorState.Ended;
            if (wasActivated)
                Call(state, "OnDeactivate", ended => ended.OnDeactivate());
            Call(state, "OnEnd", ended => ended.OnEnd());
        }
        m_connectorStates.Clear();
    }

    /// <summary>Whatever a state does wrong ends with its call.</summary>
    private static void Call(AbstractConnectorState? state, string hook, Action<AbstractConnectorState> call)
    {
        if (state == null)
            return;
        // An exception doesn't stop the operation around it: a state whose OnStart throws stays on
        // the stack and is activated all the same.
        try
        {
            call(state);
        }
        catch (Exception error)
        {
            SCDebug.Exception(
                "Exception during call of ConnectorState." + hook,
                new ClientEventPairList { { CEParamNameS.State, ConnectorStateToStringSafe(state) } },
                error);
        }
    }
}
