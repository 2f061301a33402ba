using System.Diagnostics.CodeAnalysis;

namespace com.stonecrow.ember.network;

/// <summary>Memory of restores after which no other message came; it outlives them.</summary>
internal sealed class EmptySessionRestoreData
{
    public long Time { get; set; } = Utils.GetMilliTicks();

    public int Points { get; set; }
}

/// <summary>The guard against restores without end.</summary>
public abstract partial class CSAbstractSessionRestore<TRequest, TAnswer>
{
    private const int PointsMax = 29;
    private const int PointsOfErrors = 10;
    private const int PointsOfQuickInterruptions = 6;
    private const int PointsOfInterruptions = 8;

    /// <summary>False when there were too many empty restores; this one has failed then.</summary>
    protected virtual bool CheckEmptySessionRestore()
    {
        if (!TryGetEmptyRestores(out var data))
        {
            NetworkConnector.DataStorage.Set(DataStorageKey.SessionRestoration, new EmptySessionRestoreData());
        }
        else if ((data.Points += GetPoints(data)) > PointsMax)
        {
            CancelCheckingEmptySessionRestore();
            NetworkConnector.SendSessionEvent(SessionEventType.SessionRestorationFailed);
            ToFailed(ConnectorStateErrors.EmptySessionRestoreAttemptCountExceeded, data.Points + " points");
            return false;
        }
        Network.MessageDispatcher.RegisterGlobalMessageHandler(OnGlobalMessageHandler);
        return true;
    }

    /// <summary>Forgets the restores that have been.</summary>
    protected void CancelCheckingEmptySessionRestore()
    {
        NetworkConnector.DataStorage.Delete(DataStorageKey.SessionRestoration);
        Network.MessageDispatcher.UnregisterGlobalMessageHandler(OnGlobalMessageHandler);
    }

    private int GetPoints(EmptySessionRestoreData data)
    {
        if (reason >= 0)
            return PointsOfErrors;
        return Utils.GetMilliTicks() - data.Time < 2 * NetworkConnector.ReceiveMessageTimeout / 3 ? PointsOfQuickInterruptions : PointsOfInterruptions;
    }

    /// <summary>Goes on after the restore: the first message that isn't part of one clears the memory.</summary>
    private void OnGlobalMessageHandler(Message message)
    {
        if (message.Type != MessageTypes.RSA_DES_STARTING_PACKET_ANSWER && message.Type != MessageHelper.GetMessageType<TAnswer>())
            CancelCheckingEmptySessionRestore();
    }

    private bool TryGetEmptyRestores([NotNullWhen(true)] out EmptySessionRestoreData? data) =>
        NetworkConnector.DataStorage.Get(DataStorageKey.SessionRestoration, out data!);
}
