using System.Runtime.CompilerServices;

namespace com.stonecrow.ember.network;

/// <summary>A state that works on its own, by messages and routines. Left alone on the stack it ends.</summary>
public abstract class CSAbstractBackground : AbstractConnectorState
{
    public sealed override bool IsBackground => true;

    public override string StateToString() => "Wait";

    public sealed override void OnActivate() => LogMisuse();

    public sealed override void OnDeactivate() => LogMisuse();

    public sealed override void Update()
    {
        LogMisuse();
        Close();
    }

    public sealed override void OnNetworkEvent(NetworkEventType eventType) => LogMisuse();

    public sealed override void OnApplicationEvent(ApplicationEvent appEvent) => LogMisuse();

    private void LogMisuse([CallerMemberName] string method = "") =>
        SCDebug.Error("Method " + GetType().Name + "." + method + " is not supported, because the state is a background");
}
