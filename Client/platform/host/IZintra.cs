namespace com.stonecrow.vyr.platform;

/// <summary>The system under the game: payments, tracking, and what is known of the installed package.</summary>
public interface IZintra
{
    void Init();
    void doLogin(List<object> args);
    void doPay(List<object> args);
    void doSubscribe(List<object> args);
    void doBuyGoods(List<object> args);
    void TrackOnLogin(List<object> args);
    void TrackonLogout(List<object> args);
    void TrackRoundFlow(List<object> args);
    void TrackMoneyFlow(List<object> args);
    void TrackItemFlow(List<object> args);
    void TrackItemMoneyFlow(List<object> args);
    void TrackPlayerExpFlow(List<object> args);
    void TrackRoleFlow(List<object> args);
    void TrackCustomEventFlow(List<object> args);
    void TrackMutableFlowNew(string jsonStr);
    string GetPackageInfo(string name);
    string GetPackageType();
    string GetTrevikChannelID();
    void ExitGame();
    void CopyTextToClipboard(string s);
    string getDeviceID();
    void SendLocalNotice(DateTime time, string title, string content);
    string GetAppVersion();
    bool IsEmberiOS130OrNewer();
    void VantorLogRegister();
    string GetMetaData(string key);
    string GetSysPro(string key);
    void CreateCalendarEvent(string moduleId, int id, string title, string description, long startTime, long endTime, int minutes);
}
