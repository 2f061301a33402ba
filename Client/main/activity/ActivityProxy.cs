using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>As the server answers.</summary>
public sealed class WholePointData
{
    public List<WholePointItem> data = [];
}

/// <summary>A time of the day at which whoever is here gets something.</summary>
public sealed class WholePointItem
{
    public const int Waiting = 0, Open = 1, Taken = 2;

    public int id, state;
    public string beginTime = "", endTime = "", rewards = "";

    public bool isInActiveTime(DateTime localTime) => localTime >= At(beginTime) && localTime <= At(endTime);

    private static DateTime At(string time) => Utils.SCToLocalTime(Utils.ServerDateTimeNow).Date + TimeSpan.Parse(time);
}

/// <summary>The rewards at fixed hours.</summary>
public static class ActivityProxy
{
    private const string Info = "GET_WHOLE_POINT_ACTIVITIES_INFO", Award = "GET_WHOLE_POINT_ACTIVITIES_AWARD";

    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    /// <summary>Null before the server has told them.</summary>
    public static List<WholePointItem>? WholePointDatas { get; private set; }

    public static void RegisterCommand()
    {
        WholePointDatas = null;
        CommonAnswer.AddOnSuccess(Info, GET_WHOLE_POINT_ACTIVITIES_INFO);
        CommonAnswer.RegisterNewCommand(Award, GET_WHOLE_POINT_ACTIVITIES_AWARD);
    }

    public static bool CanLq()
    {
        var now = Utils.SCToLocalTime(Utils.ServerDateTimeNow);
        return WholePointDatas?.Exists(item => item.state != WholePointItem.Taken && item.isInActiveTime(now)) == true;
    }

    private static void GET_WHOLE_POINT_ACTIVITIES_INFO(string result)
    {
        WholePointDatas = JsonSerializer.Deserialize<WholePointData>(result, withFields)!.data;
        EventManager.Dispath(EventID.GetWholeTimeActivity);
    }

    /// <summary>After a no the list is asked for anew: it was out of date.</summary>
    private static void GET_WHOLE_POINT_ACTIVITIES_AWARD(string result, string errorcode)
    {
        var answer = string.IsNullOrEmpty(errorcode) ? JsonNode.Parse(result) : null;
        if (!answer.Flag("result"))
        {
            CommonAnswer.Refuse(Award, errorcode);
            Module.GET_WHOLE_POINT_ACTIVITIES_INFO();
            return;
        }
        UpdateData(answer.Number("id"), answer.Number("state"));
        ClientMainContext.Screen.CommonReward.Show(answer!["awards"], null);
    }

    private static void UpdateData(int id, int state)
    {
        WholePointDatas?.Find(item => item.id == id)?.state = state;
        EventManager.Dispath(EventID.GetWholeTimeActivity);
    }
}

/// <summary>The seven days of sign-in and the daily spin.</summary>
public static class SignIns
{
    private const int Length = 7;

    private static Action<int>? onSpun;

    /// <summary>The day that the player has reached, up to the last one; 0 before the server has told it.</summary>
    public static int Today { get; private set; }

    /// <summary>On how many days he was here in all time.</summary>
    public static int Days { get; private set; }

    public static bool IsSpun { get; private set; } = true;

    /// <summary>The prizes of the wheel, as "product:count".</summary>
    public static List<string> Wheel { get; private set; } = [];

    public static HashSet<int> Signed { get; private set; } = [];

    public static bool CanSign => Enumerable.Range(1, Today).Any(day => !Signed.Contains(day));

    public static bool IsOver => Signed.Count == Length;

    public static void RegisterCommand()
    {
        (Today, Signed, IsSpun, onSpun) = (0, [], true, null);
        Take("SIGN_INFO", _ => { });
        Take("LOGIN_SIGN_REWARD", answer => ClientMainContext.Screen.CommonReward.Show(answer["awards"], null));
        Take("DAILY_SIGN", answer => onSpun?.Invoke(answer.Number("slot")));
    }

    public static void Ask() => Module.Send("SIGN_INFO");

    /// <param name="onStopped">Gets the place on the wheel; the prize has been paid by then.</param>
    public static void Spin(Action<int> onStopped)
    {
        onSpun = onStopped;
        Module.Send("DAILY_SIGN");
    }

    private static void Take(string command, Action<JsonNode> onSuccess) => CommonAnswer.RegisterNewCommand(command, (result, error) =>
    {
        var answer = string.IsNullOrEmpty(error) ? JsonNode.Parse(result) : null;
        if (answer == null)
            CommonAnswer.Refuse(command, error);
        else
            Read(answer);
        // The windows offer again what was refused.
        EventManager.Dispath(EventID.GetWholeTimeActivity);
        if (answer != null)
            onSuccess(answer);
    });

    private static void Read(JsonNode answer)
    {
        (Today, Days, IsSpun) = (answer.Number("today"), answer.Number("days"), answer.Flag("isSpun"));
        Signed = [.. answer["signed"]!.AsArray().Select(day => (int)day!)];
        Wheel = [.. answer["wheel"]!.AsArray().Select(prize => (string)prize!)];
    }
}
