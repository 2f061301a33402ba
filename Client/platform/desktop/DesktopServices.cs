namespace com.stonecrow.vyr.platform;

/// <summary>No messenger is installed, and each request says so.</summary>
public sealed class DesktopMessengers : IMessengerService
{
    private const int PellumMissingForShares = 2001;

    public event Action<RelationRet>? RelationEvent;

    public event Action<int>? ShareEvent;

    public event Action<GroupOperation, GroupRet>? GroupEvent;

    public event Action<WakeupRet>? WakeupEvent
    {
        add { }
        remove { }
    }

    public void Query(ePlatform platform, RelationType type) => GameLoop.Post(() => RelationEvent?.Invoke(new RelationRet(RelationRet.Denied, type, [])));

    public void AddFriend(string openId, string description, string message) => Share(new ShareRequest(ePlatform.ePlatform_Zemmo, true));

    public void Share(ShareRequest request) =>
        GameLoop.Post(() => ShareEvent?.Invoke(request.Platform == ePlatform.ePlatform_Pellum ? PellumMissingForShares : LoginRet.ZemmoNotInstalled));

    public void Request(GroupOperation operation, GroupRequest request)
    {
        var answer = operation >= GroupOperation.PellumStatus
            ? new GroupRet(LoginRet.Error, ePlatform.ePlatform_Pellum, LoginRet.PellumNotInstalled)
            : new GroupRet(LoginRet.Error, ePlatform.ePlatform_Zemmo, LoginRet.ZemmoNotInstalled);
        GameLoop.Post(() => GroupEvent?.Invoke(operation, answer));
    }
}

/// <summary>A reminder that falls due while the game runs floats over the screen. Nothing can be shown while it doesn't run.</summary>
public sealed class DesktopNotifications : INotificationService
{
    private readonly Dictionary<int, int> m_tasks = [];

    public void Schedule(LocalNotification notification)
    {
        Cancel(notification.Id);
        m_tasks[notification.Id] = TaskManager.Instance.Create(ShowAt(Utils.GetMilliTicks() + notification.DelayMs, notification.Message));
    }

    public void Cancel(int id)
    {
        if (m_tasks.Remove(id, out var task))
            TaskManager.Instance.StopTask(task);
    }

    public void AddDailyNotice(DateTime time, string title, string content)
    {
    }

    public void ClearDailyNotices()
    {
    }

    private static IEnumerator ShowAt(long time, string message)
    {
        while (Utils.GetMilliTicks() < time)
            yield return null;
        FloatingMessage.Show(message);
    }
}

/// <summary>There are no panels to download.</summary>
public sealed class DesktopOperations : IOperationsService
{
    public void Init(Vector2 referenceResolution, bool isProduction, string rootName) => SCDebug.Debug("There are no operations panels on this platform");

    public void SetUserData(IReadOnlyDictionary<string, string> data) => SCDebug.Debug("Operations: " + data.Count + " values of the player");

    public void Logout() => SCDebug.Debug("Operations: logout");
}
