using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>The phone number of the account, and the marks that invite the player to give one.</summary>
public static class BindPhoneUtils
{
    public const int DAILY_BIND_PHONE = 100;
    public const int WEEKLY_BIND_PHONE = 101;
    public const int FEED_BACK = 102;
    public const int Activity = 103;

    /// <summary>The reward for the first number, and its row in the general settings.</summary>
    public const int bind_phone_id = 9;

    /// <summary>Empty while none is bound.</summary>
    public static string m_phone_number { get; set; } = "";

    public static int m_bind_time { get; set; }

    /// <summary>The code that was asked for last is to replace a number.</summary>
    public static bool iSudpatePhone { get; set; }

    /// <summary>The marks that the server has set.</summary>
    public static List<int> red_ids { get; } = [];

    public static bool CanShow(int id) => id switch
    {
        DAILY_BIND_PHONE or WEEKLY_BIND_PHONE => m_phone_number == "" && red_ids.Contains(id),
        FEED_BACK => red_ids.Contains(id),
        Activity => LuaManager.Instance.CanSignInOpenSer(),
        _ => false,
    };

    public static void RemoveRedId(int id)
    {
        red_ids.Remove(id);
        Utils.SendCommonRequest("CLICK_RED_POINT", new JsonObject { ["id"] = id });
        EventManager.Dispath(EventID.ClickRedPoint, new() { ["id"] = id });
    }
}
