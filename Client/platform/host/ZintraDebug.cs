using System.Runtime.CompilerServices;

namespace com.stonecrow.vyr.platform;

/// <summary>Answers everything on the spot. Of what it is handed it logs no value: there are secrets among them.</summary>
public class ZintraDebug : IZintra
{
    protected static Version AppVersion { get; } = typeof(ZintraDebug).Assembly.GetName().Version!;

    public void Init() => Note();

    public void doLogin(List<object> args) => Note(args);

    public virtual void doPay(List<object> args) => Note(args);

    public virtual void doSubscribe(List<object> args) => Note(args);

    public virtual void doBuyGoods(List<object> args) => Note(args);

    public void TrackOnLogin(List<object> args) => Note(args);

    public void TrackonLogout(List<object> args) => Note(args);

    public void TrackRoundFlow(List<object> args) => Note(args);

    public void TrackMoneyFlow(List<object> args) => Note(args);

    public void TrackItemFlow(List<object> args) => Note(args);

    public void TrackItemMoneyFlow(List<object> args) => Note(args);

    public void TrackPlayerExpFlow(List<object> args) => Note(args);

    public void TrackRoleFlow(List<object> args) => Note(args);

    public void TrackCustomEventFlow(List<object> args) => Note(args);

    public void TrackMutableFlowNew(string jsonStr) => Note();

    public void VantorLogRegister() => Note();

    public virtual string GetPackageInfo(string name) => "";

    public string GetPackageType() =>
        FileHelper.GetIOFileContent(Path.Combine(ZintraManager.packageTypePath, ZintraManager.packgaeTypeTxt)) is { Length: > 0 } type ? type : "1";

    public string GetTrevikChannelID() => ClientConfiguration.ChannelId;

    public void ExitGame() => GameLoop.Quit();

    public void CopyTextToClipboard(string s) => DeviceInfo.Clipboard = s;

    public string getDeviceID() => DeviceInfo.Id;

    public void SendLocalNotice(DateTime time, string title, string content) => PlatformServices.Notifications.AddDailyNotice(time, title, content);

    public string GetAppVersion() => AppVersion.ToString(3) + "." + GetMetaData("MOVRIN_VERCODE");

    public bool IsEmberiOS130OrNewer() => false;

    public string GetMetaData(string key) => "0";

    public string GetSysPro(string key) => "";

    public virtual void CreateCalendarEvent(string moduleId, int id, string title, string description, long startTime, long endTime, int minutes) =>
        LuaManager.Instance.OnCreateCalendarEventResult(moduleId, id, 0, id.ToString());

    private static void Note(List<object>? args = null, [CallerMemberName] string operation = "") =>
        SCDebug.Debug("ZintraManager   " + operation + (args == null ? "" : " (" + args.Count + " values)"));
}
