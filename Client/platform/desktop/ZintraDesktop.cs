using System.Text;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>A desktop has no store and no calendar. A purchase is a test that the game's own server books.</summary>
public sealed class ZintraDesktop : ZintraDebug
{
    private const int PaymentTimeoutSeconds = 10;
    private const int NoCalendar = -1;

    public override void doPay(List<object> args) => AskToPay(args, new JsonObject { ["number"] = args[5].ToString() });

    public override void doBuyGoods(List<object> args) => AskToPay(args, new JsonObject { ["number"] = args[5].ToString(), ["goods"] = args[8].ToString() });

    public override void doSubscribe(List<object> args) => AskToPay(args, new JsonObject { ["subscription"] = args[10].ToString() });

    public override string GetPackageInfo(string name) => name switch
    {
        "versionCode" => (AppVersion.Major * 10000 + AppVersion.Minor * 100 + AppVersion.Build).ToString(),
        "versionName" => AppVersion.ToString(3),
        _ => "",
    };

    public override void CreateCalendarEvent(string moduleId, int id, string title, string description, long startTime, long endTime, int minutes) =>
        GameLoop.Post(() => LuaManager.Instance.OnCreateCalendarEventResult(moduleId, id, NoCalendar, ""));

    private static void AskToPay(List<object> args, JsonObject purchase)
    {
        purchase["openId"] = args[1].ToString();
        purchase["openKey"] = args[2].ToString();
        ClientContext.ActiveNetworkConnector!.DialogWindow.Show(
            FixedTexts.Get("Test purchase: no money is charged.||Cancel||Buy"), GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.Network, null, null, answer =>
                TaskManager.Instance.Create(Pay(purchase, answer.Result == GUIDialogWindowResult.Ok)));
    }

    private static IEnumerator Pay(JsonObject purchase, bool isWanted)
    {
        using var request = WebRequest.Post(ClientConfiguration.PaymentUrl, Encoding.UTF8.GetBytes(purchase.ToJsonString()), "application/json");
        if (isWanted)
        {
            request.TimeoutSeconds = PaymentTimeoutSeconds;
            request.Send();
            yield return request;
        }
        // The server answers with what it has booked.
        if (request.IsDone && request.ErrorText == null && int.TryParse(request.Text, out var booked) && booked > 0)
            SDKCtrl.Instance!.paySuc(booked.ToString());
        else
            SDKCtrl.Instance!.payFail("");
    }
}
