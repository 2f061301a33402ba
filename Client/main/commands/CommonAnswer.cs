using System.Text.Json;

namespace com.stonecrow.vyr.commands;

/// <summary>
/// Hands each answer of the command channel, asked for or not, first to the scripts and then to the one handler of its command.
/// The tables belong to the process; a new instance fills them. Results may hold mails and phone numbers, so none is logged.
/// </summary>
public sealed partial class CommonAnswer
{
    /// <summary>Takes successful answers only, as <see cref="Parse"/> reads them.</summary>
    public delegate void CommonAnswerCmdProcessor(object objParams);

    /// <summary>Takes every answer as it came, and hands a no to <see cref="Refuse"/>.</summary>
    public delegate void CommonAnswerNewCmdProcessor(string result, string error);

    private const int RefusedText = 1919;

    private static readonly Dictionary<string, CommonAnswerCmdProcessor> m_cmdMap = [];
    private static readonly Dictionary<string, CommonAnswerNewCmdProcessor> m_new_cmdMap = [];

    /// <summary>Sent by a click, and not answered yet: whoever has clicked hears of a refusal.</summary>
    private static readonly HashSet<string> m_clicked = [];

    /// <summary>What a click has sent is refused, and the player has been told.</summary>
    public static event Action<string>? Refused;

    public CommonAnswer()
    {
        AddAccountHandlers();
        AddMailHandlers();
        AddRoomHandlers();
        MailProxy.RegisterCommand();
        BackpackProxy.RegisterCommand();
        BattlePassProxy.RegisterCommand();
        HeadProxy.RegisterCommand();
        MainProxy.RegisterCommand();
        ActiveProxy.RegisterCommand();
        ActivityProxy.RegisterCommand();
        SignIns.RegisterCommand();
        BattleTabProxy.RegisterCommand();
        TacticsProxy.RegisterCommand();
        PreBattleProxy.RegisterCommand();
        ChatProxy.RegisterCommand();
        Friends.RegisterCommand();
    }

    /// <summary>The later handler of a command wins.</summary>
    public static void RegisterCommand(string command, CommonAnswerCmdProcessor processor) => Register(m_cmdMap, command, processor);

    public static void RegisterNewCommand(string command, CommonAnswerNewCmdProcessor processor) => Register(m_new_cmdMap, command, processor);

    /// <summary>The handler gets the results as they came; of a refusal the player hears.</summary>
    public static void AddOnSuccess(string command, Action<string> handler, Action? onRefused = null) => RegisterNewCommand(command, (result, error) =>
    {
        SCDebug.Info(command + " answered");
        if (string.IsNullOrEmpty(error))
        {
            handler(result);
            return;
        }
        onRefused?.Invoke();
        Refuse(command, error);
    });

    public static void RemoveCommand(string command) => m_cmdMap.Remove(command);

    public static void RemoveNewCommand(string command) => m_new_cmdMap.Remove(command);

    /// <summary>The handlers of raw answers stay.</summary>
    public static void RemoveAllCommand() => m_cmdMap.Clear();

    public void Clear()
    {
        m_cmdMap.Clear();
        m_new_cmdMap.Clear();
    }

    public static void NoteSent(string command)
    {
        if (Pointer.Current != null)
            m_clicked.Add(command);
    }

    public static void ProcessCommonAnswer(Message message)
    {
        var answer = (IdsCommonAnswer)message;
        try
        {
            LuaEventMgr.Instance.CallFunc(LuaEventDefine.SERVER_MSG, answer.Command, answer.Result, answer.ErrorCode);
            Route(answer.Command, answer.Result, answer.ErrorCode);
            m_clicked.Remove(answer.Command);
        }
        catch (Exception error)
        {
            SCDebug.Error($"ProcessCommonAnswer error:{error},{answer.Command}", "ProcessCommonAnswer error:" + answer.Command);
        }
    }

    /// <summary>Tells the player why his click has come to nothing. The error is a text or the number of one.</summary>
    public static void Refuse(string command, string error)
    {
        SCDebug.Debug("ProcessCommonAnswer:error:" + error);
        if (string.IsNullOrEmpty(error) || !m_clicked.Contains(command) || Screen == null)
            return;
        MainUI.Say(!int.TryParse(error, out var textId) ? error : Texts.OrNothing(textId) is { Length: > 0 } text ? text : Texts.Get(RefusedText));
        Refused?.Invoke(command);
    }

    /// <summary>
    /// JSON as plain values: maps by string, arrays of objects, <c>int</c> (0 when too large), <c>double</c>, strings and booleans.
    /// Null for a text that is no JSON.
    /// </summary>
    public static object? Parse(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            return ToPlain(document.RootElement);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static object? ToPlain(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Object => value.EnumerateObject().ToDictionary(member => member.Name, member => ToPlain(member.Value)),
        JsonValueKind.Array => value.EnumerateArray().Select(ToPlain).ToArray(),
        JsonValueKind.Number when value.GetRawText().Contains('.') => value.GetDouble(),
        JsonValueKind.Number => value.TryGetInt32(out var number) ? number : 0,
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Null => null,
        _ => value.GetBoolean(),
    };

    private static void Route(string command, string result, string error)
    {
        if (m_new_cmdMap.TryGetValue(command, out var rawHandler))
            rawHandler(result, error);
        else if (string.IsNullOrEmpty(result))
            Refuse(command, error);
        else if (command.Equals(Module.ROOM_PVP_OPT, StringComparison.OrdinalIgnoreCase))
            OnRoomOperation(result, error);
        else if (command.Equals(Module.RANKING_OPT, StringComparison.OrdinalIgnoreCase))
            OnRankingOperation(result, error);
        else if (!string.IsNullOrEmpty(error))
            Refuse(command, error);
        else if (m_cmdMap.TryGetValue(command, out var handler))
            handler(Parse(result)!);
        else
            SCDebug.Warning("ProcessCommonAnswer:cmd not process:" + command);
    }

    private static void Register<T>(Dictionary<string, T> table, string command, T handler)
    {
        if (table.ContainsKey(command))
            SCDebug.Warning("重复注册回调");
        table[command] = handler;
    }

    private static Dictionary<string, object?> AsMap(object? parsed) => (Dictionary<string, object?>)parsed!;

    private static MainScreen Screen => ClientMainContext.Screen;
}
