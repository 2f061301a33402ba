/*
 * Keeps the player's friends as the server last told them. The answer to each of the three
 * commands carries the complete list, so OnAnswer replaces everything held here and then raises
 * Changed; sending a command alters nothing by itself. RegisterCommand has to run first, since it
 * ties those answers to OnAnswer.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

public sealed record Friend(PublicProfile Profile, int State);

/// <summary>The players whom the player calls friends. They needn't know; one talks with them in private rooms.</summary>
public static class Friends
{
    private const string List = "FRIENDS", AddCommand = "FRIEND_ADD", RemoveCommand = "FRIEND_REMOVE";

    private static List<Friend> all = [];

    public static event Action? Changed;

    public static IReadOnlyList<Friend> All => all;

    /// <summary>
    /// A friend without a chat partition adds 0, as does missing chat data.
    /// </summary>
    public static int Unread => all.Sum(friend => ClientContext.ChatData?.GetPartitionById(friend.Profile.Id)?.Unread ?? 0);

    /// <summary>
    /// Also drops all subscribers, so listen to Changed only after this call.
    /// </summary>
    public static void RegisterCommand()
    {
        (all, Changed) = ([], null);
        foreach (string command in new[] { List, AddCommand, RemoveCommand })
            CommonAnswer.AddOnSuccess(command, OnAnswer);
    }

    public static bool IsFriend(int profileId) => all.Exists(friend => friend.Profile.Id == profileId);

    public static void Ask() => Module.Send(List);

    public static void Add(int profileId) => Module.Send(AddCommand, ("profileId", profileId));

    public static void Remove(int profileId) => Module.Send(RemoveCommand, ("profileId", profileId));

    private static void OnAnswer(string result)
    {
        all = [.. JsonNode.Parse(result)!["friends"]!.AsArray().Select(friend => Read(friend!))];
        Changed.SCSafeInvoke();
    }

    private static Friend Read(JsonNode friend) => new(ChatRules.Describe(friend), (int)friend["state"]!);
}
