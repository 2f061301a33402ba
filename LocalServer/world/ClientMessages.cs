using System.Collections.Frozen;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.messages.chat.support;

namespace LocalServer;

/// <summary>The messages that clients send. Nothing else is decoded, so nobody can fill the server with records of his own.</summary>
internal static class ClientMessages
{
    private static readonly Message[] All = [.. typeof(Message).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Message)) && !type.IsAbstract)
        .Select(type => (Message)Activator.CreateInstance(type)!)];

    // Two requests look like answers.
    private static readonly FrozenSet<int> OfMain = TypesOf(message =>
        message is SupportChatReadRequest or ConfirmAccelerateUpgradeRequest or not (OutgoingMessage or AIComm or BattleReplay or AICommandsAtTick));
    private static readonly FrozenSet<int> OfBattle = TypesOf(message => message is AIComm or ClientReadyToPlay or BattleLoadingRequest or BattleLogoutRequest);

    private static readonly FrozenSet<int> Harmless =
    [
        MessageTypes.COMMON_REQUEST, MessageTypes.EVENT_NOTIFICATION, MessageTypes.CLIENT_ERROR, MessageTypes.LOGOUT_REQUEST,
        MessageTypes.CLIENT_PAUSED_NOTIFICATION, MessageTypes.CLIENT_RESUME_NOTIFICATION, MessageTypes.TIME_SYNC_REQUEST,
        MessageTypes.ONLINE_PROFILE_REQUEST, MessageTypes.GO_TO_BATTLE_CONFIRMATION, MessageTypes.CLIENT_GO_TO_BATTLE_NOTIFICATION,
    ];

    public static bool IsOfMain(int messageType) => OfMain.Contains(messageType);

    public static bool IsOfBattle(int messageType) => OfBattle.Contains(messageType);

    /// <summary>These carry no records, and after a cut they may overtake the restore of the session.</summary>
    public static bool IsHarmless(int messageType) => Harmless.Contains(messageType);

    private static FrozenSet<int> TypesOf(Func<Message, bool> isWanted) => All.Where(isWanted).Select(message => message.Type).ToFrozenSet();
}
