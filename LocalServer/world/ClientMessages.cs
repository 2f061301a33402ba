using System.Collections.Frozen;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace LocalServer;

/// <summary>The messages that clients send to the main server. Nothing else is decoded, so nobody can fill the server with records of his own.</summary>
internal static class ClientMessages
{
    private static readonly FrozenSet<int> Types = typeof(Message).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Message)) && !type.IsAbstract && !type.IsSubclassOf(typeof(OutgoingMessage)) && !type.IsSubclassOf(typeof(AIComm)))
        .Select(type => (Message)Activator.CreateInstance(type)!)
        .Where(message => message is not (BattleReplay or AICommandsAtTick))
        .Select(message => message.Type).ToFrozenSet();

    public static bool Contains(int messageType) => Types.Contains(messageType);
}
