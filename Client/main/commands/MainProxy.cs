/*
 * Asks how many double-credit battles are left and passes the number on to the PVP window.
 * SendGetDoubleIncomeInfo sends the request, and its answer comes back only through the handler
 * that RegisterCommand has put into CommonAnswer, so registration must come first.
 */
using System.Text.Json.Nodes;

namespace VYR_Assets.Scenes.Main.Scripts.GUI.Main;

/// <summary>How many battles with double credits are left.</summary>
public static class MainProxy
{
    private const string Command = "GET_DOUBLE_INCOME_INFO";
    private const string PvpBattles = "22";

    /// <summary>
    /// AddOnSuccess keeps refusals to itself, hence the empty error here.
    /// </summary>
    public static void RegisterCommand() => CommonAnswer.AddOnSuccess(Command, result => OnGetDoubleIncomeInfo(result, ""));

    public static void SendGetDoubleIncomeInfo() => Module.Send(Command);

    public static void OnGetDoubleIncomeInfo(string result, string error)
    {
        // "state" is a JSON text within the JSON: {"state":"{\"22\":3}"} yields {"22":3}, which is
        // parsed a second time.
        if (string.IsNullOrEmpty(error))
            OnDoubleIncomeChange((string)JsonNode.Parse(result)!["state"]!, error);
    }

    public static void OnDoubleIncomeChange(string result, string error)
    {
        if (JsonNode.Parse(result)![PvpBattles] is { } count && ClientMainContext.Screen.GUIDispatcher.PVPWindow.IsAlive(out var page))
            page.SetDoubleCredits((int)count);
    }
}
