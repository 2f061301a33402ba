namespace com.stonecrow.common.logging;

/// <summary>A report as the factory built it.</summary>
public interface IErrorData
{
    string ErrorId { get; }
    DebugLevel Level { get; }
    DateTime ClientTime { get; }
    string GameSessionId { get; }
    int ErrorIndex { get; }
}

/// <summary>Builds reports.</summary>
public abstract class AbstractErrorFactory : SceneComponent
{
    /// <summary>Adds what every report should tell about the state of the game.</summary>
    public abstract void CollectContextInfo(ClientEventPairList contextInfo);

    public abstract IErrorData CreateError(
        DebugLevel level, string message, string messageShort, string stackTrace, string method, int errorIndex, int logEventFirstIndex, int logEventLastIndex,
        IList<ClientEventPair> contextInfo, IList<ClientEventPair> arguments, IList<string> logHistory, DebugOptions options);
}

/// <summary>The stored form of reports.</summary>
public abstract class AbstractErrorSerializer : SceneComponent
{
    public abstract byte SerializationVersion { get; }

    public abstract void Serialize(IErrorData error, Stream stream);

    public abstract IErrorData Deserialize(Stream stream);

    public abstract byte[] ComputeCrc(byte[] buffer, int offset, int count);
}

/// <summary>Keeps reports, also over runs, until they are delivered.</summary>
public abstract class AbstractErrorStorer : SceneComponent
{
    /// <param name="onLoadError">Takes every report that is still kept from earlier runs.</param>
    public abstract void Initiate(Action<IErrorData> onLoadError);

    public abstract void ErrorAdd(IErrorData error);

    public abstract void ErrorRemove(IErrorData error);
}

/// <summary>Delivers reports.</summary>
public abstract class AbstractErrorSender : SceneComponent
{
    /// <param name="callback">Called with the report once it is delivered.</param>
    public abstract void ErrorAdd(IErrorData error, Action<IErrorData> callback);
}

/// <summary>Adds the context of one thread to the reports made on it.</summary>
public abstract class AbstractEmberInfoLogCollector
{
    public abstract void Collect(ClientEventPairList contextInfo);
}
