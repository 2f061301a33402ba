namespace com.stonecrow.vyr.scenes.main;

/// <summary>What the main screen reports to the platform's analytics.</summary>
public static class MainTracking
{
    public const string Yes = "yes", No = "no", Locked = "locked";

    public static void Menu(string parameter, string value = No) => Report(CustomEvent.main_ui_panel_event_id, parameter, value);

    public static void Report(string eventId, string parameter, string value = "", Dictionary<string, object>? extra = null)
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow(eventId, parameter, value, extra);
    }

    /// <summary>A step on the way into the battle of the context: value "1" is its request, "2" its answer.</summary>
    public static void GoToBattle(string step, string value) =>
        GoToBattle(step, value, ClientBattleContext.BattleId, ClientBattleContext.ServerAddress?.Ip ?? "", ClientBattleContext.ServerAddress?.Port ?? 0);

    public static void GoToBattle(string step, string value, int battleId, string host, int port) =>
        Report("debug_gotobattle", step, value, new() { ["extstr1"] = battleId, ["extstr2"] = host, ["extstr3"] = port });
}
