using System.Text.Json;

namespace VYR_Assets.Scenes.Main.Scripts.PreBattle;

/// <summary>
/// Fetches how the participants of a battle look, and then lets the map enter it. Looks are never worth a battle: without a
/// readable answer it begins with the usual ones.
/// </summary>
public static class PreBattleProxy
{
    private const string Command = "PRE_BATTLE_DATA_REQUEST";

    private static Routine? m_timeout;

    public static void RegisterCommand() => CommonAnswer.RegisterCommand(Command, OnPreBattleDataRet);

    public static void SendPreBattleData(List<int> ids)
    {
        ClientBattleContext.DicFacadeMetas = [];
        ClientBattleContext.DicSkinMetas = [];
        Module.Send(Command, ("ids", JsonSerializer.Serialize(ids)));
        MainTracking.GoToBattle("2", "1");
        ClientMainContext.Screen.StopRoutine(m_timeout);
        m_timeout = ClientMainContext.Screen.StartRoutine(StartWithoutAnswer());
    }

    public static void OnPreBattleDataRet(object parsed)
    {
        if (m_timeout is not { IsRunning: true })
            return;
        ClientMainContext.Screen.StopRoutine(m_timeout);
        m_timeout = null;
        MainTracking.GoToBattle("2", "2");
        try
        {
            var answer = (Dictionary<string, object>)parsed;
            ClientBattleContext.DicFacadeMetas = Read(answer["items"], key => key, BackpackUtil.GetFacadeMetaById);
            ClientBattleContext.DicSkinMetas = Read(answer["skins"], int.Parse, GUIDataUtil.GetSkinMetaById);
        }
        catch (Exception error) when (error is InvalidCastException or KeyNotFoundException or FormatException or NullReferenceException)
        {
            SCDebug.Exception("PRE_BATTLE_DATA_REQUEST error2:", error);
        }
        EventManager.Dispath(EventID.StartGoToBattle, null);
    }

    private static IEnumerator StartWithoutAnswer()
    {
        yield return Yielders.ForSeconds10;
        // No battle begins behind the player's back while the session is being restored, or is lost.
        while (!ClientMainContext.NetworkConnector.CanSendCommonamd)
            yield return null;
        SCDebug.Warning(Command + " was not answered");
        EventManager.Dispath(EventID.StartGoToBattle, null);
    }

    private static Dictionary<TKey, List<TMeta>> Read<TKey, TMeta>(object map, Func<string, TKey> readKey, Func<int, TMeta?> find)
        where TKey : notnull => ((Dictionary<string, object>)map).ToDictionary(
            entry => readKey(entry.Key),
            entry => ((object[])entry.Value).Cast<int>().Select(find).OfType<TMeta>().ToList());
}
