namespace com.stonecrow.ember.network;

/// <summary>Tells the outcome to one of two callbacks.</summary>
public abstract class CSAbstractMessageWaiterEventer<T>(Action onCompleted, RequestFailedDelegate onFailed) : CSAbstractMessageWaiter<T>
    where T : Message, new()
{
    protected override void ToCompletedImpl() => onCompleted();

    protected override void ToFailedImpl(ConnectorStateErrors error) => onFailed(error);
}
